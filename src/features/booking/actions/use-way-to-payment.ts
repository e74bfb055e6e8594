import { useNavigation } from '@react-navigation/native';

import { pause } from '@/core/helpers/pause';
import { navigate } from '@/core/navigation/reference';
import { ReservationAPI } from '@/core/services/reservation-api';
import { usePressRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import {
  selectBooking,
  selectReservationCustomers,
  selectReservationTransport,
  selectReservationType,
  setReservationCountdownScreen,
  setReservationEmailPhone,
} from '@/core/store/reservation';

import { continueRequest } from '../logic/continue-request';
import { needsDocuments } from '../logic/guest-checks';

import { askAboutBooking } from './change-booking';

/** The loading overlay has to be gone before the next step opens. */
const OVERLAY_LEAVES_MS = 400;

/** Hands the guests to the agency and opens the payment step, unless the traveller has left meanwhile. */
export function useWayToPayment(roomId: string | number) {
  const navigation = useNavigation();
  const { send } = usePressRequest();

  async function handOver() {
    const { dispatch, getState } = store;
    const isAccepted = await askAboutBooking(() =>
      ReservationAPI.continueToPayment(
        continueRequest(
          selectBooking(getState()),
          selectReservationCustomers(getState()),
          needsDocuments(selectReservationType(getState()), selectReservationTransport(getState())),
        ),
      ),
    );
    if (!isAccepted) return void dispatch(setReservationEmailPhone({ email: '', phone: '' }));
    if (!navigation.isFocused()) return;
    dispatch(setReservationCountdownScreen('payment'));
    await pause(OVERLAY_LEAVES_MS);
    if (navigation.isFocused()) navigate('HotelStack', { screen: 'CheckoutPayment', params: { roomId } });
    else dispatch(setReservationCountdownScreen('customer'));
  }

  return () => send(handOver);
}
