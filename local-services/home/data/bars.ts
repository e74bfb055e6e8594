/*
 * Makes the sample countdown bars with fixed texts, links and colours. The end times are counted
 * from one `now`, so they sit equally far ahead whenever the bars are asked for, and a fixed `now`
 * gives a repeatable result. Start-up data calls this anew for every answer.
 */
import type { BarCounterConfig } from '@/core/records/start-up';

/**
 * Milliseconds, the unit of Date.now(), so that sums of these can be added to `now` directly.
 */
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The bars on top of the home screen. The last two are never shown: one has ended, one says nothing. */
export function barCounters(now = Date.now()): BarCounterConfig[] {
  // Half a minute more, so that the minutes still stand when the screen does.
  const after = (time: number) => new Date(now + time + MINUTE / 2).toISOString();
  // With `now` at 0, `after(5 * HOUR)` gives 1970-01-01T05:00:30.000Z: five hours and the extra
  // half minute, in UTC. A negative time lies in the past, which is how `after(-DAY)` makes a bar
  // that has ended. The bar without `endAt` has nothing to count down to. Styles are partial on
  // purpose of variety: one bar has a picture for its background, and another sets no text colour.
  return [
    {
      description: 'Üyelere özel %5 ek indirim sona eriyor',
      buttonText: 'Otelleri gör',
      buttonLink: '/yurtici-oteller',
      endAt: after(DAY + 2 * HOUR + 3 * MINUTE),
      styles: {
        barBackgroundColor: '#2A5AB3',
        barTextColor: '#FFFFFF',
        buttonBackground: '#FEC610',
        buttonTextColor: '#1D3A66',
      },
    },
    {
      description: 'Bugüne özel: Kıbrıs paketlerinde transfer bizden',
      buttonText: 'Paketleri gör',
      buttonLink: '/kibris-otelleri',
      endAt: after(5 * HOUR),
      styles: {
        barBackgroundColor: '#15796A',
        barTextColor: '#FFFFFF',
        textSize: '16px',
        textWeight: '600',
        buttonBackground: '#FFFFFF',
        buttonTextColor: '#15796A',
        buttonTextSize: '14px',
        counterBackground: '#FFFFFF',
        counterTextColor: '#15796A',
        counterTextSize: '15px',
      },
    },
    {
      description: 'Gemi turlarında erken kayıt dönemi',
      buttonText: 'Gemilere bak',
      buttonLink: '/gemi-turlari',
      endAt: after(123 * DAY),
      styles: {
        barBackground: '/images/banners/960x280/gemi-mehtap',
        barTextColor: '#FFFFFF',
        counterBackground: '#1D3A66',
        buttonBackground: '#FEC610',
        buttonTextColor: '#1D3A66',
      },
    },
    {
      description: 'Bu ayın banka kampanyalarını gördün mü?',
      buttonText: 'Kampanyalar',
      buttonLink: 'zentravoya://kampanyalar?kaynak=anasayfa',
      styles: { barBackgroundColor: '#5B3F9B', buttonBackground: '#FFFFFF', buttonTextColor: '#5B3F9B' },
    },
    { description: 'Hafta sonu kampanyası sona erdi', endAt: after(-DAY) },
    { buttonText: 'İncele', buttonLink: '/erken-rezervasyon-otelleri', endAt: after(DAY) },
  ];
}
