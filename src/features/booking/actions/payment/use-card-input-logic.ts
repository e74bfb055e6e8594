import { useEffect, useEffectEvent, useState } from 'react';

import { useForm } from '@/components/fields/use-form';
import { getMonths, getYears } from '@/components/fields/validation';
import { digitsOf } from '@/core/helpers/phone';
import { Failure } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import {
  selectReservationPaymentTrigger,
  setReservationBankCard,
  setReservationPaymentTrigger,
} from '@/core/store/reservation';

import { emptyCard, findCardErrors, toBankCard } from '../../logic/payment/card-form';

type SetBin = (bin: string) => void;

const PAUSE_MS = 500;
const BIN_LENGTH = 6;

/** Tells the first six digits once the typing pauses, or at once when the number is whole. */
function createBinWatch(tell: SetBin) {
  let digits = '';
  let pause: ReturnType<typeof setTimeout> | undefined;
  const tellNow = () => tell(digits.slice(0, BIN_LENGTH));
  return {
    type(cardNumber: string) {
      digits = digitsOf(cardNumber);
      // A number that is being typed, or mended, keeps what was found for it.
      if (digits && digits.length < BIN_LENGTH) return;
      clearTimeout(pause);
      if (digits.length === 16) tellNow();
      else pause = setTimeout(tellNow, PAUSE_MS);
    },
    stop: () => clearTimeout(pause),
  };
}

/** The card form. What is typed leaves it only when the payment asks for the card. */
export function useCardInputLogic({ setCardBinNumber }: { setCardBinNumber: SetBin }) {
  const form = useForm(emptyCard, findCardErrors);
  const [lists] = useState(() => ({ months: getMonths(), years: getYears() }));
  const [binWatch] = useState(() => createBinWatch(setCardBinNumber));
  useEffect(() => binWatch.stop, [binWatch]);

  const handOver = useEffectEvent(() =>
    form.check(
      () => store.dispatch(setReservationBankCard(toBankCard(form.values))),
      () => {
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
      wasUp = isUp;
      if (isRaised) handOver();
    });
  }, []);

  return { form, ...lists, onNumberChange: binWatch.type };
}
