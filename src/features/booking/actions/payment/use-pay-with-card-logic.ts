/*
 * Connects the card form to its plans, which are kept in an object outside React state. The hook
 * creates that object, opens it while the form is shown and redraws when it changes; choices made
 * in the form go back through its methods.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';

import { navigate } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectBooking,
  selectReservationHotel,
  selectReservationPayWithCard,
  selectReservationPriceSummary,
  selectReservationTour,
  selectReservationType,
} from '@/core/store/reservation';

import { createCardPlans } from './card-plans';

/** Opens the plans of every bank for what is being booked. */
function goToInstallments() {
  // Read when pressed, so the list gets the current price. Only a hotel passes on a contract type.
  const state = store.getState();
  const { currency = '', totalPrice = 0 } = selectReservationTour(state);
  const hotel = selectReservationHotel(state);
  const price =
    selectReservationType(state) === 'tour'
      ? { currency, price: totalPrice }
      : { currency: hotel.currency, price: hotel.amount, contractType: hotel.contractType };
  navigate('HotelModal', {
    screen: 'InstallmentList',
    params: { id: selectBooking(state).bookingId, type: 'basket', ...price },
  });
}

/** Plans and choices of the card method, while its form is open. */
export function usePayWithCardLogic() {
  // The function itself is passed, so React calls it for the first render only and the plans
  // survive later ones.
  const [plans] = useState(createCardPlans);
  // What open returns is handed to React as the cleanup.
  useEffect(() => plans.open(), [plans]);
  // React compares snapshots by identity, so read must return the same object until something
  // changes.
  const { bin, rows, chosenId, isLoading } = useSyncExternalStore(plans.subscribe, plans.read);
  const payWithCardState = useAppSelector(selectReservationPayWithCard);

  return {
    paymentType: payWithCardState.paymentType,
    payWithCardState,
    priceSummary: useAppSelector(selectReservationPriceSummary),
    cardBinNumber: bin,
    installmentOptions: rows,
    selectedInstallment: chosenId,
    loading: isLoading,
    setCardBinNumber: plans.setBin,
    setSelectedInstallment: plans.choosePlan,
    onChangePaymentType: plans.setPaymentType,
    goToInstallments,
  };
}
