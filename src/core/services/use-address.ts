import { useState } from 'react';

import { isSameId } from '@/core/helpers/ids';
import { idOf, readPlaces, type Address, type Place } from '@/core/helpers/places';
import type { PickerItem } from '@/core/records/picker-item';

import { accountAPI } from './account-api';
import { showErrorMessage } from './messages';
import { useRequest } from './use-request';

type AskForList = (place: PickerItem, signal: AbortSignal) => Promise<Partial<Address>>;

/** A country brings its cities, and a city its districts. */
export const listBelow: Record<'country' | 'city', AskForList> = {
  country: async (country, signal) => ({
    cities: readPlaces(await accountAPI.getCities({ countryId: idOf(country) }, signal)),
  }),
  city: async (city, signal) => ({
    districts: readPlaces(await accountAPI.getDistricts({ cityId: idOf(city) }, signal)),
  }),
};

const nothingBelow = {
  country: { city: undefined, cities: [], district: undefined, districts: [] },
  city: { district: undefined, districts: [] },
  district: {},
};

/**
 * Choice of a country, a city and a district. It shows at once, and is taken back if the list below it doesn't come.
 * `start` counts until the first choice.
 */
export function useAddress(start: Address) {
  const [settled, setSettled] = useState<Address>();
  /** Latest choice, until the list below it has been loaded. */
  const [chosen, setChosen] = useState<Address>();
  const { isBusy, send, cancel } = useRequest();
  const address = chosen ?? settled ?? start;

  function settle(next: Address) {
    cancel();
    setChosen(undefined);
    setSettled(next);
  }

  return {
    address,
    isBusy,
    choose(place: Place, item: PickerItem) {
      const hasNothingBelow = place === 'district' || idOf(item) === '';
      // The same place again is another try for a list that didn't come.
      const isKnown = hasNothingBelow || address[place === 'country' ? 'cities' : 'districts'].length > 0;
      if (isKnown && isSameId(idOf(item), idOf(address[place]))) return;
      const next = { ...address, ...nothingBelow[place], [place]: item };
      if (hasNothingBelow) return settle(next);
      setChosen(next);
      send(
        (signal) => listBelow[place](item, signal),
        (list) => settle({ ...next, ...list }),
        (failure) => {
          setChosen(undefined);
          showErrorMessage(failure);
        },
      );
    },
  };
}
