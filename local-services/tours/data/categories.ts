/**
 * Category of tours with an address of its own. Without `groups` its tours are those that name the category themselves.
 */
export interface TourCategory {
  id: number;
  /**
   * The key of the category: addresses, the `shows` of a page, `groups` and the categories of a
   * tour are all compared with it, so a new slug has to be changed in each of them.
   */
  slug: string;
  name: string;
  /**
   * Name of a banner, to which categoryPage adds the folder.
   */
  picture: string;
  /** Further categories whose tours belong to it. */
  groups?: string[];
}

/**
 * A tour needs just one of these to count as domestic. As `groups` takes the place of the
 * category's own slug, naming "yurtici-turlar" alone wouldn't list a tour there.
 */
const domestic = [
  'karadeniz-turlari',
  'kapadokya-turlari',
  'gap-turlari',
  'ege-akdeniz-turlari',
  'dogu-anadolu-turlari',
  'gunubirlik-turlar',
];

/**
 * The order matters: it is that of the suggestions and, on a page with several categories, that of
 * the tours before sorting.
 */
export const categories: TourCategory[] = [
  { id: 810, slug: 'yurtici-turlar', name: 'Yurtiçi Turlar', picture: 'cam-yurtici-turlar', groups: domestic },
  { id: 811, slug: 'kapadokya-turlari', name: 'Kapadokya Turları', picture: 'balon-kapadokya-turlari' },
  { id: 812, slug: 'karadeniz-turlari', name: 'Karadeniz Turları', picture: 'cam-karadeniz-turlari' },
  { id: 813, slug: 'gap-turlari', name: 'GAP Turları', picture: 'kasaba-gap-turlari' },
  { id: 814, slug: 'ege-akdeniz-turlari', name: 'Ege ve Akdeniz Turları', picture: 'koy-ege-turlari' },
  { id: 815, slug: 'dogu-anadolu-turlari', name: 'Doğu Anadolu Turları', picture: 'kar-dogu-turlari' },
  { id: 816, slug: 'gunubirlik-turlar', name: 'Günübirlik Turlar', picture: 'kasaba-gunubirlik' },
  { id: 817, slug: 'balkan-turlari', name: 'Balkan Turları', picture: 'kasaba-balkan-turlari' },
  { id: 818, slug: 'avrupa-turlari', name: 'Avrupa Turları', picture: 'sehir-avrupa-turlari' },
  { id: 819, slug: 'ege-gemi-turlari', name: 'Yunan Adaları Gemi Turları', picture: 'gemi-ege-turlari' },
  { id: 820, slug: 'kibris-kultur-turlari', name: 'Kıbrıs Kültür Turları', picture: 'koy-kibris-kultur' },
];

/**
 * Address that gathers tours of several categories. It is looked up before the categories, so a
 * page would hide a category with the same slug.
 */
export interface CategoryPage {
  id: number;
  slug: string;
  name: string;
  /** Slugs of the categories on it, in its order. */
  shows: string[];
}

/**
 * Categories on a page may overlap: "kultur-turlari" shows "yurtici-turlar" and also four of its
 * groups. The search removes the repeated tours, while the tiles stay separate. An empty `shows`
 * gives neither tours nor tiles.
 */
export const categoryPages: CategoryPage[] = [
  {
    id: 801,
    slug: 'yurtdisi-turlari',
    name: 'Yurtdışı Turları',
    shows: ['balkan-turlari', 'avrupa-turlari', 'ege-gemi-turlari'],
  },
  { id: 805, slug: 'yurtdisi-turlar', name: 'Yurtdışı Turlar', shows: ['balkan-turlari', 'avrupa-turlari'] },
  {
    id: 802,
    slug: 'kultur-turlari',
    name: 'Kültür Turları',
    shows: ['yurtici-turlar', 'karadeniz-turlari', 'gap-turlari', 'kapadokya-turlari', 'ege-akdeniz-turlari'],
  },
  { id: 803, slug: 'kibris-turlari', name: 'Kıbrıs Turları', shows: ['kibris-kultur-turlari'] },
  { id: 804, slug: 'gemi-turlari', name: 'Gemi Turları', shows: ['ege-gemi-turlari'] },
  // Only a link leads there.
  { id: 806, slug: 'yaz-turlari-2020', name: 'Yaz Turları 2020', shows: [] },
];
