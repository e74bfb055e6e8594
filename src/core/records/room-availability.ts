/** Days are "yyyy-MM-dd", or "yyyy/MM/dd" from the calendar that sends no guests. */
export interface RoomAvailabilityRequest {
  hotelId: string | number;
  roomTypeId: string | number;
  checkInDate: string;
  checkOutDate: string;
  fullFill: true;
  adultCount?: number;
  childAges?: number[];
}

/** A day for the guests of the request. */
export interface RoomDailyAvailability {
  /** "yyyy-MM-ddT00:00:00", like the other's. */
  date?: string;
  /** "available", "ask" for a sale by telephone, anything else for none. */
  status?: string;
  /** The lowest price of the night. */
  dailyPrice?: string | number;
}

/** A day when no guests were asked about. */
export interface RoomAvailabilityDay {
  date: string;
  availQuota?: number;
  /** Holds "S" when sales are stopped, "Q" for a sale by telephone. */
  stopStatus?: string;
}

/** A request with guests gets the bare list. */
export type RoomAvailability = RoomDailyAvailability[] | { data?: RoomAvailabilityDay[] };
