// Draws one picture after the other, on a thread of its own.
import { parentPort } from 'node:worker_threads';

import { drawPicture } from './picture';

parentPort!.on('message', async (address: string) => {
  const answer = await drawPicture(address).catch((error: Error) => error);
  parentPort!.postMessage([address, answer]);
});
