import { findPlace, nowhere, type Address } from '@/core/helpers/places';
import type { ReservationInvoice } from '@/core/records/reservation';
import { showErrorMessage } from '@/core/services/messages';
import { ReservationAPI } from '@/core/services/reservation-api';
import { listBelow, useAddress } from '@/core/services/use-address';
import { useLoad } from '@/core/services/use-request';
import { showDialog } from '@/platform/dialog';

import { savedPlace } from '../logic/invoice-form';

/** Lists of countries, cities and districts, and the saved invoice's choices in them. */
async function findAddress(invoice: ReservationInvoice | null, signal: AbortSignal): Promise<Address> {
  const { countries = [], cities: turkishCities = [] } = (await ReservationAPI.getAddressInfo()) ?? {};
  const country = findPlace(countries, invoice?.country);
  const turkey = countries.find(({ label }) => label === 'Türkiye');
  if (!country) return { ...nowhere, countries, country: turkey, cities: turkishCities };

  const found: Address = { ...nowhere, countries, country };
  try {
    Object.assign(found, await listBelow.country(country, signal));
    found.city = findPlace(found.cities, invoice?.city);
    if (found.city) Object.assign(found, await listBelow.city(found.city, signal));
    found.district = findPlace(found.districts, invoice?.area);
  } catch (failure) {
    // The form opens all the same: what is missing can be chosen again.
    if (!signal.aborted) showErrorMessage(failure);
  }
  return found;
}

/** Address of the invoice. The lists are loaded first. */
export function useInvoiceAddress(invoice: ReservationInvoice | null) {
  const { data, isBusy: isLoading } = useLoad(
    (signal) => findAddress(invoice, signal),
    (address) => address,
    () => showDialog('Hata', 'Bir hata oluştu. Lütfen tekrar deneyin.'),
  );
  return { isLoading, ...useAddress(data ?? { ...nowhere, ...savedPlace(invoice) }) };
}
