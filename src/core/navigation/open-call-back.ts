import { store } from '@/core/store';
import { selectHotelAccommodationDate } from '@/core/store/hotel';

import { navigate } from './reference';

/** Asks the traveller where to ring back about a hotel that can't be booked for their dates. */
export function openCallBack(hotelName = '') {
  const { firstDayText, endDayText } = selectHotelAccommodationDate(store.getState());
  const context = {
    hotelName,
    checkInDate: firstDayText,
    checkOutDate: endDayText,
    hideTopic: true,
    modalTitle: 'Bu otel için sizi arayalım',
  };
  navigate('HotelModal', { screen: 'CallMeModalScreen', params: { context } });
}
