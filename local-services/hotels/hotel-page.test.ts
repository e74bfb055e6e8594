/** @jest-environment node */
import type { HotelDetailData, HotelRoom, RoomPrice } from '@/core/records/hotel-page';
import type { HotelListItem } from '@/core/records/hotel-search';
import type { RoomDailyAvailability } from '@/core/records/room-availability';
import { Refusal } from '../route';
import { hotels } from './all-hotels';
import { roomAvailability } from './availability';
import { specialPages } from './data/special-pages';
import { findPrice, forgetStays } from './find-price';
import { hotelPage } from './hotel-page';
import { findRoute } from './page-routes';
import { searchHotels } from './search';
import { findFlight, findTransfer } from './transport';

/**
 * Five nights for two adults, the base of nearly all requests below. The fixed sums in the tests
 * depend on both numbers.
 */
const july = { checkInDate: '2030-07-01', checkOutDate: '2030-07-06', adultCount: 2, childAges: [] as number[] };
/**
 * Eight nights with children and two winter nights for one adult vary season, length and guests at
 * once.
 */
const stays = [
  july,
  { ...july, checkOutDate: '2030-07-09', adultCount: 3, childAges: [4, 11] },
  { ...july, checkInDate: '2031-02-13', checkOutDate: '2031-02-15', adultCount: 1 },
];

/**
 * `request` is spread last, so it can override any part of the July stay. Opening a page also sets
 * the stay that `findPrice` later uses for ids that don't name one.
 */
const open = (hotelId: unknown, request = {}) => hotelPage({ ...july, hotelId, ...request }) as HotelDetailData;
const roomsOf = (page: HotelDetailData): HotelRoom[] => page.calculateHotelPrice?.rooms ?? [];
const pricesOf = (page: HotelDetailData): RoomPrice[] => roomsOf(page).flatMap(({ prices = [] }) => prices);

/** The rows of every list, by the hotels' ids. */
function listed(request: object): Map<number, HotelListItem> {
  // The domestic and the Cyprus list together cover all hotels. The high `rowsPerPage` keeps each
  // list on one page; otherwise hotels would be missing from the map.
  const items = ['/yurtici-oteller', '/kibris-otelleri'].flatMap(
    (url) => searchHotels({ ...july, rowsPerPage: 1000, url, ...request }).items ?? [],
  );
  // Some items wrap their hotel in a `hotel` field, others are the hotel itself.
  const rows = items.map((item) => ('hotel' in item ? item.hotel : item) as HotelListItem);
  return new Map(rows.map((row) => [row.id, row]));
}

