import { isSameId } from '@/core/helpers/ids';
import { getCurrencySymbol } from '@/core/helpers/labels';
import type { HotelDetailData, TransportChoice, TransportLegs } from '@/core/records/hotel-page';
import type { ReservationPriceSummary, ReservedHotel } from '@/core/records/reservation';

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

type Transport = ReturnType<typeof packageTransport>;

/**
 * Whether a package was opened as its room alone. An agency may just not name the transport, so its price must tell that
 * nobody pays for any.
 */
export function isRoomAlone(
  { totalAmount, currencyCode, transportInfo }: ReservationPriceSummary,
  room: Pick<ReservedHotel, 'amount' | 'currency'>,
  transport: Transport,
) {
  const isPaidFor = Object.values(transport).some((leg) => leg && leg.totalPrice > 0);
  const isSameCurrency = getCurrencySymbol(currencyCode) === getCurrencySymbol(room.currency);
  return isPaidFor && !transportInfo?.personCount && isSameCurrency && totalAmount <= room.amount;
}

/** Offer for a choice that the page doesn't list. */
const toOffer = ({ id, price }: TransportChoice) => ({ id, totalPrice: price });
