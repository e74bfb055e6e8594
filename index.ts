import 'expo';
import { AppRegistry, Platform } from 'react-native';

import { App } from './src/frame/app';
import { notificationManager } from './src/core/linking/notification-manager';
import { loadAppFonts } from './src/platform/fonts';
import { productAnalytics } from './src/platform/product-analytics';

// The system may start the app only to deliver a message: then nothing below is ever shown.
notificationManager.setupFirebaseMessaging();
productAnalytics.setCollectionEnabled(true).catch(() => {});

loadAppFonts();
AppRegistry.registerComponent('ZentravoyaApp', () => App);
if (Platform.OS === 'web') {
  AppRegistry.runApplication('ZentravoyaApp', { rootTag: document.getElementById('root') });
}
