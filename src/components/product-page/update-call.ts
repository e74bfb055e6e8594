import { changesText } from '@/components/results/search-fields';
import { showWarning } from '@/core/services/messages';

const listeners = new Set<() => void>();

/** Calls `show` when the page in front should show its button "Güncelle". Returns how to stop. */
export function onUpdateCall(show: () => void) {
  listeners.add(show);
  return () => void listeners.delete(show);
}

export const callForUpdate = () => listeners.forEach((show) => show());

/** Warns before a booking that the page doesn't reflect the last changes yet. */
export const warnOfChanges = () => showWarning(changesText('Güncelle'), callForUpdate);
