import { listOf } from '@/core/helpers/as-sent';
import type { PickerItem } from '@/core/records/picker-item';

import type { MemberData } from './member-data';

/** Country, city and district with their lists, each of which depends on the choice above it. */
export interface Address extends Pick<MemberData, 'country' | 'city' | 'district'> {
  countries: PickerItem[];
  cities: PickerItem[];
  districts: PickerItem[];
}

export const readPlaces = (places?: PickerItem[]) => listOf(places).filter(({ label }) => typeof label === 'string');

/** A place's id may be a number here and a text there. */
export const findPlace = (places: PickerItem[], id: string | number) =>
  places.find(({ value }) => value !== '' && String(value) === String(id));

export const idOf = ({ value }: PickerItem) => String(value ?? '');

const nothingBelow = { district: '', districts: [] };

export const withCountry = (address: Address, country: string): Address => ({
  ...address,
  ...nothingBelow,
  country,
  city: '',
  cities: [],
});

export const withCity = (address: Address, city: string): Address => ({ ...address, ...nothingBelow, city });
