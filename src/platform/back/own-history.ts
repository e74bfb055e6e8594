/*
 * A browser's Back button goes to the entry below in its history. So the page lays two entries of its own over the one
 * it was opened with, all with the same address. A press then only leaves the uppermost; the app answers it, and the
 * page returns there. Two, since a second press may come before the page is back.
 */
const OWN_ENTRIES = 2;

/** How many of the page's own entries lie below the present one, itself included. */
const currentEntry = () => (history.state as { ownEntry?: number } | null)?.ownEntry ?? 0;

let entry = 0;
let isLeaving = false;
let onBack: (() => boolean) | undefined;

/** Browsers pass over entries that a page adds while nobody has pressed anything in it. */
function addEntries() {
  isLeaving = false;
  while (entry < OWN_ENTRIES) addEntry();
}

function addEntry() {
  entry++;
  history.pushState({ ownEntry: entry }, '');
}

function follow() {
  const before = entry;
  entry = currentEntry();
  if (entry >= before) return;
  if (!isLeaving && onBack?.()) return history.forward();
  isLeaving = true;
  history.back();
}

/** Hands each press of the Back button to `answer`. The page is only left when that returns false. */
export function keepBackButton(answer: () => boolean) {
  // Unit tests have no history.
  if (onBack || typeof history === 'undefined') return;
  onBack = answer;
  entry = currentEntry();
  window.addEventListener('popstate', follow);
  for (const press of ['click', 'keydown']) window.addEventListener(press, addEntries, true);
}

/** A page in a frame adds its steps to the same history: they must not come to lie on top. */
export function coverFrameEntries() {
  if (onBack) addEntry();
}
