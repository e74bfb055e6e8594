import type { Roads, Traveller } from '../traveller';

/** Opens the app and looks for the hotels of a region. */
async function search({ open, press, type }: Traveller) {
  await open();
  await press('hotel-search-location-input');
  await type('hotel-search-modal-input', 'anta');
  await press('hotel-search-suggestion-hotelAreas-0');
  await press('hotel-search-button');
}

export const roads: Roads = {
  'from a region to a hotel': async (traveller) => {
    const { press, read, until, back } = traveller;
    await search(traveller);
    await read('Antalya (45)');
    await press('hotel-list-pagination-next-button');
    await read('2 / 3');
    await press('hotel-card-0');
    await until('hotel-detail-hotel-name');
    await back();
    await until('hotel-card-0');
  },

  'hotels around the phone are found': async ({ open, press, until }) => {
    await open();
    await press('hotel-search-location-input');
    await press('hotel-search-nearby');
    await press('hotel-search-button');
    await until('hotel-card-0');
  },

  'filter, sorting and map open, and the back key closes them': async (traveller) => {
    const { press, until, back } = traveller;
    await search(traveller);
    const screens = { filter: 'filter-show-results-button', sort: 'sort-apply-button', map: 'map-marker-0' };
    for (const [name, part] of Object.entries(screens)) {
      await press(`hotel-list-${name}-button`);
      await until(part);
      await back();
      await until('hotel-list-header-title');
    }
  },

  'back from a hotel the map shows its card': async (traveller) => {
    const { press, until, back } = traveller;
    await search(traveller);
    await press('hotel-list-map-button');
    await press('map-marker-3');
    await press('map-card-3');
    await until('hotel-detail-hotel-name');
    await back();
    await press('map-card-3');
    await until('hotel-detail-hotel-name');
  },

  'all that is found can be reached above the keyboard': async ({ open, press, type, read }) => {
    await open();
    await press('hotel-search-location-input');
    await type('hotel-search-modal-input', 'anta');
    await press('hotel-search-suggestion-hotels-7');
    await read('Zeytin Gölgesi Resort');
  },

  'clock and battery are light on the dark premium list alone': async ({ open, read, back, until, phone }) => {
    await open({ link: 'zentravoya://premium-oteller' });
    await read('Premium');
    await until(() => phone.statusBar === 'light-content');
    await back();
    await until(() => phone.statusBar === 'dark-content');
  },

  'an answer that breaks off halfway is told like a lost line': async (traveller) => {
    await traveller.services.behave({ path: '/hotel/search', kind: 'half' });
    await search(traveller);
    await traveller.read('İnternet bağlantınızı kontrol ediniz.');
  },
};
