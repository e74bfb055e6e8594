import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { pause } from '@/core/helpers/pause';

import { silentCalls } from './app-api-client';
import { showErrorMessage } from './messages';
import { useRequest } from './use-request';

interface VisitLoad<Answer> {
  /** Sends the request; nothing is loaded without it. */
  ask?: (signal: AbortSignal) => Promise<Answer>;
  /** Handles the answer. May throw, which counts as a failed load. */
  onAnswer: (answer: Answer) => void;
  /** Loads again when it changes, while the old data stay on the screen. */
  subject?: unknown;
}

/**
 * Loads each time the screen comes to the front, for what may have changed elsewhere. An answer that comes after the
 * screen was left is dropped: the next visit loads again. When the app comes back to the front, what is shown is loaded
 * again without a sign, and stays if that fails. So a row's `key` names what it shows: no press may reach what has just
 * taken its place.
 */
export function useVisitLoad<Answer>({ ask, onAnswer, subject }: VisitLoad<Answer>) {
  const isFocused = useIsFocused();
  const [last, setLast] = useState({ isFocused, visit: 1 });
  const visit = last.visit + Number(isFocused && !last.isFocused);
  if (last.isFocused !== isFocused) setLast({ isFocused, visit });
  const [settledVisit, setSettledVisit] = useState(0);
  const { send, cancel } = useRequest();

  const load = useEffectEvent((isAppBack = false) => {
    if (!ask) return;
    const isSilent = isAppBack && settledVisit === visit;
    const settle =
      <Result>(handle: (result: Result) => void) =>
      (result: Result) => {
        setSettledVisit(visit);
        handle(result);
      };
    send(
      (signal) => {
        if (!isSilent) return ask(signal);
        silentCalls.add(signal);
        // The first request of a phone that has just woken up often fails.
        return ask(signal).catch(() => pause(3000).then(() => ask(signal)));
      },
      settle(onAnswer),
      isSilent ? () => {} : settle(showErrorMessage),
    );
  });
  const leave = useEffectEvent(cancel);
  const isNeeded = ask !== undefined;
  useEffect(() => {
    if (!isFocused || !isNeeded) return;
    load();
    const watch = AppState.addEventListener('change', (state) => {
      if (state === 'active') load(true);
    });
    return () => {
      watch.remove();
      leave();
    };
  }, [isFocused, isNeeded, subject]);

  return {
    /** True until the first answer of this visit, or its failure. */
    isLoading: isNeeded && settledVisit !== visit,
    /** Number of times that the screen has come to the front. */
    visit,
    /** Cancels the running load, when the screen has newer data itself. */
    settle() {
      cancel();
      setSettledVisit(visit);
    },
  };
}
