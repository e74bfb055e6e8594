/*
 * Fills a hotel's review section from a shared pool of texts and guest names. The hotel's id sets
 * where the picking starts in both lists, so the choice needs no storage, while the dates move
 * along with today.
 */
import type { HotelDetailData } from '@/core/records/hotel-page';
import { guests, reviews } from './data/reviews';
import { scoreWord } from './facts';
import type { Hotel } from './hotel';
import { dayAfter, today } from './stay';

const MOST = 10;

/** Scores and comments: always the same for one hotel, but not for all. */
export function reviewsOf(hotel: Hotel): Pick<HotelDetailData, 'comments' | 'cmsComments'> {
  const { id, score, reviews: commentCount, google } = hotel;
  if (!score || !commentCount) return {};

  // Rounds to one decimal and caps at 10: a score of 9.8 with 0.3 gives 10, not 10.1.
  const near = (difference: number) => Math.min(10, Math.round((score + difference) * 10) / 10);
  const fitting = reviews.filter(({ fits }) => fits?.(hotel) ?? true);
  // The length stays within the fitting texts, so no entry is used twice. For id 10 the newest is
  // 9 + 10 % 7 = 12 days old, each further one 13 days older.
  const comments = Array.from({ length: Math.min(MOST, fitting.length, commentCount) }, (_, i) => ({
    commentText: fitting[(id * 7 + i) % fitting.length]!.text,
    customerName: guests[(id * 7 + i) % guests.length],
    publishDate: `${dayAfter(today(), -9 - i * 13 - (id % 7))}T10:30:00`,
  }));
  return {
    comments: {
      // Reviews from elsewhere may not be shown by the agency.
      isPublic: !google,
      commentCount,
      otelAvgScore: score,
      ratingDesc: scoreWord(score),
      otelRoomAvgScore: near(-0.3),
      otelFoodAvgScore: near(-0.1),
      otelServiceAvgScore: near(0.3),
      otelPriceAvgScore: near(-0.5),
      commentList: comments,
    },
    // Those are picked by the editors.
    ...(google && {
      cmsComments: comments.slice(0, 3).map(({ commentText, customerName }) => ({
        point: score,
        comment: commentText,
        web_user_full_name: customerName,
      })),
    }),
  };
}
