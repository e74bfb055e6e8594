/*
 * Prepares the app's world for its code: it first removes globals that the phone lacks, then
 * defines timers, frames, the interface's manager and a scheduler for React. Timers and frames
 * wait in world.later, and scheduled tasks take their turn through world.turn, so the world keeps
 * hold of all delayed work. This must happen before the app's code runs, since libraries may look
 * for these globals as they load.
 */
import { uiManagerOf } from '../screen/react-side';
import type { Run } from './run';

type Call = (...given: never[]) => unknown;
/**
 * A null in work marks a cancelled task. Its turn still comes, but then does nothing.
 */
type Task = { work: ((isLate: boolean) => unknown) | null };

const nothing = () => {};

// Globals of Node that the phone's engine lacks.
const missing = ['WebAssembly', 'SharedArrayBuffer', 'Atomics'];
const missingInIntl = ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'];

/** Installs the globals that the phone's JavaScript engine offers before any of the app's code runs. */
export function installEngine({ world, screen }: Run) {
  const now = () => performance.now();
  // The returned id comes from world.later for timeouts, intervals and frames alike, which is why
  // one forget serves all three clearing functions.
  const later =
    (isRepeated: boolean) =>
    (work: Call, ms = 0, ...given: never[]) =>
      world.later(() => work(...given), ms, isRepeated);
  const forget = (id: number) => world.forget(id);

  // Runs as text inside the world, so that its own globals go and those of Node stay.
  for (const name of missing) world.run(`delete globalThis.${name}`);
  for (const name of missingInIntl) world.run(`delete Intl.${name}`);
  world.define({
    setTimeout: later(false),
    clearTimeout: forget,
    setInterval: later(true),
    clearInterval: forget,
    // A frame comes after 16 ms, about 60 in a second. The time passed on is read when the frame
    // runs, not when it was requested.
    requestAnimationFrame: (work: (time: number) => void) => world.later(() => work(now()), 16),
    cancelAnimationFrame: forget,
    nativePerformanceNow: now,
    TextEncoder: class {
      /**
       * Buffer.from encodes as UTF-8, so "é" gives two bytes.
       */
      encode = (text = '') => world.copy(Buffer.from(text));
    },
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: nothing },
    nativeFabricUIManager: world.shared(uiManagerOf(screen)),
    nativeRuntimeScheduler: {
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      // Equals unstable_NormalPriority above; the two must agree.
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_now: now,
      unstable_shouldYield: () => false,
      unstable_requestPaint: nothing,
      unstable_cancelCallback: (task: Task) => void (task.work = null),
      // Work that returns a function isn't finished: the function replaces it and gets a turn of
      // its own, so other work can come between. If the task is cancelled while it waits, work is
      // null, rest is undefined and the chain ends. The priority has no influence.
      unstable_scheduleCallback(_: number, work: Task['work']) {
        const task = { work };
        const proceed = () => {
          const rest = task.work?.(false);
          if (typeof rest !== 'function') return;
          task.work = rest as Task['work'];
          void world.turn(proceed);
        };
        void world.turn(proceed);
        return task;
      },
    },
  });
}
