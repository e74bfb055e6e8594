import type { Area } from '../route';
import { allBookings, forgetBookings } from './booking';
import { guestStep } from './guest-step';
import { paymentStep } from './payment-step';

/** Checkout and payment. */
export const reservation: Area = { routes: [...guestStep, ...paymentStep], reset: forgetBookings };

/** Bookings for tests, the oldest first. `number` is "" until one is made. */
export const listBookings = () =>
  allBookings().map(({ id, product, priceId, charges, made }) => ({
    bookingId: id,
    product: product.name,
    priceId,
    charges,
    number: made?.number ?? '',
  }));
