import { hotelTypes } from '@/core/helpers/labels';
import { buildStay } from '@/core/helpers/stay';
import { makeSlug } from '@/core/helpers/text';
import type { HotelListItem, HotelNote, PriceCard } from '@/core/records/hotel-search';
import { chips } from './data/campaigns';
import { features, highlights, kinds, payments, perks, type Feature } from './data/vocabulary';
import type { Hotel } from './hotel';
import { priceStay, transportPrice, type Stay } from './stay';

/** The web site knows a hotel by another number than the booking system; every call takes either. */
export const WEB_IDS = 50_000;
export const webIdOf = (hotel: Hotel) => WEB_IDS + hotel.id;

export const addressOf = (hotel: Hotel) => `/${makeSlug(hotel.name)}`;

export const placeOf = ({ place }: Hotel) => place.split(' / ');

export const countryOf = (hotel: Hotel) => (hotel.kind === 'cyprus' ? 'KKTC' : 'Türkiye');

/** "{Resolution}" in place of the size gives an address that its reader completes. */
export function photosOf(hotel: Hotel, size = '960x475'): string[] {
  return hotel.scenes.map((scene, i) => `/images/Otel/${size}/${scene}-${makeSlug(hotel.name)}-${i + 1}.jpg`);
}

export function scoreWord(score: number): string {
  if (score >= 9.5) return 'Olağanüstü';
  if (score >= 8.5) return 'Mükemmel';
  return score >= 7.5 ? 'Çok iyi' : 'İyi';
}

function notesOf(hotel: Hotel): HotelNote[] {
  const has = (hotel.has ?? []).map((title): HotelNote => {
    const { note }: Feature = features[title];
    return { noteType: '2', active: true, title, note };
  });
  const gives = (hotel.perks ?? []).map((title): HotelNote => ({
    noteType: '7',
    active: true,
    title,
    ...perks[title],
  }));
  return [...has, ...gives];
}

function flagsOf(hotel: Hotel) {
  const flags = (hotel.has ?? []).flatMap((name) => (features[name] as Feature).flag ?? []);
  return Object.fromEntries(flags.map((flag) => [flag, true]));
}

export function priceCards(price: number): PriceCard[] {
  const points = Math.round(price / 2000) * 50;
  return [
    { type: 'loyalty', text: String(points), detail: `${points} puan kazanırsınız` },
    { type: 'worlddiscount', text: String(Math.round(price * 0.95)) },
  ];
}

function freeChildOf({ freeChildren }: Hotel): Partial<HotelListItem> {
  if (!freeChildren) return {};
  const [count, age] = freeChildren;
  return {
    freeChildText: `${count} Çocuk Ücretsiz`,
    freeChildInfo: `İki yetişkinin yanında ${age} yaşına kadar ${count} çocuk ücretsiz konaklar.`,
  };
}

const cancellations: Record<NonNullable<Hotel['cancel']>, Partial<HotelListItem>> = {
  free: { cancellationInsDesc: 'Girişten 3 gün öncesine kadar ücretsiz iptal edebilirsiniz.' },
  conditional: {
    freeCancellationPenalty: true,
    cancellationInsDesc: 'Girişten 14 gün öncesine kadar ücretsizdir, sonrasında ilk gece ücreti alınır.',
  },
  guarantee: { cancellationInsPrice: 450 },
};

function cancellationOf({ cancel }: Hotel): Partial<HotelListItem> {
  return cancel ? { cancellationInsurance: true, cancellationInsPrice: 0, ...cancellations[cancel] } : {};
}

/** One artist a night, beginning on the second. */
function activitiesOf({ artists = [] }: Hotel, stay: Stay) {
  const first = Date.parse(stay.nights[0]!);
  return artists.map((artist, i) => {
    const day = new Date(first + (i + 1) * 86_400_000).toISOString().slice(0, 10);
    const date = [buildStay(day, day, 'picker').firstDayText];
    return { id: i + 1, artist, image: `/images/banners/sahne-${makeSlug(artist)}`, date };
  });
}

function pricesOf(hotel: Hotel, stay: Stay): Partial<HotelListItem> {
  const found = priceStay(hotel, stay);
  if (!found) return { showPrice: false, showBookButton: false, price: 0, posterPrice: 0, cards: [], quota: 0 };
  return {
    showPrice: true,
    showBookButton: true,
    ...found,
    discountRatio: hotel.discount ?? 0,
    cards: priceCards(found.price),
    bestPrice: hotel.bestPrice ?? false,
    quota: 1 + ((hotel.id + stay.nights.length) % 9),
  };
}

/** What a hotel looks like in a result list, for this stay. */
export function toListItem(hotel: Hotel, stay: Stay): HotelListItem {
  const [cityName, areaName = '', areaSubName = ''] = placeOf(hotel);
  const { hotelType } = kinds[hotel.kind ?? 'sea'];
  const photos = photosOf(hotel);
  return {
    id: hotel.id,
    webId: webIdOf(hotel),
    hotelName: hotel.name,
    hotelType,
    pageName: hotelTypes[hotelType],
    contractType: hotel.contract ?? 1,
    isPremium: hotel.premium ?? false,
    b2cUrl: addressOf(hotel),
    photoUrl: photos[0],
    galleryList: photos.length > 1 ? photos.map((dynamicUrl) => ({ dynamicUrl })) : [],
    premiumMobileUrl: hotel.premium ? photos[0] : '',
    cityName,
    areaName,
    areaSubName,
    latitude: hotel.at[0],
    longitude: hotel.at[1],
    showScore: hotel.score !== undefined,
    score: hotel.score,
    scoreDesc: hotel.score ? scoreWord(hotel.score) : undefined,
    scoreProvider: hotel.google ? 'Google' : 'ZentraVoya',
    commentCount: hotel.reviews,
    mealTypeDesc: hotel.board,
    roomTypeName: 'Standart Oda',
    notes: notesOf(hotel),
    availablePayMethodLabels: (hotel.pays ?? []).map((label) => ({ icon: payments[label], label })),
    activities: activitiesOf(hotel, stay),
    bankCampaign: chips.filter(({ fromNight }) => fromNight <= hotel.night),
    higlightedStyle: hotel.highlight && { text: hotel.highlight, ...highlights[hotel.highlight] },
    ...flagsOf(hotel),
    ...freeChildOf(hotel),
    ...cancellationOf(hotel),
    ...pricesOf(hotel, stay),
    ...hotel.fixed,
  };
}

/**
 * The same row sold with flight and transfer, or null when it isn't.
 * Cards show `price` for a package without a discount, so there it has to be the package's.
 */
export function toPackageItem(hotel: Hotel, stay: Stay, airport?: string): HotelListItem | null {
  if (hotel.kind !== 'cyprus' || hotel.roomOnly) return null;
  const item = toListItem(hotel, stay);
  if (!item.showPrice) return item;

  const { price = 0, posterPrice = 0 } = item;
  const extra = transportPrice(stay, airport);
  const dynamicPrice = price + extra;
  return {
    ...item,
    ...(posterPrice > price ? {} : { price: dynamicPrice, posterPrice: dynamicPrice }),
    dynamicPrice,
    dynamicPosterPrice: posterPrice + extra,
    cards: priceCards(dynamicPrice),
  };
}
