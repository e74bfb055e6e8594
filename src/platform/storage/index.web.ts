import AsyncStorage from '@react-native-async-storage/async-storage';

import type { Storage } from './types';

export const storage: Storage = {
  ...AsyncStorage,
  onOtherTab(key, listener) {
    // Unit tests have a window without events.
    window.addEventListener?.('storage', (event) => {
      if (event.key === key) listener();
    });
  },
};
