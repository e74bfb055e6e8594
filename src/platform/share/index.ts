import { Share } from 'react-native';

import type { ShareText } from './types';

export const shareText: ShareText = async (message) => {
  const { action } = await Share.share({ message });
  if (action === Share.dismissedAction) throw new Error('User did not share');
};
