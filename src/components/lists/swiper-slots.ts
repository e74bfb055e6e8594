/** An endless swiper is a long strip that repeats its pages so many times; it starts in the middle. */
const ROUNDS = 200;

/** Positions of a swiper's pages on its strip. Slot 0 is at the left end. */
export function swiperSlots(pageCount: number, isEndless: boolean) {
  const isRound = isEndless && pageCount > 1;
  const slotCount = isRound ? pageCount * ROUNDS : pageCount;
  const start = isRound ? slotCount / 2 : 0;
  const pageAt = (slot: number) => slot % pageCount;
  return {
    slotCount,
    pageAt,
    slotAt(offset: number, width: number) {
      return Math.max(0, Math.min(slotCount - 1, Math.round(offset / width)));
    },
    /** Slot next to this one, or after the last page the first one's. */
    after: (slot: number, step: number) => (slot + step + slotCount) % slotCount,
    /** Slot of a page: of several the one nearest to `slot`, or without that the one in the middle. */
    slotOf(page: number, slot = start + page) {
      if (!isRound) return page;
      const ahead = (page - pageAt(slot) + pageCount) % pageCount;
      return slot + (ahead > pageCount / 2 ? ahead - pageCount : ahead);
    },
    isNearEnd: (slot: number) => isRound && (slot < pageCount || slot >= slotCount - pageCount),
  };
}
