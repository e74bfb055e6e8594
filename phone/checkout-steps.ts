import type { Traveller } from './traveller';

/** Fills in the forms of two adults, and goes on to pay. Only a tour asks for the second one's `identity`. */
export async function fillInTwo({ press, type, read }: Traveller, identity?: string) {
  await press('customers-info-radio-button-female');
  await type('customers-info-name', 'Ayşe');
  await type('customers-info-surname', 'Kaya');
  await type('customers-info-identity-input', '10000000146');
  await type('customers-info-phone-input', '5321234567');
  await type('customers-info-email-input', 'ayse@example.com');
  await press('customers-info-guest-1');
  await press('add-customer-radio-button-male');
  await type('add-customer-name-input', 'Can');
  await type('add-customer-surname-input', 'Kaya');
  if (identity) await type('add-customer-identity-input', identity);
  await press('add-customer-add-button');
  await read('2. Kişi Can Kaya');
  await press('checkout-continue-button');
}

/** Pays by card, usually with one that needs no word of its bank. */
export async function payByCard({ press, type }: Traveller, card = '5400610000001111') {
  async function pick(field: string, value: string) {
    await press(field);
    await press(`${field}_modal-item-${value}`);
    await press(`${field}_modal-done-button`);
  }
  await press('payment-options-method-row-card');
  await type('card-payment-number-input', card);
  await type('card-payment-name-input', 'Ayşe Kaya');
  await pick('card-payment-month-input', '12');
  await pick('card-payment-year-input', String(new Date().getFullYear() + 1));
  await type('card-payment-cvv-input', '123');
  await press('checkout-payment-checkbox-payment-forms');
  await press('checkout-payment-complete-button');
}
