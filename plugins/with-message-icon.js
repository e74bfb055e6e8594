const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;

const NAME = 'message_icon';

const glyphs = readFileSync(join(__dirname, '../src/assets/art/glyphs.svg'), 'utf8');
const logo = /id="zvLogo" d="([^"]+)"/.exec(glyphs)[1];

const drawing = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp" android:height="24dp" android:viewportWidth="30" android:viewportHeight="30">
  <group android:translateX="1.4" android:translateY="4.5">
    <path android:fillColor="#ffffff" android:pathData="${logo}" />
  </group>
</vector>
`;

const withDrawing = (config) =>
  withDangerousMod(config, [
    'android',
    (android) => {
      const folder = join(android.modRequest.platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${NAME}.xml`), drawing);
      return android;
    },
  ]);

/** Android paints a message's icon in one colour: of the app's own nothing but a white square would be left. */
module.exports = (config) =>
  withAndroidManifest(withDrawing(config), (android) => {
    addMetaDataItemToMainApplication(
      getMainApplicationOrThrow(android.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      `@drawable/${NAME}`,
      'resource',
    );
    return android;
  });
