/*
 * Builds the menus that go out with the start-up data: flat lists of hotel and tour destinations,
 * and a nested one for the category tab. Everything is worked out once, while the module loads,
 * from top to bottom. The nested entries draw their ids from one shared counter and their numbers
 * of hotels from the hotel look-ups, so the order of the declarations decides the ids, and later
 * answers repeat the same objects.
 */
import type { CategoryMenuItem, CategorySubmenuItem, HotelMenuItem, TourMenuItem } from '@/core/records/start-up';
import { hotelCount, hotelThemes } from '../../hotels/lookups';

/** The destinations that the search form offers before anything is typed. The first one is searched by default. */
export const hotelMenu: HotelMenuItem[] = [
  { name: 'Yurtiçi Oteller', title: 'Yurtiçi Oteller', url: '/yurtici-oteller', image: '/images/menu/deniz-yurtici' },
  { name: 'Kıbrıs Otelleri', title: 'Kıbrıs Otelleri', url: '/kibris-otelleri', image: '/images/menu/koy-kibris' },
  { title: 'Termal Oteller', url: '/termal-otelleri', image: '/images/menu/termal-oteller' },
  { title: 'Kayak Otelleri', url: '/kayak-otelleri', image: '/images/menu/kar-kayak' },
  { title: 'Şehir Otelleri', url: '/sehir-otelleri', image: '/images/menu/sehir-otelleri' },
  {
    name: 'Otel Kategorileri',
    title: 'Otel Kategorileri',
    url: '/otel-kategorileri',
    image: '/images/menu/havuz-temalar',
  },
];

/**
 * Used twice: sent as a menu of its own, and copied with ids into the submenu "Turlar" of the
 * category menu. A tour added here appears in both.
 */
export const tourMenu: TourMenuItem[] = [
  { title: 'Yurtdışı Turları', url: '/yurtdisi-turlari', image: '/images/menu/sehir-yurtdisi' },
  { title: 'Kültür Turları', url: '/kultur-turlari', image: '/images/menu/kasaba-kultur' },
  { title: 'Gemi Turları', url: '/gemi-turlari', image: '/images/menu/gemi-turlari' },
  { title: 'Kıbrıs Turları', url: '/kibris-turlari', image: '/images/menu/koy-kibris-turlari' },
];

/**
 * Keeps the ids of submenu entries apart, across all menus. Arguments are evaluated before the
 * call, so children are numbered before their parent: Alanya gets 1, Side 5 and Antalya 6. A new
 * entry moves every id after it. The top level of the category menu has its own ids, written by
 * hand from 1 to 9, which overlap with these.
 */
let lastId = 0;

/**
 * With none of these, an entry has no picture, an empty submenu and a number of hotels.
 */
interface Details {
  /** Picture; entries without one show as a line with their number of hotels. */
  picture?: string;
  /**
   * Made with `entry` as well, so that the children take their ids from the same counter.
   */
  submenu?: CategorySubmenuItem[];
  /** Has no number of hotels. */
  isUncounted?: true;
}

/**
 * Without a picture, `image` stays undefined instead of becoming a path that ends in "undefined".
 * The number of hotels is looked up by the same address that the entry opens, and an uncounted
 * entry skips that look-up altogether.
 */
const entry = (
  title: string,
  url: string,
  { picture, submenu = [], isUncounted }: Details = {},
): CategorySubmenuItem => ({
  id: ++lastId,
  title,
  url,
  image: picture && `/images/menu/${picture}`,
  totalResult: isUncounted ? undefined : hotelCount(url),
  submenu,
});

const regions = [
  entry('Antalya', '/antalya-otelleri', {
    picture: 'deniz-antalya',
    submenu: [
      entry('Alanya', '/alanya-otelleri'),
      entry('Belek', '/belek-otelleri', { picture: 'havuz-belek' }),
      entry('Kemer', '/kemer-otelleri'),
      entry('Lara', '/lara-otelleri'),
      entry('Side', '/side-otelleri', { picture: 'kasaba-side' }),
    ],
  }),
  entry('Muğla', '/mugla-otelleri', {
    picture: 'koy-mugla',
    submenu: [
      entry('Bodrum', '/bodrum-otelleri'),
      entry('Fethiye', '/fethiye-otelleri'),
      entry('Marmaris', '/marmaris-otelleri'),
    ],
  }),
  entry('İzmir', '/izmir-otelleri', {
    picture: 'kasaba-izmir',
    submenu: [entry('Çeşme', '/cesme-otelleri', { isUncounted: true })],
  }),
  entry('Kapadokya', '/kapadokya-otelleri', { picture: 'balon-kapadokya' }),
  entry('İstanbul', '/istanbul-otelleri', { picture: 'sehir-istanbul' }),
  entry('Sapanca', '/sapanca-otelleri', { picture: 'cam-sapanca' }),
  entry('Premium Oteller', '/premium-oteller'),
];

/** Only menus that name hotels or tours unfold further, so these open their own pages. */
const ideas = [
  entry('Çocuklu Tatil', '/cocuk-dostu-oteller', {
    picture: 'havuz-cocuklu',
    submenu: [entry('Aquaparklı Oteller', '/aquaparkli-oteller')],
  }),
  entry('Balayı', '/balayi-otelleri', { picture: 'koy-balayi' }),
  entry('Köpeğinle Yola Çık', '/evcil-hayvan-dostu-oteller'),
];

/**
 * Name and address are optional in a theme but not in `entry`, hence the empty defaults. Sixteen
 * regions and four ideas are numbered before, so the first theme gets id 21.
 */
const themes = hotelThemes.map(({ name = '', url = '' }) => entry(name, url));

const logo = (name: string) => `/images/logos/${name}`;

/** Menu of the category tab. */
export const categoryMenu: CategoryMenuItem[] = [
  { id: 1, title: 'Yurtiçi Oteller', icon: logo('otel'), url: '/yurtici-oteller', submenu: regions },
  {
    id: 2,
    title: 'Kıbrıs Otelleri',
    icon: logo('ucak'),
    url: '/kibris-otelleri',
    submenu: [
      entry('Girne', '/girne-kibris-otelleri', { picture: 'koy-girne' }),
      entry('İskele', '/iskele-kibris-otelleri', { picture: 'deniz-iskele' }),
      entry('Gazimağusa', '/gazimagusa-kibris-otelleri', { picture: 'kasaba-magusa' }),
    ],
  },
  { id: 3, title: 'Otel Temaları', icon: logo('puan'), url: '/otel-kategorileri', submenu: themes },
  {
    id: 4,
    title: 'Turlar',
    icon: logo('valiz'),
    url: '/kultur-turlari',
    submenu: tourMenu.map(({ title, url, image }) => ({ id: ++lastId, title, url, image })),
  },
  { id: 9, title: 'Tatil Fikirleri', icon: logo('gemi'), url: '/erken-rezervasyon-otelleri', submenu: ideas },
  { id: 5, title: 'Kayak Merkezleri', icon: logo('kar'), url: '/kayak-merkezleri', submenu: [] },
  { id: 6, title: 'Resmi Tatil Günleri', icon: logo('takvim'), url: '/resmi-tatil-gunleri', submenu: [] },
  { id: 7, title: 'Kampanyalar', icon: logo('indirim'), url: '/kampanyalar', submenu: [] },
  { id: 8, title: 'VA Rude', icon: logo('hediye'), url: '/zv-club', submenu: [] },
];
