import { isSameId } from '@/core/helpers/ids';
import type {
  HotelDetailData,
  PickedTransport,
  TransportChoice,
  TransportLeg,
  TransportLegs,
} from '@/core/records/hotel-page';
import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';

/** A flight or a transfer. */
type Offer = Pick<PackageFlight, 'id' | 'totalPrice'> & Partial<PackageFlight & PackageTransfer>;

export const transportChoice = ({ id, totalPrice, currency, type, typeCode }: Offer): TransportChoice => ({
  id,
  price: totalPrice,
  currency,
  type,
  typeCode,
});

const offerLists = {
  departureFlight: 'availableDepartureFlights',
  returnFlight: 'availableReturnFlights',
  departureTransfer: 'availableDepartureTransfers',
  returnTransfer: 'availableReturnTransfers',
} as const;

const offersFor = (leg: TransportLeg, { calculateHotelPrice: options }: HotelDetailData): Offer[] =>
  options?.[offerLists[leg]] ?? [];

/** What a traveller knows an offer by: the numbers, times and class of a flight, the kind of a transfer. */
const describe = ({ type, typeCode = type, className, classCode, legs = [] }: Offer) =>
  [
    typeCode,
    className,
    classCode,
    ...legs.flatMap(({ flightCode, departureTime }) => [flightCode, departureTime]),
  ].join();

const legNames = Object.keys(offerLists) as TransportLeg[];

/** The picked flights and transfers that the page still offers. Their ids may change with each answer. */
export function keptTransport(page: HotelDetailData, picked: PickedTransport): PickedTransport {
  const find = (leg: TransportLeg) => {
    const earlier = picked[leg];
    const alike = offersFor(leg, page).filter((offer) => earlier && describe(offer) === describe(earlier));
    return alike.find(({ id }) => isSameId(id, earlier?.id)) ?? alike[0];
  };
  return Object.fromEntries(legNames.map((leg) => [leg, find(leg)]));
}

/** The picked flights and transfers, and for the rest the server's proposal: named separately or marked in the list. */
export function chosenTransport(page: HotelDetailData, picked: PickedTransport): TransportLegs {
  const choose = (leg: TransportLeg) => {
    const proposed = page.calculateHotelPrice?.[leg] ?? offersFor(leg, page).find(({ isSelected }) => isSelected);
    const offer = picked[leg] ?? proposed;
    return offer ? transportChoice(offer) : null;
  };
  return {
    departureFlight: choose('departureFlight'),
    returnFlight: choose('returnFlight'),
    departureTransfer: choose('departureTransfer'),
    returnTransfer: choose('returnTransfer'),
  };
}

const legTexts: Record<TransportLeg, string> = {
  departureFlight: 'gidiş uçuşu',
  returnFlight: 'dönüş uçuşu',
  departureTransfer: 'gidiş transferi',
  returnTransfer: 'dönüş transferi',
};

/** What the traveller reads when something picked is no longer offered. */
export function lostText(picked: PickedTransport, kept: PickedTransport) {
  const lost = legNames.filter((leg) => picked[leg] && !kept[leg]).map((leg) => legTexts[leg]);
  return lost.length
    ? `Şu seçimleriniz artık sunulmuyor: ${lost.join(', ')}. Lütfen uçuş ve transferlerinizi kontrol ediniz.`
    : undefined;
}

/** What the traveller reads before booking a package that flies one way only. */
export function missingFlightText({ departureFlight, returnFlight }: TransportLegs) {
  if (!departureFlight === !returnFlight) return undefined;
  const missing = legTexts[departureFlight ? 'returnFlight' : 'departureFlight'];
  return `Paketinizin ${missing} eksik. Lütfen bir uçuş seçiniz veya tarihlerinizi değiştiriniz.`;
}
