import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import type { Downloads } from './types';

/** An iPhone has no download manager: a refusal or half a file would be kept like any other. */
async function saveOnIPhone(address: string, path: string) {
  const request = BlobUtil.config({ path }).fetch('GET', address);
  const status = await request.then(
    (answer) => answer.info().status,
    () => 0,
  );
  if (status === 200) return;
  await BlobUtil.fs.unlink(path);
  throw new Error(`The file was answered with ${status}`);
}

export const downloads: Downloads = {
  async askPermission(words) {
    if (Platform.OS === 'ios') return true;
    const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
    return (await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE, words)) === PermissionsAndroid.RESULTS.GRANTED;
  },
  async save({ address, fileName, description }) {
    // The folders that travellers know: Android's `DownloadDir` is the app's own.
    const { DocumentDir, LegacyDownloadDir } = BlobUtil.fs.dirs;
    const folder = Platform.OS === 'ios' ? DocumentDir : LegacyDownloadDir;
    // Any other address would crash the system's download manager.
    if (!folder || !/^https?:\/\//i.test(address)) throw new Error('There is nothing to save, or no folder for it');
    const path = `${folder}/${fileName}`;
    if (Platform.OS === 'ios') return saveOnIPhone(address, path);
    const addAndroidDownloads = {
      useDownloadManager: true,
      notification: true,
      description,
      // Vouchers are all that is saved. Without their type Android may find no app for them.
      mime: 'application/pdf',
      path,
    };
    await BlobUtil.config({ addAndroidDownloads }).fetch('GET', address);
  },
};
