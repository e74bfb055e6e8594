import { keepBackButton } from './own-history';
import type { BackKey } from './types';

type Listener = () => boolean | void;

const listeners = new Set<{ call: Listener }>();
const dialogs = new Set<{ call: Listener }>();

function press() {
  const dialog = [...dialogs].at(-1);
  if (!dialog) return [...listeners].findLast(({ call }) => call() === true) !== undefined;
  dialog.call();
  return true;
}

function add(call: Listener, group: typeof listeners) {
  keepBackButton(press);
  const entry = { call };
  group.add(entry);
  return () => void group.delete(entry);
}

/** The browser's own Back button. */
export const backKey: BackKey = {
  onPress: (listener) => add(listener, listeners),
  onDialogPress: (listener) => add(listener, dialogs),
};
