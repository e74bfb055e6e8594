/*
 * Builds the handlers behind the room list. Some open a screen of the hotel modal, while booking,
 * the call-back and the price terms are handed to other modules. The reservation type and premium
 * flag are fixed when the handlers are built, but the hotel is read from the store at each press.
 */
import { openCallBack } from '@/core/navigation/open-call-back';
import { navigate } from '@/core/navigation/reference';
import type { ReservationType } from '@/core/records/hotel-page';
import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { selectHotelDetail } from '@/core/store/hotel';
import { links } from '@/platform/links';

import type { RoomActions } from '../logic/room-surroundings';

import { startBooking } from './start-booking';

const hotel = () => selectHotelDetail(store.getState()).hotel;

/** Handlers of the room list's buttons. */
export function roomActions(reservationType: ReservationType, isPremium: boolean): RoomActions {
  return {
    onRoom(room) {
      const { id, name, photoUrl, roomPhotos, attributes, area } = room;
      // The photos change names here: photoUrl becomes img and roomPhotos becomes gallery.
      const params = { id: String(id), name, img: photoUrl, gallery: roomPhotos, attributes, area };
      navigate('HotelModal', {
        screen: 'RoomDetailScreen',
        params: { ...params, rooms: [room], isPremium, reservationType },
      });
    },
    onCalendar: ({ id }) =>
      navigate('HotelModal', { screen: 'RoomAvailableScreen2', params: { roomTypeId: String(id) } }),
    onInstallments({ price, currencyCode: currency = 'TL' }) {
      const params = { id: hotel()?.id ?? '', type: 'hotel', currency, price, contractType: 1 } as const;
      navigate('HotelModal', { screen: 'InstallmentList', params });
    },
    // No closeWindow is given, so checkout opens at once, not a frame later.
    onReserve: (room, price) => startBooking({ room, price, type: reservationType, isPremium }),
    onCallBack: () => openCallBack(hotel()?.name),
    // A failure to open the address is swallowed, as nothing awaits this promise.
    onBestPriceTerms: () => void links.openAddress(`${settings.RUVUR_BACKREF}/en-iyi-fiyat-garantisi`).catch(() => {}),
  };
}
