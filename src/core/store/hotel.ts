import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { buildStay, getEarliestDay, getTripTime, guestsText, localDay } from '@/core/helpers/stay';
import type { AnalyticsListContext } from '@/core/records/analytics';
import type { AirportRecord } from '@/core/records/flight';
import type {
  HotelDetailData,
  SelectedTransport,
  TransportChoice,
  TransportLeg,
  TransportLegs,
} from '@/core/records/hotel-page';
import type {
  AccommodationDate,
  CustomerCounts,
  HotelListData,
  HotelSearchTerm,
  HotelSearchType,
  SelectedSorting,
} from '@/core/records/hotel-search';
import { settings } from '@/core/settings';

/**
 * A search already on display is edited in the `…Temp` copies, which are committed in one step; a fresh search
 * writes the committed parts at once.
 */
interface HotelState {
  searchTerm: HotelSearchTerm;
  searchTermTemp: HotelSearchTerm | null;
  accommodationDate: AccommodationDate;
  accommodationDateTemp: AccommodationDate | null;
  customers: CustomerCounts;
  customersTemp: CustomerCounts | null;
  hotelListData: HotelListData | null;
  hotelDetail: HotelDetailData;
  /** Departure airport for which the flights of `hotelDetail` were loaded. */
  pricedAirport?: string;
  selectedTransport: SelectedTransport;
  analyticsListId: string;
  analyticsLocationId: string;
  directNavigationInfo: AnalyticsListContext | null;
  /** Index of the hotel opened last, within its page of the list. */
  index: number;
  homepageListInfo: AnalyticsListContext | null;
  isSearchNavigation: boolean;
}

type Root = { hotel: HotelState };

function stayFromToday(nights: number): AccommodationDate {
  const today = new Date(getTripTime());
  const end = new Date(today.getFullYear(), today.getMonth(), today.getDate() + nights);
  return buildStay(localDay(today), localDay(end), 'slice');
}

const legNames: TransportLeg[] = ['departureFlight', 'returnFlight', 'departureTransfer', 'returnTransfer'];

function withTotal(legs: TransportLegs): SelectedTransport {
  return { ...legs, totalPrice: legNames.reduce((total, leg) => total + (legs[leg]?.price ?? 0), 0) };
}

const noTransport = withTotal({
  departureFlight: null,
  returnFlight: null,
  departureTransfer: null,
  returnTransfer: null,
});

const noCopies = { searchTermTemp: null, accommodationDateTemp: null, customersTemp: null };

const noFilters = { selectedFilters: [], selectedScore: null, selectedPrice: null };

const initialState: HotelState = {
  searchTerm: {},
  accommodationDate: stayFromToday(5),
  customers: { adults: 2, children: 0, childAges: [], customersText: guestsText(2, 0) },
  ...noCopies,
  hotelListData: null,
  hotelDetail: {},
  selectedTransport: noTransport,
  analyticsListId: 'search_list',
  analyticsLocationId: 'search',
  directNavigationInfo: null,
  index: 0,
  homepageListInfo: null,
  isSearchNavigation: false,
};

/** Does nothing before the first search. */
function changeList(state: HotelState, change: HotelListData) {
  if (state.hotelListData) Object.assign(state.hotelListData, change);
}

/** A list that is held then searches anew, for another destination without its filters. */
function commit(state: HotelState, change: Partial<HotelState>) {
  Object.assign(state, change);
  changeList(state, { currentPage: 1, searchTrigger: true, ...(change.searchTerm && noFilters) });
}

