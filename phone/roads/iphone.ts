import type { Roads } from '../traveller';

export const roads: Roads = {
  'a tap counts while a slider turns, a finger that scrolls presses nothing': async (traveller) => {
    const { phone, open, press, drag, until, back, find } = traveller;
    phone.hasIPhoneTouches = true;
    await open({ link: 'zentravoya://hotel/detailid/1001' });
    await press('hotel-detail-photo-slider-next');
    await press('hotel-detail-map-button');
    await until('hotel-detail-map-marker');
    await back();

    // Sideways, up, and so slowly that only the end of the way scrolls.
    for (const by of [
      { x: -100, y: 0 },
      { x: 0, y: -60 },
      { x: 0, y: 14 },
    ]) {
      await drag('hotel-detail-photo-1', by);
      if (find('hotel-gallery-photo-0')) throw new Error('The finger pressed the photo');
    }
    await press('hotel-detail-map-button');
  },

  'a wrong code is corrected': async ({ phone, open, press, type, read }) => {
    phone.hasIPhoneTouches = true;
    await open();
    await press('bottom-tab-reservation');
    await type('reservation-email-input', 'zeynep@example.com');
    await type('reservation-number-input', '4100600');
    await press('reservation-search-button');
    for (const [code, answer] of [
      ['654321', 'Hatalı kod girdiniz'],
      ['123456', 'Rezervasyon bulundu'],
    ] as const) {
      await type('reservation-otp-modal-hidden-input', code);
      await press('reservation-otp-modal-verify-button');
      await read(answer);
    }
  },
};
