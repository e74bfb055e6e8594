// The native side of Expo's modules: a global object with their classes, calls and constants.
import { createHash, randomUUID } from 'node:crypto';

import { getConfig } from 'expo/config';

import { root } from '../places';
import type { ExpoModule, NativeBuild } from './build';
import { unanswered } from './modules';
import type { Answers, Phone } from './phone';
import type { Run } from './run';

/**
 * Read once, when this module loads; later changes to the config don't show.
 */
const { exp: config } = getConfig(root, { isPublicConfig: true });
const position = { latitude: 36.9, longitude: 30.7, accuracy: 20, altitude: 0, heading: 0, speed: 0 };
const nothing = () => {};

/**
 * Answers by module and member name. The functions read the phone when they are called, so a
 * change of its network or permissions shows at the next call. An entry takes effect only if the
 * build has a module of that name.
 */
const expoModules = (phone: Phone): Answers => ({
  ExponentConstants: { executionEnvironment: 'bare', manifest: config, statusBarHeight: 24, systemFonts: [] },
  ExpoApplication: {
    applicationName: config.name,
    applicationId: config.android?.package,
    nativeApplicationVersion: config.version,
    nativeBuildVersion: String(config.android?.versionCode),
    getInstallReferrerAsync: async () => 'utm_source=google-play&utm_medium=organic',
  },
  ExpoDevice: { isDevice: true, modelName: 'Phone', deviceType: 1, osName: 'Android', osVersion: '14' },
  ExpoNetwork: { getNetworkStateAsync: async () => phone.network },
  ExpoSecureStore: {
    // A key that was never set gives null rather than undefined.
    getValueWithKeyAsync: async (key: string) => phone.secrets.get(key) ?? null,
    // The value comes before the key here, unlike in most stores; swapping them would still
    // compile, as both are strings.
    setValueWithKeyAsync: async (value: string, key: string) => void phone.secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void phone.secrets.delete(key),
  },
  ExpoCrypto: {
    // The first argument is ignored: the result is a SHA-256 digest of the text as 64 hexadecimal
    // digits.
    digestStringAsync: async (_: string, text: string) => createHash('sha256').update(text).digest('hex'),
    randomUUID,
  },
  ExpoLocation: {
    requestForegroundPermissionsAsync: async () => ({ granted: phone.mayLocate, canAskAgain: true }),
    // Without a last known position, the app has to ask for the current one.
    getLastKnownPositionAsync: async () => null,
    enableNetworkProviderAsync: async () => null,
    getCurrentPositionAsync: async () => ({ coords: position, timestamp: Date.now() }),
  },
  ExpoClipboard: { setStringAsync: async () => true },
  ExpoAsset: { downloadAsync: async (address: string) => address },
  ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
  ExpoImage: { prefetch: async () => true },
  ExpoSplashScreen: { preventAutoHideAsync: async () => true, hide: nothing, setOptions: nothing },
});

/**
 * Base of the modules and shared objects below. Listeners are kept in a set for each event, so
 * adding the same function twice calls it once, and one removal is enough.
 */
class EventEmitter {
  private readonly listeners = new Map<string, Set<(...details: unknown[]) => void>>();

  addListener(event: string, listener: (...details: unknown[]) => void) {
    // Set.add returns the set itself, so this stores a new set or puts the existing one back.
    this.listeners.set(event, (this.listeners.get(event) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: (...details: unknown[]) => void) {
    this.listeners.get(event)?.delete(listener);
  }

  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }

  listenerCount = (event: string) => this.listeners.get(event)?.size ?? 0;

  emit(event: string, ...details: unknown[]) {
    // Goes through a copy, so that listeners may add or remove others meanwhile. One added during
    // the round first hears the next event; one removed during it is still called.
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener(...details);
  }
}

class NativeModule extends EventEmitter {}

class SharedObject extends EventEmitter {
  release() {}

  /** Of a video's player. */
  play() {}
}

/** Objects of native classes whose functions the app calls. */
const sharedObjects: Record<string, typeof SharedObject> = {
  VideoPlayer: class extends SharedObject {
    play() {}
  },
};

/**
 * The build decides which modules exist, and the answers only fill them in. A module of the build
 * without answers still appears, with calls that lead to unanswered.
 */
export function makeExpo(build: NativeBuild, phone: Phone, run: Run) {
  const answers = expoModules(phone);
  const modules = Object.fromEntries(
    [...build.expoModules].map(([name, parts]) => [name, makeModule(name, parts, answers[name] ?? {}, run)]),
  );
  return {
    modules,
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef: SharedObject,
    uuidv4: randomUUID,
    // A name that the build doesn't know gives undefined here, which viewConfig turns into null,
    // just as for a module without a view.
    getViewConfig: (name: string) => viewConfig(build.expoModules.get(name)),
  };
}

/**
 * The order matters: each declared constant starts as null and each declared call as unanswered,
 * then the known answers replace them. Of a module with the calls a and b and an answer for a,
 * only b stays unanswered. Classes come last and would win over an answer of the same name.
 */
function makeModule(name: string, { calls, constants, classes }: ExpoModule, answers: Answers[string], run: Run) {
  const module = new NativeModule() as NativeModule & Record<string, unknown>;
  module.ViewPrototypes = {};
  for (const constant of constants) module[constant] = null;
  for (const call of calls) module[call] = unanswered(run, `${name}.${call}`);
  for (const [each, answer] of Object.entries(answers)) {
    // Functions and data cross into the app's world in different ways: a function is wrapped,
    // while anything else is copied.
    module[each] = typeof answer === 'function' ? run.world.native(answer as never) : run.world.copy(answer);
  }
  // A class without an entry gets a new empty class of its own, so that two native classes never
  // share one prototype.
  for (const each of classes) module[each] = sharedObjects[each] ?? class extends SharedObject {};
  return module;
}

function viewConfig({ view }: Partial<ExpoModule> = {}) {
  if (!view) return null;
  // Turns onLoad into topLoad, the form in which React Native names native events;
  // registrationName keeps onLoad, the prop. A name such as once stays as it is, because no
  // capital follows "on".
  const topEvent = (event: string) => event.replace(/^on(?=[A-Z])/, 'top');
  return {
    validAttributes: Object.fromEntries(view.props.map((prop) => [prop, true])),
    directEventTypes: Object.fromEntries(view.events.map((event) => [topEvent(event), { registrationName: event }])),
  };
}
