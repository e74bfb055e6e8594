import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CalendarScreen } from './calendar-screen';

const onApply = jest.fn();
const days = [Date.UTC(2025, 6, 3), Date.UTC(2025, 6, 6)] as const;

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const open = (time: string) => {
  jest.setSystemTime(new Date(time));
  const [startDate, endDate] = days;
  return render(
    <CalendarScreen
      mode="roundTrip"
      screenType="hotel"
      holidays={[]}
      {...{ startDate, endDate }}
      onApplyDate={onApply}
    />,
  );
};

beforeEach(() => {
  jest.useFakeTimers();
  onApply.mockReset();
});

test('hands the days back once for two quick presses, and can be used again after a failure', async () => {
  onApply.mockRejectedValue(new Error('refused'));
  open('2025-07-01T12:00:00');
  expect(screen.getByText('3 gece seçildi.')).toBeOnTheScreen();
  press('calendar-apply-button');
  press('calendar-apply-button');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onApply.mock.calls).toEqual([[...days]]);
  press('calendar-apply-button');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onApply).toHaveBeenCalledTimes(2);
});

test('a closed calendar hands nothing back', async () => {
  open('2025-07-01T12:00:00');
  press('calendar-apply-button');
  screen.unmount();
  await jest.advanceTimersByTimeAsync(2000);
  expect(onApply).not.toHaveBeenCalled();
});

test('today is looked up at each opening', () => {
  open('2025-07-01T12:00:00');
  expect(screen.getByTestId('calendar-day-2025-07-01')).toBeEnabled();
  screen.unmount();
  open('2025-07-02T00:00:01');
  expect(screen.getByTestId('calendar-day-2025-07-01')).toBeDisabled();
  expect(screen.getByTestId('calendar-day-2025-07-02')).toBeEnabled();
});
