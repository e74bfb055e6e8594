import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, readdirSync } from 'node:fs';
import { readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { drawPicture } from './picture';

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
let lastDrawn: Promise<unknown> = Promise.resolve();

/** Drawing keeps the process busy: one picture at a time, and calls that came meanwhile go first. */
function drawInTurn(address: string): Promise<Buffer> {
  const turn = lastDrawn.then(() => new Promise(setImmediate)).then(() => drawPicture(address));
  lastDrawn = turn.catch(() => undefined);
  return turn;
}

async function readOrDraw(address: string): Promise<Buffer> {
  cache ??= openCache();
  const file = path.join(cache, digest(address));
  try {
    return await readFile(file);
  } catch {
    const picture = await drawInTurn(address);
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
