import { PermissionsAndroid } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import type { Downloads } from './types';

export const downloads: Downloads = {
  async askPermission(words) {
    const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
    return (await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE, words)) === PermissionsAndroid.RESULTS.GRANTED;
  },
  async save({ address, fileName, description }) {
    // The shared folder that travellers know; `DownloadDir` is the app's own.
    const folder = BlobUtil.fs.dirs.LegacyDownloadDir;
    // Any other address would crash the system's download manager.
    if (!folder || !/^https?:\/\//i.test(address)) throw new Error('There is nothing to save, or no folder for it');
    const addAndroidDownloads = {
      useDownloadManager: true,
      notification: true,
      description,
      // Vouchers are all that is saved. Without their type Android may find no app for them.
      mime: 'application/pdf',
      path: `${folder}/${fileName}`,
    };
    await BlobUtil.config({ addAndroidDownloads }).fetch('GET', address);
  },
};
