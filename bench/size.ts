import { readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { brotliCompressSync } from 'node:zlib';

const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => path.join(folder, file));

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;
const sum = (files: string[], sizeOf: (file: string) => number) =>
  files.reduce((total, file) => total + sizeOf(file), 0);

/** Files that a browser loads before anything shows: the page, the scripts that it names, and the fonts. */
function firstDownload(dist: string) {
  const page = path.join(dist, 'index.html');
  const scripts = [...readFileSync(page, 'utf8').matchAll(/<script src="([^"]+)"/g)].map((match) => match[1]!);
  const named = [page, ...scripts.map((script) => path.join(dist, script))];
  const packed = (file: string) => brotliCompressSync(readFileSync(file)).length;
  // Code shared by two lazy screens lands in a file of its own, which grows with every such screen.
  const [shared, own] = [true, false].map((isShared) => named.filter((file) => file.includes('__common') === isShared));
  const fonts = filesIn(dist).filter((file) => file.endsWith('.woff2'));
  return { own: sum(own!, packed) + sum(fonts, (file) => statSync(file).size), shared: sum(shared!, packed) };
}

export function compareDownloads(dist: string, blankDist: string) {
  const [app, blank] = [firstDownload(dist), firstDownload(blankDist)];
  console.log(`
First download
  app ${kilobytes(app.own)}, and ${kilobytes(app.shared)} that later screens share; blank ${kilobytes(blank.own)}`);
}

/** Compares the engine's code as a release holds it. */
export function compareBytecode(output: string, blankOutput: string) {
  const [app, blank] = [output, blankOutput].map((folder) =>
    sum(
      filesIn(folder).filter((file) => file.endsWith('.hbc')),
      (file) => statSync(file).size,
    ),
  ) as [number, number];
  console.log(`
Android bytecode
  app ${kilobytes(app)}, blank ${kilobytes(blank)}`);
}
