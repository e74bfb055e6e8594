/*
 * Keeps the phone's files in one map from full path to content, and answers the app's file calls
 * from it. Downloads go out through sendCall and end in the same map, so a later stat, ls or cp
 * finds them. Apart from ls, which returns a promise, the calls that work on files report through
 * a callback with the error first, null meaning success.
 */
import { sendCall } from './network';
import type { Answers, Phone } from './phone';

type Callback = (...details: unknown[]) => void;

interface FetchOptions {
  path?: string;
  addAndroidDownloads?: { path: string; description: string };
}

const folders = { CacheDir: '/data/cache', LegacyDownloadDir: '/storage/emulated/0/Download' };

/** Files, and the system's download manager. */
export function fileModules(phone: Phone): Answers {
  const { files, services } = phone;
  const missing = (path: string) => `${path} doesn't exist`;
  return {
    ReactNativeBlobUtil: {
      getConstants: () => folders,
      stat(path: string, callback: Callback) {
        const file = files.get(path);
        callback(...(file ? [null, { path, size: file.length, lastModified: 0 }] : [missing(path)]));
      },
      // Folders exist only as beginnings of paths. The slash keeps /data/cache from matching
      // /data/cache2/a, and a deeper file comes back as "sub/a". An unknown folder gives an empty
      // list.
      ls: async (folder: string) =>
        [...files.keys()].flatMap((path) => (path.startsWith(`${folder}/`) ? [path.slice(folder.length + 1)] : [])),
      unlink: (path: string, callback: Callback) => callback(files.delete(path) ? null : missing(path), true),
      cp(from: string, to: string, callback: Callback) {
        const file = files.get(from);
        // Both paths then hold the same content object, not a copy of it.
        if (file) files.set(to, file);
        callback(file ? null : missing(from), true);
      },
      fetchBlob(
        options: FetchOptions,
        _: string,
        method: string,
        address: string,
        headers: Record<string, string>,
        _body: string,
        callback: Callback,
      ) {
        const path = options.addAndroidDownloads?.path ?? options.path!;
        // Stops before anything is sent, so no file appears and the callback gets the error alone.
        if (!phone.isOnline) return callback('Unable to resolve host');
        let status = 0;
        sendCall({ method, address, headers: Object.entries(headers) }, services, {
          onHead: (answered) => void (status = answered),
          onEnd(file) {
            // The download manager treats a 404 as a failure and leaves no file. A plain fetch
            // stores the body of the 404 and succeeds, and the app has to look at the status.
            if (options.addAndroidDownloads && status >= 400) return callback('Download manager failed to download');
            files.set(path, file);
            callback(null, 'path', path, { status, headers: {} });
          },
          onFailure: (message) => callback(message),
        });
      },
    },
  };
}
