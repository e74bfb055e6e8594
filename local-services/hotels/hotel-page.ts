/*
 * Builds the answer for a hotel's detail page from the hotel's entry and the stay asked for.
 * hotelPage finds the hotel, reads and remembers the stay and prices the rooms, then gathers
 * record, photos, events, notes, rules and reviews into one object. The helpers above it each make
 * one part from the hotel; rooms and transport are the only parts that are given the stay. A
 * function kept under the hotel's id can replace the finished page at the very end.
 */
import type {
  HotelDetailData,
  HotelPageActivity,
  HotelPageNote,
  HotelPageRecord,
  HotelPhoto,
} from '@/core/records/hotel-page';
import { monthNames } from '@/core/helpers/stay';
import { makeSlug } from '@/core/helpers/text';
import { Refusal } from '../route';
import { findHotel } from './all-hotels';
import { chips } from './data/campaigns';
import { cyprusAlert } from './data/cyprus';
import { facilitiesOf, mealSummaries, rulesOf } from './data/facilities';
import { campaignsOf } from './data/page-campaigns';
import { specialPages } from './data/special-pages';
import { notesOf, placeOf, recordOf } from './facts';
import { rememberStay } from './find-price';
import type { Hotel } from './hotel';
import { insideOf, photoOf, photosOf, sceneNames } from './photos';
import { reviewsOf } from './reviews';
import { roomsFor, roomTypesOf } from './rooms';
import { dayAfter, readStay, today, type StayRequest } from './stay';
import { isSoldAsPackage, transportOf, transportPrice } from './transport';

/**
 * The id comes unchecked from a request body, hence unknown. Because a missing hotel throws here,
 * callers get a hotel and need no check of their own.
 */
export function findOrRefuse(id: unknown): Hotel {
  const hotel = findHotel(id);
  if (!hotel) throw new Refusal('Aradığınız otel bulunamadı.');
  return hotel;
}

/** Photos of the outside, then of the inside. */
function slidersOf(hotel: Hotel): HotelPhoto[] {
  const hasSpa = hotel.has?.includes('Spa Merkezi') || hotel.kind === 'thermal';
  const room = insideOf(hotel, 'oda');
  // The position of a scene, counted from 1, doubles as its photo number, so the third scene shows
  // photo 3 of its subject. Room, restaurant and spa have fixed numbers.
  const photos = [
    ...hotel.scenes.map((scene, i) => [sceneNames[scene], scene, i + 1] as const),
    ...[11, 21, 12].map((number) => ['Oda', room, number] as const),
    ...(hotel.board === 'Sadece Oda' ? [] : [['Restoran', insideOf(hotel, 'restoran'), 1] as const]),
    ...(hasSpa ? [['Spa', 'spa', 1] as const] : []),
  ];
  return photos.map(([title, scene, number]) => ({
    dynamicURL: photoOf(hotel, scene, number, '{Resolution}'),
    title,
  }));
}

/** Events of a hotel: one artist plays these weeks, the next later, another has been here. */
function eventsOf({ artists = [] }: Hotel): HotelPageActivity[] {
  return artists.map((artist, i) => {
    // Days from today, dealt out in turn. A run ends 45 days after its start, so the first lasts
    // from day -10 to 35, the second from 40 to 85 and the third from -90 to -45; a fourth artist
    // gets the first span again.
    const start = [-10, 40, -90][i % 3]!;
    return {
      id: i + 1,
      start_at: `${dayAfter(today(), start)}T00:00:00`,
      end_at: `${dayAfter(today(), start + 45)}T23:59:59`,
      show_on_app: 'y',
      detail: { mobile_image: `/images/banners/sahne-${makeSlug(artist)}` },
    };
  });
}

const pageNotesOf = (hotel: Hotel): HotelPageNote[] =>
  notesOf(hotel).map(({ noteType, active, title, note, icon }, i) => ({
    ID: i + 1,
    NoteType: noteType,
    Active: active,
    Title: title,
    Note: note,
    Icon: icon,
  }));

