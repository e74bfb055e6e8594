import { createLatest } from '@/core/helpers/latest';

it('lets only the newest request answer', () => {
  const latest = createLatest();
  const older = latest.start();
  const newer = latest.start();
  expect([older.isLatest(), older.signal.aborted]).toEqual([false, true]);
  expect([newer.isLatest(), newer.signal.aborted]).toEqual([true, false]);

  latest.cancel();
  expect([newer.isLatest(), newer.signal.aborted]).toEqual([false, true]);
  expect(latest.start().isLatest()).toBe(true);
});
