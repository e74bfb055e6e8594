/*
 * Turns guest counts into new ones without changing the old, so the steps can be handed to a state
 * setter. Adding and removing a child keep the count and the ages in step. Adding adults or
 * children doesn't clamp; callers keep to guestLimits.
 */
import { guestsText } from '@/core/helpers/stay';
import type { CustomerCounts } from '@/core/records/hotel-search';

export type Guests = Omit<CustomerCounts, 'customersText'>;

export const guestLimits = {
  hotel: { adults: { min: 1, max: 20 }, children: { min: 0, max: 10 } },
  tour: { adults: { min: 1, max: 6 }, children: { min: 0, max: 5 } },
};

/** Stands for an age that isn't chosen yet. */
const NO_AGE = 0;

export const addAdults =
  (change: 1 | -1) =>
  (guests: Guests): Guests => ({ ...guests, adults: guests.adults + change });

export const addChild = (guests: Guests): Guests => ({
  ...guests,
  children: guests.children + 1,
  childAges: [...guests.childAges, NO_AGE],
});

/**
 * Drops the last age. The count stops at 0, and slicing an empty list gives an empty list.
 */
export const removeChild = (guests: Guests): Guests => ({
  ...guests,
  children: Math.max(0, guests.children - 1),
  childAges: guests.childAges.slice(0, -1),
});

export const setChildAge =
  (child: number, age: number) =>
  (guests: Guests): Guests => ({
    ...guests,
    childAges: guests.childAges.map((other, index) => (index === child ? age : other)),
  });

/**
 * Looks at the ages present: [7, 0] lacks one, [5] for two children doesn't.
 */
export const lacksAge = ({ children, childAges }: Guests) => children > 0 && childAges.includes(NO_AGE);

export const toCustomerCounts = ({ adults, children, childAges }: Guests): CustomerCounts => ({
  adults,
  children,
  childAges,
  customersText: guestsText(adults, children, ' + '),
});
