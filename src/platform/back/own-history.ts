/*
 * Answers a browser's Back button, which goes to the entry below in its history. The page adds two entries of its own
 * over the one it was opened with, all with the same address. A press then only leaves the uppermost; the app answers
 * it, and the page returns there. Two, since a second press may come before the page is back.
 */
const OWN_ENTRIES = 2;

/** Number of the page's own entries up to the present one. */
const currentEntry = () => (history.state as { ownEntry?: number } | null)?.ownEntry ?? 0;

let entry = 0;
let isLeaving = false;
let onBack: (() => boolean) | undefined;

/** Adds the missing entries at a press: browsers skip entries that a page adds by itself. */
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

/** Puts an entry over those that a page in a frame has added to the same history. */
export function coverFrameEntries() {
  if (onBack) addEntry();
}
