const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest;

const CHANGES = 'android:configChanges';

/** For changes of the phone's settings that aren't named, Android starts a new window; what the old one held is gone. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { $: activity } = getMainActivityOrThrow(android.modResults);
    if (!activity[CHANGES]) throw new Error(`The generated manifest has no ${CHANGES}`);
    activity[CHANGES] += '|density|fontScale|fontWeightAdjustment|layoutDirection|locale|navigation';
    // Or React Native mirrors this Turkish app on Arabic phones.
    const { $: application } = getMainApplicationOrThrow(android.modResults);
    application['android:supportsRtl'] = 'false';
    // A library's manifest may say otherwise.
    application['tools:replace'] = 'android:supportsRtl';
    return android;
  });
