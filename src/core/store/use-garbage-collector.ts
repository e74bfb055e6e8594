import { useEffect } from 'react';

import { devLog } from '@/core/helpers/dev-log';
import { store } from '@/core/store';

import { removeHotelDetail, removeHotelListData, selectHotelDetail, selectHotelListData } from './hotel';
import { removeTourDetailData, removeTourListData, selectTourDetail, selectTourListData } from './tour';

type Kind = 'hotel' | 'tour';

/** Drops lists and open pages, with what was picked there; those of one kind can be kept. */
export function dropProducts(kept?: Kind) {
  const state = store.getState();
  const { id, headerId } = selectTourDetail(state);
  const products = [
    { kind: 'tour', name: 'list', isHeld: selectTourListData(state), remove: removeTourListData },
    { kind: 'tour', name: 'page', isHeld: id || headerId, remove: removeTourDetailData },
    { kind: 'hotel', name: 'list', isHeld: selectHotelListData(state), remove: removeHotelListData },
    { kind: 'hotel', name: 'page', isHeld: selectHotelDetail(state).hotel, remove: removeHotelDetail },
  ].filter(({ kind }) => kind !== kept);
  const held = products.filter(({ isHeld }) => isHeld);
  devLog('Dropped:', held.map(({ kind, name }) => `${kind} ${name}`).join(', ') || 'nothing');
  products.forEach(({ remove }) => store.dispatch(remove()));
}

/** Drops the list and the open page of the other kind of product when a screen of this kind opens. */
export function useGarbageCollector(kind: Kind) {
  useEffect(() => dropProducts(kind), [kind]);
}
