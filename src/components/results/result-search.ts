import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { createLatest } from '@/core/helpers/latest';

/** Screen that shows the results of a product's list. */
export interface ResultScreen {
  /** False from the moment at which the screen is being left. */
  isFocused(): boolean;
  goBack(): void;
  setLoading(isLoading: boolean): void;
}

interface ResultSearchOptions<Criteria, Answer> {
  ask(criteria: Criteria, signal: AbortSignal): Promise<Answer>;
  store(answer: Answer, criteria: Criteria): void;
  /** Shows the failure. The screen then closes if it is in front; `leadsToList`: another one with the list is below. */
  failed(error: unknown, criteria: Criteria, leadsToList: boolean): void;
  /** The searching screen has closed: the list, if there still is one, has to be searched for again. */
  givenUp(): void;
}

/** Runs the searches of one product. Its screens fill the same list, so the newest search of any of them wins. */
export function createResultSearch<Criteria, Answer>(options: ResultSearchOptions<Criteria, Answer>) {
  const newest = createLatest();
  let searching: ResultScreen | undefined;
  /** Several screens may be open at once: the map lies over the list. */
  const openScreens = new Set<ResultScreen>();

  function setSearching(screen: ResultScreen | undefined) {
    if (searching !== screen) searching?.setLoading(false);
    searching = screen;
    screen?.setLoading(true);
  }

  async function search(screen: ResultScreen, criteria: Criteria) {
    const { signal, isLatest } = newest.start();
    setSearching(screen);
    try {
      const answer = await options.ask(criteria, signal);
      if (!isLatest()) return;
      options.store(answer, criteria);
    } catch (error) {
      if (!isLatest()) return;
      const isInFront = screen.isFocused();
      options.failed(error, criteria, isInFront && openScreens.size > 1);
      if (isInFront) screen.goBack();
    }
    setSearching(undefined);
  }

  function leave(screen: ResultScreen) {
    openScreens.delete(screen);
    if (searching !== screen) return;
    newest.cancel();
    searching = undefined;
    options.givenUp();
  }

  /** Connects a screen to the list: the one in front calls `start` whenever the list asks to be searched for. */
  function useResultScreen(isAskedFor: boolean, start: (screen: ResultScreen) => void) {
    const navigation = useNavigation();
    const isFocused = useIsFocused();
    const [isLoading, setLoading] = useState(false);
    const [screen] = useState<ResultScreen>(() => ({
      isFocused: () => navigation.isFocused(),
      goBack: () => navigation.goBack(),
      setLoading,
    }));

    useEffect(() => {
      if (isFocused && isAskedFor) start(screen);
    }, [isFocused, isAskedFor, screen, start]);
    useEffect(() => {
      openScreens.add(screen);
      return () => leave(screen);
    }, [screen]);

    return {
      screen,
      /** Already true while the search is about to start, so that no old row flashes up. */
      loading: isLoading || (isFocused && isAskedFor),
      setLoading,
    };
  }

  return { search, leave, useResultScreen };
}
