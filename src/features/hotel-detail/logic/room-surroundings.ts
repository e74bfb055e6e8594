import type { HotelPageNote, HotelRoom, RoomPrice, TransportLegs } from '@/core/records/hotel-page';

/** Handlers of the room list's buttons. */
export interface RoomActions {
  onRoom: (room: HotelRoom) => void;
  onCalendar: (room: HotelRoom) => void;
  onInstallments: (price: RoomPrice) => void;
  onReserve: (room: HotelRoom, price: RoomPrice) => void;
  onCallBack: () => void;
  onBestPriceTerms: () => void;
}

export interface RoomSurroundings {
  /** Guests of the search. */
  customersText: string;
  /** Chosen flights and transfers, which every price includes. */
  transport: TransportLegs;
  /** Limit of club points per booking. */
  maximumPoints: number;
  /** Campaign notes included in every price. */
  gifts: readonly HotelPageNote[];
  actions: RoomActions;
}
