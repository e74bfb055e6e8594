import { shallowEqual } from 'react-redux';

import { usePageLoad } from '@/components/product-page/use-page-load';
import { wantAnswer } from '@/core/helpers/read-answer';
import type { TourDateTime, TourDetail } from '@/core/records/tour';
import { Failure } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { type RootState, store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { selectTour, selectTourDetail, setSelectedHotels, setSelectedPrices, setTourDetail } from '@/core/store/tour';

import { onePhotoEach } from '../logic/detail-request';
import { defaultChoice } from '../logic/tour-choice';

import { TourDetailService } from './tour-detail-service';

export const noTourText = 'Tur bilgilerine ulaşılamadı. Lütfen daha sonra tekrar deneyiniz.';

const selectCriteria = (state: RootState) => {
  const { dateTime, customers } = selectTour(state);
  return { dateTime, customers };
};

/** Hotels that were chosen on the page stay when it is loaded for a price of its tables. */
function keep(tour: TourDetail, dateTime: TourDateTime) {
  const { tourDetailTrigger, selectedHotels } = selectTour(store.getState());
  const { hotels, prices } = defaultChoice(tour, dateTime, tourDetailTrigger ? selectedHotels : []);
  store.dispatch(setTourDetail(tour));
  store.dispatch(setSelectedHotels(hotels));
  store.dispatch(setSelectedPrices(prices));
}

interface TourToLoad {
  id?: string | number;
  /** Path on the web site. */
  url?: string;
}

export function useTourDetail({ id, url }: TourToLoad) {
  const stored = useAppSelector(selectTourDetail);
  const { page: tour, ...rest } = usePageLoad({
    criteria: useAppSelector(selectCriteria, shallowEqual),
    stored,
    // Whoever signs in comes back to the page as it was.
    isKnown: stored.headerId !== undefined && String(stored.headerId) === String(id),
    async ask({ dateTime, customers }, signal) {
      const answer = wantAnswer(await new TourDetailService(id, url, dateTime, customers).getTourDetail(signal));
      return { ...answer, images: onePhotoEach(answer.images) };
    },
    keep: (answer, { dateTime }) => keep(answer, dateTime),
    tellFailure: () => showErrorMessage(new Failure('app', noTourText)),
  });
  return { tour, ...rest };
}
