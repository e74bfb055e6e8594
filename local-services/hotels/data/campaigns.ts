import type { BankCampaign, ListImageBanner } from '@/core/records/hotel-search';

const purple = { popupColor1: '#782a8f', popupColor2: '#8573c8', popupTextColor: '#ffffff' };

/** Chips at the foot of a hotel's card. Dearer hotels take part in more of them. */
export const chips: (BankCampaign & { fromNight: number })[] = [
  {
    fromNight: 2500,
    id: 501,
    link: '/kampanya/erken-rezervasyon-otelleri',
    image: '/images/logos/cinar-bank',
    iconFile: '/images/logos/taksit',
    borderColor: '#1f7a4d',
    contentParsed: [
      { label: { text: '6 Taksit', style: { color: '#1f7a4d', bold: true } } },
      { label: { text: 'Peşin fiyatına', style: { color: '#1f7a4d' } } },
    ],
    popupContentPlain: 'Çınar Bank kartlarıyla 3.000 TL ve üzeri konaklamalarda peşin fiyatına 6 taksit.',
  },
  {
    fromNight: 4000,
    id: 502,
    image: '/images/logos/marti-kart',
    iconFile: '/images/logos/puan',
    borderColor: '#d9541e',
    contentParsed: [{ label: { text: '1.500 TL Puan', style: { color: '#d9541e', bold: true } } }],
    tooltipContentPlain: 'Martı Kart ile 30.000 TL ve üzeri harcamaya 1.500 TL puan.',
    tooltipFile: '/images/logos/marti-kart',
    tooltipColor: '#7a2f10',
    popupContentPlain: 'Puanlar çıkış gününden sonra 15 gün içinde yüklenir. Her müşteri bir kez yararlanır.',
  },
  {
    fromNight: 6000,
    id: 503,
    link: '/balayi-otelleri',
    image: '/images/logos/lale-kart',
    iconFile: '/images/logos/hediye',
    contentParsed: [{ label: { text: 'Balayına özel' } }, { label: { text: '%5 İndirim', style: { bold: true } } }],
  },
  {
    fromNight: 8000,
    id: 504,
    image: '/images/logos/poyraz-bank',
    iconFile: '/images/logos/takvim',
    borderColor: '#115bb9',
    contentParsed: [{ label: { text: '3 Ay Ertele', style: { color: '#115bb9', bold: true } } }],
    tooltipFile: '/images/logos/poyraz-bank',
    popupContentPlain: 'İlk taksit, işlem tarihinden üç ay sonra hesap özetine yansır.',
  },
];

const earlyBooking: BankCampaign = {
  id: 601,
  type: 'mixBanner',
  image: '/images/logos/cinar-bank',
  ...purple,
  contentParsed: [
    { label: { text: 'Yaza erken başla', style: { bold: true } } },
    { label: { text: 'Çınar Bank kartlarına 6 taksit ve 2.000 TL’ye varan indirim' } },
  ],
  tooltipTitlePlain: 'Erken Rezervasyon Fırsatı',
  popupContentPlain: 'Yaz tatilinizi bugünden ayırtın, hem indirimli fiyatı hem taksiti yakalayın.',
  listData: [
    {
      id: 1,
      listTitle: 'Nasıl yararlanırım?',
      get_items: [
        { id: 1, icon: '/images/logos/takvim', text: 'Konaklamanızı en az 30 gün önceden ayırtın.' },
        { id: 2, icon: '/images/logos/taksit', text: 'Ödemede Çınar Bank kartınızı seçin.', color: '#fec610' },
      ],
    },
    { id: 2, listTitle: 'Koşullar', get_items: [{ id: 1, text: 'Diğer banka kampanyalarıyla birleştirilemez.' }] },
  ],
};

const clubPoints: BankCampaign = {
  id: 602,
  type: 'mixBanner',
  popupColor1: '#024293',
  popupColor2: '#115bb9',
  popupTextColor: '#ffffff',
  contentPlain: 'ZV Club üyeleri her konaklamada puan kazanır.',
  contentColor: '#fec610',
  popupTitle: 'ZV Club',
  popupContentPlain: 'Kazandığınız puanları bir sonraki tatilinizde indirim olarak kullanabilirsiniz.',
};

interface Banners {
  bankCampaigns: BankCampaign[];
  imageBanners: ListImageBanner[];
}

/** Banners of a list's first page, by its address. A list that isn't named here has none. */
export const banners: Record<string, Banners> = {
  'antalya-otelleri': {
    bankCampaigns: [{ ...earlyBooking, order: 2 }],
    imageBanners: [
      {
        order: '2',
        routeId: 701,
        detail: {
          mobileImage: '/images/banners/deniz-yildizi-haftasi',
          bannerWidth: 880,
          bannerHeight: 240,
          appLink: '/deniz-yildizi-otel',
        },
      },
      { order: 99, routeId: 702, detail: { mobileImage: '/images/banners/koy-bodrum', appLink: '/bodrum-otelleri' } },
    ],
  },
  'yurtici-oteller': {
    bankCampaigns: [
      { ...earlyBooking, order: 4 },
      { ...clubPoints, order: 12 },
    ],
    imageBanners: [
      {
        order: 8,
        routeId: 703,
        detail: { mobileImage: '/images/banners/balon-kapadokya', appLink: '/peribacasi-isigi-cave' },
      },
    ],
  },
  'kibris-otelleri': { bankCampaigns: [{ ...clubPoints, order: 3 }], imageBanners: [] },
};
