/*
 * Turns the server's sales offices into entries with plain texts and an optional position, then
 * filters them and prepares them for a map. readOffices comes first; the filters work on its
 * entries, and isPlaced picks those that may go to mapSearchAddress. Nothing is kept between
 * calls.
 */
import type { SaleOffice, SalesOffices } from '@/core/records/forms';
import type { PickerItem } from '@/core/records/picker-item';
import { settings } from '@/core/settings';
import type { Point, Region } from '@/platform/map/types';

export interface SalesOfficeEntry extends Partial<Point> {
  /** Only tells offices apart. */
  id: string;
  name: string;
  address: string;
  phone: string;
  fax: string;
  city: string;
  district: string;
  isCenterOffice: boolean;
}

export type PlacedOffice = SalesOfficeEntry & Point;

/**
 * Looking at the latitude is enough because readOffice sets both degrees or neither.
 */
export const isPlaced = (office: SalesOfficeEntry): office is PlacedOffice => office.latitude !== undefined;

/** Reads degrees from a number or a text with a decimal point. */
function readDegrees(value: SaleOffice['coordinateX'], most: number) {
  // The pattern turns away what Number would accept wrongly: an empty text would become 0. " 29.5
  // " gives 29.5, while "41,5" and a missing value give NaN.
  const text = String(value).trim();
  const degrees = /^-?\d+(\.\d+)?$/.test(text) ? Number(text) : NaN;
  // A comparison with NaN is false, so unreadable and out-of-range values both end as undefined.
  return Math.abs(degrees) <= most ? degrees : undefined;
}

/**
 * An id of 0 or an empty one is replaced by joined keys, such as "6-601-1". Number() lets true, 1
 * and "1" all mark a center office.
 */
function readOffice(office: SaleOffice): SalesOfficeEntry {
  const { id, cityId, cityName = '', areaId, areaName = '', address, phoneNumber = '' } = office;
  const latitude = readDegrees(office.coordinateX, 90);
  const longitude = readDegrees(office.coordinateY, 180);
  return {
    id: String(id || [cityId, areaId, phoneNumber].join('-')),
    name: office.name ?? '',
    address: [cityName, areaName, address].join(' ').trim(),
    phone: phoneNumber,
    fax: office.faxNumber ?? '',
    ...(latitude !== undefined && longitude !== undefined && { latitude, longitude }),
    city: cityName,
    district: areaName,
    isCenterOffice: Number(office.isCenterOffice) === 1,
  };
}

export function readOffices(answer?: SalesOffices): SalesOfficeEntry[] {
  // The list may stand at the top of the answer or under data; the top one wins.
  return (answer?.saleOffices ?? answer?.data?.saleOffices ?? []).map(readOffice);
}

export const centerItem: PickerItem = { label: 'Merkez Satış Ofisleri', value: 'center' };
export const allDistrictsItem: PickerItem = { label: 'Hepsini Göster', value: 'all' };

export interface OfficeFilter {
  city: PickerItem;
  district: PickerItem;
}

/** Distinct names, sorted by character codes: "Ç" comes after "Z". */
const distinct = (names: string[]) => [...new Set(names)].filter(Boolean).sort();

export const citiesOf = (offices: SalesOfficeEntry[]) => distinct(offices.map(({ city }) => city));

/**
 * The center item cuts across cities: it picks offices by their flag, whatever their city.
 */
const inCity = (offices: SalesOfficeEntry[], { value }: PickerItem) =>
  offices.filter(({ city, isCenterOffice }) => (value === centerItem.value ? isCenterOffice : city === value));

/**
 * Center offices lie in several cities, so no districts are offered for them.
 */
export const districtsOf = (offices: SalesOfficeEntry[], city: PickerItem) =>
  city.value === centerItem.value ? [] : distinct(inCity(offices, city).map(({ district }) => district));

export const visibleOffices = (offices: SalesOfficeEntry[], { city, district }: OfficeFilter) =>
  inCity(offices, city).filter(
    (office) => district.value === allDistrictsItem.value || office.district === district.value,
  );

export const middleOfTurkey: Point = { latitude: 39, longitude: 35 };

/** First region of a map: around the offices, or the whole country. */
export function firstRegion(offices: Point[], window: { width: number; height: number }): Region {
  if (!offices.length) return { ...middleOfTurkey, latitudeDelta: 8, longitudeDelta: 8 };
  const span = (degrees: number[]) => {
    const [low, high] = [Math.min(...degrees), Math.max(...degrees)];
    // Half as much again leaves a margin: 40 to 42 degrees gives a length of 3.
    return { middle: (low + high) / 2, length: (high - low) * 1.5 };
  };
  const latitudes = span(offices.map(({ latitude }) => latitude));
  const longitudes = span(offices.map(({ longitude }) => longitude));
  // Longitude is scaled to the window's shape. The minimum of 0.5 matters for a single office,
  // whose span is 0.
  return {
    latitude: latitudes.middle,
    longitude: longitudes.middle,
    latitudeDelta: Math.max(latitudes.length, 0.5),
    longitudeDelta: Math.max((longitudes.length * window.width) / window.height, 0.5),
  };
}

export const nameOnMap = (office: SalesOfficeEntry) => office.name || 'Satış Ofisi';

/** Address of an office on the outside map service. */
export function mapSearchAddress(office?: PlacedOffice) {
  // Encoding keeps a name such as "A & B" from ending the query at its "&".
  const query = office
    ? `${office.latitude},${office.longitude}(${encodeURIComponent(nameOnMap(office))})`
    : '39.0,35.0';
  return `${settings.MAP_SEARCH_URL}?api=1&query=${query}`;
}