describe('prices', () => {
  it.each(stays)('are the same in list and page from $checkInDate to $checkOutDate', (stay) => {
    const rows = listed(stay);
    // The map merges repeated ids, so an equal size shows that no hotel is missing.
    expect(rows.size).toBe(hotels.length);
    for (const { id, hotelName, price, posterPrice, discountRatio, quota, showPrice } of rows.values()) {
      // The special page of 1003 has no prices, though its list row does.
      if (id === 1003) continue;
      const [first] = pricesOf(open(id, stay));
      // The name stands on both sides only so that a failure tells which hotel it was.
      expect([hotelName, !!first]).toEqual([hotelName, showPrice]);
      if (first) expect(first).toMatchObject({ price, posterPrice, discount: discountRatio, quota });
    }
  });

  it.each([undefined, 'ESB', 'BER'])('of a package from %s hold what is proposed', (departureAirport) => {
    const request = { ...july, childAges: [8], isPackage: true, departureAirport };
    const rows = listed(request);
    // Guards the loop: with no rows, its checks would pass without running.
    expect(rows.size).toBeGreaterThan(5);
    for (const row of rows.values()) {
      const page = open(row.id, request).calculateHotelPrice!;
      const { departureFlight, returnFlight, departureTransfer, returnTransfer } = page;
      const proposed = [departureFlight, returnFlight, departureTransfer, returnTransfer].map((way) => way!.totalPrice);
      // The list's package price is the first room price plus the four proposed ways. For 2001
      // from ISTALL that is 20,000 + 1500 + 1500 + 500 + 500 = 24,000.
      expect(page.rooms![0]!.prices![0]!.price + proposed.reduce((a, b) => a + b)).toBe(row.dynamicPrice);
      // What is proposed must also be among the choices, and its id alone must lead back to the
      // same flight.
      expect(page.availableReturnFlights).toContainEqual(findFlight(returnFlight!.id));
      expect(page.availableDepartureTransfers).toContainEqual(findTransfer(departureTransfer!.id));
    }
  });

  it('come with everything that can keep a room from being booked', () => {
    const prices = hotels.flatMap(({ id }) => pricesOf(open(id)));
    const looks = prices.map(({ action, handicap }) => `${action} ${handicap!.code}`);
    const month = { ...july, hotelId: 1008, roomTypeId: '10082', checkOutDate: '2030-07-31' };
    const days = roomAvailability(month) as RoomDailyAvailability[];

    // Comparing sets fails on a missing combination as well as on a new one, so a new kind of
    // price has to be added here.
    expect(new Set(looks)).toEqual(
      new Set(['reservation none', 'letwecall none', 'askandsell none', 'askandsell ask', 'hideprice stop']),
    );
    // The calendar includes its last day, unlike a stay, whose check-out day isn't a night.
    expect(days).toHaveLength(31);
    expect(new Set(days.map(({ status }) => status))).toEqual(new Set(['available', 'ask', 'stop']));
  });

  it('of the calendar add up to the page’s, and its days say what the page says', () => {
    const guests = { adultCount: 3, childAges: [9] };
    // Special pages may have lost their rooms, as 1003 has, so they can't be compared with the
    // calendar.
    for (const { id } of hotels.filter((hotel) => !(hotel.id in specialPages))) {
      for (const room of roomsOf(open(id, guests))) {
        // Ends on the 5th because the last day counts: these five days are the nights of the stay
        // from the 1st to the 6th.
        const month = { hotelId: id, roomTypeId: room.id, checkInDate: '2030-07-01', checkOutDate: '2030-07-05' };
        const days = roomAvailability({ ...month, ...guests }) as RoomDailyAvailability[];
        // The worst day decides for the whole stay: one closed day outweighs any number of days on
        // request, and one of those outweighs the free ones.
        const status = ['stop', 'ask'].find((each) => days.some((day) => day.status === each)) ?? 'available';
        const [first] = room.prices!;
        const actions = { stop: ['hideprice'], ask: ['askandsell', 'letwecall'], available: ['reservation'] }[status];
        expect(days).toHaveLength(5);
        expect(actions).toContain(first!.action);
        if (status !== 'available') continue;
        // Daily prices are text with a dot for thousands. Unless it is removed, "1.400" would
        // count as 1.4. `replace` takes out just the first dot, enough below a million.
        const sum = days.reduce((total, { dailyPrice }) => total + Number(String(dailyPrice).replace('.', '')), 0);
        expect([room.id, sum]).toEqual([room.id, first!.price]);
      }
    }
  });

  it('are found again by a booking, when they can be booked', () => {
    const guests = { adultCount: 3, childAges: [4, 11] };
    for (const hotelId of [1001, 1008, 2001]) {
      for (const room of roomsOf(open(hotelId, guests))) {
        for (const price of room.prices!) {
          // Some ids, such as 9001, name no stay. They are found with these guests only because
          // the page was opened just before.
          const found = findPrice(price.id);
          if (price.action !== 'reservation') expect(found).toBeUndefined();
          else {
            const stay = { checkIn: '2030-07-01', checkOut: '2030-07-06', adults: 3, childAges: [4, 11] };
            expect(found).toMatchObject({ hotel: { id: hotelId }, room: { id: room.id }, price, stay });
          }
        }
      }
    }
    // Without the remembered stay, 9001 falls back to the default one, so the price is 7000 for
    // two adults again.
    forgetStays();
    expect(findPrice('9001')).toMatchObject({ price: { price: 7000 }, stay: { adults: 2 } });
    // These fail at different points: 9009 is no fixed offer, "1008-1-1" lacks a stay, "1008-9-1"
    // has one but matches no bookable price, and 7 is no hotel.
    for (const id of [undefined, '', '9009', '1008-1-1', '1008-9-1_20300701_5_2', '7-1-1_20300701_5_2']) {
      expect(findPrice(id)).toBeUndefined();
    }
    expect([findFlight('F-ISTALL-ECN-20300701-2-9'), findTransfer(undefined)]).toEqual([undefined, undefined]);
  });
});

