import { recordCall } from '../recorder';

import type { CopyText } from './types';

export const copyText: CopyText = async (text) => {
  recordCall('clipboard', 'copyText', { text });
  await navigator.clipboard?.writeText(text).catch(() => {});
};
