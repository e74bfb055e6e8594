import { buildStay } from '@/core/helpers/stay';
import type { HotelListData, HotelSearchTerm, MapRegion } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { setLogin, setLogout } from '@/core/store/account';

import { HotelSearchService } from './hotel-search-service';

const box: MapRegion = { latitudeTop: 1, latitudeBottom: 2, longitudeLeft: 3, longitudeRight: 4 };
const ownBox: MapRegion = { latitudeTop: 5, latitudeBottom: 6, longitudeLeft: 7, longitudeRight: 8 };

const criteria = {
  searchTerm: { name: 'Antalya', url: 'antalya-otelleri' },
  accommodationDate: buildStay('2030-07-01', '2030-07-06', 'slice'),
  customers: { adults: 2, children: 1, childAges: [5], customersText: '' },
  hotelListData: null,
};

const plain = {
  isPackage: false,
  url: 'antalya-otelleri',
  pageNumber: 1,
  rowsPerPage: 20,
  checkInDate: '2030-07-01',
  checkOutDate: '2030-07-06',
  adultCount: 2,
  childAges: [5],
  filtersRequired: true,
  memberId: null,
};

type Case = [string, { term?: HotelSearchTerm; list?: HotelListData; box?: MapRegion }, object];

test.each<Case>([
  ['a first search', {}, {}],
  ['a kind of page', { term: { type: 'HotelArea', webId: 9 } }, { dynamic: { pageType: 'HotelArea', webId: 9 } }],
  [
    'a package',
    {
      term: { departureAirport: { code: 'ISTALL', name: '', cityName: '', countryName: '' } },
      list: { searchType: 'package' },
    },
    { isPackage: true, departureAirport: 'ISTALL' },
  ],
  [
    'the list as it was left',
    {
      list: {
        currentPage: 3,
        selectedFilters: [{ id: 1, name: 'Spa' }],
        selectedPrice: { min: 0, max: 9 },
        selectedScore: null,
        selectedSorting: { sortOrder: 'Asc', sortColumn: 'Price' },
      },
    },
    {
      pageNumber: 3,
      selectedFilters: [{ id: 1, name: 'Spa' }],
      selectedPrice: { min: 0, max: 9 },
      selectedSorting: { sortOrder: 'Asc', sortColumn: 'Price' },
    },
  ],
  ['a list without choices', { list: { currentPage: 0, selectedFilters: [] } }, {}],
  ['a part of the map', { box }, box],
  ["the destination's own part of the map", { box, term: { mapRegion: ownBox } }, ownBox],
])('the request for %s', (_, { term, list, box: given }, expected) => {
  const state = { ...criteria, searchTerm: { ...criteria.searchTerm, ...term }, hotelListData: list ?? null };
  expect(new HotelSearchService(state, given).getHotelSearchParams()).toEqual({ ...plain, ...expected });
});

test('a member is named with the search', () => {
  const { user } = store.getState().account;
  store.dispatch(setLogin({ user: { ...user, memberId: 57 }, token: '', userFavs: [] }));
  const search = new HotelSearchService(criteria);
  store.dispatch(setLogout());
  expect(search.getHotelSearchParams().memberId).toBe(57);
});

test('tells the first thing that is missing', () => {
  const menu = [{ url: 'x' }];
  const noDates = { ...criteria, accommodationDate: { ...criteria.accommodationDate, dateText: '' } };
  const nobody = { ...criteria, customers: { ...criteria.customers, adults: 0 } };
  const check = (state: typeof criteria, hotelMenu = menu) =>
    new HotelSearchService(state).getValidationSearchText(hotelMenu);

  expect(check(criteria)).toBeUndefined();
  expect(check({ ...noDates, searchTerm: { name: '', url: '' } })).toBe(
    'Lütfen otel, şehir, bölge veya tema adı giriniz',
  );
  expect(
    check({ ...criteria, searchTerm: { name: '', url: '' } }, [{ url: 'x', isDefault: true } as never]),
  ).toBeUndefined();
  expect(check(noDates)).toBe('Lütfen bir tarih seçiniz.');
  expect(check(nobody)).toBe('En az bir yetişkin seçmelisiniz.');
});
