/*
 * Works out what a booking costs from its product, its extras and the way it is paid. The extras
 * are added to the product's price, the discounts are taken off, and the rest is split into a part
 * for now and a part for later. A plan's factor changes the part for now alone, and the total is
 * then put together again from both parts. Nothing is stored, so each call reflects the booking as
 * passed in.
 */
import type { ReservationDiscount, ReservationPriceSummary } from '@/core/records/reservation';
import type { Booking, Transport } from './booking';
import { codes } from './data/extras';
import { fromLira, less, money, sum, times, type Money } from './money';
import type { Plan } from './plans';

export interface Terms {
  /** Whether half is paid now and half later. */
  isPartial?: boolean;
  plan?: Plan;
}

/**
 * The fields that a price depends on. A changed copy of a booking will do, as when usablePoints
 * asks for the price without points.
 */
type Priced = Pick<Booking, 'product' | 'extras' | 'guests'>;

function discountsOf({ product, extras }: Priced, price: Money): ReservationDiscount[] {
  const { code, points } = extras;
  const offers = product.offers.filter(({ id, off }) => off && extras.offers.includes(id));
  // Each percentage is taken from the product's full price, not from what earlier discounts leave,
  // and extras are not discounted. A code missing from the table takes off 0 per cent.
  return [
    ...offers.map(({ id, name, off }) => ({ id, name, ...times(price, off / 100), canRemove: false })),
    ...(code ? [{ id: code, name: code, ...times(price, (codes[code] ?? 0) / 100), canRemove: true }] : []),
    ...(points
      ? [{ id: 'points', name: 'ZV Puan', ...fromLira(points.amount, product.currency), canRemove: false }]
      : []),
  ];
}

function transportName({ departureFlight, returnFlight, departureTransfer, returnTransfer }: Transport) {
  const names = [(departureFlight ?? returnFlight) && 'Uçak', (departureTransfer ?? returnTransfer) && 'Transfer'];
  return names.filter(Boolean).join(' + ');
}

/** Price record of a booking. */
export function summarize(booking: Priced, { isPartial, plan }: Terms = {}): ReservationPriceSummary {
  const { product, extras, guests } = booking;
  const { currency, type } = product;
  const price = money(product.price, currency);
  // Each entry counts by itself, so one service for two guests is paid twice. A service that the
  // product lacks adds 0.
  const services = sum(
    extras.services.map(({ serviceId }) =>
      fromLira(product.services.find(({ id }) => id === serviceId)?.price ?? 0, currency),
    ),
  );
  const legs = Object.values(extras.transport).filter((leg) => leg !== undefined);
  const transport = sum(legs.map(({ totalPrice }) => fromLira(totalPrice, currency)));
  const insurance = fromLira(extras.isInsured ? product.insurance : 0, currency);
  const discounts = discountsOf(booking, price);

  const total = less(sum([price, services, transport, insurance]), sum(discounts));
  const now = isPartial ? times(total, 0.5) : total;
  // Subtracted rather than halved again, so that both parts add up to the total.
  const later = less(total, now);
  const charged = times(now, plan?.factor ?? 1);
  // Negative when the plan costs extra; the total then rises without a line among the discounts.
  // With 8500, half paid now and a factor of 0.95, 4250 becomes 4037.50, 212.50 is the discount
  // and 8287.50 the total.
  const offByCard = less(now, charged);
  const whole = sum([charged, later]);
  const tourPrice = type === 'tour' ? price : times(price, 0);
  return {
    currencyCode: currency,
    localCurrencyCode: 'TL',
    totalAmount: whole.amount,
    localTotalAmount: whole.localAmount,
    accommodationAmount: type === 'hotel' ? price.amount : 0,
    tourAmount: tourPrice.amount,
    localTourAmount: tourPrice.localAmount,
    // Named like the others, so that the lines add up to the total.
    discounts:
      offByCard.amount > 0
        ? [...discounts, { id: 'card', name: 'Tek Çekim İndirimi', ...offByCard, canRemove: false }]
        : discounts,
    totalAdditionalServices: services.amount,
    localTotalAdditionalServices: services.localAmount,
    transportInfo: legs.length
      ? {
          type: transportName(extras.transport),
          personCount: guests.length,
          price: transport.amount,
          localPrice: transport.localAmount,
        }
      : undefined,
    insurancePrice: insurance.amount,
    localInsurancePrice: insurance.localAmount,
    partialPaymentInfo: isPartial
      ? {
          amount: charged.amount,
          remainingAmount: later.amount,
          localAmount: charged.localAmount,
          localRemainingAmount: later.localAmount,
        }
      : undefined,
    transactionAmount: charged.amount,
    localTransactionAmount: charged.localAmount,
  };
}
