import { keepBackButton } from './own-history';
import type { BackKey } from './types';

type Listener = () => boolean | void;

const listeners = new Set<{ hear: Listener }>();
const dialogs = new Set<{ hear: Listener }>();

function press() {
  const dialog = [...dialogs].at(-1);
  if (!dialog) return [...listeners].findLast(({ hear }) => hear() === true) !== undefined;
  dialog.hear();
  return true;
}

function add(hear: Listener, group: typeof listeners) {
  keepBackButton(press);
  const entry = { hear };
  group.add(entry);
  return () => void group.delete(entry);
}

/** The browser's own Back button. */
export const backKey: BackKey = {
  onPress: (listener) => add(listener, listeners),
  onDialogPress: (listener) => add(listener, dialogs),
};
