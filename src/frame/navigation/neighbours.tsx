import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { pause } from '@/core/helpers/pause';
import type { ScreenName } from '@/core/navigation/routes';
import { selectSplashVisible } from '@/core/store/app-navigation';
import { useAppSelector } from '@/core/store/hooks';
import { selectLoader } from '@/core/store/loader';

type Preload = () => Promise<void>;

const REST_MS = 300;
const BREAK_MS = 50;

/** Preloads by screen name: two stacks may hold the same screen, and it isn't known which one will open it. */
const preloads = new Map<string, Preload[]>();

export function rememberPreload(name: string, preload?: Preload) {
  if (preload) preloads.set(name, [...(preloads.get(name) ?? []), preload]);
}

/** Fetches the code of the screens that are likely to open next, once the screen around it has come to rest. */
export function Neighbours({ names }: { names: ScreenName[] }) {
  const isBusy = useAppSelector((state) => selectSplashVisible(state) || selectLoader(state));
  const isResting = useIsFocused() && !isBusy;

  useEffect(() => {
    if (!isResting) return;
    let isLeft = false;
    async function fetchAll() {
      await pause(REST_MS);
      for (const preload of names.flatMap((name) => preloads.get(name) ?? [])) {
        if (isLeft) return;
        await preload();
        // One at a time, with breaks in which presses are answered.
        await pause(BREAK_MS);
      }
    }
    void fetchAll();
    return () => {
      isLeft = true;
    };
  }, [isResting, names]);

  return null;
}
