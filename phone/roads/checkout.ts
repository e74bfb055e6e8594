import { fillInTwo, payByCard } from '../checkout-steps';
import type { Roads, Traveller } from '../traveller';

/** Presses the first price of a hotel whose booking has every extra. */
async function reserve({ open, press, until }: Traveller) {
  await open({ link: 'hotel/detailid/1143' });
  await press('room-card-0-reserve');
  await until('customers-info-name');
}

export const roads: Roads = {
  'two travellers fill in their forms and go on to pay': async (traveller) => {
    await reserve(traveller);
    await fillInTwo(traveller);
    await traveller.until('payment-options-header');
    await traveller.back();
    await traveller.until('checkout-continue-button');
  },

  'the bank’s yes is heard before its last page has answered': async (traveller) => {
    await reserve(traveller);
    await fillInTwo(traveller);
    await payByCard(traveller, '4111110000001111');
    await traveller.follow('bank-page', 'https://site.example/app-3d-result?status=success&hash=YWJjZA==&md=1');
    await traveller.until('reservation-confirm-number');
  },

  'an invoice is filled in above the keyboard': async (traveller) => {
    const { press, type, read } = traveller;
    await reserve(traveller);
    await press('additional-options-invoice');
    await type('add-invoice-name-input', 'Ayşe');
    await type('add-invoice-surname-input', 'Kaya');
    await type('add-invoice-email-input', 'ayse@example.com');
    await type('add-invoice-citizen-input', '10000000146');
    await type('add-invoice-address-input', 'Moda Caddesi 5');
    for (const [picker, value] of Object.entries({ city: '34', district: '3406' })) {
      await press(`add-invoice-${picker}-picker`);
      await press(`add-invoice-${picker}-picker_modal-item-${value}`);
      await press(`add-invoice-${picker}-picker_modal-done-button`);
    }
    await press('add-invoice-save-button');
    await read('Fatura Bilgisi Eklendi');
  },
};
