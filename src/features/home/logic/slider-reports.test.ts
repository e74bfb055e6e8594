/*
 * Takes one slider through views, page turns and focus changes on a fake clock.
 */
import { createSliderReports } from './slider-reports';

test('each look at a slider is reported once, and each page it turns to while it is seen', () => {
  jest.useFakeTimers({ now: 10_000 });
  const reports: number[] = [];
  const slider = createSliderReports((page) => reports.push(page));

  slider.setInView(true);
  slider.setInFront(true);
  expect(reports).toEqual([0]);
  slider.setPage(1);
  expect(reports).toEqual([0, 1]);

  // The clock has not moved since the first report, so this return is too soon. Page 2 waits for a
  // return a full second later.
  slider.setInView(false);
  slider.setPage(2);
  slider.setInView(true);
  expect(reports).toEqual([0, 1]);
  slider.setInView(false);
  jest.advanceTimersByTime(1000);
  slider.setInView(true);
  expect(reports).toEqual([0, 1, 2]);

  // Returning to the front has no such wait.
  slider.setInFront(false);
  slider.setPage(3);
  slider.setInFront(true);
  expect(reports).toEqual([0, 1, 2, 3]);
});
