import { CommonActions } from '@react-navigation/native';

import { navigationRef } from '@/core/navigation/reference';
import type { FlightTicket, TicketOrder } from '@/core/records/flight';
import { store } from '@/core/store';
import { setPaidFares, setPassengerData, setPaymentData, setTicketData } from '@/core/store/flight';

import { getChosenTrip } from '../../logic/choice';

const rootRoutes = () => navigationRef.getRootState()?.routes ?? [];

export const isCheckoutInFront = () => navigationRef.getCurrentRoute()?.name === 'FlightPayment';

/** Whether these flights are the ones that the traveller is about to buy. */
export const isInCheckout = ({ trip }: TicketOrder) =>
  getChosenTrip(store.getState().flight)?.name === trip &&
  rootRoutes().some(
    ({ name, state }) => name === 'FlightStack' && state?.routes.some((route) => route.name === 'FlightPayment'),
  );

/** Replaces the checkout and the list by the ticket, so that neither can be returned to. */
export function finishTicket({ request, fares, payment }: TicketOrder, tickets: FlightTicket[]) {
  const { dispatch } = store;
  dispatch(setTicketData(tickets));
  dispatch(setPassengerData(request.Passengers));
  dispatch(setPaymentData(payment));
  dispatch(setPaidFares({ FareList: fares, ProcessId: request.ProcessId, IsCIP: request.IsCIP }));

  const below = rootRoutes().filter(({ name }) => name !== 'FlightStack');
  const success = { name: 'FlightModal', params: { screen: 'FlightSuccessModal' } };
  const routes = [...below, success] as { name: string }[];
  navigationRef.dispatch(CommonActions.reset({ index: below.length, routes }));
}
