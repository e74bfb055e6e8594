import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/text';
import { navigate, navigationRef } from '@/core/navigation/reference';
import { renderScreen } from '@/testing/render-screen';

import { BottomSheet, isDraggedAway } from './bottom-sheet';

const onDismiss = jest.fn();
const sheet = (visible: boolean, isLocked = false) => (
  <BottomSheet label="Kampanya" visible={visible} onDismiss={onDismiss} dismissOnBackdropPress={!isLocked}>
    <Text>Kampanya</Text>
  </BottomSheet>
);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const content = () => screen.queryByText('Kampanya');

beforeEach(() => {
  jest.useFakeTimers();
  onDismiss.mockReset();
});

test.each([
  [100, 0, false],
  [101, 0, true],
  [5, 2.1, true],
  [5, 2, false],
  [-200, -5, false],
])('a drag of %d at speed %d dismisses: %s', (distance, speed, isAway) => {
  expect(isDraggedAway(distance, speed)).toBe(isAway);
});

test('the caller hears of a dismissal once the sheet is out, and only of the traveller’s own', async () => {
  render(sheet(true));
  await pass(300);
  fireEvent.press(screen.getByTestId('bottom-sheet-backdrop'));
  await pass(450);
  expect(onDismiss).not.toHaveBeenCalled();
  await pass(100);
  expect([content(), onDismiss.mock.calls.length]).toEqual([null, 1]);

  screen.rerender(sheet(false));
  screen.rerender(sheet(true));
  await pass(300);
  screen.rerender(sheet(false));
  await pass(600);
  expect([content(), onDismiss.mock.calls.length]).toEqual([null, 1]);
});

test('a sheet asked for again on its way out stays', async () => {
  render(sheet(true));
  await pass(300);
  fireEvent.press(screen.getByTestId('bottom-sheet-backdrop'));
  await pass(200);
  screen.rerender(sheet(false));
  screen.rerender(sheet(true));
  await pass(1000);
  expect(content()).toBeOnTheScreen();
  expect(onDismiss).not.toHaveBeenCalled();
});

test('a locked backdrop takes no press', async () => {
  render(sheet(true, true));
  fireEvent.press(screen.getByTestId('bottom-sheet-backdrop'));
  await pass(1000);
  expect(content()).toBeOnTheScreen();
});

test('a finger on the handle does not hold a leaving sheet back', async () => {
  const touch = (y: number, time: number) => ({
    nativeEvent: { touches: [{}] },
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [{ touchActive: true, currentPageX: 0, currentPageY: y, currentTimeStamp: time, previousPageY: 0 }],
    },
  });
  const handle = () => screen.getByTestId('bottom-sheet-handle').props;
  render(sheet(true));
  await pass(300);
  act(() => handle().onResponderGrant(touch(0, 1)));
  screen.rerender(sheet(false));
  await pass(200);
  act(() => handle().onResponderMove?.(touch(20, 2)));
  await pass(600);
  expect(content()).toBeNull();
});

test('a sheet that a page covers on its way out is gone when the traveller is back', async () => {
  renderScreen(() => sheet(true));
  await pass(300);
  fireEvent.press(screen.getByTestId('bottom-sheet-backdrop'));
  await pass(200);
  await act(async () => navigate('HotelStack'));
  await pass(1000);
  await act(async () => navigationRef.goBack());
  await pass(1000);
  expect(content()).toBeNull();
});

test('a sheet that a page covers as it opens stands open when the traveller is back', async () => {
  renderScreen(() => sheet(true));
  await pass(100);
  await act(async () => navigate('HotelStack'));
  await pass(1000);
  await act(async () => navigationRef.goBack());
  await pass(1000);
  expect(screen.getByTestId('bottom-sheet')).toHaveStyle({ transform: [{ translateY: 0 }] });
});
