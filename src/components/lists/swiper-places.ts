/** A swiper without an end is a long strip that shows its pages so many times; a traveller starts in its middle. */
const ROUNDS = 200;

/** Where the pages of a swiper lie on its strip: place 0 is at its left end. */
export function swiperPlaces(pageCount: number, isEndless: boolean) {
  const isRound = isEndless && pageCount > 1;
  const placeCount = isRound ? pageCount * ROUNDS : pageCount;
  const start = isRound ? placeCount / 2 : 0;
  const pageAt = (place: number) => place % pageCount;
  return {
    placeCount,
    pageAt,
    placeAt(offset: number, width: number) {
      return Math.max(0, Math.min(placeCount - 1, Math.round(offset / width)));
    },
    /** The place next to this one, or after the last page the first one's. */
    after: (place: number, step: number) => (place + step + placeCount) % placeCount,
    /** The place of a page: of several the one nearest to `place`, or without that the one in the middle. */
    placeOf(page: number, place = start + page) {
      if (!isRound) return page;
      const ahead = (page - pageAt(place) + pageCount) % pageCount;
      return place + (ahead > pageCount / 2 ? ahead - pageCount : ahead);
    },
    isNearEnd: (place: number) => isRound && (place < pageCount || place >= placeCount - pageCount),
  };
}
