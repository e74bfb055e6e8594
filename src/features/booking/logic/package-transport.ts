import { isSameId } from '@/core/helpers/ids';
import type { HotelDetailData, TransportChoice, TransportLegs } from '@/core/records/hotel-page';

/** The flights and transfers of a package, as the hotel's page offers them. */
export function packageTransport({ calculateHotelPrice: offers = {} }: HotelDetailData, chosen: TransportLegs) {
  const find = <Offer extends { id: string | number }>(
    choice: TransportChoice | null,
    all: Offer[] = [],
    proposed?: Offer,
  ) => choice && ([...all, proposed].find((offer) => isSameId(offer?.id, choice.id)) ?? toOffer(choice));
  return {
    departureFlight: find(chosen.departureFlight, offers.availableDepartureFlights, offers.departureFlight),
    returnFlight: find(chosen.returnFlight, offers.availableReturnFlights, offers.returnFlight),
    departureTransfer: find(chosen.departureTransfer, offers.availableDepartureTransfers, offers.departureTransfer),
    returnTransfer: find(chosen.returnTransfer, offers.availableReturnTransfers, offers.returnTransfer),
  };
}

/** Offer for a choice that the page doesn't list. */
const toOffer = ({ id, price }: TransportChoice) => ({ id, totalPrice: price });
