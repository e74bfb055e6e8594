import { version as reanimatedVersion } from 'react-native-reanimated/package.json';
import { version as workletsVersion } from 'react-native-worklets/package.json';

import type { ViewNode } from '../screen/nodes';
import type { Screen } from '../screen/screen';
import { AppWorld } from './app-world';
import type { Answers } from './phone';

type Call = (...given: any[]) => any;
type Members = Record<string, object>;
/** Recreates a value in one of the two worlds. */
type Unpack = (world: AppWorld) => unknown;

/** Parts of the running app that the thread uses. */
interface Surroundings {
  world: AppWorld;
  screen: Screen;
  fault(text: string): void;
}

const nothing = () => {};

/**
 * Gestures and animations of the app run on the thread that draws, in a JavaScript world of their own: their functions
 * come as text, and whatever they name is copied. Here both threads take turns.
 */
export class DrawingThread {
  private readonly world: AppWorld;
  private readonly packed = new WeakMap<object, Unpack>();
  private readonly listeners = new Map<number, { event: string; view: number; handler: object }>();
  private listenersMade = 0;

  constructor(private readonly run: Surroundings) {
    this.world = new AppWorld((error) => run.fault((error as Error).stack ?? String(error)));
  }

  /** Modules of Worklets and Reanimated, which set themselves up when one of them is first used. */
  readonly modules: Answers = {
    WorkletsModule: {
      installTurboModule: () => {
        this.begin();
        return true;
      },
      start: () => true,
    },
    ReanimatedModule: {
      installTurboModule: () => {
        this.run.world.define({
          __reanimatedModuleProxy: this.run.world.shared(this.animations),
          _REANIMATED_VERSION_CPP: reanimatedVersion,
        });
        return true;
      },
    },
  };

  /** Calls the functions that the app has left here for an event of a view. */
  emit(event: string, view: number, details: object) {
    for (const listener of this.listeners.values()) {
      if (listener.event !== event || listener.view !== view) continue;
      this.work(() => (this.unpack(listener.handler, this.world) as Call)(performance.now(), this.world.copy(details)));
    }
  }

  end = () => this.world.end();

  private begin() {
    const packing = this.world.shared(this.packing);
    const short = Object.entries(packing).filter(([name]) => name.startsWith('createSerializable'));
    this.world.define({
      global: this.world.run('globalThis'),
      __RUNTIME_KIND: 2,
      __RUNTIME_NAME: 'UI',
      __DEV__: false,
      _WORKLET: true,
      __workletsModuleProxy: packing,
      ...Object.fromEntries(short.map(([name, pack]) => [`_${name}`, pack])),
      performance: { now: () => performance.now() },
      _getAnimationTimestamp: () => performance.now(),
      _toString: String,
      __nativeRequestAnimationFrame: (draw: Call) => this.world.later(() => draw(performance.now()), 16),
      _updateProps: this.world.shared({ update: this.restyle }).update,
      _maybeFlushUIUpdatesQueue: nothing,
    });
    this.run.world.define({
      __workletsModuleProxy: this.run.world.shared(this.packing),
      _WORKLETS_VERSION_CPP: workletsVersion,
    });
  }

  private readonly animations = {
    registerEventHandler: (handler: object, event: string, view: number) => {
      this.listeners.set(++this.listenersMade, { handler, event, view });
      return this.listenersMade;
    },
    unregisterEventHandler: (id: number) => void this.listeners.delete(id),
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag: nothing,
    getSettledUpdates: () => this.run.world.copy([]),
    setViewStyle: nothing,
    markNodeAsRemovable: nothing,
    unmarkNodeAsRemovable: nothing,
    unregisterCSSAnimations: nothing,
    unregisterCSSTransition: nothing,
    unregisterPseudoStyles: nothing,
  };

  private readonly restyle = (changes: { shadowNodeWrapper: ViewNode; updates: object }[]) =>
    this.run.screen.restyle(changes.map(({ shadowNodeWrapper, updates }) => [shadowNodeWrapper, { ...updates }]));

