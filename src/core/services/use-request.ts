import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { createLatest } from '@/core/helpers/latest';
import { useIsStanding } from '@/core/helpers/use-is-standing';

import { showErrorMessage } from './messages';

type OnFailure = (failure: unknown) => void;

/**
 * Sends the requests of a screen. The newest one wins, an older one is cancelled, and no answer arrives once the screen
 * has closed. A failure, or an answer that can't be used, is shown in the alert box unless `onFailure` does something
 * else. A screen that asks as soon as it opens is `busyAtFirst`, or it would look empty for a moment.
 */
export function useRequest({ busyAtFirst = false } = {}) {
  const [newest] = useState(createLatest);
  const [isBusy, setIsBusy] = useState(busyAtFirst);
  useEffect(() => newest.cancel, [newest]);

  return {
    isBusy,
    send<Answer>(
      ask: (signal: AbortSignal) => Promise<Answer>,
      onAnswer: (answer: Answer) => void,
      onFailure: OnFailure = showErrorMessage,
    ) {
      const { signal, isLatest } = newest.start();
      const end = <Result>(handle: (result: Result) => void) => {
        return (result: Result) => {
          if (!isLatest()) return;
          setIsBusy(false);
          handle(result);
        };
      };
      setIsBusy(true);
      ask(signal).then(end(onAnswer)).catch(end(onFailure));
    },
    /** Cancels the running request. */
    cancel() {
      newest.cancel();
      setIsBusy(false);
    },
  };
}

/**
 * Loads data once, as the screen opens. `data` is the result of `read`; when it throws, the load has failed, and there
 * is none.
 */
export function useLoad<Answer, Data>(
  ask: (signal: AbortSignal) => Promise<Answer>,
  read: (answer: Answer) => Data,
  onFailure?: OnFailure,
) {
  const [data, setData] = useState<Data>();
  const { isBusy, send } = useRequest({ busyAtFirst: true });
  const load = useEffectEvent(() =>
    send(
      ask,
      (answer) => {
        const next = read(answer);
        setData(() => next);
      },
      onFailure,
    ),
  );
  useEffect(() => load(), []);
  return { data, isBusy };
}

/**
 * As `useRequest`, for a request sent by a press: a second press does nothing while the first one runs, and nothing is
 * called once the screen has closed. What has to happen even then belongs into `ask`.
 */
export function usePressRequest() {
  const isRunning = useRef(false);
  const isStanding = useIsStanding();
  const [isBusy, setIsBusy] = useState(false);

  return {
    isBusy,
    send<Answer>(
      ask: () => Promise<Answer>,
      onAnswer: (answer: Answer) => void = () => {},
      onFailure: OnFailure = showErrorMessage,
    ) {
      if (isRunning.current) return;
      const end = <Result>(handle: (result: Result) => void) => {
        return (result: Result) => {
          isRunning.current = false;
          if (!isStanding()) return;
          setIsBusy(false);
          handle(result);
        };
      };
      isRunning.current = true;
      setIsBusy(true);
      ask().then(end(onAnswer)).catch(end(onFailure));
    },
  };
}
