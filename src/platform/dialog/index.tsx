import { Alert } from 'react-native';

import { withButtons } from './buttons';
import type { ShowDialog } from './types';

export const showDialog: ShowDialog = (title, message, buttons) => Alert.alert(title, message, withButtons(buttons));

/** Draws the dialogs in a browser; a phone draws its own. */
export function DialogHost() {
  return null;
}
