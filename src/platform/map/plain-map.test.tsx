import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { Svg } from '../svg';

import { PlainMap } from './plain-map';
import type { MapHandle } from './types';

test('a map that another page covers can be moved', () => {
  jest.useFakeTimers();
  const region = { latitude: 36.9, longitude: 30.7, latitudeDelta: 1, longitudeDelta: 1 };
  const map = createRef<MapHandle>();
  render(<PlainMap ref={map} initialRegion={region} markers={[]} testID="map" />);
  fireEvent(screen.getByTestId('map'), 'layout', { nativeEvent: { layout: { width: 0, height: 0 } } });
  act(() => {
    map.current!.fitTo([region, { latitude: 37, longitude: 31 }], 20);
    jest.advanceTimersByTime(500);
  });
  expect(screen.UNSAFE_getByType(Svg).props.viewBox).not.toContain('NaN');
});
