/** Time that a row has to be in view before its entries are reported. */
const ENTRY_MS = 800;
const BETWEEN_REPORTS_MS = 1000;

/**
 * Decides when seen entries are reported to analytics: soon after the row comes into view, and then for each change,
 * but neither twice in a row for the same entries nor twice within a second.
 */
export function createViewReports<Entry>(idOf: (entry: Entry) => string | number | undefined) {
  let report: ((entries: Entry[]) => void) | undefined;
  let isInView = false;
  let isInFront = false;
  let isDue = false;
  let seen: Entry[] = [];
  let lastKey = '';
  let lastTime = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function send(key: string) {
    isDue = false;
    lastKey = key;
    lastTime = Date.now();
    report?.(seen);
  }
  return {
    /** Returns how to stop. */
    start(reporter: typeof report) {
      report = reporter;
      return () => clearTimeout(timer);
    },
    setSeen(entries: Entry[]) {
      seen = entries;
      if (!isInView || !isInFront || !seen.length) return;
      const ids = seen.map(idOf).filter((id) => id !== undefined);
      const key = ids.map(String).sort().join();
      if (isDue || (key !== lastKey && Date.now() - lastTime >= BETWEEN_REPORTS_MS)) send(key);
    },
    setInView(next: boolean) {
      clearTimeout(timer);
      isInView = next;
      isDue = true;
      if (next) timer = setTimeout(() => isDue && seen.length && send(''), ENTRY_MS);
      else lastKey = '';
    },
    setInFront(next: boolean) {
      isInFront = next;
      if (next) return;
      isDue = true;
      lastKey = '';
    },
    /** For a row that shows another list: its first entries are reported at once. */
    restart() {
      isDue = true;
      lastKey = '';
      lastTime = 0;
    },
  };
}
