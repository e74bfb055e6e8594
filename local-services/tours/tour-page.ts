/*
 * Builds a tour's page, and turns the price ids on it back into a tour that can be booked.
 * `tourPage` finds the tour, picks a departure and prices the guests, then passes the hotels of
 * each leg through `facility`, `seasonsOf` and `seasonRow`, which gives every row an id made of
 * its offer and its stay. `findTourPrice` goes the other way: it reads the stay out of the first
 * id, rebuilds the ids and compares them. Both must therefore build ids alike, through `offerOf`
 * and `priceIdOf`.
 */
import { guestsText } from '@/core/helpers/stay';
import type { TourDetail, TourFacility, TourSeason, TourSeasonPrice } from '@/core/records/tour';
import { priceIdOf, stayOfPrice } from '../hotels/price-id';
import { stayFrom, type Guests } from '../hotels/stay';
import { Refusal } from '../route';
import type { Day, Leg, TourHotel } from './data/route';
import { departureFor, departuresOf, type Departure } from './departures';
import { isOpen, priceFor, roomPrices, totalFor, type Price } from './prices';
import { stopsOf } from './stops';
import { currencyOf, findTour, nightsText, tours, transportNames, type Tour } from './tour';

/** Price of a hotel, or of a day tour, on one departure. */
function seasonRow(
  tour: Tour,
  offer: string,
  { price: person, meal, nights }: Pick<TourHotel, 'price' | 'meal'> & { nights: number },
  departure: Departure,
  guests: Guests,
): TourSeason {
  const { begin, end, name, season } = departure;
  const rooms = roomPrices(tour, person);
  // Splits a price over the nights of a leg, each amount rounded by itself: 9001 over 2 nights
  // gives 4501. `nights` must not be 0, so a day tour passes 1.
  const perNight = (price: Price): Price => ({
    full: Math.round(price.full / nights),
    paid: Math.round(price.paid / nights),
    lira: Math.round(price.lira / nights),
  });
  // The id carries the nights of the whole tour, not of this leg, so the rows of all legs on one
  // departure share a stay, as `findTourPrice` expects. Only the child prices are divided by
  // nights; the others stay whole.
  return {
    id: priceIdOf(offer, stayFrom(begin, tour.nights, guests)),
    season,
    period: name,
    beginDate: begin,
    endDate: end,
    mealTypeDescription: meal,
    discountRate: tour.off ?? 0,
    perPerson: rooms.person.full,
    perPersonDiscounted: rooms.person.paid,
    tlPerPersonDiscounted: rooms.person.lira,
    singlePrice: rooms.single.full,
    singlePriceDiscounted: rooms.single.paid,
    tlSinglePriceDiscounted: rooms.single.lira,
    extraBedPrice: rooms.extraBed.full,
    extraBedPriceDiscounted: rooms.extraBed.paid,
    tlExtraBedPriceDiscounted: rooms.extraBed.lira,
    childPrices: [[4], [4, 8]].map((childAges) => {
      const { full, paid, lira } = perNight(priceFor(tour, person, { adults: 2, childAges }));
      const psgrConfig = guestsText(2, childAges.length, ' + ');
      // Spreading an undefined `currency` adds nothing, so only a tour with a currency of its own
      // gets the lira price here.
      return { psgrConfig, price: full, priceDiscounted: paid, ...(tour.currency && { tlPriceDiscounted: lira }) };
    }),
  };
}

/**
 * Groups departures by month for a price table. A Set keeps the order in which months first occur,
 * so the order of the departures decides that of the table. No departures give an empty one.
 */
function seasonsOf(departures: Departure[], rowOf: (departure: Departure) => TourSeason): TourSeasonPrice[] {
  const months = [...new Set(departures.map(({ month }) => month))];
  return months.map((month) => {
    const inMonth = departures.filter((each) => each.month === month);
    return {
      season: inMonth[0]!.season,
      seasonNumber: Number(month.replace('-', '')),
      seasons: inMonth.map(rowOf),
    };
  });
}

/** Prefix of the price ids of a leg's hotel. A day tour has neither leg nor hotel. */
const offerOf = (tour: Tour, leg = 0, hotel = 0) => `${tour.id}-${leg}-${hotel}`;

/**
 * One hotel of a leg, with the price for the page's guests and a table of the departures for which
 * it is open. `legNumber` and `number` are positions counted from 0 that go into the price ids.
 * `findTourPrice` counts the same way, so reordering hotels makes ids given out earlier point to
 * others.
 */
