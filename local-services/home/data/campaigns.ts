import type { ConfigCampaign } from '@/core/records/start-up';

/** Shown while checking out. "null" is how the service writes that there is none. */
export const campaigns: ConfigCampaign[] = [
  {
    id: 1,
    image: '/images/logos/cinar-bank',
    title: 'Çınar Bank kartlarına peşin fiyatına 9 taksit',
    title_color: '#C8313D',
    content: `<p>Çınar Bank kredi kartlarıyla yapılan <b>15.000 TL</b> ve üzeri otel ödemelerinde geçerlidir.</p>
<ul><li>Taksitler ilk ekstrenizle başlar.</li><li>Ticari kartlar kampanyaya dahil değildir.</li></ul>
<p>Koşulların tamamı için <a href="/bank/kampanya">bankanın sayfasına</a> bakınız.</p>`,
    campaign_code: 'null',
  },
  {
    id: 2,
    image: '/images/logos/hediye',
    title: 'YAZ10 koduyla %10 indirim',
    title_color: '',
    content: '<p>Kodu ödeme adımında kullanın. Diğer indirim kodlarıyla birleştirilemez.</p>',
    campaign_code: 'YAZ10',
  },
  {
    id: 3,
    image: 'null',
    title: 'VA Rude üyelerine iki kat puan',
    title_color: '#2A5AB3',
    content: '',
    Content: '<p>Puanlarınız konaklamanızdan sonra hesabınıza yüklenir.</p>',
    Icon: '/images/logos/puan',
    campaign_code: 'null',
  },
];
