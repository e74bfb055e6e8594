import { warnOfChanges, callForUpdate } from '@/components/product-page/update-call';
import { navigate, navigationRef } from '@/core/navigation/reference';
import type { TourFacility, TourSeason } from '@/core/records/tour';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import { clearReservationState } from '@/core/store/reservation';
import {
  selectTour,
  setSelectedHotels,
  setSelectedPrices,
  setTourDetailSearchParams,
  setTourListCurrentPage,
  setTourSearchValuesFromTemp,
} from '@/core/store/tour';

import { guestsOf, periodOf, type RoomKind } from '../logic/room-kinds';
import { chooseHotel, isPriced, pricesShown } from '../logic/tour-choice';

const readTour = () => selectTour(store.getState());

const choiceOf = ({ selectedHotels: hotels, selectedPrices: prices }: ReturnType<typeof readTour>) => ({
  hotels,
  prices,
});

/** Makes the list below show its rows for the same period and guests. */
const searchAgain = () => store.dispatch(setTourListCurrentPage(1));

/** Applies the changes above the button "Güncelle". */
export function commitTourChanges() {
  const { dateTimeTemp, customersTemp } = readTour();
  store.dispatch(setTourSearchValuesFromTemp({ forList: false }));
  if (dateTimeTemp || customersTemp) searchAgain();
}

export function chooseLegHotel(leg: number, { facilityId = '' }: TourFacility) {
  const tour = readTour();
  const { hotels, prices } = chooseHotel(choiceOf(tour), { leg, facilityId }, tour.tourDetail, tour.dateTime);
  store.dispatch(setSelectedHotels(hotels));
  store.dispatch(setSelectedPrices(prices));
}

/**
 * Loads the page for the departure and the guests of a price, with its hotel. Answers how many hotels lie above the
 * chosen one of the first leg.
 */
export function choosePrice(leg: number, { facilityId = '' }: TourFacility, kind: RoomKind, row: TourSeason) {
  const { tourDetail, customers, selectedHotels } = readTour();
  const hotels = selectedHotels.map((hotel, index) => (index === leg ? facilityId : hotel));
  store.dispatch(
    setTourDetailSearchParams({
      dateTime: periodOf(row),
      customers: guestsOf(kind, customers),
      selectedHotels: hotels,
    }),
  );
  searchAgain();
  const first = tourDetail.accommodations?.[0]?.facilities ?? [];
  return Math.max(
    0,
    first.findIndex((hotel) => hotel.facilityId === hotels[0]),
  );
}

/** Takes the chosen hotels to checkout, unless the page shows other dates or guests than they are priced for. */
export function startTourBooking() {
  // A double press opens it once.
  if (navigationRef.getCurrentRoute()?.name === 'CheckoutCustomer') return;
  const tour = readTour();
  if (tour.dateTimeTemp || tour.customersTemp) return warnOfChanges();
  const { tourDetail, dateTime } = tour;
  let choice = choiceOf(tour);
  // The page may have opened with prices for other days than it shows.
  if (!isPriced(tourDetail, choice) && !dateTime.selectedTourDetailPeriod)
    choice = { ...choice, prices: pricesShown(tourDetail, choice.hotels) };
  if (!isPriced(tourDetail, choice))
    return void store.dispatch(
      showAlert({ type: 'warning', msg: 'Lütfen bir tarih seçiniz.', onPress: callForUpdate }),
    );
  store.dispatch(setSelectedPrices(choice.prices));
  store.dispatch(clearReservationState());
  navigate('HotelStack', {
    screen: 'CheckoutCustomer',
    params: { type: 'tour', hotelId: '', roomId: '', priceId: '' },
  });
}
