import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { shallowEqual } from 'react-redux';

import { showErrorMessage } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';

/**
 * In a browser, an answer waits for the frame that shows the opened page: drawing its content takes several frames more.
 */
const nextFrame = () =>
  Platform.OS === 'web' && new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

interface PageSource<Page, Criteria extends object> {
  /** What the page's prices are to be for. */
  criteria: Criteria;
  /** The only page that the store holds. */
  stored: Page;
  /** Whether the stored page can be shown when the screen opens. */
  isKnown?: boolean;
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
  const { criteria, stored, isKnown, ask, keep, tellFailure = showErrorMessage } = source;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { send, cancel } = useRequest();
  const [loaded, setLoaded] = useState(isKnown ? { page: stored, criteria } : undefined);
  const [isHidden, setLoading] = useState(false);
  const isHeld = stored === loaded?.page && shallowEqual(criteria, loaded.criteria);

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
