import type { TourDetail } from '@/core/records/tour';

/** Sections in the order of the page. */
export const sectionKeys = ['overview', 'prices', 'program', 'conditions'] as const;

export type TourSectionKey = (typeof sectionKeys)[number];

const labels: Record<TourSectionKey, string> = {
  overview: 'Genel Bakış',
  prices: 'Fiyatlar',
  program: 'Program',
  conditions: 'Genel Şartlar',
};

export const hasPrices = ({ accommodations, priceList }: TourDetail) => !!(accommodations?.length || priceList?.length);

const hasProgram = ({ accommodations }: TourDetail) => !!accommodations?.[0]?.routeProgram;

/** Sections of a tour. Only the program may be missing. */
export const shownSections = (tour: TourDetail) => sectionKeys.filter((key) => key !== 'program' || hasProgram(tour));

export function sectionTabs(tour: TourDetail) {
  const hasTab = {
    overview: true,
    prices: hasPrices(tour),
    program: hasProgram(tour),
    conditions: !!tour.generalCondition,
  };
  return sectionKeys.filter((key) => hasTab[key]).map((key) => ({ key, label: labels[key] }));
}

/** Whether a tour is sold online. The others are sold by telephone. */
export const isBookable = ({ saleType, isDeadline, discountedPrice = 0 }: TourDetail) =>
  !saleType && !isDeadline && discountedPrice > 0;
