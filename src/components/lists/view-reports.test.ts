import { createViewReports } from './view-reports';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A row on a screen in front, and its reports. */
function startRow() {
  const reported: string[] = [];
  const row = createViewReports((entry: { id?: number }) => entry.id);
  const stop = row.start((entries) => reported.push(entries.map(({ id }) => id).join()));
  const see = (...ids: number[]) => row.setSeen(ids.map((id) => ({ id })));
  row.setInFront(true);
  return { ...row, reported, see, stop };
}

test('a row that comes into view is reported once, at the latest after 800 ms', () => {
  const { setInView, see, reported } = startRow();
  see(1, 2);
  setInView(true);
  jest.advanceTimersByTime(799);
  expect(reported).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(reported).toEqual(['1,2']);

  setInView(false);
  see(2, 3);
  jest.advanceTimersByTime(2000);
  setInView(true);
  see(3, 4);
  jest.advanceTimersByTime(2000);
  expect(reported).toEqual(['1,2', '3,4']);
});

test('changes are reported, but not within a second, and not the same entries again', () => {
  const { setInView, see, reported } = startRow();
  setInView(true);
  see(1, 2);
  jest.advanceTimersByTime(900);
  see(2, 3);
  see(2, 1);
  jest.advanceTimersByTime(100);
  see(1, 2);
  expect(reported).toEqual(['1,2']);
  see(2, 3);
  expect(reported).toEqual(['1,2', '2,3']);
});

test('behind another screen nothing is reported; after it, or in another list, the next entries are at once', () => {
  const { setInView, setInFront, restart, see, reported } = startRow();
  setInView(true);
  see(1, 2);
  setInFront(false);
  see(3);
  setInFront(true);
  see(1, 2);
  restart();
  see(1, 2);
  expect(reported).toEqual(['1,2', '1,2', '1,2']);
});

test('a row that is gone reports nothing more', () => {
  const { setInView, see, stop, reported } = startRow();
  see(1);
  setInView(true);
  stop();
  jest.advanceTimersByTime(1000);
  expect(reported).toEqual([]);
});
