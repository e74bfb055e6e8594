import { ANY_PERIOD } from '@/core/helpers/tour-period';
import type {
  LegChoices,
  TourDateTime,
  TourDetail,
  TourFacility,
  TourSeason,
  TourSeasonPrice,
} from '@/core/records/tour';

import { dayOf } from './periods';

type Id = string | number;

/** Chosen hotel and price of each leg. A day tour has no hotels, and at most one price. */
export interface TourChoice {
  hotels: LegChoices;
  prices: LegChoices;
}

/** Ids travel as numbers and as their texts. */
const isSame = (id?: Id | null, other?: Id | null) => id != null && String(id) === String(other);

const hotelWith = (id: Id | null | undefined, { facilities = [] }: { facilities?: TourFacility[] } = {}) =>
  facilities.find(({ facilityId }) => isSame(facilityId, id));

const rowsOf = (seasons: TourSeasonPrice[] = []) => seasons.flatMap((season) => season.seasons ?? []);

export const isDayTour = ({ dateBegin, dateEnd }: TourDetail) => !!dateBegin && dayOf(dateBegin) === dayOf(dateEnd);

/** Whether a row is for the chosen departure, or else for the dates on the page. */
function isWanted({ beginDate, endDate }: TourSeason, tour: TourDetail, { selectedTourDetailPeriod }: TourDateTime) {
  const { firstDay, endDay } = selectedTourDetailPeriod ?? {};
  return dayOf(beginDate) === dayOf(firstDay || tour.dateBegin) && dayOf(endDate) === dayOf(endDay || tour.dateEnd);
}

/** Rows of the chosen month. Where no season has its name, as in "TEMMUZ 2030", their days tell. */
const rowsIn = (seasons: TourSeasonPrice[], { name, firstDayYearMonth }: TourDateTime) =>
  seasons.find(({ season }) => season === name)?.seasons ??
  rowsOf(seasons).filter(({ beginDate }) => beginDate?.startsWith(firstDayYearMonth));

function dayTourPrice({ priceList = [] }: TourDetail, period: TourDateTime) {
  const chosen = period.selectedTourDetailPeriod;
  const rows = period.name === ANY_PERIOD ? (priceList[0]?.seasons ?? []) : rowsIn(priceList, period);
  // "05 Temmuz 2030 - Cuma"
  const isChosen = ({ period: text = '', beginDate }: TourSeason) =>
    text.split('-')[0]!.trim() === chosen?.name.trim() || (!!beginDate && dayOf(beginDate) === dayOf(chosen?.firstDay));
  return (chosen ? rows.find(isChosen) : rows[0])?.id;
}

function legPrice({ seasonPrices = [] }: TourFacility, tour: TourDetail, period: TourDateTime) {
  const month = dayOf(tour.dateBegin).slice(0, 7).replace('-', '');
  const rows =
    period.name === ANY_PERIOD
      ? (seasonPrices.find(({ seasonNumber }) => String(seasonNumber) === month)?.seasons ?? [])
      : rowsIn(seasonPrices, period);
  const row = rows.find((each) => isWanted(each, tour, period)) ?? rows[0];
  return row?.id ?? seasonPrices[0]?.seasons?.[0]?.id;
}

/** Choice with which a page opens. `held` are the hotels to keep when it is loaded with other dates or guests. */
export function defaultChoice(tour: TourDetail, period: TourDateTime, held: LegChoices = []): TourChoice {
  if (isDayTour(tour)) {
    const price = dayTourPrice(tour, period);
    return { hotels: [], prices: price === undefined ? [] : [price] };
  }
  const legs = (tour.accommodations ?? []).map((leg, index) => {
    const hotel = hotelWith(held[index], leg) ?? leg.facilities?.[0];
    return { hotel: hotel?.facilityId ?? null, price: (hotel && legPrice(hotel, tour, period)) ?? null };
  });
  return { hotels: legs.map(({ hotel }) => hotel), prices: legs.map(({ price }) => price) };
}

const replaced = <Entry>(list: Entry[], index: number, entry: Entry) => Object.assign([...list], { [index]: entry });

/** Choice after picking another hotel for a leg, with its price for the same dates: null if it has none. */
export function chooseHotel(
  { hotels, prices }: TourChoice,
  { leg, facilityId }: { leg: number; facilityId: Id },
  tour: TourDetail,
  period: TourDateTime,
): TourChoice {
  const hotel = hotelWith(facilityId, tour.accommodations?.[leg]);
  if (!hotel) return { hotels, prices };
  const row = rowsOf(hotel.seasonPrices).find((each) => isWanted(each, tour, period));
  return { hotels: replaced(hotels, leg, facilityId), prices: replaced(prices, leg, row?.id ?? null) };
}

/** Whether a row is for the days on the page, as far as it names any. */
function isShown({ beginDate, endDate }: TourSeason, tour: TourDetail) {
  const isSameDay = (day: string | undefined, shown: string | undefined) => !day || dayOf(day) === dayOf(shown);
  return isSameDay(beginDate, tour.dateBegin) && isSameDay(endDate, tour.dateEnd);
}

/** Prices for the days on the page: null where there is none. */
export function pricesShown(tour: TourDetail, hotels: LegChoices): LegChoices {
  const priceIn = (seasons?: TourSeasonPrice[]) => rowsOf(seasons).find((row) => isShown(row, tour))?.id ?? null;
  if (isDayTour(tour)) return [priceIn(tour.priceList)];
  return (tour.accommodations ?? []).map((leg, index) => priceIn(hotelWith(hotels[index], leg)?.seasonPrices));
}

/** Whether all that is chosen has a price on the days that the page shows. */
export function isPriced(tour: TourDetail, { hotels, prices }: TourChoice) {
  const isSold = (id: Id | null | undefined, seasons?: TourSeasonPrice[]) =>
    rowsOf(seasons).some((row) => isSame(row.id, id) && isShown(row, tour));
  if (isDayTour(tour)) return isSold(prices[0], tour.priceList);
  return (
    prices.some((id) => id !== null) &&
    (tour.accommodations ?? []).every(
      (leg, index) => !leg.facilities?.length || isSold(prices[index], hotelWith(hotels[index], leg)?.seasonPrices),
    )
  );
}

/** Total price of the chosen hotels; undefined for a single one, whose card shows it. */
export function chosenTotal({ accommodations = [] }: TourDetail, hotels: LegChoices) {
  const prices = accommodations.flatMap((leg, index) => hotelWith(hotels[index], leg)?.facilityPrice ?? []);
  if (prices.length < 2) return undefined;
  const sumOf = (key: 'discountedPrice' | 'tlDiscountedPrice') =>
    prices.reduce((sum, price) => sum + (price[key] ?? 0), 0);
  return { price: sumOf('discountedPrice'), lira: sumOf('tlDiscountedPrice') };
}
