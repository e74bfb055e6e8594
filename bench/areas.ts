// What is measured on the screens of each area: a new screen adds its row.

/** Where the app starts, as a link; '' for the home screen. */
const homeScreen = '';
const results = 'search?type=otel&url=antalya-otelleri';
const longResults = 'search?type=otel&url=buyuk-liste';

interface Press {
  name: string;
  link: string;
  press: string;
  shows: string;
  /** Out of sight until the page is scrolled. */
  isBelow?: true;
}

/** How long a press takes until what it opens stands there. */
export const presses: Press[] = [
  { name: 'tab', link: homeScreen, press: 'bottom-tab-category', shows: 'placeholder-screen' },
  { name: 'destination', link: homeScreen, press: 'hotel-search-location-input', shows: 'hotel-search-modal-input' },
  { name: 'hotel card', link: longResults, press: 'hotel-card-0', shows: 'hotel-detail-header-back-button' },
  // With the answer of the services on this machine.
  { name: 'its price', link: longResults, press: 'hotel-card-0', shows: 'hotel-detail-starting-price' },
  { name: 'its rooms', link: longResults, press: 'hotel-card-0', shows: 'room-card-0', isBelow: true },
  { name: 'filter', link: results, press: 'hotel-list-filter-button', shows: 'filter-show-results-button' },
  { name: 'sorting', link: results, press: 'hotel-list-sort-button', shows: 'sort-apply-button' },
  { name: 'map', link: results, press: 'hotel-list-map-button', shows: 'map-marker-0' },
];

/** Presses that lead back to where they began: however often they are repeated, no more may stay in the memory. */
export const rounds = [
  {
    name: 'two result pages',
    link: results,
    start: 'hotel-card-0',
    times: 25,
    steps: ['hotel-list-pagination-next-button', 'hotel-list-pagination-previous-button'],
  },
  {
    name: 'a hotel and back',
    link: results,
    start: 'hotel-card-0',
    times: 100,
    steps: ['hotel-card-0', 'hotel-detail-header-back-button'],
  },
];

/** Long lists, which must keep up with a flick. */
export const lists = [{ name: '500 hotels', link: longResults, row: 'hotel-card-' }];
