import { useEffect } from 'react';

import { useAppDispatch } from '@/core/store/hooks';
import { removeHotelDetail, removeHotelListData, selectHotelDetail, selectHotelListData } from '@/core/store/hotel';
import { removeTourDetailData, removeTourListData, selectTourDetail, selectTourListData } from '@/core/store/tour';

/** A screen of one kind of product, when it opens, drops the list and the open page of the other kind. */
export function useGarbageCollector(kind: 'hotel' | 'tour') {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch((_, getState) => {
      const state = getState();
      if (kind === 'hotel') {
        const { id, headerId } = selectTourDetail(state);
        if (selectTourListData(state)) dispatch(removeTourListData());
        if (id || headerId) dispatch(removeTourDetailData());
      } else {
        if (selectHotelListData(state)) dispatch(removeHotelListData());
        if (selectHotelDetail(state).hotel) dispatch(removeHotelDetail());
      }
    });
  }, [dispatch, kind]);
}
