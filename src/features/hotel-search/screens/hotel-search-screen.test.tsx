import { act, screen } from '@testing-library/react-native';

import { store } from '@/core/store';
import { selectSearchTerm } from '@/core/store/hotel';
import { location } from '@/platform/location';
import type { Position } from '@/platform/location/types';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { HotelSearchScreen } from './hotel-search-screen';

test('a position that comes late takes the place of nothing that is typed', async () => {
  resetStore();
  let give: (position: Position) => void = () => {};
  jest.spyOn(location, 'requestPermission').mockResolvedValue(true);
  jest.spyOn(location, 'readPosition').mockReturnValue(new Promise((resolve) => (give = resolve)));
  renderScreen(HotelSearchScreen, { fromList: false });
  await press('hotel-search-nearby');
  await type('hotel-search-modal-input', 'Bo');
  await act(async () => give({ latitude: 36.9, longitude: 30.7 }));
  expect(openRoute().name).toBe('Screen');
  expect(screen.getByTestId('hotel-search-modal-input').props.value).toBe('Bo');
  expect(selectSearchTerm(store.getState())).toEqual({});
});
