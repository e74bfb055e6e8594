import type { Roads } from '../traveller';

export const roads: Roads = {
  'from the menu to the tours of a category': async ({ open, press, read, until, back }) => {
    await open();
    await press('search-tab-tour');
    await press('tour-search-location-input');
    await press('tour-category-button-1');
    await press('tour-category-tile-0');
    await read('Yurtiçi Turlar (41)');
    await press('tour-list-pagination-next-button');
    await read('2 / 3');
    await back();
    await until('tour-search-location-input');
  },

  'filter, order and period open, and the back key closes them': async ({ open, press, until, back }) => {
    await open({ link: 'zentravoya://karadeniz-turlari' });
    const screens = {
      'filters-filter-button': 'tour-filter-show-results-button',
      'filters-sort-button': 'sort-apply-button',
      'search-date-input': 'tour-calendar-apply-button',
    };
    await press('tour-list-search-display-mode');
    for (const [button, part] of Object.entries(screens)) {
      await press(`tour-list-${button}`);
      await until(part);
      await back();
      await until('tour-list-search-search-button');
    }
  },

  'a tour is found by its name': async ({ open, press, type, read }) => {
    await open();
    await press('search-tab-tour');
    await press('tour-search-location-input');
    await type('tour-search-input', 'kars');
    await press('tour-search-item-0');
    await read('Doğu Ekspresi ile Kars Turu');
  },
};
