const listeners = new Set<() => void>();

/** Hears when the page in front should show its button "Güncelle". What it returns ends that. */
export function onUpdateCall(show: () => void) {
  listeners.add(show);
  return () => void listeners.delete(show);
}

export const callForUpdate = () => listeners.forEach((show) => show());
