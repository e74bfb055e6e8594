import { ANY_PERIOD } from '@/core/helpers/tour-period';
import type { CustomerCounts } from '@/core/records/hotel-search';
import type { TourDateTime, TourDetailRequest, TourPhoto } from '@/core/records/tour';

type Id = string | number;

export function tourDetailRequest(
  id: Id | undefined,
  url: string | undefined,
  { firstDayYearMonth, selectedTourDetailPeriod: departure }: TourDateTime,
  { adults, children, childAges }: CustomerCounts,
): TourDetailRequest {
  return {
    ...(id !== undefined && { id }),
    ...(url !== undefined && { url }),
    ...(firstDayYearMonth !== ANY_PERIOD && { period: firstDayYearMonth }),
    adultCount: adults,
    childCount: children,
    ...(childAges?.length && { childAges: childAges.map(String) }),
    ...(departure && { startDate: departure.firstDay, endDate: departure.endDay }),
  };
}

const WIDE = '16-9';

/** Keeps one format of each photo, the wide one if there is one. */
export function onePhotoEach(photos: TourPhoto[] = []): TourPhoto[] {
  return photos.reduce<TourPhoto[]>((kept, photo) => {
    const twin = photo.fileName ? kept.find(({ fileName }) => fileName === photo.fileName) : undefined;
    if (!twin) return [...kept, photo];
    return twin.AspectRatio === WIDE ? kept : [...kept.filter((each) => each !== twin), photo];
  }, []);
}
