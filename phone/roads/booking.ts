import type { Roads, Traveller } from '../traveller';

async function pick({ press }: Traveller, field: string, value: string) {
  await press(field);
  await press(`${field}_modal-item-${value}`);
  await press(`${field}_modal-done-button`);
}

export const roads: Roads = {
  'from a list of hotels to a paid room': async (traveller) => {
    const { open, press, type, until, back } = traveller;
    await open({ link: 'zentravoya://antalya-otelleri' });
    await press('hotel-card-0');
    await press('room-card-0-reserve');

    await press('customers-info-radio-button-female');
    await type('customers-info-name', 'Ada');
    await type('customers-info-surname', 'Kaya');
    await type('customers-info-identity-input', '10000000146');
    await type('customers-info-phone-input', '5321234567');
    await type('customers-info-email-input', 'ada@example.com');
    await press('customers-info-guest-1');
    await press('add-customer-radio-button-male');
    await type('add-customer-name-input', 'Can');
    await type('add-customer-surname-input', 'Kaya');
    await press('add-customer-add-button');
    await press('checkout-continue-button');

    await press('payment-options-method-row-card');
    await type('card-payment-number-input', '5400610000001111');
    await type('card-payment-name-input', 'Ada Kaya');
    await pick(traveller, 'card-payment-month-input', '12');
    await pick(traveller, 'card-payment-year-input', String(new Date().getFullYear() + 1));
    await type('card-payment-cvv-input', '123');
    await press('checkout-payment-checkbox-payment-forms');
    await press('checkout-payment-complete-button');
    await until('reservation-confirm-number');

    // Behind the confirmation lies the hotel, not the payment.
    await back();
    await until('room-card-0-reserve');
  },
};
