import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { guestsText, hasPassed } from '@/core/helpers/stay';
import { anyPeriod } from '@/core/helpers/tour-period';
import type { CustomerCounts, SelectedSorting } from '@/core/records/hotel-search';
import type {
  LegChoices,
  TourDateTime,
  TourDetail,
  TourDetailPeriod,
  TourListData,
  TourSearchTerm,
} from '@/core/records/tour';

import { refreshStayDates } from './hotel';

/**
 * Search and open page of tours. Edited in `…Temp` copies like a hotel search, but a tour's page and list treat the
 * copies differently.
 */
interface TourState {
  searchTerm: TourSearchTerm;
  searchTermTemp: TourSearchTerm | null;
  dateTime: TourDateTime;
  dateTimeTemp: TourDateTime | null;
  customers: CustomerCounts;
  customersTemp: CustomerCounts | null;
  tourListData: TourListData | null;
  tourDetail: TourDetail;
  /** Hotels chosen for the open tour. */
  selectedHotels: LegChoices;
  selectedPrices: LegChoices;
  tourDetailTrigger: boolean;
}

type Root = { tour: TourState };

const noTerm: TourSearchTerm = {
  id: '',
  image: '',
  caption: '',
  label: '',
  subLabel: '',
  type: '',
  params: {},
  parent: '',
  url: '',
};

const noCopies = { searchTermTemp: null, dateTimeTemp: null, customersTemp: null };

const noPage = { tourDetail: {}, tourDetailTrigger: false, selectedHotels: [], selectedPrices: [] };

const initialState: TourState = {
  searchTerm: noTerm,
  dateTime: anyPeriod,
  customers: { adults: 2, children: 0, childAges: [], customersText: guestsText(2, 0) },
  ...noCopies,
  tourListData: null,
  ...noPage,
};

/** Does nothing before the first search. */
function changeList(state: TourState, change: TourListData) {
  if (state.tourListData) Object.assign(state.tourListData, change);
}

const isOver = (day = '') => hasPassed(Date.parse(day));

/** Any period in place of a month that is over, and no departure that has left. */
function withoutPast(period: TourDateTime): TourDateTime {
  if (isOver(period.endDay)) return anyPeriod;
  const hasLeft = isOver(period.selectedTourDetailPeriod?.firstDay);
  return hasLeft ? { ...period, selectedTourDetailPeriod: null } : period;
}

type DetailCriteria = Pick<TourState, 'dateTime' | 'customers' | 'selectedHotels'>;

