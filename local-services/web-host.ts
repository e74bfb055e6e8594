/*
 * Answers a path with a file of the built app, choosing its caching and encoding headers and
 * sending the body from memory. `hostWeb` owns the cache and the returned `serve` fills it with
 * promises, not finished data, so requests that arrive together share one reading and compression.
 */
import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import { html, type Reply } from './reply';
import { layOut } from './site/layout';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.webp': 'image/webp',
};
const packed = new Set(['.html', '.js', '.css', '.json', '.map', '.svg', '.ttf']);

const encodings = {
  br: (data: Buffer) => promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: promisify(gzip),
};

const notBuilt = layOut(
  'Uygulama henüz derlenmedi',
  `<p>Tarayıcı sürümü <code>dist</code> klasöründe bulunamadı. Önce derleyin, sonra bu sayfayı yenileyin:</p>
  <pre>npm run build:web</pre><p>Geliştirirken <code>npm start</code> yeterlidir.</p>`,
);

/** Serves the built app as a good web host does. */
export function hostWeb(dist: string) {
  const cache = new Map<string, Promise<Buffer>>();

  async function find(file: string) {
    // A failed `stat` and a directory both count as not found, which sends `/` on to `index.html`.
    const found = await stat(file).catch(() => undefined);
    return found?.isFile() ? { file, changed: found.mtimeMs } : undefined;
  }

  return async function serve(pathname: string, accepted: string): Promise<Reply> {
    // Joined to the root first, so that no ".." climbs above it.
    const asked = path.join(dist, path.join('/', pathname));
    const isPage = !path.extname(pathname);
    const found = (await find(asked)) ?? (isPage ? await find(path.join(dist, 'index.html')) : undefined);
    // A path without an extension gets here only if `index.html` itself is missing. A missing
    // asset gets a 404 instead of a page, which a script tag could not use.
    if (!found) return isPage ? html(503, notBuilt) : { status: pathname === '/favicon.ico' ? 204 : 404 };

    const { file, changed } = found;
    const extension = path.extname(file);
    // Sixteen or more hex digits, as in `app-0123456789abcdef.js`, mark a name that changes with
    // its content, so browsers may keep the file for a year. Others must be checked again before
    // each use.
    const isHashed = /[.-][0-9a-f]{16,}\./.test(path.basename(file));
    const headers: Record<string, string> = {
      'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    const encoding = packed.has(extension) && (['br', 'gzip'] as const).find((name) => accepted.includes(name));
    // The time of change is part of the key, so a rebuilt file is read anew without a restart.
    const key = `${file} ${changed} ${encoding}`;
    if (!cache.has(key))
      cache.set(
        key,
        readFile(file).then((data) => (encoding ? encodings[encoding](data) : data)),
      );
    if (encoding) Object.assign(headers, { 'Content-Encoding': encoding, Vary: 'Accept-Encoding' });
    return { status: 200, type: types[extension] ?? 'application/octet-stream', body: await cache.get(key), headers };
  };
}
