import type { Roads } from '../traveller';

export const roads: Roads = {
  'the home page has something for whoever has no plan yet': async ({ open, press, read, back }) => {
    await open();
    await read("Türkiye'nin En Güzel Tatilleri Burada!");
    await press('homepage-hotel-type-show-more-button');
    await press('hotel-theme-0');
    await press('hotel-list-header-back-button');
    await press('bottom-tab-category');
    await press('category-item-0');
    await press('category-item-0-submenu-0');
    await read('Tümünü Gör');
    await press('category-premium-button');
    await read('Şimdi Keşfet');
    await back();
    await read('Kategoriler');
  },
};
