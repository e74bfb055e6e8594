/*
 * Sorts the member's bookings into stays that can be reviewed and reviews already written, and
 * gives statuses and scores their labels and colours. A written comment decides first: such a row
 * counts as past, whatever its status or date.
 */
import type { TabSwitcherTab } from '@/components/bars/tab-switcher';
import { colors } from '@/components/colors';
import { readDate } from '@/components/dates';
import type { BookedStay, MemberComment } from '@/core/records/member-calls';

export type ReviewTab = 'makeComment' | 'pastComments';

export const reviewTabs: TabSwitcherTab<ReviewTab>[] = [
  { value: 'makeComment', label: 'Yorum Yap' },
  { value: 'pastComments', label: 'Geçmiş Yorumlarım' },
];

/**
 * Only the first basket entry counts. Undefined if any step on the way to it is missing.
 */
export const reviewedStay = ({ bookings }: MemberComment): BookedStay | undefined => bookings?.Booking?.Basket?.[0];

function canBeReviewed(row: MemberComment, now: number) {
  // Turns an empty date into null as well as a missing one.
  const checkOut = readDate(reviewedStay(row)?.checkOutDate || null);
  return !row.comment && row.bookings?.Booking?.Status === 'OK' && checkOut !== null && checkOut.getTime() < now;
}

/** A stay that was cancelled or is still to come belongs to neither tab. */
export const reviewsOf = (tab: ReviewTab, rows: MemberComment[], now = Date.now()) =>
  rows.filter((row) => (tab === 'pastComments' ? row.comment : canBeReviewed(row, now)));

export const statusCounts = [
  { status: 1, label: 'Onaylanan Yorumlar' },
  { status: 0, label: 'Onay Bekleyen Yorumlar' },
  { status: 2, label: 'Reddedilen Yorumlar' },
];

/**
 * The position is the status: 0 waits, 1 is approved, 2 is rejected. The order must stay.
 */
const statusLabels = [
  { label: 'Onay Bekliyor', color: colors.waiting, ground: colors.warningTint },
  { label: 'Onaylandı', color: colors.approved, ground: colors.successTint },
  { label: 'Reddedildi', color: colors.rejected, ground: colors.rejectedTint },
];

export const getStatusLabel = (status: number) =>
  statusLabels[status] ?? { label: '', color: colors.ink, ground: colors.tint };

/**
 * From high to low, since the first match wins: 9.2 also reaches 7 and 5.
 */
const ratings = [
  { from: 9, label: 'Çok İyi', color: colors.bestScore },
  { from: 7, label: 'İyi', color: colors.hint },
  { from: 5, label: 'Geliştirilmesi Lazım', color: colors.hint },
];

/**
 * Text is converted, so "7" works. A missing score becomes NaN, reaches no limit and gets the
 * lowest label.
 */
export const getRatingLabel = (point?: number | string) =>
  ratings.find(({ from }) => Number(point) >= from) ?? { label: 'Memnun Kalmadım', color: colors.hint };
