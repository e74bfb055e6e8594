/*
 * Holds the card form and waits for the payment trigger in the store. When the trigger goes up the
 * form is checked: a valid card is put into the store for the payment to use, while a faulty one
 * lowers the trigger and shows a message.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { emptyCard, findCardErrors } from '@/components/card/card-form';
import { useBinWatch } from '@/components/card/use-bin-watch';
import { useForm } from '@/components/fields/use-form';
import { getMonths, getYears } from '@/components/fields/validation';
import { Failure } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import {
  selectReservationPaymentTrigger,
  setReservationBankCard,
  setReservationPaymentTrigger,
} from '@/core/store/reservation';

import { toBankCard } from '../../logic/payment/bank-card';

/** State of the card form. Its values leave it only when the payment asks for the card. */
export function useCardInputLogic({ setCardBinNumber }: { setCardBinNumber: (bin: string) => void }) {
  const form = useForm(emptyCard, findCardErrors);
  const [lists] = useState(() => ({ months: getMonths(), years: getYears() }));
  const onNumberChange = useBinWatch(setCardBinNumber);

  // An effect event sees the values of the latest render, though the subscription below is made
  // only once.
  const handOver = useEffectEvent(() =>
    form.check(
      () => store.dispatch(setReservationBankCard(toBankCard(form.values))),
      () => {
        // Lowered so that the next press raises it again and is noticed.
        store.dispatch(setReservationPaymentTrigger(false));
        showErrorMessage(new Failure('app', 'Lütfen kart bilgilerinizi kontrol edin.'));
      },
    ),
  );
  useEffect(() => {
    let wasUp = false;
    return store.subscribe(() => {
      const isUp = selectReservationPaymentTrigger(store.getState());
      const isRaised = isUp && !wasUp;
      // Set before handOver, which dispatches and so runs this listener again. With the old value
      // the trigger would look newly raised each time, and the card would be handed over without
      // end.
      wasUp = isUp;
      if (isRaised) handOver();
    });
  }, []);

  return { form, ...lists, onNumberChange };
}
