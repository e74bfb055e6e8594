import { formatDate } from '@/components/dates';
import { scoreValue } from '@/core/helpers/text';
import type { CmsComment, GuestComment, HotelComments } from '@/core/records/hotel-page';

/** A longer comment begins collapsed. */
export const FOLDED_LENGTH = 100;

/** Comments for display. A single comment has no score. */
export function guestComments({ isPublic, commentList = [] }: HotelComments = {}): GuestComment[] {
  if (!isPublic) return [];
  return commentList.map(({ commentText = '', customerName = '', publishDate }) => ({
    comment: commentText.trim(),
    user: customerName.trim() || 'Anonim',
    date: formatDate(publishDate, 'dd MMMM yyyy'),
    rate: 8,
  }));
}

/** Comments chosen by the editors replace all others. */
export function listedComments(comments?: HotelComments, cmsComments: CmsComment[] = []): GuestComment[] {
  if (cmsComments.length === 0) return guestComments(comments);
  return cmsComments.map(({ comment = '', web_user_full_name: user = '', point = 0 }) => ({
    comment: comment.trim(),
    user: user.trim() || 'Anonim',
    date: '',
    rate: point,
  }));
}

const scores = [
  ['Oda', 'otelRoomAvgScore'],
  ['Yemek', 'otelFoodAvgScore'],
  ['Hizmet', 'otelServiceAvgScore'],
  ['Fiyat Performans', 'otelPriceAvgScore'],
] as const;

/** Scores as they came, such as 8.7 or "8,7", with the filled share of their bars. Empty without scores. */
export function scoreBars(comments: HotelComments = {}) {
  if (!comments.isPublic) return [];
  const bars = scores.map(([name, key]) => {
    const rate = comments[key] ?? 0;
    const points = scoreValue(rate) || 0;
    return { name, rate, share: Math.min(1, Math.max(0, Math.round(points * 10) / 100)) };
  });
  return bars.some(({ share }) => share > 0) ? bars : [];
}
