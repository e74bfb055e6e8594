import { listOf } from '@/core/helpers/as-sent';
import { getPhotoURI } from '@/core/helpers/photos';
import type { UserDetail } from '@/core/records/member';
import type { WelcomeEntry, WelcomeResult } from '@/core/records/member-calls';

const withPhotos = (entries?: WelcomeEntry[]) =>
  listOf(entries).map((entry) => ({ ...entry, photoUrl: getPhotoURI(entry.photoUrl) }));

/** Missing counters aren't shown. */
const count = (value?: number) => (typeof value === 'number' ? value : undefined);

/** Values that the member's record takes over from the welcome answer. */
export function readSummary(welcome: WelcomeResult = {}): Partial<UserDetail> {
  const { commentCount, favoriteCount, reservationCount, sinceYear, commentList, favoriteList } = welcome;
  return {
    commentCount: count(commentCount),
    favoriteCount: count(favoriteCount),
    reservationCount: count(reservationCount),
    sinceYear: count(sinceYear),
    commentsLastTwo: withPhotos(commentList),
    favoritesLastTwo: withPhotos(favoriteList),
  };
}
