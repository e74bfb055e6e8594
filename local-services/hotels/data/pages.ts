import type { PageRoute } from '@/core/records/hotel-search';

/** Addresses of the web site that are no hotel lists: what the route look-up answers for them. */
export const pages: PageRoute[] = [
  { type: 'DynamicPageTour', url: '/yurtdisi-turlari', name: 'Yurtdışı Turları', webId: 801 },
  { type: 'DynamicPageTour', url: '/yurtdisi-turlar', name: 'Yurtdışı Turlar', webId: 805 },
  { type: 'DynamicPageTour', url: '/kultur-turlari', name: 'Kültür Turları', webId: 802 },
  { type: 'DynamicPageTour', url: '/kibris-turlari', name: 'Kıbrıs Turları', webId: 803 },
  { type: 'DynamicPageTour', url: '/gemi-turlari', name: 'Gemi Turları', webId: 804 },
  { type: 'TourCategory', url: '/kapadokya-turlari', name: 'Kapadokya Turları', webId: 811 },
  { type: 'TourCategory', url: '/karadeniz-turlari', name: 'Karadeniz Turları', webId: 812 },
  { type: 'TourCategory', url: '/gap-turlari', name: 'GAP Turları', webId: 813 },
  { type: 'Tour', url: '/buyuk-karadeniz-turu', name: 'Büyük Karadeniz Turu', webId: 821 },
  { type: 'Tour', url: '/balonlu-kapadokya-turu', name: 'Balonlu Kapadokya Turu', webId: 822 },
  // An address that the site knows and the app has no page for.
  { url: '/yonlendirme-yok', name: 'Yönlendirme Yok' },
];
