/*
 * Checks the clamping of dates by itself and then the whole date dialog, turned by presses on
 * rows, by scrolling and by accessibility actions. The clock is set to 5 January 2027 for the
 * dialog, which makes that day the upper bound wherever a test gives no `maximumDate`. Most cases
 * open the field, turn the wheels, close the dialog and compare the one date that is reported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { clampDate } from './date-bounds';
import { DatePickerInput } from './date-picker-input';

/**
 * The time without a zone makes this local midnight; a bare date would be read as UTC and could
 * fall on another local day.
 */
const day = (text: string) => new Date(`${text}T00:00`);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

// The last row gives the bounds in the wrong order: they are swapped, and 2028 comes down to the
// later one, 2027-12-31.
test.each([
  ['2027-03-01', '2027-01-01', '2027-12-31', '2027-03-01'],
  ['2026-03-01', '2027-01-01', '2027-12-31', '2027-01-01'],
  ['2028-03-01', '2027-01-01', '2027-12-31', '2027-12-31'],
  ['2028-03-01', '2027-12-31', '2027-01-01', '2027-12-31'],
])('%s between %s and %s is %s', (date, lower, upper, result) => {
  expect(clampDate(day(date), day(lower), day(upper))).toEqual(day(result));
});

describe('the date dialog', () => {
  // Shared by the tests of this group, so the checks for no call, or for one exact call, rest on
  // mocks being cleared in between.
  const onDateChange = jest.fn();
  beforeEach(() => {
    jest.useFakeTimers({ now: day('2027-01-05') });
  });
  afterEach(() => jest.useRealTimers());

  test('takes day, month and year in any order and never leaves its bounds', () => {
    // Without a date the wheel opens on today, 5 January 2027. Day 31 and then Şubat would lie in
    // the future, so the day still reads 5, but both wishes are remembered. The year 1992 makes
    // them possible, and 31 is cut to 29, the last day of that February.
    render(<DatePickerInput onDateChange={onDateChange} placeholder="Doğum Tarihi" testID="birth" />);
    press('birth');
    press('birth-wheel-day-31');
    press('birth-wheel-month-Şubat');
    expect(screen.getByTestId('birth-wheel-day')).toHaveAccessibilityValue({ text: '5' });
    press('birth-wheel-year-1992');
    expect(onDateChange).not.toHaveBeenCalled();
    press('birth-confirm-button');
    expect(onDateChange.mock.calls).toEqual([[day('1992-02-29')]]);
    expect(screen.queryByTestId('birth-dialog')).toBeNull();
  });

  // In the third row February 2019 is within bounds, so 31 is cut to 28 at once and stays 28,
  // although February 1988 has 29 days. In the second row the refused day and month return with
  // the year 1988.
  test.each([
    // Past today, a month is refused; the day still turns.
    ['2027-01-05', ['month-Nisan', 'day-3'], '2027-01-03'],
    ['2027-01-05', ['day-12', 'month-Nisan', 'year-1988'], '1988-04-12'],
    ['2019-01-31', ['month-Şubat', 'year-1988'], '1988-02-28'],
  ])('turned from %s to %j it shows %s', (pickedDate, turns, expected) => {
    render(<DatePickerInput pickedDate={day(pickedDate)} onDateChange={onDateChange} testID="birth" />);
    press('birth');
    for (const turn of turns) press(`birth-wheel-${turn}`);
    press('birth-confirm-button');
    expect(onDateChange).toHaveBeenCalledWith(day(expected));
  });

  test('takes the row at which a turned wheel comes to rest, but not while a finger holds it', () => {
    render(<DatePickerInput pickedDate={day('2020-06-10')} onDateChange={onDateChange} testID="birth" />);
    press('birth');
    // The parent of a row is what receives the scroll events.
    const wheel = screen.getByTestId('birth-wheel-month-Haziran').parent!;
    const scrollTo = (y: number) => fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { x: 0, y } } });
    // Rows are 36 high, so an offset of 40 is nearest to row 1, Şubat. It isn't taken while the
    // drag lasts, however long the wheel stands still, but only after the finger has let go and
    // the wheel has rested.
    fireEvent(wheel, 'scrollBeginDrag');
    scrollTo(40);
    act(() => jest.advanceTimersByTime(500));
    expect(screen.getByTestId('birth-wheel-month')).toHaveAccessibilityValue({ text: 'Haziran' });
    fireEvent(wheel, 'scrollEndDrag');
    act(() => jest.advanceTimersByTime(500));
    expect(screen.getByTestId('birth-wheel-month')).toHaveAccessibilityValue({ text: 'Şubat' });

    // One step down takes the year from 2020 to 2019.
    fireEvent(screen.getByTestId('birth-wheel-year'), 'accessibilityAction', {
      nativeEvent: { actionName: 'decrement' },
    });
    // The back key closes it just as "Seç" does.
    fireEvent(screen.getByTestId('birth-dialog'), 'requestClose');
    expect(onDateChange).toHaveBeenCalledWith(day('2019-02-10'));
  });

  // The year wheel starts at 1900: 36 * 117 + 10 = 4222 is nearest to row 117, which is 2017. An
  // offset of -30 lies nearest to a row before the first and is held at Ocak; 36 * 11 + 30 = 426
  // lies nearest to row 12 and is held at row 11, Aralık.
  test.each([
    ['still turns', '2020-06-10', 'year-2020', 36 * (2020 - 1900 - 3) + 10, '2017-06-10'],
    ['bounces past its start', '1990-01-01', 'month-Ocak', -30, '1990-01-01'],
    ['bounces past its end', '1990-12-01', 'month-Aralık', 36 * 11 + 30, '1990-12-01'],
  ])('takes what stands in the middle, though the wheel %s', (_, pickedDate, row, y, expected) => {
    render(<DatePickerInput pickedDate={day(pickedDate)} onDateChange={onDateChange} testID="birth" />);
    press('birth');
    const wheel = screen.getByTestId(`birth-wheel-${row}`).parent!;
    // The touch marks the scrolling that follows as the user's. No time passes before the button
    // is pressed, so the date has to be read from the wheel's position.
    fireEvent(wheel, 'touchStart');
    fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { x: 0, y } } });
    press('birth-confirm-button');
    expect(onDateChange).toHaveBeenCalledWith(day(expected));
  });

  test('keeps the date that was there while the wheel is still sliding to it', () => {
    render(<DatePickerInput pickedDate={day('1988-04-12')} onDateChange={onDateChange} testID="birth" />);
    press('birth');
    // No touch comes first here, so the offsets count as the wheel's own way to its start. The
    // year 1988 is row 88; neither the halt at row 3 nor row 20 may replace it.
    const wheel = screen.getByTestId('birth-wheel-year-1988').parent!;
    const slideTo = (y: number) => fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { x: 0, y } } });
    slideTo(36 * 3);
    // A slow phone may stand still on the way.
    act(() => jest.advanceTimersByTime(500));
    slideTo(36 * 20);
    press('birth-confirm-button');
    expect(onDateChange).toHaveBeenCalledWith(day('1988-04-12'));
  });

  test('opens and closes from outside without a report', () => {
    const field = (visible: boolean) => (
      <DatePickerInput visible={visible} onDateChange={onDateChange} testID="birth" />
    );
    render(field(false));
    // Changing `visible` opens and shuts the dialog without passing through the field's press or
    // the button, so no date is reported.
    screen.rerender(field(true));
    expect(screen.getByTestId('birth-dialog')).toBeOnTheScreen();
    screen.rerender(field(false));
    expect(screen.queryByTestId('birth-dialog')).toBeNull();
    expect(onDateChange).not.toHaveBeenCalled();
  });

  test('keeps to its bounds when it is opened from outside, too', () => {
    // Mounted open, the dialog starts from today, 18 years past the given maximum; confirming at
    // once must report the maximum.
    render(<DatePickerInput visible maximumDate={day('2009-01-05')} onDateChange={onDateChange} testID="birth" />);
    press('birth-confirm-button');
    expect(onDateChange.mock.calls).toEqual([[day('2009-01-05')]]);
  });
});
