/*
 * Checks that the tour summary takes its name from the reservation and not from the tour page's
 * own data, which may be gone by the time of the confirmation.
 */
import { screen } from '@testing-library/react-native';

import { store } from '@/core/store';
import { setReservationTour } from '@/core/store/reservation';
import { removeTourDetailData, setTourDetail } from '@/core/store/tour';
import { renderScreen, resetStore } from '@/testing/render-screen';

import { tourProduct } from '../../logic/reservation-product';

import { TourCheckoutInfo } from './tour-checkout-info';

test('a booked tour is named, whatever page is open by then', () => {
  resetStore();
  const tour = { headerId: 821, name: 'Büyük Karadeniz Turu' };
  store.dispatch(setTourDetail(tour));
  store.dispatch(setReservationTour(tourProduct(tour, [], [])));
  // Empties the page's data after the reservation was filled, so the name can't come from there
  // any more.
  store.dispatch(removeTourDetailData());
  renderScreen(() => <TourCheckoutInfo step={3} />);
  expect(screen.getByTestId('tour-checkout-name')).toHaveTextContent('Büyük Karadeniz Turu');
});
