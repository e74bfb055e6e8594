import { recordCall } from '../recorder';

import type { ShareText } from './types';

export const shareText: ShareText = async (message) => {
  if (!globalThis.navigator?.share) return recordCall('share', 'shareText', { message });
  try {
    await navigator.share({ text: message });
  } catch (error) {
    throw (error as Error).name === 'AbortError' ? new Error('User did not share', { cause: error }) : error;
  }
};
