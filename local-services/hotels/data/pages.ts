import type { PageRoute } from '@/core/records/hotel-search';
import { categories, categoryPages } from '../../tours/data/categories';
import { tours } from '../../tours/tour';

type Page = Pick<(typeof categoryPages)[number], 'id' | 'slug' | 'name'>;

const route =
  (type: string) =>
  ({ id, slug, name }: Page): PageRoute => ({ type, url: `/${slug}`, name, webId: id });

/** Addresses of the web site that are no hotel lists, with the answer of the route look-up. */
export const pages: PageRoute[] = [
  ...categoryPages.map(route('DynamicPageTour')),
  ...categories.map(route('TourCategory')),
  ...tours.map(route('Tour')),
  // An address that the site knows and the app has no page for.
  { url: '/yonlendirme-yok', name: 'Yönlendirme Yok' },
];
