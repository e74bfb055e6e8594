import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, readdirSync } from 'node:fs';
import { readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { Worker } from 'node:worker_threads';

const digest = (...parts: (string | Buffer)[]) =>
  parts.reduce((hash, part) => hash.update(part), createHash('sha1')).digest('hex');

/** Drawn pictures are kept on disk, in a folder that changes with the drawings, for other copies of the services too. */
function openCache() {
  const version = digest(...readdirSync(__dirname).map((file) => readFileSync(path.join(__dirname, file))));
  const folder = path.join(__dirname, '../../.cache/pictures', version.slice(0, 12));
  mkdirSync(folder, { recursive: true });
  return folder;
}

let cache: string | undefined;
let painter: Worker | undefined;
const waiting = new Map<string, (picture: Uint8Array | Error) => void>();

/** Starts a thread of its own for the drawings, since they would keep calls waiting. */
function openPainter() {
  const files = [require.resolve('tsx/cjs'), path.join(__dirname, 'painter.ts')];
  const code = files.map((file) => `require(${JSON.stringify(file)});`).join('');
  const opened = new Worker(code, { eval: true, execArgv: [] });
  opened.on('message', ([address, picture]: [string, Uint8Array | Error]) => waiting.get(address)?.(picture));
  opened.unref();
  return opened;
}

async function draw(address: string): Promise<Buffer> {
  painter ??= openPainter();
  painter.postMessage(address);
  const picture = await new Promise<Uint8Array | Error>((resolve) => waiting.set(address, resolve));
  waiting.delete(address);
  if (picture instanceof Error) throw picture;
  return Buffer.from(picture);
}

async function readOrDraw(address: string): Promise<Buffer> {
  cache ??= openCache();
  const file = path.join(cache, digest(address));
  try {
    return await readFile(file);
  } catch {
    const picture = await draw(address);
    // Another copy may be reading: the file must not be there before it is whole.
    await writeFile(`${file}.${process.pid}`, picture);
    await rename(`${file}.${process.pid}`, file);
    return picture;
  }
}

/** Photos are JPEG, emblems and small pictures PNG, whatever their names say. */
export const pictureType = (picture: Buffer) => (picture[0] === 0xff ? 'image/jpeg' : 'image/png');

const underway = new Map<string, Promise<Buffer>>();

export function findPicture(address: string): Promise<Buffer> {
  const found = underway.get(address) ?? readOrDraw(address).finally(() => underway.delete(address));
  underway.set(address, found);
  return found;
}
