import type { CardForm } from '@/components/card/card-form';
import { store } from '@/core/store';
import { selectAuthId } from '@/core/store/auth';
import { selectSearchId, selectTotalFlightPrice } from '@/core/store/flight';

import { getChosenTrip, getFlightIds } from '../../logic/choice';
import { getPlanPrice } from '../../logic/payment/card-plans';
import type { Prepared } from '../../logic/payment/flight-payment';
import { convertPassengerDataToPassengerDetails, type PassengerFormData } from '../../logic/payment/passenger-form';
import { getPaymentAddress, isPaymentSecure, maskCard } from '../../logic/payment/payment-address';
import { loadFares } from '../fares';

import { paymentInfoFailed, type useCardOffer } from './use-card-offer';

/** Age up to which a price is paid. */
const FRESH_MS = 60_000;

interface Payer {
  /** Flights shown on the screen. */
  trip: string;
  card: CardForm;
  passengers: PassengerFormData[];
  findOffer: ReturnType<typeof useCardOffer>['complete'];
}

/** Makes sure that session, price and the card's bank are up to date, and describes what is about to be bought. */
export async function preparePayment({ trip, card, passengers, findOffer }: Payer): Promise<Prepared> {
  const fares = await loadFares(FRESH_MS);
  const state = store.getState();
  const authId = selectAuthId(state);
  const total = selectTotalFlightPrice(state);
  const chosen = getChosenTrip(state.flight);
  if (!fares || !authId || total === null || chosen?.name !== trip || !isPaymentSecure()) throw paymentInfoFailed();

  const { bank, plan } = await findOffer(authId, total, card.cardNumber).catch(() =>
    Promise.reject(paymentInfoFailed()),
  );
  if (!bank?.BankId) throw paymentInfoFailed();
  const { FareList, ProcessId, IsCIP } = fares;
  return {
    price: plan ? getPlanPrice(plan) : total,
    address: getPaymentAddress({
      card,
      bankId: bank.BankId,
      planId: plan?.BankInstallmentId,
      processId: String(ProcessId),
      authId,
    }),
    order: {
      trip,
      fares: FareList,
      payment: {
        cardHolder: card.cardHolder,
        cardNumber: maskCard(card.cardNumber),
        instalmentCount: plan?.InstallmentCount ?? 1,
      },
      request: {
        AuthId: authId,
        SearchId: selectSearchId(state),
        ProcessId,
        // The platform's own null counts as missing here, and has to go back.
        IsCIP: IsCIP ?? null,
        Passengers: convertPassengerDataToPassengerDetails(passengers),
        FlightIdList: getFlightIds(chosen),
        BankProcessId: '',
      },
    },
  };
}
