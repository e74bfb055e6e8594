/*
 * Checks that a covered countdown keeps its last value and catches up on focus.
 */
import { act, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/reference';
import { renderScreen } from '@/testing/render-screen';

import { Countdown } from './countdown';

const SECOND = 1000;
/**
 * Reads the spoken label, which has no leading zero. Hidden elements are included because the
 * countdown must still be found under the modal.
 */
const seconds = () => screen.getByLabelText(/Saniye/, { includeHiddenElements: true }).props.accessibilityLabel;
const wait = (count: number) => act(() => jest.advanceTimersByTime(count * SECOND));

test('a countdown stands while another page covers it, and is right when it is seen again', () => {
  jest.useFakeTimers();
  const end = Date.now() + 60 * SECOND;
  const bar = { description: '', backgroundColor: '', textColor: '', textWeight: '', buttonTextSize: 12 };
  renderScreen(() => <Countdown bar={bar} end={end} />);
  wait(2);
  expect(seconds()).toBe('58 Saniye');

  act(() => navigate('HotelModal'));
  wait(10);
  expect(seconds()).toBe('58 Saniye');
  act(() => navigationRef.goBack());
  // 60 seconds less 2 and 10 leave 48, shown by the focus event before another tick.
  expect(seconds()).toBe('48 Saniye');
  wait(1);
  expect(seconds()).toBe('47 Saniye');
});
