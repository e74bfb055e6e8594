/*
 * Turns the winter guide's loosely filled records into texts ready to draw. Absent values become
 * empty texts, dashes or undefined, so the parts that draw them need few checks of their own.
 */
import { scoreValue } from '@/core/helpers/text';
import type { SkiResortData, SnowDepthEntry, WinterHotelEntry, WinterHotelsData } from '@/core/records/winter';

/**
 * Inclusive: 6 is shown, 5.9 is not.
 */
const LOWEST_SCORE_SHOWN = 6;

/** Reads a hotel whose values may stand under either of two names. */
export function winterHotel(entry: WinterHotelEntry) {
  // `||` rather than `??`, so a 0 or an empty text also falls through to the second name.
  const score = entry.score || entry.Score;
  const picture = entry.image || entry.PhotoURL;
  return {
    url: entry.url,
    name: entry.title || entry.HotelName || '',
    picture: picture?.replace('{Resolution}', '960x475'),
    location: `${entry.city || entry.CityName || ''}, ${entry.area || entry.AreaName || ''}`,
    score: scoreValue(score) >= LOWEST_SCORE_SHOWN ? `${score}/10` : undefined,
  };
}

/**
 * Reads the first content block alone; a gap anywhere on the way gives an empty list.
 */
export const winterHotels = ({ slideData }: WinterHotelsData) => slideData?.content?.[0]?.hotelData ?? [];

/**
 * Keeps the first word of the name: 'Uludağ Kayak Merkezi' becomes 'Uludağ'.
 */
export const snowDepth = ({ merkezAd, karYukseklik = 0 }: SnowDepthEntry) => ({
  centre: merkezAd?.split(' ')[0] || '-',
  depth: `${karYukseklik} cm`,
});

/**
 * Tests for undefined instead of falsiness, so that 0 is printed as a figure.
 */
const figure = (value: number | undefined, unit = '') =>
  value === undefined || Number.isNaN(value) ? '-' : `${value}${unit && ` ${unit}`}`;

/** Figures of a resort, two under each strip of icons. */
export function resortFigures({ metricData = {} }: SkiResortData) {
  const { mgm_data: forecasts = {}, peak, track_qty: slopes, camera_qty: cameras } = metricData;
  // Takes the first forecast whatever its key is; with no forecasts the empty object leaves all
  // three values undefined.
  const { enDusukGun5: lowest, enYuksekGun5: highest, ruzgarHizGun5: wind } = Object.values(forecasts)[0] ?? {};
  const mean = lowest === undefined || highest === undefined ? undefined : (lowest + highest) / 2;
  return [
    {
      icons: ['Temperature', 'Wind'],
      figures: [
        ['Isı', figure(mean, '°')],
        ['Rüzgar', figure(wind, 'km/sa')],
      ],
    },
    {
      icons: ['Snow', 'Mountein'],
      figures: [
        ['Kar Kalınlığı', '-'],
        ['Zirve', figure(peak, 'm')],
      ],
    },
    {
      icons: ['Road', 'Camera'],
      figures: [
        ['Pist Sayısı', figure(slopes)],
        ['Kamera', figure(cameras, 'Adet')],
      ],
    },
  ] as const;
}
