import type { BarCounterConfig, ConfigCampaign } from '@/core/records/start-up';

/** Shown while checking out. */
export const campaigns: ConfigCampaign[] = [
  {
    id: 1,
    image: '/images/logos/cinar-bank',
    title: 'Çınar Bank kartlarına peşin fiyatına 9 taksit',
    title_color: '#C8313D',
    content: '<p>Çınar Bank kredi kartlarıyla yapılan <b>15.000 TL</b> ve üzeri otel ödemelerinde geçerlidir.</p>',
    campaign_code: 'null',
  },
  {
    id: 2,
    image: '/images/logos/hediye',
    title: 'İlk rezervasyonuna 750 TL hediye',
    title_color: '',
    content: '<p>Kodu ödeme adımında kullanın. Diğer indirim kodlarıyla birleştirilemez.</p>',
    campaign_code: 'MERHABA750',
  },
  {
    id: 3,
    image: 'null',
    title: 'VA Rude üyelerine iki kat puan',
    title_color: '#2A5AB3',
    content: '<p>Puanlarınız konaklamanızdan sonra hesabınıza yüklenir.</p>',
    campaign_code: 'null',
  },
];

const DAY = 86_400_000;

/** The bars on top of the home screen; the first always has some days left. */
export const barCounters = (now = Date.now()): BarCounterConfig[] => [
  {
    description: 'Erken rezervasyonda %40’a varan indirim için son günler!',
    buttonText: 'İncele',
    buttonLink: '/erken-rezervasyon-otelleri',
    endAt: new Date(now + 6 * DAY + DAY / 3).toISOString(),
    styles: {
      barBackgroundColor: '#2A5AB3',
      barTextColor: '#FFFFFF',
      buttonBackground: '#FEC610',
      buttonTextColor: '#1D3A66',
    },
  },
  {
    description: 'Kıbrıs’ta otel, uçak ve transfer bir arada',
    buttonText: 'Paketleri gör',
    buttonLink: '/kibris-otelleri',
    endAt: '',
    styles: {
      barBackgroundColor: '#15846F',
      barTextColor: '#FFFFFF',
      textSize: '14px',
      textWeight: '600',
      buttonBackground: '#FFFFFF',
      buttonTextColor: '#15846F',
    },
  },
];