export const tourSlice = createSlice({
  name: 'tour',
  initialState,
  reducers: {
    setTourSearchTerm(state, { payload }: PayloadAction<TourSearchTerm>) {
      state.searchTerm = payload;
      state.searchTermTemp = null;
    },
    removeTourSearchTerm(state) {
      state.searchTerm = noTerm;
    },
    setTourSearchTermTemp(state, { payload }: PayloadAction<TourSearchTerm>) {
      state.searchTermTemp = payload;
    },
    removeTourSearchTermTemp(state) {
      state.searchTermTemp = null;
    },
    setTourDateTime(state, { payload }: PayloadAction<TourDateTime>) {
      state.dateTime = payload;
      state.dateTimeTemp = null;
    },
    setTourDateTimeTemp(state, { payload }: PayloadAction<TourDateTime>) {
      state.dateTimeTemp = payload;
    },
    setSelectedTourDetailPeriod(state, { payload }: PayloadAction<TourDetailPeriod>) {
      state.dateTime.selectedTourDetailPeriod = payload;
    },
    removeSelectedTourDetailPeriod(state) {
      state.dateTime.selectedTourDetailPeriod = null;
    },
    setTourCustomers(state, { payload }: PayloadAction<CustomerCounts>) {
      state.customers = payload;
      state.customersTemp = null;
    },
    setTourCustomersTemp(state, { payload }: PayloadAction<CustomerCounts>) {
      state.customersTemp = payload;
    },
    /** A tour's page commits without the search term, so that it stays at its tour. */
    setTourSearchValuesFromTemp(state, { payload }: PayloadAction<{ forList: boolean }>) {
      if (payload.forList && state.searchTermTemp) {
        state.searchTerm = state.searchTermTemp;
        state.searchTermTemp = null;
      }
      state.dateTime = state.dateTimeTemp ?? state.dateTime;
      state.dateTimeTemp = null;
      state.customers = state.customersTemp ?? state.customers;
      state.customersTemp = null;
    },

    setTourListData(state, { payload }: PayloadAction<TourListData>) {
      state.tourListData = payload;
    },
    removeTourListData(state) {
      state.tourListData = null;
      Object.assign(state, noCopies);
    },
    setTourListCurrentPage(state, { payload }: PayloadAction<number>) {
      changeList(state, { currentPage: payload, searchTrigger: true });
    },
    setTourSelectedSorting(state, { payload }: PayloadAction<SelectedSorting | null>) {
      changeList(state, { selectedSorting: payload, currentPage: 1, searchTrigger: true });
    },
    openTourSearchTrigger(state) {
      changeList(state, { searchTrigger: true });
    },
    closeTourSearchTrigger(state) {
      changeList(state, { searchTrigger: false });
    },

    setTourDetail(state, { payload }: PayloadAction<TourDetail>) {
      state.tourDetail = payload;
      state.tourDetailTrigger = false;
    },
    removeTourDetailData(state) {
      state.dateTime.selectedTourDetailPeriod = null;
      Object.assign(state, noCopies, noPage);
    },
    setTourDetailTrigger(state, { payload }: PayloadAction<boolean>) {
      state.tourDetailTrigger = payload;
    },
    setSelectedHotels(state, { payload }: PayloadAction<LegChoices>) {
      state.selectedHotels = payload;
    },
    setSelectedPrices(state, { payload }: PayloadAction<LegChoices>) {
      state.selectedPrices = payload;
    },
    /** Takes the place of whatever else was picked. */
    setTourDetailSearchParams(state, { payload }: PayloadAction<DetailCriteria>) {
      const { dateTime, customers, selectedHotels } = payload;
      Object.assign(state, noCopies, { dateTime, customers, selectedHotels, tourDetailTrigger: true });
    },
    setSelectedHotelPrice(state, { payload }: PayloadAction<DetailCriteria & { selectedPrices: LegChoices }>) {
      Object.assign(state, payload, { tourDetailTrigger: true });
    },
  },
  extraReducers: (builder) =>
    builder.addCase(refreshStayDates, (state) => {
      const { dateTime, dateTimeTemp, tourDetail } = state;
      state.dateTimeTemp = dateTimeTemp && withoutPast(dateTimeTemp);
      state.dateTime = withoutPast(dateTime);
      if (state.dateTime !== dateTime) changeList(state, { currentPage: 1, searchTrigger: true });
      // Without its data, the page loads again.
      if (isOver(tourDetail.dateBegin)) state.tourDetail = noPage.tourDetail;
    }),
});

export const {
  setTourSearchTerm,
  removeTourSearchTerm,
  setTourSearchTermTemp,
  removeTourSearchTermTemp,
  setTourDateTime,
  setTourDateTimeTemp,
  setSelectedTourDetailPeriod,
  removeSelectedTourDetailPeriod,
  setTourCustomers,
  setTourCustomersTemp,
  setTourSearchValuesFromTemp,
  setTourListData,
  removeTourListData,
  setTourListCurrentPage,
  setTourSelectedSorting,
  openTourSearchTrigger,
  closeTourSearchTrigger,
  setTourDetail,
  removeTourDetailData,
  setTourDetailTrigger,
  setSelectedHotels,
  setSelectedPrices,
  setTourDetailSearchParams,
  setSelectedHotelPrice,
} = tourSlice.actions;

export const selectTour = (state: Root) => state.tour;
export const selectTourSearchTerm = (state: Root) => state.tour.searchTerm;
export const selectTourSearchTermTemp = (state: Root) => state.tour.searchTermTemp;
export const selectTourDateTime = (state: Root) => state.tour.dateTime;
export const selectTourDateTimeTemp = (state: Root) => state.tour.dateTimeTemp;
export const selectTourCustomers = (state: Root) => state.tour.customers;
export const selectTourCustomersTemp = (state: Root) => state.tour.customersTemp;
export const selectTourListData = (state: Root) => state.tour.tourListData;
export const selectTourDetail = (state: Root) => state.tour.tourDetail;
export const selectSelectedHotels = (state: Root) => state.tour.selectedHotels;
export const selectSelectedPrices = (state: Root) => state.tour.selectedPrices;
export const selectTourDetailTrigger = (state: Root) => state.tour.tourDetailTrigger;
