import type { HotelFlag, HotelRule } from '@/core/records/hotel-page';
import type { Hotel } from '../hotel';

interface Facility {
  name: string;
  /** HTML */
  description?: string;
  /** Facilities; a star marks those that cost extra. */
  list: string;
  fits(hotel: Hotel): boolean;
}

const isByTheSea = ({ kind = 'sea' }: Hotel) => kind === 'sea' || kind === 'cyprus';
const hasPool = ({ scenes }: Hotel) => scenes.includes('havuz');
const isLarge = ({ class: type }: Hotel) => type === '5 Yıldızlı Otel' || type === 'Tatil Köyü';

/** The names pick icons; those that the app has none for get its check mark. */
const facilities: Facility[] = [
  {
    name: 'Genel Özellikler',
    description:
      '<p>Resepsiyon günün her saatinde açıktır; bavulunuzu giriş öncesi ve çıkış sonrası bırakabilirsiniz.</p>',
    list: 'Otopark, Kablosuz İnternet, 24 Saat Resepsiyon, Çamaşırhane*, Doktor*, Araç Kiralama*',
    fits: () => true,
  },
  {
    name: 'Havuz ve Plaj',
    description:
      '<p>Plajda <b>şezlong, şemsiye ve plaj havlusu</b> ücretsizdir. Havuzlar 08.00-19.00 saatleri arasında açıktır; ' +
      'çocuk havuzunun derinliği 40 cm’dir. Deniz sezonu mayıs başından ekim sonuna kadar sürer, kapalı havuz ise ' +
      'kasımdan nisana kadar ısıtılır.</p>',
    list: 'Açık Havuz, Çocuk Havuzu, Plaj Havlusu, Su Sporları*, Pavilyon*',
    fits: (hotel) => isByTheSea(hotel) && hasPool(hotel),
  },
  {
    name: 'Havuz ve Plaj',
    description: '<p>Plajda şezlong ve şemsiye misafirlerimize ücretsizdir.</p>',
    list: 'Şezlong, Şemsiye',
    fits: (hotel) => isByTheSea(hotel) && !hasPool(hotel),
  },
  {
    name: 'A La Carte Restoran',
    description: '<p>Balık, İtalyan ve Türk mutfağı restoranları için rezervasyonunuzu bir gün önceden yaptırınız.</p>',
    list: 'Balık Restoranı*, İtalyan Restoranı, Ocakbaşı',
    fits: ({ has }) => !!has?.includes('A La Carte Restoran'),
  },
  {
    name: 'Spa Merkezi',
    description: '<p>Hamam, sauna ve buhar odası her gün 09.00-21.00 saatleri arasında kullanılabilir.</p>',
    list: 'Türk Hamamı, Sauna, Buhar Odası, Masaj*, Cilt Bakımı*',
    fits: ({ has }) => !!has?.includes('Spa Merkezi'),
  },
  {
    name: 'Çocuk Dostu',
    description: '<p>Mini kulüp 4-12 yaş için 10.00-18.00 saatleri arasında açıktır. Akşamları mini disko yapılır.</p>',
    list: 'Mini Kulüp, Oyun Parkı, Bebek Yatağı, Bebek Bakıcısı*',
    fits: ({ has }) => !!has?.includes('Çocuk Dostu') || !!has?.includes('Aile Oteli'),
  },
  {
    name: 'Tesis Aktiviteleri',
    list: 'Masa Tenisi, Plaj Voleybolu, Canlı Müzik, Bisiklet*, Tenis Kortu Işıklandırması*',
    fits: isLarge,
  },
  {
    name: 'Kayak ve Kış Sporları',
    description: '<p>Kayak odası ısıtmalıdır. Hafta sonları eğitmenlerden yer ayırtmanızı öneririz.</p>',
    list: 'Kayak Odası, Kızak Pisti, Skipass*, Kayak Dersi*, Ekipman Kiralama*',
    fits: ({ kind }) => kind === 'winter',
  },
  {
    name: 'Termal Olanaklar',
    description:
      '<p>Termal su 42°C’dir; tansiyon ve kalp rahatsızlığı olan misafirlerimizin doktora danışmasını rica ederiz.</p>',
    list: 'Termal Havuz, Aile Banyosu*, Çamur Banyosu*',
    fits: ({ kind }) => kind === 'thermal',
  },
];

export const facilitiesOf = (hotel: Hotel): HotelFlag[] =>
  facilities
    .filter(({ fits }) => fits(hotel))
    .map(({ name, description, list }) => ({
      name,
      description,
      subFlags: list.split(', ').map((feature) => ({ name: feature.replace('*', ''), hasFee: feature.endsWith('*') })),
    }));

export function rulesOf({ has = [], kind, premium }: Hotel): HotelRule[] {
  const takesPets = has.includes('Evcil Hayvan Dostu');
  return [
    { icon: 'clock', note: 'Giriş ve çıkış saati', answer: kind === 'city' ? '15.00 / 11.00' : '14.00 / 12.00' },
    { icon: 'pet-friendly', note: 'Evcil hayvan', answer: takesPets ? '8 kiloya kadar kabul edilir' : 'Kabul edilmez' },
    { icon: 'no-smoke', note: 'Sigara', answer: 'Yalnızca açık alanlarda' },
    ...(has.includes('Yetişkin Oteli')
      ? [{ icon: 'yetiskin-oteli', note: 'Yaş sınırı', answer: '16 yaş ve üzeri' }]
      : []),
    ...(premium ? [{ note: 'Akşam yemeği', answer: 'Erkek misafirlerden uzun pantolon rica edilir' }] : []),
  ];
}

const buffet = 'Açık büfe sabah, öğle ve akşam yemeği';

/** Description of each board in HTML. */
export const mealSummaries: Record<Hotel['board'], string> = {
  'Ultra Her Şey Dahil':
    `<p><b>24 saat</b> yerli ve yabancı içecekler, dondurma ve mini bar dahildir.</p><ul><li>${buffet}</li>` +
    '<li>Geç kahvaltı (10.00-11.00), gece büfesi (23.30-01.00)</li><li>Bir akşam a la carte restoran</li></ul>',
  'Her Şey Dahil':
    `<p>10.00-24.00 arasında yerli alkollü ve alkolsüz içecekler dahildir.</p><ul><li>${buffet}</li>` +
    '<li>İkindi çayı ve kurabiye (16.00-17.00)</li></ul><p>İthal içecekler ve taze sıkılmış meyve suları ücretlidir.</p>',
  'Alkolsüz Her Şey Dahil': `<p>10.00-24.00 arasında alkolsüz içecekler dahildir; tesiste alkol servisi yapılmaz.</p><ul><li>${buffet}</li></ul>`,
  'Tam Pansiyon': '<p>Sabah, öğle ve akşam yemeği fiyata dahildir. Yemeklerdeki içecekler ücretlidir.</p>',
  'Yarım Pansiyon': '<p>Açık büfe kahvaltı ve akşam yemeği fiyata dahildir. Akşam yemeğinde içecekler ücretlidir.</p>',
  'Oda Kahvaltı': '<p>Serpme kahvaltı fiyata dahildir ve 08.00-11.00 saatleri arasında sunulur.</p>',
  'Sadece Oda': '',
};