export const hotelSlice = createSlice({
  name: 'hotel',
  initialState,
  reducers: {
    setSearchTerm(state, { payload }: PayloadAction<HotelSearchTerm>) {
      commit(state, { searchTerm: payload, searchTermTemp: null });
    },
    removeSearchTerm(state) {
      state.searchTerm = {};
    },
    setSearchTermTemp(state, { payload }: PayloadAction<HotelSearchTerm>) {
      state.searchTermTemp = payload;
    },
    removeSearchTermTemp(state) {
      state.searchTermTemp = null;
    },
    setHotelAccommodationDate(state, { payload }: PayloadAction<AccommodationDate>) {
      commit(state, { accommodationDate: payload, accommodationDateTemp: null });
    },
    setHotelAccommodationDateTemp(state, { payload }: PayloadAction<AccommodationDate>) {
      state.accommodationDateTemp = payload;
    },
    /**
     * Lets stays that have passed begin today, since the app may run for days. An open list searches again. Tours follow.
     */
    refreshStayDates(state) {
      const earliest = getEarliestDay(new Date(getTripTime()), settings.CALENDAR_LATE_CHECKIN_LIMIT);
      const { accommodationDate: stay, accommodationDateTemp: newStay } = state;
      if (newStay && newStay.firstDay < earliest) state.accommodationDateTemp = stayFromToday(newStay.nights);
      if (stay.firstDay < earliest) commit(state, { accommodationDate: stayFromToday(stay.nights) });
    },
    setHotelCustomers(state, { payload }: PayloadAction<CustomerCounts>) {
      commit(state, { customers: payload, customersTemp: null });
    },
    setHotelCustomersTemp(state, { payload }: PayloadAction<CustomerCounts>) {
      state.customersTemp = payload;
    },
    removeSearchTempValues(state) {
      Object.assign(state, noCopies);
    },
    /** The hotel page commits without the search term, so that it stays at its hotel. */
    setSearchValuesFromTemp(state, { payload }: PayloadAction<{ forList: boolean }>) {
      const { searchTermTemp: searchTerm, accommodationDateTemp: accommodationDate, customersTemp: customers } = state;
      if (payload.forList && searchTerm) commit(state, { searchTerm, searchTermTemp: null });
      if (accommodationDate) commit(state, { accommodationDate, accommodationDateTemp: null });
      if (customers) commit(state, { customers, customersTemp: null });
    },

    setHotelListData(state, { payload }: PayloadAction<HotelListData>) {
      state.hotelListData = payload;
      Object.assign(state, noCopies);
    },
    removeHotelListData(state) {
      state.hotelListData = null;
      Object.assign(state, noCopies);
    },
    setHotelListCurrentPage(state, { payload }: PayloadAction<number>) {
      changeList(state, { currentPage: payload, searchTrigger: true });
    },
    setHotelListSearchType(state, { payload }: PayloadAction<HotelSearchType>) {
      if (state.hotelListData) changeList(state, { searchType: payload, searchTrigger: true, currentPage: 1 });
      else state.hotelListData = { searchType: payload };
    },
    setFilterState(
      state,
      { payload }: PayloadAction<Pick<HotelListData, 'selectedFilters' | 'selectedScore' | 'selectedPrice'>>,
    ) {
      changeList(state, { ...payload, searchTrigger: true, currentPage: 1 });
    },
    removeFilterState(state) {
      changeList(state, noFilters);
    },
    setSelectedSorting(state, { payload }: PayloadAction<SelectedSorting | null>) {
      changeList(state, { selectedSorting: payload, searchTrigger: true, currentPage: 1 });
    },
    openSearchTrigger(state) {
      changeList(state, { searchTrigger: true });
    },
    closeSearchTrigger(state) {
      changeList(state, { searchTrigger: false });
    },
    setHotelAirport(state, { payload }: PayloadAction<AirportRecord>) {
      state.searchTerm.departureAirport = payload;
    },

    setHotelDetailData(state, { payload }: PayloadAction<HotelDetailData>) {
      state.hotelDetail = payload;
    },
    setPricedAirport(state, { payload }: PayloadAction<string | undefined>) {
      state.pricedAirport = payload;
    },
    removeHotelDetail(state) {
      state.hotelDetail = {};
      state.selectedTransport = noTransport;
    },
    setAllSelectedTransport(state, { payload }: PayloadAction<TransportLegs>) {
      state.selectedTransport = withTotal(payload);
    },
    setSelectedTransport(state, { payload }: PayloadAction<{ type: TransportLeg; transport: TransportChoice | null }>) {
      state.selectedTransport = withTotal({ ...state.selectedTransport, [payload.type]: payload.transport });
    },
    removeSelectedTransport(state) {
      state.selectedTransport = noTransport;
    },

    setAnalyticsListId(state, { payload }: PayloadAction<string>) {
      state.analyticsListId = payload;
    },
    setAnalyticsLocationId(state, { payload }: PayloadAction<string>) {
      state.analyticsLocationId = payload;
    },
    setDirectNavigationInfo(state, { payload }: PayloadAction<AnalyticsListContext>) {
      state.directNavigationInfo = payload;
    },
    clearDirectNavigationInfo(state) {
      state.directNavigationInfo = null;
    },
    setHotelIndex(state, { payload }: PayloadAction<number>) {
      state.index = payload;
    },
    setHomepageListInfo(state, { payload }: PayloadAction<AnalyticsListContext>) {
      state.homepageListInfo = payload;
    },
    removeHomepageListInfo(state) {
      state.homepageListInfo = null;
    },
    setSearchNavigation(state, { payload }: PayloadAction<boolean>) {
      state.isSearchNavigation = payload;
    },
  },
});

