import { changesText } from '@/components/results/search-fields';
import { showWarning } from '@/core/services/messages';

const listeners = new Set<() => void>();

/** Hears when the page in front should show its button "Güncelle". What it returns ends that. */
export function onUpdateCall(show: () => void) {
  listeners.add(show);
  return () => void listeners.delete(show);
}

export const callForUpdate = () => listeners.forEach((show) => show());

/** For a press that would book something else than the page shows. */
export const warnOfChanges = () => showWarning(changesText('Güncelle'), callForUpdate);
