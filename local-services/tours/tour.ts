import type { TourDetail } from '@/core/records/tour';
import { priceIdOf, stayOfPrice } from '../hotels/price-id';
import { dayAfter, stayFrom, today, type Guests, type Stay } from '../hotels/stay';

const NIGHTS = 6;
const ADULT = 18_900;
const CHILD = 9_450;

const id = 821;
const name = 'Büyük Karadeniz Turu';
const hotel = { facilityId: 8211, facilityName: 'Yayla Sisi Otel', mealTypeDescription: 'Yarım Pansiyon' };

/** Where the coach stops on its way. */
export const pickUpPoints = [
  { id: 1, name: 'Kadıköy, Evlendirme Dairesi', time: '20:30' },
  { id: 2, name: 'Mecidiyeköy, Metro Çıkışı', time: '21:15' },
  { id: 3, name: 'İzmit, Otogar Karşısı', time: '23:00' },
];

const priceOf = ({ adults, childAges }: Guests) => adults * ADULT + childAges.length * CHILD;

const monthName = new Intl.DateTimeFormat('tr-TR', { month: 'long', year: 'numeric', timeZone: 'UTC' });

/** It leaves on the second Saturday of each of the next three months. */
function departures(guests: Guests): Stay[] {
  const [year, month] = today().split('-').map(Number);
  return [0, 1, 2].map((later) => {
    const first = new Date(Date.UTC(year!, month! + later, 1));
    return stayFrom(dayAfter(first.toISOString().slice(0, 10), 13 - first.getUTCDay()), NIGHTS, guests);
  });
}

/** What the tour's page tells. It is the only tour so far: enough to book one. */
export function tourDetail(guests: Guests): TourDetail {
  const stays = departures(guests);
  const [next] = stays;
  const price = priceOf(guests);
  const seasonPrices = stays.map((stay) => {
    const season = monthName.format(new Date(stay.checkIn));
    const row = { perPerson: ADULT, perPersonDiscounted: ADULT, currency: 'TL' };
    return {
      season,
      seasonNumber: Number(stay.checkIn.slice(0, 7).replace('-', '')),
      seasons: [
        {
          ...row,
          id: priceIdOf(`${id}-1`, stay),
          season,
          period: season,
          beginDate: stay.checkIn,
          endDate: stay.checkOut,
        },
      ],
    };
  });
  const stops = pickUpPoints.map(({ name: place, time }) => ({ name: place, time }));
  return {
    headerId: id,
    id,
    name,
    nightDesc: `${NIGHTS} Gece 7 Gün`,
    images: [{ fileName: 'cam-buyuk-karadeniz', AspectRatio: '16-9', url: 'cam-buyuk-karadeniz.jpg' }],
    // Goes abroad for a day, so that a visa may be needed.
    tourType: 2,
    dateBegin: `${next!.checkIn}T00:00:00`,
    dateEnd: `${next!.checkOut}T00:00:00`,
    transportType: 'FF',
    transportTypeName: 'Otobüs ile Gidiş Dönüş',
    departureProgram: { transportPoints: stops.map((stop) => ({ ...stop, isArrival: false })) },
    arrivalProgram: { transportPoints: stops.slice(0, 2).map((stop) => ({ ...stop, time: '07:00', isArrival: true })) },
    additionalServices: [
      { Name: 'Müze Girişleri', RequiredAdult: true },
      { Name: 'Yayla Kahvaltısı', RequiredAdult: false },
    ],
    accommodations: [
      {
        routeId: 1,
        daysBeg: 1,
        daysEnd: NIGHTS + 1,
        cityName: 'Trabzon',
        facilities: [
          {
            ...hotel,
            commercialName: hotel.facilityName,
            city: 'Trabzon',
            district: 'Uzungöl',
            currency: 'TL',
            seasonPrices,
          },
        ],
      },
    ],
    priceList: [],
    currency: 'TL',
    totalPrice: price,
    discountedPrice: price,
    loyaltyPoint: 450,
  };
}

/** What was offered under the ids of a tour's prices: one for each of its hotels. */
export function findTourPrice(priceIds: unknown[]) {
  const [priceId] = priceIds.map(String);
  const stay = priceId?.startsWith(`${id}-1_`) ? stayOfPrice(priceId) : undefined;
  return stay && priceIds.length === 1
    ? { id, name, details: `${hotel.facilityName}, ${hotel.mealTypeDescription}`, price: priceOf(stay), stay }
    : undefined;
}