export const {
  setSearchTerm,
  removeSearchTerm,
  setSearchTermTemp,
  removeSearchTermTemp,
  setHotelAccommodationDate,
  setHotelAccommodationDateTemp,
  refreshStayDates,
  setHotelCustomers,
  setHotelCustomersTemp,
  removeSearchTempValues,
  setSearchValuesFromTemp,
  setHotelListData,
  removeHotelListData,
  setHotelListCurrentPage,
  setHotelListSearchType,
  setFilterState,
  removeFilterState,
  setSelectedSorting,
  openSearchTrigger,
  closeSearchTrigger,
  setHotelAirport,
  setHotelDetailData,
  setPricedAirport,
  removeHotelDetail,
  setAllSelectedTransport,
  setSelectedTransport,
  removeSelectedTransport,
  setAnalyticsListId,
  setAnalyticsLocationId,
  setDirectNavigationInfo,
  clearDirectNavigationInfo,
  setHotelIndex,
  setHomepageListInfo,
  removeHomepageListInfo,
  setSearchNavigation,
} = hotelSlice.actions;

export const selectHotelState = (state: Root) => state.hotel;
export const selectSearchTerm = (state: Root) => state.hotel.searchTerm;
export const selectSearchTermTemp = (state: Root) => state.hotel.searchTermTemp;
export const selectHotelAccommodationDate = (state: Root) => state.hotel.accommodationDate;
export const selectHotelAccommodationDateTemp = (state: Root) => state.hotel.accommodationDateTemp;
export const selectHotelCustomers = (state: Root) => state.hotel.customers;
export const selectHotelCustomersTemp = (state: Root) => state.hotel.customersTemp;
export const selectHotelDetail = (state: Root) => state.hotel.hotelDetail;
export const selectHotelListData = (state: Root) => state.hotel.hotelListData;
export const selectSelectedTransport = (state: Root) => state.hotel.selectedTransport;
export const selectAnalyticsListId = (state: Root) => state.hotel.analyticsListId;
export const selectAnalyticsLocationId = (state: Root) => state.hotel.analyticsLocationId;
export const selectDirectNavigationInfo = (state: Root) => state.hotel.directNavigationInfo;
export const selectHotelIndex = (state: Root) => state.hotel.index;
export const selectHomepageListInfo = (state: Root) => state.hotel.homepageListInfo;
export const selectIsSearchNavigation = (state: Root) => state.hotel.isSearchNavigation;
