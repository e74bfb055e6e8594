import { domOf } from '../screen/react-side';
import type { Answers } from './phone';
import type { Run } from './run';

const nothing = () => {};

/** C++ modules, which work on the app's own objects, where all others get copies. */
export const sharedModules = ({ world, screen, drawing }: Run): Answers => ({
  NativeDOMCxx: world.shared(domOf(screen)),
  NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => world.microtask(work) },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (work: (deadline: object) => void) =>
      world.later(() => work({ didTimeout: false, timeRemaining: () => 40 }), 20),
    cancelIdleCallback: (id: number) => world.forget(id),
  },
  NativePerformanceCxx: {
    now: () => performance.now(),
    timeOrigin: () => 0,
    getSupportedPerformanceEntryTypes: () => [],
    getEntries: () => [],
    getEntriesByName: () => [],
    getEntriesByType: () => [],
    getEventCounts: () => [],
  },
  ...drawing.modules,
  // Every flag keeps React Native's default.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => nothing }),
});
