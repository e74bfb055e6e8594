// Generates the Android and iOS projects in a copy, once without settings and once with those of a release, and checks
// what they hold.
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, readdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { devNull, tmpdir } from 'node:os';
import { join, normalize } from 'node:path';
import { parseEnv } from 'node:util';

import './no-settings.js';
import { root } from './installed.mjs';

const firebase = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<plist version="1.0"><dict /></plist>',
};
const settings = Object.keys(parseEnv(readFileSync(`${root}.env.example`, 'utf8')));
const release = {
  ...Object.fromEntries(settings.map((name) => [name, 'set'])),
  EXPO_PUBLIC_APP_API_URL: 'https://api.example',
  EXPO_PUBLIC_SITE_DOMAIN: 'www.site.example',
  NO_SETTINGS_FILES: '',
};

/** Texts that must stand in a file, by the end of its name. */
const always = {
  'MainActivity.kt': ['"ZentravoyaApp"', 'setIntent(intent)'],
  'MainApplication.kt': ['isOneShot() = true'],
  'AppDelegate.swift': ['reactNativeFactoryModuleName: String { "ZentravoyaApp" }'],
  'main/AndroidManifest.xml': [
    'SYSTEM_ALERT_WINDOW" tools:node="remove"',
    'READ_EXTERNAL_STORAGE" tools:node="remove"',
    // Newer phones let an app save vouchers without asking.
    'WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="32"',
    '|assetsPaths|density|fontScale|',
    'supportsRtl="false"',
  ],
  'values/styles.xml': ['"android:windowBackground">@color/activityBackground'],
  '/Info.plist': [
    '<string>tr</string>',
    'EXExpoAppSceneDelegate',
    'NSMotionUsageDescription',
    'ITSAppUsesNonExemptEncryption</key>\n    <false/>',
  ],
};
const withoutSettings = {
  'main/AndroidManifest.xml': ['permission.AD_ID" tools:node="remove"', 'usesCleartextTraffic="true"'],
  '.entitlements': ['<dict/>'],
};
const withSettings = {
  'main/AndroidManifest.xml': [
    'permission.AD_ID"/>',
    '"@drawable/message_icon"',
    'host="www.site.example"',
    'usesCleartextTraffic="false"',
  ],
  'drawable/message_icon.xml': ['pathData="M'],
  'app/build.gradle': ['manifestPlaceholders["partner"]'],
  'AppDelegate.swift': ['FirebaseApp.configure()'],
  '.entitlements': ['aps-environment', 'applinks:www.site.example'],
  '/Info.plist': ['remote-notification'],
};

const folder = mkdtempSync(join(tmpdir(), 'zentravoya-'));
process.on('exit', () => rmSync(folder, { recursive: true }));

/** Generates the projects of a build, and returns what is wrong with them. */
function check(name, env, ...expected) {
  const copy = join(folder, name);
  for (const part of ['app.config.ts', 'package.json', 'plugins']) {
    cpSync(root + part, join(copy, part), { recursive: true });
  }
  for (const part of ['node_modules', 'src']) symlinkSync(root + part, join(copy, part), 'junction');
  mkdirSync(join(copy, 'settings'));
  for (const [file, text] of Object.entries(firebase)) writeFileSync(join(copy, 'settings', file), text);

  const { status } = spawnSync(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
    cwd: copy,
    stdio: 'inherit',
    env: { ...process.env, CI: '1', ...env },
  });
  if (status) return [`A build ${name} could not be generated`];

  const files = ['android', 'ios'].flatMap((platform) =>
    readdirSync(join(copy, platform), { recursive: true }).map((file) => join(copy, platform, file)),
  );
  const read = (end) => readFileSync(files.find((file) => file.endsWith(normalize(end))) ?? devNull, 'utf8');
  return expected.flatMap(Object.entries).flatMap(([end, texts]) => {
    const missing = texts.filter((text) => !read(end).includes(text));
    return missing.map((text) => `A build ${name} has no ${text} in ${end}`);
  });
}

const faults = [
  ...check('without settings', {}, always, withoutSettings),
  ...check('with settings', release, always, withSettings),
];
console.log(faults.join('\n') || 'The projects for Android and iOS are as they should be.');
process.exitCode = faults.length ? 1 : 0;
