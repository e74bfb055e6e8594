// What is measured on the screens of each area: a new screen adds its row.
import { localDay } from '../src/core/helpers/stay';

/** Link with which the app starts; '' for the home screen. */
const homeScreen = '';
const results = 'search?type=otel&url=antalya-otelleri';
const tours = 'zentravoya://yurtici-turlar';
const longResults = 'search?type=otel&url=buyuk-liste';

/** Identifier to press, or a field with the text to write into it. */
export type Step = string | [field: string, text: string];

export interface Press {
  name: string;
  link: string;
  /** Steps before the press, if it isn't there from the start. */
  steps?: Step[];
  press: string;
  shows: string;
  /** Counts once it is drawn, though still out of sight. */
  onlyDrawn?: true;
}

/** Steps to the 300 flights from İstanbul to Ankara. */
const toFlights: Step[] = [
  'search-tab-flight',
  'flight-search-one-way',
  'flight-search-departure-airport',
  ['airport-search-input', 'ista'],
  'airport-item-0',
  'flight-search-arrival-airport',
  ['airport-search-input', 'esen'],
  'airport-item-0',
  'flight-search-button',
];
const flight = (number: number) => `flight-item-SAW-ESB-${localDay(new Date())}-${number}-select-button`;

/** Presses whose time is measured, until what they open is drawn. */
export const presses: Press[] = [
  { name: 'tab', link: homeScreen, press: 'bottom-tab-category', shows: 'category-header' },
  { name: 'destination', link: homeScreen, press: 'hotel-search-location-input', shows: 'hotel-search-modal-input' },
  { name: 'hotel card', link: longResults, press: 'hotel-card-0', shows: 'hotel-detail-header-back-button' },
  // With the answer of the services on this machine.
  { name: 'its price', link: longResults, press: 'hotel-card-0', shows: 'hotel-detail-starting-price' },
  { name: 'its rooms', link: longResults, press: 'hotel-card-0', shows: 'room-card-0', onlyDrawn: true },
  { name: 'filter', link: results, press: 'hotel-list-filter-button', shows: 'filter-show-results-button' },
  { name: 'sorting', link: results, press: 'hotel-list-sort-button', shows: 'sort-apply-button' },
  { name: 'tour filter', link: tours, press: 'tour-list-filters-filter-button', shows: 'tour-filter-clear-button' },
  { name: 'tour card', link: tours, press: 'tour-list-card-0', shows: 'tour-detail-header-back-button' },
  { name: 'its price', link: tours, press: 'tour-list-card-0', shows: 'tour-detail-price', onlyDrawn: true },
  { name: 'map', link: results, press: 'hotel-list-map-button', shows: 'map-marker-0' },
];

/** Presses after which a list on this phone has other rows, or the same in another order. */
export const orders: Press[] = [
  {
    name: 'the dearest of 300 flights first',
    link: homeScreen,
    steps: [...toFlights, 'flight-list-sort-button'],
    press: 'flight-sort-option-descending',
    shows: flight(227),
  },
  {
    name: 'those of 300 flights that stop once',
    link: homeScreen,
    steps: [...toFlights, 'flight-list-filter-button', 'flight-filter-connection-1'],
    press: 'flight-filter-show-results-button',
    shows: flight(219),
  },
];

/** Presses that end where they began: however often they are repeated, memory must not grow. */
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
  {
    name: 'a tour and back',
    link: tours,
    start: 'tour-list-card-0',
    times: 100,
    steps: ['tour-list-card-0', 'tour-detail-header-back-button'],
  },
];

/** Long pages that must keep up with a flick. `start` names an element of the page, `row` the rows of a list. */
export const pages = [
  { name: '500 hotels', link: longResults, start: 'hotel-card-0', row: 'hotel-card-', limitMs: 100 },
  { name: '20 tours', link: tours, start: 'tour-list-card-0', row: 'tour-list-card-', limitMs: 100 },
  { name: 'a tour', link: 'zentravoya://buyuk-karadeniz-turu', start: 'tour-detail-name', row: undefined, limitMs: 50 },
  { name: 'the home page', link: homeScreen, start: 'hotel-search-button', row: undefined, limitMs: 50 },
];

const hotel = { link: 'search?type=otel&url=deniz-yildizi-otel', start: 'hotel-detail-hotel-name' };
const toGuests: Step[] = ['room-card-0-reserve'];
const toPayment: Step[] = [
  ...toGuests,
  'customers-info-radio-button-female',
  ['customers-info-name', 'Ada'],
  ['customers-info-surname', 'Kaya'],
  ['customers-info-identity-input', '10000000146'],
  ['customers-info-phone-input', '5321234567'],
  ['customers-info-email-input', 'ada@example.com'],
  'customers-info-guest-1',
  'add-customer-radio-button-male',
  ['add-customer-name-input', 'Can'],
  ['add-customer-surname-input', 'Kaya'],
  'add-customer-add-button',
];

export interface Road {
  name: string;
  link: string;
  /** Element that is seen first. */
  start: string;
  steps: Step[];
}

/** Forms in which each typed character must show at once. */
export const forms: (Road & { field: string; keys: string })[] = [
  { name: 'first guest', ...hotel, steps: toGuests, field: 'customers-info-name', keys: 'Muhammed Emin' },
  {
    name: 'card number',
    ...hotel,
    steps: [...toPayment, 'checkout-continue-button', 'payment-options-method-row-card'],
    field: 'card-payment-number-input',
    keys: '4111111111111111',
  },
];

/** Screens that wait for the server, measured from its answer until they are drawn. */
export const waits: (Road & {
  /** Missing where the start itself leads there. */
  press?: string;
  path: string;
  shows: string;
})[] = [
  {
    name: 'home page',
    link: homeScreen,
    start: '',
    steps: [],
    path: '/home/index',
    shows: 'homepage-slider-item-0',
  },
  {
    name: 'payment step',
    ...hotel,
    steps: toPayment,
    press: 'checkout-continue-button',
    path: '/reservation/payment',
    shows: 'payment-options-header',
  },
];
