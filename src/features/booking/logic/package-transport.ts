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
 * nobody pays for any, and no discount may be what hides it.
 */
export function isRoomAlone(
  { totalAmount, currencyCode, transportInfo, discounts = [] }: ReservationPriceSummary,
  room: Pick<ReservedHotel, 'amount' | 'currency'>,
  transport: Transport,
) {
  const price = Object.values(transport).reduce((sum, leg) => sum + (leg?.totalPrice ?? 0), 0);
  const discount = discounts.reduce((sum, { amount }) => sum + amount, 0);
  const isSameCurrency = getCurrencySymbol(currencyCode) === getCurrencySymbol(room.currency);
  return discount < price && !transportInfo?.personCount && isSameCurrency && totalAmount <= room.amount;
}

/** Offer for a choice that the page doesn't list. */
const toOffer = ({ id, price }: TransportChoice) => ({ id, totalPrice: price });
