import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { shallowEqual } from 'react-redux';

import { showErrorMessage } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';
import type { RootState } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';

/**
 * In a browser, an answer waits for the frame that shows the opened page: drawing its content takes several frames more.
 */
const nextFrame = () =>
  Platform.OS === 'web' && new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

interface PageSource<Page, Criteria extends object> {
  /** What the page's prices are for, as it is stored now. */
  selectCriteria: (state: RootState) => Criteria;
  /** The only page that the store holds. */
  selectStored: (state: RootState) => Page;
  /** The stored page, if it can be shown at once. */
  held?: () => Page | undefined;
  ask: (criteria: Criteria, signal: AbortSignal) => Promise<Page>;
  keep: (page: Page, criteria: Criteria) => void;
  /** The page then closes. */
  tellFailure?: (failure: unknown) => void;
}

/**
 * Loads the data of a hotel's or tour's page. The store holds one at a time, so a page that comes to the front loads again
 * when another one or other criteria are stored there by then. Leaving the page cancels that.
 */
export function usePageLoad<Page extends object, Criteria extends object>(source: PageSource<Page, Criteria>) {
  const { selectCriteria, selectStored, held, ask, keep, tellFailure = showErrorMessage } = source;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { send, cancel } = useRequest();
  const criteria = useAppSelector(selectCriteria, shallowEqual);
  const [loaded, setLoaded] = useState(() => {
    const page = held?.();
    return page && { page, criteria };
  });
  const [isHidden, setLoading] = useState(false);
  const isStored = useAppSelector((state) => !!loaded && selectStored(state) === loaded.page);
  const isHeld = isStored && shallowEqual(criteria, loaded?.criteria);

  const load = useEffectEvent(() => {
    const frame = nextFrame();
    send(
      async (signal) => {
        const page = await ask(criteria, signal);
        await frame;
        return page;
      },
      (page) => {
        keep(page, criteria);
        setLoaded({ page, criteria });
      },
      (failure) => {
        tellFailure(failure);
        navigation.goBack();
      },
    );
  });
  const giveUp = useEffectEvent(cancel);
  useEffect(() => {
    if (!isFocused || isHeld) return;
    load();
    return () => giveUp();
  }, [isFocused, isHeld, criteria]);

  return {
    /** Undefined while loading. */
    page: isHeld && !isHidden ? loaded?.page : undefined,
    /** Shows a spinner in place of the page. */
    setLoading,
    /** Loads the page with the stored criteria. */
    reload: () => setLoaded(undefined),
  };
}
