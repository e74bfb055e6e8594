import { Alert } from 'react-native';

import { withButtons } from './buttons';
import type { ShowDialog } from './types';

export const showDialog: ShowDialog = (title, message, buttons) => Alert.alert(title, message, withButtons(buttons));

/** The phone draws its own dialogs; browsers need this at the app's root. */
export function DialogHost() {
  return null;
}
