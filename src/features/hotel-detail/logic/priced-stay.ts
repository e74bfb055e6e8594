import type { HotelSearchTerm, AccommodationDate, CustomerCounts } from '@/core/records/hotel-search';

interface Shown {
  /** What the page was priced for. */
  accommodationDate: AccommodationDate;
  customers: CustomerCounts;
  pricedAirport?: string;
  /** What has been chosen since. */
  accommodationDateTemp: AccommodationDate | null;
  customersTemp: CustomerCounts | null;
  searchTerm: HotelSearchTerm;
}

const stayOf = ({ firstDay, endDay }: AccommodationDate) => [firstDay, endDay].join();
const guestsOf = ({ adults, childAges }: CustomerCounts) => [adults, ...childAges].join();

/** Whether a hotel's page was priced for the stay, the guests and, where it shows one, the airport of its panel. */
export function isPricedAsShown(shown: Shown, showsAirport: boolean) {
  const {
    accommodationDate: stay,
    accommodationDateTemp: newStay,
    customers: guests,
    customersTemp: newGuests,
  } = shown;
  return (
    stayOf(newStay ?? stay) === stayOf(stay) &&
    guestsOf(newGuests ?? guests) === guestsOf(guests) &&
    (!showsAirport || (shown.searchTerm.departureAirport?.code || undefined) === (shown.pricedAirport || undefined))
  );
}
