import { sendCall } from './network';
import type { Answers, Phone } from './phone';

type Tell = (...details: unknown[]) => void;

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
      stat(path: string, tell: Tell) {
        const file = files.get(path);
        tell(...(file ? [null, { path, size: file.length, lastModified: 0 }] : [missing(path)]));
      },
      ls: async (folder: string) =>
        [...files.keys()].flatMap((path) => (path.startsWith(`${folder}/`) ? [path.slice(folder.length + 1)] : [])),
      unlink: (path: string, tell: Tell) => tell(files.delete(path) ? null : missing(path), true),
      cp(from: string, to: string, tell: Tell) {
        const file = files.get(from);
        if (file) files.set(to, file);
        tell(file ? null : missing(from), true);
      },
      fetchBlob(
        options: FetchOptions,
        _: string,
        method: string,
        address: string,
        headers: Record<string, string>,
        _body: string,
        tell: Tell,
      ) {
        const path = options.addAndroidDownloads?.path ?? options.path!;
        if (!phone.isOnline) return tell('Unable to resolve host');
        let status = 0;
        sendCall({ method, address, headers: Object.entries(headers) }, services, {
          onHead: (answered) => void (status = answered),
          onEnd(file) {
            if (options.addAndroidDownloads && status >= 400) return tell('Download manager failed to download');
            files.set(path, file);
            tell(null, 'path', path, { status, headers: {} });
          },
          onFailure: (message) => tell(message),
        });
      },
    },
  };
}
