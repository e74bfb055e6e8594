import { isSameId, type Id } from '@/core/helpers/ids';
import type { PickerItem } from '@/core/records/picker-item';

export type Place = 'country' | 'city' | 'district';

/** Places chosen so far, and the lists that they are chosen from. */
export interface Address extends Partial<Record<Place, PickerItem>> {
  countries: PickerItem[];
  cities: PickerItem[];
  districts: PickerItem[];
}

export const nowhere: Address = { countries: [], cities: [], districts: [] };

/** "" for nothing chosen. */
export const idOf = (place?: PickerItem): Id => place?.value ?? '';

/** Places without a name can't be chosen. */
export const readPlaces = (places: PickerItem[] = []) => places.filter(({ label }) => label);

export const findPlace = (places: PickerItem[], id: Id = '') =>
  places.find((place) => id !== '' && isSameId(place.value, id));
