// Answers of the native modules of React Native and its packages. Calls without a result need no line here.
import { version } from 'react-native/package.json';

import { insets, pixelRatio, window } from '../device';
import { fileModules } from './files';
import { httpModules } from './http-modules';
import type { Answers, Phone } from './phone';
import type { Run } from './run';
import { developersMachine } from './views';

type Callback = (...details: unknown[]) => void;

const no = (callback: Callback) => callback(false);
const [major, minor, patch] = version.split('.').map(Number);

const maker = { Model: 'Phone', Brand: 'Maker', Manufacturer: 'Maker', Serial: 'unknown', Fingerprint: 'unknown' };
const pixels = {
  width: window.width * pixelRatio,
  height: window.height * pixelRatio,
  scale: pixelRatio,
  fontScale: 1,
  densityDpi: pixelRatio * 160,
};
const buttons = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

export const reactNativeModules = (phone: Phone, run: Run): Answers => ({
  PlatformConstants: {
    getConstants: () => ({
      ...maker,
      reactNativeVersion: { major, minor, patch, prerelease: null },
      Version: 34,
      Release: '14',
      uiMode: 'normal',
      // Keeps the toolkit's own messages off the screen.
      isTesting: phone.isDevelopment,
      isDisableAnimations: false,
    }),
  },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: true,
    }),
  },
  SourceCode: {
    getConstants: () => ({
      scriptURL: phone.isDevelopment ? `${developersMachine}/index.bundle` : 'assets://index.android.bundle',
    }),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...window } } }),
  },
  Appearance: { getColorScheme: () => 'light' },
  I18nManager: {
    getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'tr_TR' }),
  },
  AccessibilityInfo: {
    isReduceMotionEnabled: no,
    isInvertColorsEnabled: no,
    isHighTextContrastEnabled: no,
    isTouchExplorationEnabled: no,
    isAccessibilityServiceEnabled: no,
    isGrayscaleEnabled: no,
    announceForAccessibility() {},
  },

  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (callback: Callback) => callback({ app_state: phone.isForeground ? 'active' : 'background' }),
  },
  // The app goes to the background as it is.
  DeviceEventManager: { invokeDefaultBackPressHandler: () => void run.moveTo('background') },
  ExceptionsManager: {
    reportException: ({ message, isFatal }: { message: string; isFatal: boolean }) => isFatal && run.fault(message),
  },
  StatusBarManager: {
    getConstants: () => ({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    setStyle: (style: string) => void (phone.statusBar = style),
  },
  IntentAndroid: {
    getInitialURL: async () => phone.link,
    // Android tells an app only of what its manifest names.
    canOpenURL: async (address: string) => address.startsWith('https:'),
    openURL: async (address: string) => void phone.openedAddresses.push(address),
    openSettings: async () => void phone.openedAddresses.push('settings'),
  },
  ShareModule: {
    share: async ({ message }: { message: string }) => {
      phone.sharedTexts.push(message);
      return { action: 'sharedAction' };
    },
  },
  DialogManagerAndroid: {
    getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...buttons }),
    showAlert(dialog: Record<string, string>, _: Callback, callback: Callback) {
      phone.dialogs.push({
        title: dialog.title,
        message: dialog.message,
        async press(text) {
          const name = Object.keys(buttons).find((button) => dialog[button] === text);
          if (!name) throw new Error(`The dialog "${dialog.title}" has no button "${text}"`);
          await callback('buttonClicked', buttons[name as keyof typeof buttons]);
        },
      });
    },
  },
  ReactDevToolsSettingsManager: { getGlobalHookSettings: () => null },
  ReactDevToolsRuntimeSettingsModule: { getReloadAndProfileConfig: () => ({}) },
  ReactNativeSmsUserConsent: { startNativeSmsListener: async () => null, stopNativeSmsListener: async () => null },
  PermissionsAndroid: { checkPermission: async () => true, requestPermission: async () => 'granted' },
  ImageLoader: {
    getSize: async () => ({ width: 800, height: 400 }),
    prefetchImage: async () => true,
    queryCache: async () => ({}),
  },
  RNCAsyncStorage: {
    multiGet: (keys: string[], callback: Callback) =>
      callback(
        null,
        keys.map((key) => [key, phone.records.get(key) ?? null]),
      ),
    multiSet(pairs: [key: string, value: string][], callback: Callback) {
      for (const [key, value] of pairs) phone.records.set(key, value);
      callback(null);
    },
    multiRemove(keys: string[], callback: Callback) {
      for (const key of keys) phone.records.delete(key);
      callback(null);
    },
    getAllKeys: (callback: Callback) => callback(null, [...phone.records.keys()]),
  },
  ...fileModules(phone),
  ...httpModules(phone, run),
  ...animationModules(run),
  ...run.gestures.modules,
});

/** Ends the system's animations at once, as on a phone whose owner has switched them off. */
function animationModules({ world }: Run): Answers {
  const playing = new Map<number, (isFinished: boolean) => void>();
  return {
    NativeAnimatedModule: {
      startAnimatingNode(id: number, _: number, { iterations, toValue }: Record<string, number>, callback: Callback) {
        playing.set(id, (finished) => playing.delete(id) && callback({ finished, value: toValue }));
        const isEndless = iterations === -1;
        if (!isEndless) world.later(() => playing.get(id)?.(true), 0);
      },
      stopAnimation: (id: number) => playing.get(id)?.(false),
      getValue: (_: number, callback: Callback) => callback(0),
    },
  };
}
