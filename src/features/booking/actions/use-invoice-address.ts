import { useEffect, useEffectEvent, useState } from 'react';

import type { PickerItem } from '@/core/records/picker-item';
import type { ReservationInvoice } from '@/core/records/reservation';
import { accountAPI } from '@/core/services/account-api';
import { showErrorMessage } from '@/core/services/messages';
import { ReservationAPI } from '@/core/services/reservation-api';
import { useRequest } from '@/core/services/use-request';
import { showDialog } from '@/platform/dialog';

import { savedPlace, type InvoicePlace } from '../logic/invoice-form';

interface InvoiceAddress extends InvoicePlace {
  countries: PickerItem[];
  cities: PickerItem[];
  areas: PickerItem[];
}

const nowhere: InvoiceAddress = { countries: [], cities: [], areas: [] };

const idOf = ({ value }: PickerItem) => value ?? '';
const find = (items: PickerItem[], value: string | number = '') =>
  items.find((item) => value !== '' && String(item.value) === String(value));

const citiesOf = async (country: PickerItem) => (await accountAPI.getCities({ countryId: idOf(country) })) ?? [];
const areasOf = async (city: PickerItem) => (await accountAPI.getDistricts({ cityId: idOf(city) })) ?? [];

/** Lists of countries, cities and districts, and the saved invoice's choices in them. */
async function findAddress(invoice: ReservationInvoice | null, signal: AbortSignal): Promise<InvoiceAddress> {
  const { countries = [], cities: turkishCities = [] } = (await ReservationAPI.getAddressInfo()) ?? {};
  const country = find(countries, invoice?.country);
  const turkey = countries.find(({ label }) => label === 'Türkiye');
  if (!country) return { countries, country: turkey, cities: turkishCities, areas: [] };

  const found: InvoiceAddress = { countries, country, cities: [], areas: [] };
  try {
    found.cities = await citiesOf(country);
    found.city = find(found.cities, invoice?.city);
    if (found.city) found.areas = await areasOf(found.city);
    found.area = find(found.areas, invoice?.area);
  } catch (failure) {
    // The form opens all the same: what is missing can be chosen again.
    if (!signal.aborted) showErrorMessage(failure);
  }
  return found;
}

/** Country, city and district of an invoice. Each choice brings the list of the next one. */
export function useInvoiceAddress(invoice: ReservationInvoice | null) {
  const [address, setAddress] = useState<InvoiceAddress>();
  const { send } = useRequest();

  const load = useEffectEvent(() =>
    send(
      (signal) => findAddress(invoice, signal),
      setAddress,
      () => {
        setAddress({ ...nowhere, ...savedPlace(invoice) });
        showDialog('Hata', 'Bir hata oluştu. Lütfen tekrar deneyin.');
      },
    ),
  );
  useEffect(() => load(), []);

  /** The choice shows at once, and is taken back if its list doesn't come. */
  function choose(choice: InvoiceAddress, ask: () => Promise<Partial<InvoiceAddress>>) {
    setAddress(choice);
    send(
      ask,
      (lists) => setAddress({ ...choice, ...lists }),
      (failure) => {
        setAddress(address);
        showErrorMessage(failure);
      },
    );
  }

  return {
    /** Undefined until the lists are there. */
    address,
    chooseCountry: (country: PickerItem) =>
      choose({ ...nowhere, countries: address?.countries ?? [], country }, async () => ({
        cities: await citiesOf(country),
      })),
    chooseCity: (city: PickerItem) =>
      choose({ ...nowhere, ...address, city, areas: [], area: undefined }, async () => ({
        areas: idOf(city) ? await areasOf(city) : [],
      })),
    chooseArea: (area: PickerItem) => setAddress({ ...nowhere, ...address, area }),
  };
}
