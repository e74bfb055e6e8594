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

  'photos fill the screen, turn, grow, and go when they are pulled down': async (traveller) => {
    const { open, press, swipe, pinch, doubleTap, texts, read, until, find } = traveller;
    const standsInMiddle = (photo: string) => until(() => Math.round(find(photo)?.place.x ?? 0) === 12);
    await open({ link: 'zentravoya://hotel/detailid/1001' });
    await press('hotel-detail-photo-0');
    await press('hotel-gallery-photo-1');
    await press('hotel-gallery-fullscreen-next');
    await standsInMiddle('photo-reel-2');
    await swipe('photo-reel', { x: -250, y: 0 });
    await standsInMiddle('photo-reel-3');

    // Its badge gives way while a photo is enlarged.
    for (const enlarge of [doubleTap, pinch]) {
      await enlarge('photo-reel');
      await until(() => !texts().includes('Oda'));
      await standsInMiddle('photo-reel-3');
      await doubleTap('photo-reel');
      await read('Oda');
    }
    await swipe('photo-reel', { x: 0, y: 200 });
    await until('hotel-gallery-photo-1');
  },

  'a hotel’s film plays among its photos until it is closed': async ({ open, press, until }) => {
    // A file, and a film of the outside video service.
    for (const hotel of [1006, 1001]) {
      await open({ link: `zentravoya://hotel/detailid/${hotel}` });
      await press('hotel-detail-photo-0');
      await press('hotel-gallery-video');
      const { newSource } = (await until('hotel-gallery-player')).node.props;
      if (newSource && !newSource.headers) throw new Error('The video service isn’t told where its film is shown');
      await press('hotel-gallery-video-close');
      await until('hotel-gallery-video');
    }
  },
};
