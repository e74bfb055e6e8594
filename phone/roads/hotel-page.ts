import type { Roads } from '../traveller';

export const roads: Roads = {
  'from a card to a room, and on to its booking': async ({ open, press, read, until, find, back }) => {
    await open({ link: 'zentravoya://antalya-otelleri' });
    await press('hotel-card-0');
    await read('Deniz Yıldızı Otel');
    await press('hotel-detail-tabs-tab-1');
    await until(() => !find('overview-show-rooms-button'));
    await press('room-card-0-reserve');
    await until('customers-info-title');
    await back();
    await until('room-card-0-reserve');
    await back();
    await until('hotel-card-0');
  },
};
