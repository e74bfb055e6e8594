import { act, renderHook } from '@testing-library/react-native';

import type { PickerItem } from '@/core/records/picker-item';
import { accountAPI } from '@/core/services/account-api';

import { useAddress } from './use-address';

const places = (...ids: string[]): PickerItem[] => ids.map((value) => ({ label: `Yer ${value}`, value }));
const start = {
  country: 1,
  city: 35,
  district: 3503,
  countries: places('1', '2', '3'),
  cities: places('35'),
  districts: places('3503'),
};

/** The answers on their way, by country. */
const answers: Record<string, { give: (cities: PickerItem[]) => void; refuse: (error: Error) => void }> = {};
jest
  .spyOn(accountAPI, 'getCities')
  .mockImplementation(({ countryId }) => new Promise((give, refuse) => (answers[countryId] = { give, refuse })));

test('the newest country counts, and a city of another one is no longer chosen', async () => {
  const { result } = renderHook(() => useAddress(start));
  act(() => result.current.chooseCountry('2'));
  expect(result.current).toMatchObject({ isBusy: true, address: { country: '2', city: '', district: '', cities: [] } });
  act(() => result.current.chooseCountry('3'));
  await act(async () => answers['3']!.give(places('31')));
  await act(async () => answers['2']!.give(places('21')));
  expect(result.current).toMatchObject({ isBusy: false, address: { country: '3', city: '', cities: places('31') } });

  act(() => result.current.chooseCountry(''));
  expect(result.current.address).toMatchObject({ country: '', cities: [], districts: [] });
});

test('a country whose cities fail to load leaves the address as it was', async () => {
  const { result } = renderHook(() => useAddress(start));
  act(() => result.current.chooseCountry('2'));
  act(() => result.current.chooseCountry('3'));
  await act(async () => answers['3']!.refuse(new Error('Network request failed')));
  expect(result.current).toMatchObject({ isBusy: false, address: start });
});
