import { createListRest } from './list-rest';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('calls on rows one by one, and only while the list rests', () => {
  const list = createListRest();
  const called: string[] = [];
  const wait = (row: string) => list.waitFor(() => called.push(row));

  list.moved();
  wait('first');
  const leave = wait('gone again');
  wait('second');
  jest.advanceTimersByTime(100);
  list.moved();
  jest.advanceTimersByTime(100);
  expect(called).toEqual([]);

  leave();
  jest.advanceTimersByTime(20);
  expect(called).toEqual(['first']);
  list.moved();
  jest.advanceTimersByTime(100);
  expect(called).toEqual(['first']);
  jest.runAllTimers();
  expect(called).toEqual(['first', 'second']);

  wait('late');
  jest.runAllTimers();
  expect(called).toEqual(['first', 'second', 'late']);
});