function describe(hotel: Hotel): string {
  // A missing level falls back to the one above it, and the Set below drops the repeats: with only
  // Antalya and Belek the line reads "Belek, Antalya".
  const [city, area = city, subArea = area] = placeOf(hotel);
  // Months count from 1, so [4, 10] takes entries 3 and 9 of the names. Neither the default nor
  // [0, 0] yields a season line, as both fail first > 1.
  const { open: [first, last] = [1, 12], kind } = hotel;
  const lines = [
    `Konum: ${[...new Set([subArea, area, city])].join(', ')}`,
    'Girişte tüm misafirlerin <b>kimlik kartı veya pasaportunu</b> göstermesi gerekir.',
    first > 1 && `Tesis ${monthNames[first - 1]} başından ${monthNames[last - 1]} sonuna kadar açıktır.`,
    kind === 'winter' && 'Kar durumuna göre zincir veya kış lastiği zorunlu olabilir.',
    hotel.has?.includes('Yetişkin Oteli') && 'Otel 16 yaş ve üzeri misafir kabul eder.',
  ];
  // A condition that doesn't hold leaves false or undefined among the lines; flatMap drops it, so
  // that no empty item is written.
  return `<ul>${lines.flatMap((line) => (line ? `<li>${line}</li>` : [])).join('')}</ul>`;
}

/** Licence of a hotel. Small and cheap ones have a simpler one, whose number some lack. */
function licenceOf({ id, class: type }: Hotel): Partial<HotelPageRecord> {
  if (type === 'Apart Otel') return { tourismDocumentType: 'Basit Konaklama Turizm İşletmesi Belgesi' };
  // Derived from the id, so it is the same in every answer: 1001 gives 37037, which leaves 1037
  // after division by 9000, hence 11037. Numbers lie between 10000 and 18999.
  return { tourismDocumentType: 'Turizm İşletmesi Belgesi', tourismDocumentNo: String(10_000 + ((id * 37) % 9000)) };
}

function pageRecordOf(hotel: Hotel): HotelPageRecord {
  // b2cUrl and isPremium are taken out so that the spread of the rest can't bring them back beside
  // the spelling chosen below.
  const { b2cUrl, isPremium, areaSubName, ...record } = recordOf(hotel);
  // The two systems behind the services spell some names in their own ways.
  const spelled = hotel.contract === 5 ? { b2cUrl, IsPremium: isPremium } : { b2cURL: b2cUrl, isPremium };
  return {
    ...record,
    ...spelled,
    ...licenceOf(hotel),
    name: hotel.name,
    areaSubName,
    subAreaName: areaSubName,
    roomTypeName: roomTypesOf(hotel)[0]?.name,
    childAcceptance: !hotel.has?.includes('Yetişkin Oteli'),
    mealSummary: mealSummaries[hotel.board],
    description: describe(hotel),
    ...(hotel.premium && {
      premiumMobileURL: photosOf(hotel, '{Resolution}')[0],
      premiumLogo: `/images/logos/{Resolution}/premium-${hotel.id}.png`,
      video: '/videos/otel-tanitim.webm',
    }),
  };
}

interface PageRequest extends StayRequest {
  hotelId?: unknown;
  isPackage?: boolean;
  departureAirport?: string | null;
}

export function hotelPage(request: PageRequest): object {
  const hotel = findOrRefuse(request.hotelId);
  const stay = readStay(request);
  // Comes after readStay, so that a stay which can't be read is not remembered.
  rememberStay(hotel.id, stay);
  const airport = request.departureAirport || undefined;
  // Asking for a package isn't enough: where the hotel isn't sold as one, the rooms are priced
  // with 0 for transport and the page goes out without it, not as an error.
  const isPackage = request.isPackage && isSoldAsPackage(hotel);
  const rooms = roomsFor(hotel, stay, isPackage ? transportPrice(hotel, stay, airport) : 0);
  const artists = eventsOf(hotel);
  const page = {
    hotel: pageRecordOf(hotel),
    sliders: slidersOf(hotel),
    calculateHotelPrice: {
      rooms,
      ...(isPackage && rooms.length ? transportOf(hotel, stay, airport) : {}),
    },
    campaigns: campaignsOf(hotel),
    bankCampaign: chips.filter(({ fromNight }) => fromNight <= hotel.night),
    ...reviewsOf(hotel),
    component: artists.length ? { componentData: { Activity: artists } } : undefined,
    flags: facilitiesOf(hotel),
    notes: pageNotesOf(hotel),
    hotelRules: rulesOf(hotel),
    mealDetails: [{ serviceName: hotel.board }],
    ...(hotel.kind === 'cyprus' ? { cyprusAlert } : {}),
  } satisfies HotelDetailData;
  // The replacement receives the finished page. Without an entry for this id, or when it returns
  // nothing, the ordinary page is the answer.
  return specialPages[hotel.id]?.(page) ?? page;
}
