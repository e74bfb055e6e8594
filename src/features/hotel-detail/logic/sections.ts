import type { HotelDetailData } from '@/core/records/hotel-page';

export type SectionKey = 'genelbakis' | 'odalar' | 'etkinlikler' | 'kampanyalar' | 'ozellikler' | 'yorumlar';

interface Section {
  key: SectionKey;
  /** Tab label. */
  label: string;
  isShown: (page: HotelDetailData) => boolean;
  /** Whether there is a tab, if that differs from `isShown`. */
  hasTab?: (page: HotelDetailData) => boolean;
}

const activities = ({ component }: HotelDetailData) => component?.componentData?.Activity ?? [];

/** In the order of the page. */
const sections: Section[] = [
  { key: 'genelbakis', label: 'Genel Bakış', isShown: () => true },
  { key: 'odalar', label: 'Odalar', isShown: () => true },
  {
    key: 'etkinlikler',
    label: 'Etkinlikler',
    isShown: (page) => activities(page).length > 0,
    hasTab: (page) => activities(page).some((activity) => activity.show_on_app === 'y'),
  },
  { key: 'kampanyalar', label: 'Kampanyalar', isShown: ({ campaigns }) => !!campaigns?.length },
  {
    key: 'ozellikler',
    label: 'Özellikler',
    isShown: ({ flags, hotel }) => !!(flags?.length || hotel?.mealSummary || hotel?.description),
  },
  {
    key: 'yorumlar',
    label: 'Yorumlar',
    isShown: ({ comments, hotel }) => !!(hotel?.showScore && comments?.commentList?.length),
  },
];

export const sectionKeys = sections.map(({ key }) => key);

export const shownSections = (page: HotelDetailData) => sections.filter(({ isShown }) => isShown(page));

export const sectionTabs = (page: HotelDetailData) =>
  sections.filter(({ isShown, hasTab = isShown }) => hasTab(page)).map(({ key, label }) => ({ key, label }));
