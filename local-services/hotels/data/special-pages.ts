/*
 * Rewrites the pages of four hotels so that tests meet sections of unusual shape. `specialPages`
 * maps a hotel's id to a function that takes a page and returns a new object; the page passed in
 * isn't changed, as it is only spread, sliced, mapped and filtered. The constants before the map
 * feed hotel 1001, and `toRegion` serves 1006 too. Tests count on lengths, positions and order
 * here. The calendar test skips the ids in the map, so adding one takes that hotel out of it.
 */
import type { HotelDetailData } from '@/core/records/hotel-page';
import type { BankCampaign } from '@/core/records/hotel-search';
import { chips } from './campaigns';

/**
 * Only `${name}` is filled in here; `{Resolution}` stays in the address as a literal placeholder.
 * `texts` is spread last, so it could also replace the address.
 */
const photo = (name: string, texts = {}) => ({
  dynamicURL: `/images/Otel/{Resolution}/${name}.jpg`,
  ...texts,
});

/**
 * Its link has to lead to a region page, which the tests check through `findRoute` for both 1001
 * and 1006.
 */
const toRegion: BankCampaign = {
  id: 511,
  link: '/belek-otelleri',
  image: '/images/logos/lale-kart',
  iconFile: '/images/logos/hediye',
  borderColor: '#115bb9',
  contentParsed: [
    { label: { text: 'Belek’e özel', style: { color: '#115bb9' } } },
    { label: { text: '%5 İndirim', style: { color: '#115bb9', bold: true } } },
  ],
  popupContentPlain: 'Belek otellerinde Lale Kart ile yapılan ödemelerde geçerlidir.',
};

/**
 * Picked by position, skipping the third, so a new order in `chips` would silently change which
 * campaigns are copied below.
 */
const [installments, points, , later] = chips;

/** Chips of every kind: one that explains itself and leads on, two that lead on, two that do neither. */
const allChips: BankCampaign[] = [
  { ...points, id: 512, link: '/erken-rezervasyon-otelleri' },
  { ...installments, id: 513, link: '/kampanya/' },
  toRegion,
  { ...later, id: 514 },
  {
    id: 515,
    image: '/images/logos/lale-kart',
    iconFile: '/images/logos/puan',
    contentParsed: [{ label: { text: 'Hafta sonuna 2 kat puan' } }],
  },
];

/** Ten of them; the first two stand on either side of the length from which a text folds. */
const comments = [
  ['Odamız denize bakıyordu ve tertemizdi; akşam yemekleri de en az kahvaltı kadar güzeldi, teşekkürler.', 'Selin A.'],
  ['Öğleden sonra havuz başında yer bulmak zorlaşıyor; ama sahil öylesine geniş ki bunu hiç dert etmedik.', 'Burak T.'],
  [
    'Otele vardığımızda odamız hazır değildi, resepsiyon bizi restorana davet etti ve bavullarımızı odaya kendileri taşıdı. Sonraki beş günde tek bir aksaklık yaşamadık. Çocuk kulübündeki ekip o kadar sabırlı ve neşeli ki kızımız dönüş yolunda ağladı. Seneye aynı hafta için şimdiden konuşuyoruz.',
    'Elif K.',
  ],
  ['Kaydıraklar harika!', 'Mert Ö.'],
  ['Deniz sığ, kum tertemiz. Küçük çocuklu aileler gözü kapalı gelebilir.', 'Hatice G.'],
  [
    'Açık büfede her akşam başka bir mutfak vardı; balık gecesini kaçırmayın. Yalnız saat sekizde giderseniz sıra bekliyorsunuz, biz yediye alıştık.',
    undefined,
  ],
  ['Personel güler yüzlü, odalar ferah.', 'Kemal D.'],
  ['Havalimanına yarım saat, uçağımız geç saatteydi ve odayı akşama kadar kullanmamıza izin verdiler.', 'Aslı Y.'],
  ['Animasyon ekibi yormadan eğlendiriyor, müzik de makul saatte bitiyor.', 'Tolga S.'],
  [
    'Kayınvalidem tekerlekli sandalye kullanıyor. Rampalar, asansörler ve plaja inen yol sayesinde bizimle her yere geldi. Bu kadar düşünülmüş bir otele uzun zamandır rastlamamıştık.',
    'Nazan E.',
  ],
];

