import { changesText } from '@/components/results/search-fields';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';

const listeners = new Set<() => void>();

/** Hears when the page in front should show its button "Güncelle". What it returns ends that. */
export function onUpdateCall(show: () => void) {
  listeners.add(show);
  return () => void listeners.delete(show);
}

export const callForUpdate = () => listeners.forEach((show) => show());

/** For a press that would book something else than the page shows. */
export const warnOfChanges = () =>
  void store.dispatch(showAlert({ type: 'warning', msg: changesText('Güncelle'), onPress: callForUpdate }));
