import { fillInTwo, payByCard } from '../checkout-steps';
import type { Roads } from '../traveller';

export const roads: Roads = {
  'from a list of hotels to a paid room': async (traveller) => {
    const { open, press, until, back } = traveller;
    await open({ link: 'zentravoya://antalya-otelleri' });
    await press('hotel-card-0');
    await press('room-card-0-reserve');
    await fillInTwo(traveller);
    await payByCard(traveller);
    await until('reservation-confirm-number');

    // Behind the confirmation lies the hotel, not the payment.
    await back();
    await until('room-card-0-reserve');
  },
};
