import { skiCentres } from './data/ski-centres';
import { findDestination, slugOf } from './destinations';
import { addressOf, photosOf, placeOf } from './list-item';

/** The guide to all ski centres. */
function guide() {
  const hotels = findDestination('/kayak-otelleri')?.hotels ?? [];
  return {
    bannerData: [
      {
        mobileImage: '/images/banners/kar-kis-otelleri',
        title: '<p>Kış Otelleri Rehberi</p>',
        content: '<p>Pist durumunu görün, odanızı kar yağmadan ayırtın.</p>',
      },
    ],
    metricData: {
      mgmData: Object.fromEntries(
        skiCentres.map(({ name, url, snow }) => [slugOf(url), { merkezAd: name, karYukseklik: snow }]),
      ),
    },
    slideData: {
      title: 'Kayak Otelleri',
      content: [
        {
          hotelData: hotels.map((hotel) => ({
            url: addressOf(hotel),
            title: hotel.name,
            image: photosOf(hotel, '{Resolution}')[0],
            score: hotel.score,
            city: placeOf(hotel)[0],
            area: placeOf(hotel)[1],
          })),
        },
      ],
    },
  };
}

/** One ski centre. Its page looks for the record one level deeper than the guide does. */
function resort(address: string) {
  const centre = skiCentres.find(({ url }) => slugOf(url) === slugOf(address)) ?? skiCentres[0]!;
  return {
    data: {
      bannerData: [{ mobileImage: `/images/banners/kar-${slugOf(centre.url)}`, title: `<p>${centre.name}</p>` }],
      metricData: {
        mgm_data: { [slugOf(centre.url)]: { enDusukGun5: -7, enYuksekGun5: 1, ruzgarHizGun5: 14 } },
        peak: centre.peak,
        track_qty: centre.pistes,
        camera_qty: centre.cameras,
      },
    },
  };
}

export const winterPage = (screen: unknown) => (typeof screen === 'string' && screen ? resort(screen) : guide());
