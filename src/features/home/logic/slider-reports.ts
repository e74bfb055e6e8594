const BETWEEN_REPORTS_MS = 1000;

/**
 * Decides when analytics hear which page of a slider is seen: once it comes into view, and for each page it turns to
 * there. Scrolling back and forth within a second is one look.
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