/**
 * Makes `hotel` certain, so the functions can spread it unchecked. Other sections may still be
 * missing, hence the defaults and `?.` below.
 */
type Page = HotelDetailData & Pick<Required<HotelDetailData>, 'hotel'>;

/** Changes to the pages that tests know, by the hotel's id. */
export const specialPages: Record<number, (page: Page) => object> = {
  // The page's own "Havuz ve Plaj" flag is filtered out, so the longer one stands first and the
  // name doesn't appear twice. Comments are laid over the page's by index: fields other than text
  // and name survive, and past the end of the page's list nothing is added. The added notes bring
  // types 1 and 3; 2 and 7 come from the page.
  1001: ({ hotel, notes = [], flags = [], ...page }) => ({
    ...page,
    hotel: { ...hotel, video: '/embed/DenizYldz01' },
    sliders: [
      photo('deniz-deniz-yildizi-otel-1'),
      photo('havuz-deniz-yildizi-otel-2', { title: 'Havuz' }),
      photo('oda-deniz-yildizi-a1', { title: 'Oda' }),
      photo('oda-deniz-yildizi-a2', { category: 'Oda' }),
      photo('cam-deniz-yildizi-otel-3'),
      {},
      photo('havuz-deniz-yildizi-otel-4', { description: 'Havuz' }),
      photo('oda-deniz-yildizi-b1', { tag: 'Oda' }),
    ],
    bankCampaign: allChips,
    comments: {
      ...page.comments,
      commentList: comments.map(([commentText, customerName], i) => ({
        ...page.comments?.commentList?.[i],
        commentText,
        customerName,
      })),
    },
    cmsComments: null,
    flags: [
      {
        name: 'Havuz ve Plaj',
        description:
          '<p>Deniz kıyısındaki üç havuzun tamamında cankurtaran bulunur. Kaydıraklar 10.00-12.00 ve 14.00-17.00 saatlerinde açıktır; 120 cm’den kısa çocuklar büyük kaydıraklara alınmaz. Havlular ücretsizdir.</p>',
        subFlags: [
          { name: 'Özel Kumsal', hasFee: false },
          { name: 'Aquapark', hasFee: false },
          { name: 'Pavilyon', hasFee: true },
          { name: 'Su Sporları', hasFee: true },
        ],
      },
      ...flags.filter(({ name }) => name !== 'Havuz ve Plaj'),
    ],
    notes: [
      ...notes,
      { ID: 11, NoteType: '1', Active: true, Title: 'Kapasite', Note: '486 oda' },
      { ID: 12, NoteType: '3', Active: true, Title: 'Sezon', Note: 'Aquapark 1 Mayıs’ta açılır.' },
      { ID: 13, NoteType: '3', Active: true, Title: 'Ulaşım', Note: 'Lara sahiline ücretsiz servis vardır.' },
    ],
  }),
  // The page isn't spread, so no section but a bare `hotel` remains, not even prices.
  1003: ({ hotel }) => ({ hotel: { id: hotel.id, name: hotel.name } }),
  // `slice` can only shorten: the page must bring at least seven photos for the tests to find
  // seven.
  1006: ({ hotel, ...page }) => ({
    ...page,
    hotel: { ...hotel, premiumLogo: undefined },
    sliders: page.sliders?.slice(0, 7),
    bankCampaign: [toRegion],
  }),
  // Hides the score although the hotel has one. Events keep just `id` and `detail`, so their times
  // are dropped.
  1007: ({ hotel, component, ...page }) => ({
    ...page,
    hotel: { ...hotel, showScore: false },
    campaigns: undefined,
    component: {
      componentData: {
        Activity: component?.componentData?.Activity?.map(({ id, detail }) => ({ id, detail, show_on_app: 'n' })),
      },
    },
  }),
};