  /** Packs values on their way from one world to the other. */
  private readonly packing = {
    createSerializableUndefined: () => this.pack(() => undefined),
    createSerializableNull: () => this.pack(() => null),
    createSerializableString: (value: string) => this.pack(() => value),
    createSerializableNumber: (value: number) => this.pack(() => value),
    createSerializableBoolean: (value: boolean) => this.pack(() => value),
    createSerializableHostObject: (value: object) => this.pack(() => value),
    createSerializableArray: (entries: object[]) => this.pack((world) => this.makeArray(entries, world)),
    createSerializableObject: (members: Members) => this.pack((world) => this.makeObject(members, world)),
    createSerializableRegExp: (source: string, flags: string) =>
      this.pack((world) => this.call('RegExp', world, source, flags)),
    createSerializableSet: (entries: object[]) =>
      this.pack((world) => this.call('(entries) => new Set(entries)', world, this.makeArray(entries, world))),
    createSerializableLEGACY: (members: Members) =>
      '__workletHash' in members
        ? this.packing.createSerializableWorklet(members)
        : this.packing.createSerializableObject(members),
    createSerializableWorklet: (members: Members) =>
      this.packOnce((world) => this.call('__valueUnpacker', world, this.makeObject(members, world))),
    createSerializableInitializer: (members: Members) => this.packing.createSerializableWorklet(members),
    /** A function that only the app can call: here it can only be handed back. */
    createSerializableNonWorkletFunction: (own: Call, name?: string) => {
      const unpack = (world: AppWorld) => {
        if (world === this.run.world) return own;
        const other = this.call('__remoteFunctionUnpacker', world, name) as Call;
        this.packed.set(other, unpack);
        return other;
      };
      return this.pack(unpack);
    },
    /** A value of this world; the app holds a reference with which to read it. */
    createShareable: (host: number, first: object, _: boolean, forHost: object, forGuest: object) => {
      const shared = this.packOnce((world) =>
        world === this.world
          ? this.call('__shareableHostUnpacker', world, this.unpack(first, world), this.unpack(forHost, world))
          : this.call('__shareableGuestUnpacker', world, host, shared, this.unpack(forGuest, world)),
      );
      return shared;
    },

    /** Loads the source of the functions that unpack, each with its location and source map. */
    loadUnpackers: (...texts: string[]) => {
      for (let at = 0; at < texts.length; at += 3) this.world.run<Call>(`(${texts[at]}\n)`)();
    },
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag: nothing,
    getUIRuntimeHolder: () => this.run.world.copy({}),
    getUISchedulerHolder: () => this.run.world.copy({}),

    scheduleOnUI: (jobs: object) =>
      void this.world.turn(() => this.work(() => (this.unpack(jobs, this.world) as Call[]).forEach((job) => job()))),
    scheduleOnRuntimeWithId: (_: number, job: object) => void this.world.turn(() => this.runHere(job)),
    runOnUISync: (job: object) => this.unpack(this.runHere(job), this.run.world),
    runOnRuntimeSyncWithId: (_: number, job: object) => this.unpack(this.runHere(job), this.run.world),
    scheduleOnRN: (job: object, given?: object) =>
      void this.run.world.turn(() => {
        const { world } = this.run;
        (this.unpack(job, world) as Call)(...(((given && this.unpack(given, world)) as unknown[]) ?? []));
      }),
  };

  private runHere = (job: object) => this.work(this.unpack(job, this.world) as Call) as object;

  /** Runs a piece of work, and right after it whatever that left for later. */
  private work<Result>(job: () => Result): Result {
    const result = job();
    this.world.run<Call | undefined>('globalThis.__callMicrotasks')?.();
    return result;
  }

  private pack(unpack: Unpack): object {
    const packed = { __serializableRef: true };
    this.packed.set(packed, unpack);
    return packed;
  }

  /** For values that must stay identical each time that they are unpacked in one world. */
  private packOnce(unpack: Unpack): object {
    const made = new Map<AppWorld, unknown>();
    return this.pack((world) => {
      if (!made.has(world)) made.set(world, unpack(world));
      return made.get(world);
    });
  }

  private unpack(packed: object | undefined, world: AppWorld): unknown {
    if (!packed) return undefined;
    const unpack = this.packed.get(packed);
    if (!unpack) throw new Error('This value was never packed for another thread');
    return unpack(world);
  }

  private makeObject(members: Members, world: AppWorld) {
    const made = world.copy({}) as Record<string, unknown>;
    for (const [name, member] of Object.entries(members)) made[name] = this.unpack(member, world);
    return made;
  }

  private makeArray(entries: object[], world: AppWorld) {
    const made = world.copy([]) as unknown[];
    for (const entry of entries) made.push(this.unpack(entry, world));
    return made;
  }

  private call = (name: string, world: AppWorld, ...given: unknown[]) => world.run<Call>(name)(...given) as unknown;
}
