import type { Roads } from '../traveller';

export const roads: Roads = {
  'the pages behind a hotel’s page open, and the back key closes them': async ({ open, press, until, back }) => {
    await open({ link: 'zentravoya://hotel/detailid/1001' });
    const pages = {
      'hotel-detail-map-button': 'hotel-detail-map-marker',
      'hotel-detail-photo-0': 'hotel-gallery-photo-0',
      'room-card-0-calendar': 'room-availability-month',
      'room-card-0-image-0': 'room-detail-photo-0',
      'customer-comments-more-button': 'all-comments-item-9',
    };
    for (const [button, part] of Object.entries(pages)) {
      await press(button);
      await until(part);
      await back();
      await until('hotel-detail-hotel-name');
    }
  },
};
