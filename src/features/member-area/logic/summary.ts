import { getPhotoURI } from '@/core/helpers/photos';
import type { UserDetail } from '@/core/records/member';
import type { WelcomeEntry, WelcomeResult } from '@/core/records/member-calls';

const withPhotos = (entries: WelcomeEntry[] = []) =>
  entries.map((entry) => ({ ...entry, photoUrl: getPhotoURI(entry.photoUrl) }));

/** Values that the member's record takes over from the welcome answer. Missing counters aren't shown. */
export function readSummary(welcome: WelcomeResult = {}): Partial<UserDetail> {
  const { commentCount, favoriteCount, reservationCount, sinceYear, commentList, favoriteList } = welcome;
  return {
    commentCount,
    favoriteCount,
    reservationCount,
    sinceYear,
    commentsLastTwo: withPhotos(commentList),
    favoritesLastTwo: withPhotos(favoriteList),
  };
}