describe('the page of', () => {
  it('1001 shows every look of a price, and grows with its guests', () => {
    const page = open(1001);
    const [first, second, ...others] = pricesOf(page);

    // `length` inside `toMatchObject` checks the size of an array without listing its entries.
    expect(roomsOf(page)).toMatchObject([
      { id: '501', area: 28, attributes: { length: 3 }, roomPhotos: { length: 3 } },
      { id: '502', photoUrl: expect.any(String) },
      { id: '503', attributes: { length: 3 } },
    ]);
    expect(roomsOf(page).map(({ roomPhotos, photoUrl }) => [!!roomPhotos, !!photoUrl])).toEqual([
      [true, true],
      [false, true],
      [false, false],
    ]);
    // Five nights at the hotel's steady 1400 make 7000, and at 2000 make 10,000, which is the 30
    // percent discount.
    expect(first).toMatchObject({
      id: '9001',
      price: 7000,
      posterPrice: 10000,
      discount: 30,
      quota: 3,
      bestPrice: true,
    });
    // The order of the cards is checked too. 6650 is 7000 less 5 percent.
    expect(first!.cards).toMatchObject([
      { type: 'loyalty', text: '2500', detail: '2500 puan kazanırsınız' },
      { type: 'worlddiscount', text: '6650' },
      { type: 'campaign' },
    ]);
    // This offer has a discount but no earlier price to strike through.
    expect(second).toMatchObject({ id: '9002', price: 5000, posterPrice: undefined, discount: 15, quota: 4 });
    expect(others).toMatchObject([
      { action: 'letwecall', showPrice: false },
      { action: 'askandsell' },
      { action: 'hideprice', showPrice: true, handicap: { code: 'stop', detail: 'Bu tarihlerde satışa kapalıdır' } },
    ]);
    // The price grows by head: 7000 for two is 3500 each, so three adults pay 10,500. Ten nights
    // cost twice five.
    expect(pricesOf(open(1001, { adultCount: 3 }))[0]!.price).toBe(10_500);
    expect(pricesOf(open(1001, { checkOutDate: '2030-07-11' }))[0]!.price).toBe(14_000);
  });

  it('1001 has sections of every length that folds', () => {
    const { sliders = [], bankCampaign = [], comments, cmsComments, flags, notes } = open(1001);
    // A photo's group is the first of these four texts that it has; the special page sets each of
    // them on some photo.
    const groups = sliders.map(({ title, description, category, tag }) => title ?? description ?? category ?? tag);
    const lengths = comments!.commentList!.map(({ commentText }) => commentText!.length);

    // `sort` puts undefined last, whatever the order of the photos.
    expect(groups.sort()).toEqual(['Havuz', 'Havuz', 'Oda', 'Oda', 'Oda', undefined, undefined, undefined]);
    // The sixth slider is the empty object, which has no address to load.
    expect(sliders.map(({ dynamicURL }) => !!dynamicURL).indexOf(false)).toBe(5);
    expect(bankCampaign).toHaveLength(5);
    expect(bankCampaign.filter(({ tooltipContentPlain, link }) => tooltipContentPlain && link)).toHaveLength(1);
    expect(bankCampaign.filter(({ link }) => link?.endsWith('/'))).toHaveLength(1);
    expect(bankCampaign.filter(({ link }) => findRoute(link).type === 'HotelRegion')).toHaveLength(1);
    expect(lengths).toHaveLength(10);
    // The texts on either side of the folding length have exactly 100 and 101 characters, so
    // editing either one breaks this.
    expect(lengths).toEqual(expect.arrayContaining([100, 101]));
    expect(cmsComments).toBeNull();
    expect([flags![0]!.description!.length, flags![0]!.subFlags!.length]).toEqual([201, 4]);
    expect(new Set(notes!.map(({ NoteType }) => NoteType))).toEqual(new Set(['1', '2', '3', '7']));
  });

  it('1003, 1006 and 1007 leave out what they lack', () => {
    // `toEqual` also fails on any further section, so this proves that the page holds nothing
    // else.
    expect(open(1003)).toEqual({ hotel: { id: 1003, name: 'Portakal Avlusu Otel' } });

    const premium = open(1006);
    expect(premium).toMatchObject({
      hotel: { isPremium: true, premiumMobileURL: expect.stringContaining('{Resolution}'), premiumLogo: undefined },
      sliders: { length: 7 },
      calculateHotelPrice: { rooms: { length: 1 } },
      bankCampaign: { length: 1 },
    });
    expect(findRoute(premium.bankCampaign![0]!.link).type).toBe('HotelRegion');

    const { hotel, campaigns, component } = open(1007);
    const events = component!.componentData!.Activity!;
    expect([hotel!.showScore, campaigns, events.length]).toEqual([false, undefined, 5]);
    // An event counts as faulty if it has a time or asks to be shown in the app; none may be left.
    expect(events.filter((event) => event.start_at || event.end_at || event.show_on_app === 'y')).toEqual([]);
  });

  it('2001 sells its room alone or with flights and transfers', () => {
    // Opened by booking number as text here and by web number below; both must reach the same
    // hotel.
    const alone = open('2001');
    const { hotel, cyprusAlert, calculateHotelPrice } = open(52001, { isPackage: true, departureAirport: 'ISTALL' });
    const { rooms, availableDepartureFlights: flights = [], ...transport } = calculateHotelPrice!;

    // Without `isPackage` the transport keys are absent altogether, not merely empty.
    expect(Object.keys(alone.calculateHotelPrice!)).toEqual(['rooms']);
    expect([hotel!.hotelType, cyprusAlert, rooms![0]!.prices![0]!.price]).toEqual([1, alone.cyprusAlert, 20_000]);
    // In a package the card discount applies to the whole sum: 24,000 × 0.95 = 22,800, not 5
    // percent off the room alone.
    expect(rooms![0]!.prices![0]!.cards).toContainEqual({ type: 'worlddiscount', text: String(24_000 * 0.95) });
    expect(flights).toHaveLength(6);
    expect(flights.filter(({ className }) => className === 'BUSINESS')).toHaveLength(2);
    expect(flights.filter(({ legs }) => legs!.length === 2)).toHaveLength(1);
    expect(flights.filter(({ totalPrice }) => totalPrice === 2500)).toHaveLength(1);
    expect(transport).toMatchObject({
      departureFlight: { totalPrice: 1500, departureAirport: 'IST', arrivalAirport: 'ECN' },
      returnFlight: { totalPrice: 1500, departureAirport: 'ECN', arrivalAirport: 'IST' },
      departureTransfer: { totalPrice: 500, departure: 'Ercan Havalimanı', arrival: hotel!.name },
      returnTransfer: { totalPrice: 500, departure: hotel!.name, arrival: 'Ercan Havalimanı' },
    });
    expect(transport.availableDepartureTransfers!.map(({ type }) => !!type)).toEqual([false, true, true]);
  });

  it('a hotel that isn’t sold, closed or for adults has no rooms, and an unknown one is refused', () => {
    // No rooms is an ordinary answer for a hotel that exists; only an unknown id or a stay of no
    // nights throws.
    expect(roomsOf(open(1002))).toEqual([]);
    expect(roomsOf(open(1106, { childAges: [7] }))).toEqual([]);
    expect(roomsOf(open(1106, { checkInDate: '2031-01-01', checkOutDate: '2031-01-03' }))).toEqual([]);
    expect(() => open(7)).toThrow(Refusal);
    expect(() => open(1001, { checkOutDate: '2030-07-01' })).toThrow(Refusal);
    expect(() => roomAvailability({ ...july, hotelId: 7 })).toThrow(Refusal);
  });
});

it('the calendar without guests counts rooms, and knows the days by either writing', () => {
  const month = { hotelId: 1001, checkInDate: '2030/07/01', checkOutDate: '2030/07/25' };
  // Without guests the answer is an object with `data`, not the array of days that the tests above
  // receive.
  const days = ['501', '502', '503', '999'].map((roomTypeId) => roomAvailability({ ...month, roomTypeId }));

  expect(days).toMatchObject([{ data: { length: 25 } }, {}, {}, {}]);
  // An unknown room type, 999, isn't refused: it looks just like the closed 503. Dates come back
  // with dashes though they were sent with slashes.
  expect(days.map((answer) => 'data' in answer && answer.data![0])).toEqual([
    { date: '2030-07-01T00:00:00', availQuota: 4, stopStatus: '' },
    { date: '2030-07-01T00:00:00', availQuota: 0, stopStatus: 'Q' },
    { date: '2030-07-01T00:00:00', availQuota: 0, stopStatus: 'S' },
    { date: '2030-07-01T00:00:00', availQuota: 0, stopStatus: 'S' },
  ]);
});
