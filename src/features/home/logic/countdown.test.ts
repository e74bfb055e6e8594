/*
 * Pins down the texts of countdown units, the paths taken from counter links, and the choice of
 * bars to show.
 */
import { normalizeAllBarCounters } from '@/core/helpers/bar-counters';
import { settings } from '@/core/settings';

import { countdownUnits, normalizeCounterLink } from './countdown';

const minutes = (count: number) => count * 60_000;

// 26 hours and 3 minutes make a full day, so seconds are left out; 5 hours do not, so they appear.
// Two digits are a minimum, as 123 shows, and a negative rest counts as zero.
test.each([
  [minutes(26 * 60 + 3), '01 Gün, 02 Saat, 03 Dakika'],
  [minutes(5 * 60), '00 Gün, 05 Saat, 00 Dakika, 00 Saniye'],
  [minutes(123 * 24 * 60), '123 Gün, 00 Saat, 00 Dakika'],
  [-5, '00 Gün, 00 Saat, 00 Dakika, 00 Saniye'],
])('%i ms are written "%s"', (remaining, text) =>
  expect(
    countdownUnits(remaining)
      .map(({ digits, label }) => `${digits} ${label}`)
      .join(', '),
  ).toBe(text),
);

// The last link contains no known address and comes back unchanged.
test.each([
  [`https://${settings.SITE_DOMAIN}/kampanyalar?utm=x`, 'kampanyalar'],
  ['zentravoya://erken-rezervasyon', 'erken-rezervasyon'],
  ['erken-rezervasyon-otelleri', 'erken-rezervasyon-otelleri'],
])('the link %s leads to %s', (link, path) => expect(normalizeCounterLink(link)).toBe(path));

test('only bars that say something and have not ended are shown, in sizes of numbers', () => {
  const at = (ms: number) => new Date(Date.now() + ms).toISOString();
  // The second bar ended a millisecond ago and the third has no description. An end that is no
  // date leaves the bar without a countdown, and a size that is no number becomes 12.
  const bars = normalizeAllBarCounters([
    { description: 'Yaz', endAt: at(minutes(5)), styles: { textSize: '16px', buttonTextSize: 'büyük' } },
    { description: 'Bitti', endAt: at(-1) },
    { endAt: at(minutes(5)) },
    { description: 'Süresiz', endAt: 'yakında' },
  ]);
  expect(bars.map(({ description }) => description)).toEqual(['Yaz', 'Süresiz']);
  expect(bars[0]).toMatchObject({ textSize: 16, buttonTextSize: 12, backgroundColor: '#1a73e8' });
  expect(bars[1]?.expiresAt).toBeUndefined();
  expect(normalizeAllBarCounters(undefined)).toEqual([]);
});
