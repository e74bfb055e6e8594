import type vm from 'node:vm';

import { Finger } from '../screen/finger';
import type { Layout } from '../screen/layout';
import { isWindow, Screen, urgency, type View } from '../screen/screen';
import { AppWorld } from './app-world';
import type { NativeBuild } from './build';
import { DrawingThread } from './drawing-thread';
import { installEngine } from './engine';
import { makeExpo } from './expo';
import { Gestures } from './gestures';
import { Keyboard } from './keyboard';
import { makeModules } from './modules';
import type { Phone } from './phone';
import type { Run } from './run';
import { greet, loadPicture, pictureIn } from './views';

/** Data that every run of the app needs, prepared once. */
export interface Prepared {
  bundle: vm.Script;
  build: NativeBuild;
  openLayout: () => Layout;
}

/** Work of the app up to some moment: the same on every machine, where times differ. */
export interface Work {
  modules: number;
  /** Native views made. */
  views: number;
}

interface Emitter {
  emit(event: string, details: unknown): void;
}

/** Only "warn" and "error" of the console. */
const complaint = 2;
/** The navigator's complaints about what the app means to do: functions in params, a tab and its screen of one name. */
const intended =
  /^(Non-serializable values were found in the navigation state|Found screens with the same name nested)/;

/** The app from its start until the system ends it. */
export class RunningApp implements Run {
  readonly world = new AppWorld((error) => this.fault((error as Error).stack ?? String(error)));
  readonly screen: Screen;
  readonly keyboard = new Keyboard(this);
  readonly drawing: DrawingThread = new DrawingThread(this);
  readonly gestures = new Gestures(this.drawing);
  readonly finger: Finger;
  /** Work until an element was drawn for the first time, by its test identifier. */
  readonly workUntil = new Map<string, Work>();
  private readonly expo: ReturnType<typeof makeExpo>;
  private readonly callable = new Map<string, () => Emitter>();

  constructor(
    private readonly phone: Phone,
    { bundle, build, openLayout }: Prepared,
  ) {
    this.screen = new Screen(this.world, openLayout, {
      onView: (view, before) => this.draw(view, before, build),
      onGone: (view) => view.node.tag === this.keyboard.field?.node.tag && this.keyboard.close(),
      onCommand: (view, command, details) => this.obey(view, command, details),
    });
    this.screen.hasIPhoneTouches = phone.hasIPhoneTouches;
    this.finger = new Finger(this.screen, this.gestures, () => this.keyboard.top);
    this.expo = makeExpo(build, phone, this);

    installEngine(this);
    this.world.define({
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, make: () => Emitter) => this.callable.set(name, make),
      nativeModuleProxy: makeModules(build, phone, this),
      nativeLoggingHook: (text: string, level: number) =>
        level >= complaint && !intended.test(text) && this.fault(text),
      __nativeComponentRegistry__hasComponent: (name: string) => build.views.has(name),
      // React Native asks these for views of the old kind: there are none.
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      expo: this.expo,
    });
    process.on('unhandledRejection', this.onRejection);
    void this.world.turn(() => {
      this.world.run(bundle);
      this.world.run(
        "RN$AppRegistry.runApplication('ZentravoyaApp', { rootTag: 1, initialProps: {}, fabric: true }, 1)",
      );
    });
  }

  fault = (text: string) => void this.phone.faults.add(text);

  emit(event: string, details?: unknown) {
    return this.world.turn(() => this.callable.get('RCTDeviceEventEmitter')?.().emit(event, this.world.copy(details)));
  }

  /** The back key closes the keyboard first, then an open window, then goes to the app. */
  async goBack() {
    const top = this.screen.shown().findLast(isWindow);
    if (this.keyboard.field) await this.keyboard.close();
    else if (top) await this.screen.send(top, 'topRequestClose', {}, urgency.discrete);
    else await this.emit('hardwareBackPress');
  }

  async moveTo(place: 'foreground' | 'background') {
    this.phone.isForeground = place === 'foreground';
    if (this.phone.isForeground) this.world.wake();
    await this.emit('appStateDidChange', { app_state: this.phone.isForeground ? 'active' : 'background' });
    if (!this.phone.isForeground) this.world.sleep();
  }

  async connect(isOnline: boolean) {
    this.phone.isOnline = isOnline;
    const { ExpoNetwork } = this.expo.modules;
    await this.world.turn(() => ExpoNetwork?.emit('onNetworkStateChanged', this.world.copy(this.phone.network)));
  }

  end() {
    this.world.end();
    this.drawing.end();
    process.off('unhandledRejection', this.onRejection);
  }

  private readonly onRejection = (error: unknown) =>
    this.fault(`Nobody caught: ${(error as Error | undefined)?.stack ?? String(error)}`);

  private draw(view: View, before: View | undefined, build: NativeBuild) {
    const { name, props } = view.node;
    if (!before) {
      const { testID } = props;
      if (testID && !this.workUntil.has(testID)) {
        this.workUntil.set(testID, { modules: this.world.modulesRun, views: this.screen.viewsMade });
      }
      if (!build.views.has(name)) this.fault(`The build has nothing that draws "${name}"`);
      greet(view, this.phone, this);
      // The system closes the keyboard of the window below.
      if (isWindow(view)) void this.keyboard.close();
      if (name === 'AndroidTextInput' && props.autoFocus) void this.keyboard.open(view);
    }
    const picture = pictureIn(view);
    if (picture && picture !== pictureIn(before)) void loadPicture(view, picture, this.phone, this);
  }

  private obey(view: View, command: string, details: unknown[]) {
    if (command === 'focus') void this.keyboard.open(view);
    if (command === 'blur') void this.keyboard.leave(view);
    if (command === 'setTextAndSelection') this.keyboard.correct(view, details[1] as string | null);
  }
}
