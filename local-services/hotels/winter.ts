import type { SkiResortData, WinterHotelEntry, WinterHotelsAnswer, WinterHotelsData } from '@/core/records/winter';
import { skiCentres } from './data/ski-centres';
import { findDestination, slugOf } from './destinations';
import { addressOf, placeOf } from './facts';
import type { Hotel } from './hotel';
import { photosOf } from './photos';
import { today } from './stay';

/** Share of the deepest snow in each month. */
const snowByMonth = [1, 1, 0.7, 0.2, 0, 0, 0, 0, 0, 0, 0.1, 0.6];

/** Half of the hotels come from an older list, with names of its own. */
function toEntry(hotel: Hotel, index: number): WinterHotelEntry {
  const url = addressOf(hotel);
  const [image] = photosOf(hotel, '{Resolution}');
  const [city, area] = placeOf(hotel);
  return index % 2
    ? { url, HotelName: hotel.name, PhotoURL: image, Score: hotel.score, CityName: city, AreaName: area }
    : { url, title: hotel.name, image, score: hotel.score, city, area };
}

/** The guide to all ski centres. */
function guide(): WinterHotelsData {
  const snowShare = snowByMonth[Number(today().slice(5, 7)) - 1]!;
  return {
    bannerData: [
      {
        mobileImage: '/images/banners/780x800/kar-kis-otelleri',
        title: '<p>Kış Otelleri Rehberi</p>',
        content: '<p>Pist durumunu görün, odanızı kar yağmadan ayırtın.</p>',
      },
    ],
    metricData: {
      mgmData: Object.fromEntries(
        skiCentres.map(({ name, url, snow }) => [
          slugOf(url),
          { merkezAd: name, karYukseklik: Math.round(snow * snowShare) },
        ]),
      ),
    },
    slideData: {
      title: 'Kayak Otelleri',
      content: [{ hotelData: findDestination('/kayak-otelleri')?.hotels.map(toEntry) }],
    },
  };
}

/** A ski centre by the address of its page on the web site. */
export const findSkiCentre = (address: string) => skiCentres.find(({ url }) => slugOf(url) === slugOf(address));

function resort(address: string): SkiResortData {
  const { name, url, peak, pistes, cameras } = findSkiCentre(address) ?? skiCentres[0]!;
  return {
    bannerData: [{ mobileImage: `/images/banners/780x450/kar-${slugOf(url)}`, title: `<p>${name}</p>` }],
    metricData: {
      mgm_data: { [slugOf(url)]: { enDusukGun5: -7, enYuksekGun5: 2, ruzgarHizGun5: 14 } },
      peak,
      track_qty: pistes,
      camera_qty: cameras,
    },
  };
}

/** Answer for a resort's page, which looks for its record one level deeper than the guide does. */
export const winterPage = (screen?: unknown): WinterHotelsAnswer =>
  typeof screen === 'string' && screen ? { data: resort(screen) } : guide();
