import { act, renderHook } from '@testing-library/react-native';

import type { PickerItem } from '@/core/records/picker-item';

import { accountAPI } from './account-api';
import { useAddress } from './use-address';

const place = (value: string): PickerItem => ({ label: `Yer ${value}`, value });
const none = { label: '' };
const [first, second, third] = ['1', '2', '3'].map(place) as [PickerItem, PickerItem, PickerItem];
const start = {
  country: { label: 'Yer 1', value: 1 },
  city: place('35'),
  district: place('3503'),
  countries: [first, second, third],
  cities: [place('35')],
  districts: [place('3503')],
};

/** The answers on their way, by country. */
const answers: Record<string, { give: (cities: PickerItem[]) => void; refuse: (error: Error) => void }> = {};
const getCities = jest
  .spyOn(accountAPI, 'getCities')
  .mockImplementation(({ countryId }) => new Promise((give, refuse) => (answers[countryId] = { give, refuse })));

test('the newest country counts, and a city of another one is no longer chosen', async () => {
  const { result } = renderHook(() => useAddress(start));
  act(() => result.current.choose('country', first));
  expect(getCities).not.toHaveBeenCalled();
  act(() => result.current.choose('country', second));
  expect(result.current).toMatchObject({ isBusy: true, address: { country: second, cities: [], districts: [] } });
  act(() => result.current.choose('country', third));
  await act(async () => answers['3']!.give([place('31')]));
  await act(async () => answers['2']!.give([place('21')]));
  const { isBusy, address } = result.current;
  expect([isBusy, address.country, address.city, address.cities]).toEqual([false, third, undefined, [place('31')]]);

  act(() => result.current.choose('country', none));
  expect(result.current.address).toMatchObject({ country: none, cities: [], districts: [] });
});

test('a country whose cities fail to load leaves the address as it was', async () => {
  const { result } = renderHook(() => useAddress(start));
  act(() => result.current.choose('country', second));
  act(() => result.current.choose('country', third));
  await act(async () => answers['3']!.refuse(new Error('Network request failed')));
  expect(result.current).toMatchObject({ isBusy: false, address: start });
});

test('the same country again is another try for its cities', async () => {
  const { result } = renderHook(() => useAddress({ ...start, cities: [], city: undefined }));
  act(() => result.current.choose('country', first));
  act(() => result.current.choose('city', none));
  await act(async () => answers['1']!.give([place('35')]));
  expect(result.current.address).toMatchObject({ country: first, cities: [place('35')] });
});
