import type { TabSwitcherTab } from '@/components/bars/tab-switcher';
import type { MemberBooking } from '@/core/records/member-calls';

export type TripTab = 'all' | 'HOTEL' | 'TOUR';

export const tripTabs: TabSwitcherTab<TripTab>[] = [
  { value: 'all', label: 'Tümü' },
  { value: 'HOTEL', label: 'Otel' },
  { value: 'TOUR', label: 'Tur' },
];

export const tripsOf = (tab: TripTab, bookings: MemberBooking[]) =>
  bookings.filter(({ productType }) => tab === 'all' || productType === tab);
