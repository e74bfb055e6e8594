import { DAY_MS } from '@/core/helpers/stay';
import type { HotelRoom, RoomPrice } from '@/core/records/hotel-page';
import { fixedRooms } from './data/fixed-rooms';
import { boardTable, roomPlans, views, type Offer, type RoomPlan, type RoomType } from './data/rooms';
import { payments } from './data/vocabulary';
import type { Hotel } from './hotel';
import { insideOf, isCave, photoOf } from './photos';
import { priceIdOf } from './price-id';
import { hasFreeNight, priceCards, priceStay, takes } from './prices';
import type { Stay } from './stay';

function offersOf(hotel: Hotel, index: number, { factor, onCall }: RoomPlan): Offer[] {
  const usual: Offer = { id: `${hotel.id}-${index}-1`, board: hotel.board, factor };
  if (onCall) return [{ ...usual, fixed: { action: 'letwecall', showPrice: false } }];
  const [board, more = 1] = boardTable[hotel.board]?.better ?? [];
  return board ? [usual, { id: `${hotel.id}-${index}-2`, board, factor: factor * more }] : [usual];
}

/** Rooms of the hotel, the usual one first: result lists show its price. */
export function roomTypesOf(hotel: Hotel): RoomType[] {
  const known = fixedRooms[hotel.id];
  if (known) return known;
  const plans: RoomPlan[] = roomPlans[isCave(hotel) ? 'cave' : hotel.class];
  return plans.map((plan, i) => {
    const photos = [1, 2, 3].map((number) => photoOf(hotel, insideOf(hotel, 'oda'), `${i + 1}${number}`));
    return {
      id: `${hotel.id}${i + 1}`,
      name: plan.name.replace(/^Manzaralı/, `${views[hotel.kind ?? 'sea']} Manzaralı`),
      area: plan.area,
      attributes: plan.attributes.split(', '),
      photoUrl: photos[0],
      // A hotel that has one picture of a room doesn't make a gallery of it.
      roomPhotos: i % 3 < 2 ? photos : [],
      sellsOut: i > 0 && !plan.onCall,
      offers: offersOf(hotel, i + 1, plan),
    };
  });
}

/** Reason why the room can't be booked on one of the nights. */
function hindranceOf({ id, sellsOut }: RoomType, { nights }: Stay): Partial<RoomPrice> {
  const turns = sellsOut ? nights.map((night) => (Date.parse(night) / DAY_MS + Number(id) * 7) % 29) : [];
  if (turns.some((turn) => turn < 2)) {
    const handicap = { code: 'stop', detail: 'Bu tarihlerde satışa kapalıdır' };
    return { action: 'hideprice', showPrice: false, quota: 0, handicap };
  }
  if (!turns.includes(12)) return {};
  return { action: 'askandsell', handicap: { code: 'ask', detail: 'Bu tarihler için otelden onay alıyoruz.' } };
}

const cancellations = {
  free: ['Ücretsiz İptal', 'Girişten 3 gün öncesine kadar ücretsiz iptal edebilirsiniz.'],
  conditional: ['İptal Koşulu', 'Girişten 14 gün öncesine kadar ücretsizdir, sonrasında ilk gece ücreti alınır.'],
  guarantee: [
    'İptal Güvence Paketi',
    '450 TL karşılığında, girişten 3 gün öncesine kadar kesintisiz iptal edebilirsiniz.',
  ],
};

/** Conditions of all prices of the hotel. */
export function conditionsOf({ cancel, freeChildren, pays = [], bestPrice }: Hotel) {
  const [cancellationInsuranceType, cancellationInsuranceTypeInfo] = cancel ? cancellations[cancel] : [];
  const [count, age] = freeChildren ?? [];
  return {
    cancellationInsuranceType,
    cancellationInsuranceTypeInfo,
    childShowCase: freeChildren && `${count} Çocuk Ücretsiz`,
    freeChildInfo: freeChildren && `İki yetişkinin yanında ${age} yaşına kadar ${count} çocuk ücretsiz konaklar.`,
    availablePayMethodLabels: pays.map((label) => ({ icon: payments[label], label })),
    bestPrice: !!bestPrice,
  } satisfies Partial<RoomPrice>;
}

/** Lines under a price about its services. */
function campaignLines(hotel: Hotel, stay: Stay) {
  const lines = [
    hasFreeNight(hotel, stay) ? 'Son geceniz hediye: 7 gece kal, 6 gece öde' : '',
    (hotel.discount ?? 0) >= 25 ? 'Erken rezervasyon indirimi fiyata dahildir' : '',
  ];
  return lines.filter(Boolean).map((detail) => ({ type: 'campaign', text: '', detail }));
}

function priceOffer(
  hotel: Hotel,
  room: RoomType,
  { id, board, factor, fixed }: Offer,
  stay: Stay,
  transport = 0,
): RoomPrice {
  const { price, posterPrice } = priceStay(hotel, stay, factor);
  return {
    id: priceIdOf(id, stay),
    concept: board,
    conceptCode: boardTable[board]?.code,
    price,
    posterPrice,
    discount: hotel.discount ?? 0,
    currencyCode: 'TL',
    adult: stay.adults,
    child: stay.childAges.length,
    quota: 1 + ((Number(room.id) + stay.nights.length) % 9),
    showPrice: true,
    action: 'reservation',
    handicap: { code: 'none', detail: '' },
    ...conditionsOf(hotel),
    cards: [...priceCards(price + transport, hotel.points), ...campaignLines(hotel, stay)],
    ...hindranceOf(room, stay),
    ...fixed,
  };
}

/**
 * The rooms with all their prices; none when the hotel can't take these guests on these nights. Points and the price
 * with a World card are those of the whole package, of which the app adds up the rest.
 */
export function roomsFor(hotel: Hotel, stay: Stay, transport = 0): HotelRoom[] {
  if (!takes(hotel, stay)) return [];
  return roomTypesOf(hotel).map((room) => {
    const { id, name, area, photoUrl, roomPhotos, attributes, offers } = room;
    return {
      id,
      name,
      area,
      photoUrl,
      roomPhotos,
      attributes: attributes.map((attribute) => ({ name: attribute })),
      prices: offers.map((offer) => priceOffer(hotel, room, offer, stay, transport)),
    };
  });
}

/** Price in a result list: the first one of the page. */
export function usualPrice(hotel: Hotel, stay: Stay): RoomPrice | undefined {
  const [room] = roomTypesOf(hotel);
  const offer = room?.offers[0];
  return room && offer && takes(hotel, stay) ? priceOffer(hotel, room, offer, stay) : undefined;
}
