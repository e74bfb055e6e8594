import { fireEvent, render, screen } from '@testing-library/react-native';

import { Svg } from '../svg';

import { PlainMap } from './plain-map';

test('a map that another page covers keeps its region', () => {
  const region = { latitude: 36.9, longitude: 30.7, latitudeDelta: 1, longitudeDelta: 1 };
  render(<PlainMap initialRegion={region} markers={[]} testID="map" />);
  const viewBox = () => screen.UNSAFE_getByType(Svg).props.viewBox;
  const before = viewBox();
  fireEvent(screen.getByTestId('map'), 'layout', { nativeEvent: { layout: { width: 0, height: 0 } } });
  expect(viewBox()).toBe(before);
});
