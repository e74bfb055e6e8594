import { readFileSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

import { version } from './package.json';
import { firebaseFiles, joinedServices } from './plugins/joined-services';

const { env } = process;
const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number);

const when = (joined: boolean, ...plugins: NonNullable<ExpoConfig['plugins']>) => (joined ? plugins : []);

// Links to the web site and short links open the app where they are real domains.
const linkDomains = [env.EXPO_PUBLIC_SITE_DOMAIN, env.EXPO_PUBLIC_SHORT_LINK_DOMAIN].filter((domain) => domain);

// In a build for the agency's services, travellers would get our samples for whatever is forgotten or misspelt.
const namedSettings = readFileSync(`${__dirname}/src/core/settings.ts`, 'utf8').match(/EXPO_PUBLIC_\w+/g);
const mayBeEmpty = /_SERVICES|TOUR_IMAGE|APP_WATCHER|ADJUST|FACEBOOK|INSIDER/;
const emptySettings = new Set(namedSettings?.filter((name) => !env[name] && !mayBeEmpty.test(name)));
if (env.EXPO_PUBLIC_APP_API_URL && emptySettings.size) {
  console.warn(`Travellers get our samples for the settings that are empty: ${[...emptySettings].join(', ')}`);
}

const fonts = { 'Poppins-Regular': 400, 'Poppins-Medium': 500, 'Poppins-SemiBold': 600, 'Poppins-Bold': 700 };
const fontFile = (name: string) => `./src/assets/fonts/${name}.ttf`;

const firebasePods = ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging'];

export default {
  name: 'Zentravoya',
  slug: 'zentravoya',
  scheme: 'zentravoya',
  version,
  orientation: 'portrait',
  icon: './src/assets/png/app-icon.png',
  android: {
    package: 'com.zentravoya.app',
    // Behind the first page, also where the phone is set to dark.
    backgroundColor: '#ffffff',
    adaptiveIcon: { foregroundImage: './src/assets/png/app-icon-foreground.png', backgroundColor: '#004caa' },
    versionCode: major * 10_000 + minor * 100 + patch,
    googleServicesFile: firebaseFiles.android,
    permissions: [
      // For vouchers, which older phones let no app save without asking.
      'android.permission.WRITE_EXTERNAL_STORAGE',
      ...(joinedServices.firebase ? ['android.permission.POST_NOTIFICATIONS'] : []),
    ],
    // The generated project and its packages ask for these by themselves.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      ...(joinedServices.attribution ? [] : ['com.google.android.gms.permission.AD_ID']),
    ],
    intentFilters: linkDomains.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: linkDomains.map((host) => ({ scheme: 'https', host })),
          },
        ]
      : [],
  },
  ios: {
    userInterfaceStyle: 'light',
    bundleIdentifier: 'com.zentravoya.app',
    googleServicesFile: firebaseFiles.ios,
    config: { usesNonExemptEncryption: false },
    // An empty list, too, would ask for a paid account with Apple.
    associatedDomains: linkDomains.length ? linkDomains.map((domain) => `applinks:${domain}`) : undefined,
    infoPlist: {
      // The language of the phone's own menus and buttons inside the app.
      CFBundleDevelopmentRegion: 'tr',
      CFBundleLocalizations: ['tr'],
      // Both together show the app's documents, the saved vouchers, in "Dosyalar".
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      ...(firebaseFiles.ios && { UIBackgroundModes: ['remote-notification'] }),
    },
    // Push messages. Signing for the store turns "development" into "production".
    ...(firebaseFiles.ios && { entitlements: { 'aps-environment': 'development' } }),
  },
  web: { bundler: 'metro', output: 'single', lang: 'tr', favicon: './src/assets/png/app-icon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    './plugins/with-root-component',
    './plugins/with-fresh-links',
    './plugins/with-single-requests',
    './plugins/with-steady-window',
    [
      'expo-build-properties',
      {
        android: {
          // For the local services. Debug builds may speak to them in any case: their own manifest says so.
          usesCleartextTraffic: !env.EXPO_PUBLIC_APP_API_URL?.startsWith('https:'),
          extraMavenRepos: env.INSIDER_MAVEN_REPOS?.split(',').filter(Boolean) ?? [],
          // The viewer of PDF files brings a copy of its own.
          packagingOptions: { pickFirst: ['**/libc++_shared.so'] },
        },
        ios: {
          // Apps built with Xcode 27 end at their start without it.
          enableSceneSupport: true,
          ...(joinedServices.firebase && { useFrameworks: 'static', forceStaticLinking: firebasePods }),
        },
      },
    ],
    ['expo-splash-screen', { image: './src/assets/png/splash2.png', imageWidth: 288, backgroundColor: '#ffffff' }],
    [
      'expo-font',
      {
        android: {
          fonts: Object.entries(fonts).map(([fontFamily, weight]) => ({
            fontFamily,
            fontDefinitions: [{ path: fontFile(fontFamily), weight }],
          })),
        },
        ios: { fonts: Object.keys(fonts).map(fontFile) },
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Yakınınızdaki otelleri gösterebilmemiz için konumunuza ihtiyacımız var.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        // The app never asks; Apple wants a text because the package could.
        motionUsagePermission: 'Uygulamamız hareket verilerinizi kullanmaz.',
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Size uygun tatil fırsatlarını gösterebilmemiz için izninize ihtiyacımız var.' },
    ],
    ...when(
      joinedServices.firebase,
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      '@react-native-firebase/crashlytics',
      './plugins/with-message-icon',
    ),
    ...when(joinedServices.attribution, '@config-plugins/react-native-adjust'),
    ...when(joinedServices.marketingPush, './plugins/with-marketing-push'),
    ...when(joinedServices.maps, [
      'react-native-maps',
      { androidGoogleMapsApiKey: env.GOOGLE_MAPS_API_KEY, iosGoogleMapsApiKey: env.GOOGLE_MAPS_API_KEY },
    ]),
  ],
  extra: { services: joinedServices },
} satisfies ExpoConfig;
