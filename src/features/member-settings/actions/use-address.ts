import { useState } from 'react';

import type { PickerItem } from '@/core/records/picker-item';
import { accountAPI } from '@/core/services/account-api';
import { showErrorMessage } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';

import { readPlaces, withCity, withCountry, type Address } from '../logic/address';

/**
 * Country, city and district chosen so far. A country brings its cities and a city its districts; if they don't come,
 * all is as before.
 */
export function useAddress(start: Address) {
  const [settled, setSettled] = useState(start);
  /** Latest choice, until the list that depends on it has been loaded. */
  const [chosen, setChosen] = useState<Address>();
  const { isBusy, send, cancel } = useRequest();
  const address = chosen ?? settled;

  function settle(next: Address) {
    cancel();
    setChosen(undefined);
    setSettled(next);
  }

  function load(next: Address, list: 'cities' | 'districts', ask: (signal: AbortSignal) => Promise<PickerItem[]>) {
    setChosen(next);
    send(
      ask,
      (places) => settle({ ...next, [list]: readPlaces(places) }),
      (failure) => {
        setChosen(undefined);
        showErrorMessage(failure);
      },
    );
  }

  return {
    address,
    isBusy,
    chooseCountry(countryId: string) {
      if (countryId === String(address.country)) return;
      const next = withCountry(address, countryId);
      if (!countryId) return settle(next);
      load(next, 'cities', (signal) => accountAPI.getCities({ countryId }, signal));
    },
    chooseCity(cityId: string) {
      if (cityId === String(address.city)) return;
      const next = withCity(address, cityId);
      if (!cityId) return settle(next);
      load(next, 'districts', (signal) => accountAPI.getDistricts({ cityId }, signal));
    },
    chooseDistrict: (district: string) => {
      if (district !== String(address.district)) settle({ ...address, district });
    },
  };
}
