import type { HotelPageNote, HotelRoom, RoomPrice } from '@/core/records/hotel-page';

/** What the presses of a room list lead to. */
export interface RoomActions {
  onRoom: (room: HotelRoom) => void;
  onCalendar: (room: HotelRoom) => void;
  onInstallments: (price: RoomPrice) => void;
  onReserve: (room: HotelRoom, price: RoomPrice) => void;
  onCallBack: () => void;
  onBestPriceTerms: () => void;
}

/** What all prices of a page share. */
export interface RoomSurroundings {
  /** Whom was searched for. */
  customersText: string;
  /** The chosen flights and transfers. */
  transportTotal: number;
  /** The most club points that one booking earns. */
  maximumPoints: number;
  /** What the hotel gives away, whatever the room. */
  gifts: readonly HotelPageNote[];
  actions: RoomActions;
}
