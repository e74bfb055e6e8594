import type { HotelDetailData, HotelRoom } from '@/core/records/hotel-page';
import type { HotelListItem } from '@/core/records/hotel-search';
import { Refusal } from '../route';
import { findHotel } from './all-hotels';
import { cyprusAlert } from './data/cyprus';
import type { Hotel } from './hotel';
import { photosOf, priceCards, toListItem } from './list-item';
import { priceIdOf } from './price-id';
import { daysBetween, priceStay, readStay, type Stay, type StayRequest } from './stay';

const rooms = [
  { id: '1', name: 'Standart Oda', area: 26, factor: 1, attributes: ['Klima', 'Minibar', 'Wifi', 'Duş'] },
  { id: '2', name: 'Manzaralı Oda', area: 30, factor: 1.2, attributes: ['Klima', 'Minibar', 'Wifi', 'Balkon'] },
  { id: '3', name: 'Aile Odası', area: 44, factor: 1.5, attributes: ['Klima', 'Minibar', 'Wifi', 'Balkon', 'Jakuzi'] },
];

function findOrRefuse(id: unknown): Hotel {
  const hotel = findHotel(id);
  if (!hotel) throw new Refusal('Aradığınız otel bulunamadı.');
  return hotel;
}

/** The first room costs what the result list says. */
function roomsOf(item: HotelListItem, photos: string[], stay: Stay): HotelRoom[] {
  return rooms.map(({ id, name, area, factor, attributes }) => {
    const price = Math.round((item.price ?? 0) * factor);
    return {
      id,
      name,
      area,
      photoUrl: photos[0],
      roomPhotos: photos,
      attributes: attributes.map((attribute) => ({ name: attribute })),
      prices: [
        {
          id: priceIdOf(`${item.id}-${id}`, stay),
          concept: item.mealTypeDesc,
          price,
          posterPrice: Math.round((item.posterPrice ?? 0) * factor),
          discount: item.discountRatio,
          currencyCode: 'TL',
          adult: stay.adults,
          child: stay.childAges.length,
          quota: item.quota,
          showPrice: true,
          action: 'reservation',
          handicap: { code: 'none' },
          cards: factor === 1 ? item.cards : priceCards(price),
          bestPrice: item.bestPrice,
          availablePayMethodLabels: item.availablePayMethodLabels,
        },
      ],
    };
  });
}

export function hotelPage(request: StayRequest & { hotelId?: unknown }): HotelDetailData {
  const hotel = findOrRefuse(request.hotelId);
  const stay = readStay(request);
  const item = toListItem(hotel, stay);
  return {
    hotel: {
      ...item,
      name: hotel.name,
      subAreaName: item.areaSubName,
      b2cURL: item.b2cUrl,
      premiumMobileURL: hotel.premium && photosOf(hotel, '{Resolution}')[0],
      childAcceptance: !hotel.has?.includes('Yetişkin Oteli'),
      mealSummary: `<p>${hotel.board} konseptinde hizmet verilir.</p>`,
      description: `<p>${hotel.name}, ${hotel.place.replaceAll(' / ', ', ')} bölgesindedir. Giriş 14.00, çıkış 12.00’dir.</p>`,
    },
    sliders: photosOf(hotel, '{Resolution}').map((dynamicURL) => ({ dynamicURL, title: hotel.name })),
    calculateHotelPrice: { rooms: item.showPrice ? roomsOf(item, photosOf(hotel), stay) : [] },
    bankCampaign: item.bankCampaign,
    notes: (item.notes ?? []).map(({ noteType, active, title, note, icon }, i) => ({
      ID: i + 1,
      NoteType: noteType,
      Active: active,
      Title: title,
      Note: note,
      Icon: icon,
    })),
    mealDetails: [{ serviceName: hotel.board }],
    ...(hotel.kind === 'cyprus' ? { cyprusAlert } : {}),
  };
}

interface AvailabilityRequest extends StayRequest {
  hotelId?: unknown;
  roomTypeId?: unknown;
}

/** Now and then a day is sold by telephone only, or not at all. */
function dayStatus(hotel: Hotel, day: string) {
  const turn = hotel.id + Number(day.slice(8));
  if (turn % 11 === 0) return 'stop';
  return turn % 7 === 0 ? 'ask' : 'available';
}

/** One entry a day, the last included. The calendar that sends guests shows prices, the other one counts rooms. */
export function roomAvailability(request: AvailabilityRequest) {
  const hotel = findOrRefuse(request.hotelId);
  const factor = rooms.find(({ id }) => id === String(request.roomTypeId))?.factor ?? 1;
  const [first, last] = [request.checkInDate, request.checkOutDate].map((day) => day?.replaceAll('/', '-') ?? '');
  const { adultCount: adults = 2, childAges = [] } = request;

  const days = [...daysBetween(first!, last!), last!].map((date) => {
    const found = priceStay(hotel, { nights: [date], adults, childAges });
    return { date, status: found ? dayStatus(hotel, date) : 'stop', price: Math.round((found?.price ?? 0) * factor) };
  });
  if (request.adultCount !== undefined) {
    return days.map(({ date, status, price }) => ({ date, status, dailyPrice: price.toLocaleString('tr-TR') }));
  }
  const letters: Record<string, string> = { stop: 'S', ask: 'Q', available: '' };
  return {
    data: days.map(({ date, status }) => ({
      date: `${date}T00:00:00`,
      availQuota: status === 'available' ? 5 : 0,
      stopStatus: letters[status],
    })),
  };
}
