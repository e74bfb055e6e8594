/*
 * Leads a traveller through the tours: from the menu to a category, through the screens over a
 * list, from a table of prices to a booking, and from a search to a paid one. Two roads start at
 * the search, the others at a list opened by a link. Personal details and payment are left to
 * shared steps, which need the booking page to be open and run in that order.
 */
import { fillInTwo, payByCard } from '../checkout-steps';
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
    // Maps the end of a button's test ID to a part of the screen it opens: "filters-sort-button"
    // is pressed as "tour-list-filters-sort-button" and must bring up "sort-apply-button".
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
      // Without this wait, the next round could press a button while the last screen still covers
      // it.
      await until('tour-list-search-search-button');
    }
  },

  'from a tour to its booking, by a price of the table': async ({ open, press, read, until, back }) => {
    await open({ link: 'zentravoya://kapadokya-turlari' });
    await press('tour-list-card-0');
    await press('tour-detail-tab-1');
    await press('tour-detail-other-options-button');
    await press('tour-season-0-singlePrice');
    await read('1 Yetişkin 2 Gece');
    await press('tour-detail-make-reservation');
    await until('customers-info-title');
    await back();
    await press('tour-detail-all-photos');
    await press('tour-image-screen-photo-1');
    await read(' / 3');
    // Two screens lie over the tour, all photos and the single one, so the back key is needed
    // twice before the tour's own back button can be reached.
    await back();
    await back();
    await press('tour-detail-header-back-button');
    await until('tour-list-card-0');
  },

  'from the search for a tour to its paid booking': async (traveller) => {
    const { open, press, type, read, until, back } = traveller;
    await open();
    await press('search-tab-tour');
    await press('tour-search-location-input');
    await type('tour-search-input', 'dicle');
    await press('tour-search-item-0');
    await press('tour-search-button');
    await press('tour-detail-make-reservation');
    await fillInTwo(traveller, '10000000214');
    await payByCard(traveller);
    await until('reservation-confirm-number');
    await read('Fırat’tan Dicle’ye GAP Turu');
    // One press must lead past the whole checkout, back to the tour.
    await back();
    await until('tour-detail-name');
  },
};
