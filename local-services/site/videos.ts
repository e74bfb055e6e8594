/*
 * Serves one video file and a page that plays it; the file is read at its first request and then
 * kept in memory.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { html, type Reply } from '../reply';

const address = '/videos/otel-tanitim.webm';
let video: Buffer | undefined;

const player = `<!doctype html>
<html lang="tr"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>Otel tanıtımı</title><style>html, body { height: 100%; margin: 0; background: #000 } video { width: 100%; height: 100% }</style></head>
<body><video src="${address}" autoplay muted playsinline controls></video></body></html>`;

/** The hotels' one video, and the player of an outside video service, which shows it for every id. */
export function findVideo(pathname: string): Reply | undefined {
  // An id has exactly eleven letters, digits, underscores or hyphens.
  if (/^\/embed\/[\w-]{11}$/.test(pathname)) return html(200, player);
  if (pathname !== address) return undefined;
  // The file lies beside this module under the last part of its address. A failed read leaves
  // `video` unset, so the next request tries again.
  video ??= readFileSync(path.join(__dirname, path.basename(address)));
  return { status: 200, type: 'video/webm', body: video, headers: { 'Cache-Control': 'public, max-age=86400' } };
}