function facility(
  tour: Tour,
  leg: Leg,
  legNumber: number,
  hotel: TourHotel,
  number: number,
  guests: Guests,
): TourFacility {
  const { full, paid, lira } = priceFor(tour, hotel.price, guests);
  const offer = offerOf(tour, legNumber, number);
  const open = departuresOf(tour).filter((departure) => isOpen(hotel, departure));
  // Hotel 1 of leg 0 in tour 831 gets the id 83101. The lira price before the discount is scaled
  // up from the discounted one: 1000 full, 800 paid and 24000 lira make 30000. This needs a paid
  // price above 0.
  return {
    facilityId: Number(offer.replaceAll('-', '')),
    facilityName: hotel.name,
    commercialName: hotel.name,
    note: hotel.note ?? '',
    country: leg.country ?? 'Türkiye',
    city: leg.city,
    district: hotel.district,
    mealTypeDescription: hotel.meal,
    currency: currencyOf(tour),
    facilityPrice: {
      priceText: guestsText(guests.adults, guests.childAges.length, ' + '),
      nightText: `${leg.nights} Gece`,
      price: full,
      discountedPrice: paid,
      discountedPercentage: tour.off ?? 0,
      tlPrice: Math.round((lira * full) / paid),
      tlDiscountedPrice: lira,
    },
    seasonPrices: seasonsOf(open, (departure) =>
      seasonRow(tour, offer, { ...hotel, nights: leg.nights }, departure, guests),
    ),
  };
}

/**
 * Letters in a day's `meals`, with the page's field for each. `programmeDay` writes all three
 * fields: a day with K and A gets texts for Breakfast and Dinner, and an empty Lunch.
 */
const meals = { K: 'Breakfast', Ö: 'Lunch', A: 'Dinner' } as const;
const mealTexts = {
  Breakfast: 'Otelde, ücrete dahil',
  Lunch: 'Yerel restoranda, ücrete dahil',
  Dinner: 'Ücrete dahil',
};

const programmeDay = ({ title, way, visits, text, meals: included, extra }: Day, index: number) => ({
  DayBegin: index + 1,
  Header: title,
  Directions: [way],
  Visits: visits ? [visits] : [],
  Description: `<p>${text}</p>`,
  ExtraTours: extra ? `<p>${extra}</p>` : '',
  ...Object.fromEntries(
    Object.entries(meals).map(([letter, meal]) => [meal, included.includes(letter) ? mealTexts[meal] : '']),
  ),
});

const list = (lines: string[]) => `<ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`;

function conditionsOf({ nights, transport, legs }: Tour) {
  // The first hotel of the first leg that has any speaks for the whole tour. A leg without hotels
  // gives an empty array, which flatMap drops.
  const meal = legs.flatMap(({ hotels }) => hotels[0]?.meal ?? [])[0];
  return {
    generalCondition:
      '<p>Turumuz en az 20 kişi katılım şartı ile düzenlenir. Yeterli katılım sağlanamadığında hareketten 7 gün önce bilgi verilir ve ödemenin <strong>tamamı</strong> iade edilir.</p><p>Program, hava ve yol koşullarına göre aynı içerikle farklı sırada uygulanabilir.</p>',
    freeServices: list([
      ...(transport === 'none' ? [] : [transportNames[transport]]),
      ...(nights ? [`${nights} gece ${(meal ?? 'oda kahvaltı').toLocaleLowerCase('tr')} konaklama`] : []),
      'Profesyonel rehberlik hizmeti',
      'Zorunlu seyahat sigortası',
    ]),
    paidServices: list(['Müze ve ören yeri girişleri', 'Ekstra turlar', 'Kişisel harcamalar']),
  };
}

interface Request extends Guests {
  id?: unknown;
  url?: unknown;
  period?: unknown;
  startDate?: unknown;
}

