import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, type LayoutChangeEvent } from 'react-native';

import { useKeyboardCover } from './keyboard';

const layout = (height: number) =>
  ({ nativeEvent: { layout: { x: 0, y: 0, width: 390, height } } }) as LayoutChangeEvent;
const endCoordinates = { screenX: 0, screenY: 540, width: 390, height: 304 };
const show = () => act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));

afterEach(() => jest.restoreAllMocks());

test('covers what reaches below its top, and nothing of a window that shrinks for it', () => {
  const { result } = renderHook(useKeyboardCover);
  act(() => result.current.onLayout(layout(844)));
  expect(result.current.cover).toBe(0);
  show();
  expect(result.current.cover).toBe(304);
  act(() => result.current.onLayout(layout(540)));
  expect(result.current.cover).toBe(0);
  act(() => result.current.onLayout(layout(844)));
  act(() => void DeviceEventEmitter.emit('keyboardDidHide'));
  expect(result.current.cover).toBe(0);
});

test('is known to what opens while the keyboard shows', () => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(endCoordinates);
  const { result } = renderHook(useKeyboardCover);
  act(() => result.current.onLayout(layout(844)));
  expect(result.current.cover).toBe(304);
});
