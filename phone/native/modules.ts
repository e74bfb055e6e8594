import type { NativeBuild } from './build';
import type { Phone } from './phone';
import type { Run } from './run';
import { reactNativeModules } from './react-native';
import { sharedModules } from './shared-modules';

type Call = (...given: never[]) => unknown;

const nothing = () => {};

/** Reports a call that has no answer here yet: the app must not go on as if it had one. */
export const unanswered = (run: Run, call: string) => () =>
  run.fault(`${call}() has no answer: write what a phone answers into phone/native`);

/** React Native's modules: those of the build, made when the app first asks for one. */
export function makeModules(build: NativeBuild, phone: Phone, run: Run) {
  const answers = reactNativeModules(phone, run);
  const shared = sharedModules(run);
  const made = new Map<string, object | null>();

  function make(name: string) {
    const calls = build.modules.get(name);
    if (!calls) return null;
    const answerTo = (call: string, isAsked: boolean) => {
      if (shared[name]?.[call]) return shared[name][call];
      const answer = answers[name]?.[call] as Call | undefined;
      if (answer) return run.world.native(answer);
      return isAsked ? unanswered(run, `${name}.${call}`) : nothing;
    };
    return Object.fromEntries([...calls].map(([call, isAsked]) => [call, answerTo(call, isAsked)]));
  }

  return new Proxy(
    {},
    {
      get(_, name) {
        if (typeof name !== 'string') return undefined;
        if (!made.has(name)) made.set(name, make(name));
        return made.get(name);
      },
    },
  );
}