/** A tour's page, with the prices of one departure. */
export function tourPage({ id, url, period, startDate, ...guests }: Request): TourDetail {
  const tour = findTour(id, url);
  if (!tour) throw new Refusal('Aradığınız tur bulunamadı.');
  const { nights, legs, days, off = 0, services = [], visas = [] } = tour;
  const departures = departuresOf(tour);
  const { begin, end } = departureFor(tour, { startDate, period });
  const { full, paid } = totalFor(tour, guests);
  const meal = tour.meal ?? legs.flatMap(({ hotels }) => hotels[0]?.meal ?? [])[0];
  const stops = stopsOf(tour);
  // Runs on from leg to leg while the accommodations are mapped, so their order matters. Legs of 2
  // and 3 nights get 1 to 3 and 3 to 6: the day of a move belongs to both.
  let night = 1;
  return {
    headerId: tour.id,
    id: tour.id,
    name: tour.name,
    dateBegin: `${begin}T00:00:00`,
    dateEnd: `${end}T00:00:00`,
    isDeadline: tour.isDeadline ?? false,
    totalPrice: full,
    discountedPrice: paid,
    discountedPercentage: off,
    currency: currencyOf(tour),
    loyaltyPoint: tour.points,
    tourType: tour.type ?? 1,
    mealTypeDescription: meal,
    adultChildDesc: guestsText(guests.adults, guests.childAges.length, ' + '),
    nightDesc: nightsText(nights),
    transportType: stops.length ? 'FF' : '',
    transportTypeName: transportNames[tour.transport],
    images: tour.photos.map((photo) => ({ fileName: photo, AspectRatio: '16-9', url: `${photo}.jpg` })),
    flags: tour.flags.map((name) => ({ name })),
    departureProgram: { transportPoints: stops.map(({ id: _, ...stop }) => ({ ...stop, isArrival: false })) },
    arrivalProgram: {
      transportPoints: stops.slice(0, 2).map(({ id: _, ...stop }) => ({ ...stop, time: '23:00', isArrival: true })),
    },
    accommodations: legs.map((leg, legNumber) => {
      const daysBeg = night;
      night += leg.nights;
      return {
        routeId: legNumber + 1,
        daysBeg,
        daysEnd: night,
        cityName: leg.city,
        routeProgram: days.map(({ title, text }) => `<p><strong>${title}</strong></p><p>${text}</p>`).join(''),
        facilities: leg.hotels.map((hotel, number) => facility(tour, leg, legNumber, hotel, number, guests)),
      };
    }),
    priceList: tour.dayPrice
      ? seasonsOf(departures, (departure) =>
          seasonRow(
            tour,
            offerOf(tour),
            { price: tour.dayPrice!, meal: tour.meal ?? '', nights: 1 },
            departure,
            guests,
          ),
        )
      : [],
    // A tour whose programme is still being written sells its next departure only.
    ...(days.length && {
      programs: days.map(programmeDay),
      seasonPeriods: departures.map(({ begin: firstDay, end: endDay, name }) => ({ firstDay, endDay, name })),
    }),
    ...conditionsOf(tour),
    visaTypes: visas.map(({ country, name, isDemanded }) => ({
      CountryName: country,
      VisaInfo: [
        {
          Name: name,
          VisaDemand: isDemanded,
          Description: 'Seyahat tarihinden itibaren en az 6 ay geçerli olmalıdır.',
        },
      ],
    })),
    additionalServices: services.map(({ name, price, isMandatory = false }) => ({
      Name: name,
      RequiredAdult: isMandatory,
      PriceAdult: price,
      PriceChild: 0,
      PriceInfant: 0,
    })),
  };
}

/** Tour and hotels by the ids of a tour's prices, one for each leg: null for one without hotels. */
export function findTourPrice(priceIds: unknown[]) {
  // A missing id becomes an empty text instead of being dropped, so that `ids[leg]` stays in line
  // with the legs. The first filled one may belong to a later leg.
  const ids = priceIds.map((id) => String(id ?? ''));
  const first = ids.find(Boolean) ?? '';
  const stay = stayOfPrice(first);
  // The hyphen keeps tour 83 from answering to an id of tour 831. A tour marked `isDeadline` is
  // refused below, though its page does show prices.
  const tour = tours.find(({ id }) => first.startsWith(`${id}-`));
  if (!tour || !stay || tour.isDeadline) return undefined;
  const departure = departuresOf(tour).find(({ begin }) => begin === stay.checkIn);
  if (!departure) return undefined;

  const idOf = (offer: string) => priceIdOf(offer, stay);
  // Rebuilds the id of each hotel to find the one that was sent. A leg without hotels adds no
  // entry, while a leg whose id fits no open hotel adds undefined, which refuses the whole request
  // further down.
  const chosen = tour.legs.flatMap(({ hotels }, leg) =>
    hotels.length
      ? [hotels.find((hotel, number) => ids[leg] === idOf(offerOf(tour, leg, number)) && isOpen(hotel, departure))]
      : [],
  );
  // A day tour has exactly one id, built from leg 0 and hotel 0 just as on its page.
  if (tour.dayPrice) {
    if (ids.length > 1 || ids[0] !== idOf(offerOf(tour))) return undefined;
    const { meal = '' } = tour;
    return { tour, stay, details: meal, board: meal, price: priceFor(tour, tour.dayPrice, stay).paid };
  }
  // Every leg needs its place among the ids: three legs with no hotel in the second take an id,
  // null and another id.
  if (tour.legs.length !== ids.length || chosen.includes(undefined)) return undefined;
  const hotels = chosen as TourHotel[];
  return {
    tour,
    stay,
    details: hotels.map(({ name, meal }) => `${name}, ${meal}`).join('; '),
    board: [...new Set(hotels.map(({ meal }) => meal))].join(', '),
    price: hotels.reduce((total, { price }) => total + priceFor(tour, price, stay).paid, 0),
  };
}
