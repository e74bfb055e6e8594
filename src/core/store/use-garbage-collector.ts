import { useEffect } from 'react';

import { devLog } from '@/core/helpers/dev-log';
import { store } from '@/core/store';

import { removeHotelDetail, removeHotelListData, selectHotelDetail, selectHotelListData } from './hotel';
import { removeTourDetailData, removeTourListData, selectTourDetail, selectTourListData } from './tour';

/** Drops the list and the open page of the other kind of product when a screen of this kind opens. */
export function useGarbageCollector(kind: 'hotel' | 'tour') {
  useEffect(() => {
    const state = store.getState();
    const { id, headerId } = selectTourDetail(state);
    const leftovers = [
      { kind: 'tour', name: 'list', isHeld: selectTourListData(state), remove: removeTourListData },
      { kind: 'tour', name: 'page', isHeld: id || headerId, remove: removeTourDetailData },
      { kind: 'hotel', name: 'list', isHeld: selectHotelListData(state), remove: removeHotelListData },
      { kind: 'hotel', name: 'page', isHeld: selectHotelDetail(state).hotel, remove: removeHotelDetail },
    ].filter((each) => each.kind !== kind && each.isHeld);
    devLog('Dropped:', leftovers.map((each) => `${each.kind} ${each.name}`).join(', ') || 'nothing');
    leftovers.forEach(({ remove }) => store.dispatch(remove()));
  }, [kind]);
}
