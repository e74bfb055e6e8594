const BETWEEN_REPORTS_MS = 1000;

/**
 * Decides when a slider's pages are reported to analytics: the shown one as it comes into view, and each page turned to
 * from then on. Scrolling back and forth within a second counts once.
 */
export function createSliderReports(report: (page: number) => void) {
  let page = 0;
  let isInView = false;
  let isInFront = false;
  let isDue = true;
  let lastTime = 0;

  function reportIfDue() {
    if (!isInView || !isInFront || !isDue) return;
    isDue = false;
    lastTime = Date.now();
    report(page);
  }
  return {
    setInFront(next: boolean) {
      isInFront = next;
      if (next) reportIfDue();
      else isDue = true;
    },
    setInView(next: boolean) {
      isInView = next;
      if (!next) isDue = true;
      else if (Date.now() - lastTime >= BETWEEN_REPORTS_MS) reportIfDue();
    },
    setPage(next: number) {
      page = next;
      if (isInFront && isInView) report(page);
    },
  };
}
