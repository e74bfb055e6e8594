/*
 * Finds the bank behind a card number and the instalment plans on offer for it at a given price.
 * `useAnswer` holds one request and its result, and the hook uses it twice: for the lists of a
 * session and price, and for the check of the card's first digits. `pick` joins both results, from
 * rendered state for display or from awaited promises in `complete`. The two paths share their
 * requests, so what the form has loaded isn't fetched again for the payment.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { digitsOf } from '@/core/helpers/phone';
import { Failure } from '@/core/services/failures';
import { FlightPaymentAPI } from '@/core/services/flight-payment-api';
import { getSession } from '@/core/services/flight-session';
import { showErrorMessage } from '@/core/services/messages';

import { findBank, findPlans } from '../../logic/payment/card-plans';
import { useAuthSession } from '../session';

const BIN_LENGTH = 6;

export const paymentInfoFailed = () => new Failure('app', 'Ödeme bilgileri alınırken sorun oluştu.');

async function loadBanks(authId: string, price: number) {
  const [banks = [], plans = []] = await Promise.all([
    FlightPaymentAPI.fetchBankList(authId),
    FlightPaymentAPI.fetchBankInstallmentList(authId, price),
  ]);
  // Throwing makes `useAnswer` drop the question, so an empty list is asked for again instead of
  // being kept.
  if (!banks.length) throw new Error('An answer without banks');
  return { authId, price, banks, plans };
}

/**
 * The object keeps an empty group id from looking like a failure, since `useAnswer` takes a falsy
 * result for none.
 */
const checkCard = async (bin: string) => ({ groupId: await FlightPaymentAPI.checkBinNumber(bin) });

/** Keeps the answer to the newest question. A failed one can be asked again. */
function useAnswer<Question extends (string | number)[], Answer>(ask: (...question: Question) => Promise<Answer>) {
  const newest = useRef<{ question: string; asking: Promise<Answer> }>(undefined);
  const [answer, setAnswer] = useState<Answer>();
  const [isBusy, setIsBusy] = useState(false);

  return {
    answer,
    isBusy,
    load(...question: Question): Promise<Answer> {
      // The joined arguments are the key: session `a` at price 100 gives `a,100`. A repeated
      // question gets the same promise, pending or fulfilled.
      if (newest.current?.question === question.join()) return newest.current.asking;
      const own = { question: question.join(), asking: ask(...question) };
      newest.current = own;
      setAnswer(undefined);
      setIsBusy(true);
      const end = (next?: Answer) => {
        // An answer that was overtaken by a newer question, or forgotten meanwhile, must not touch
        // the state.
        if (newest.current !== own) return;
        if (!next) newest.current = undefined;
        setAnswer(next);
        setIsBusy(false);
      };
      // This handles a failure for the state only. The caller gets the original promise and has to
      // catch its rejection too.
      own.asking.then(end, () => end());
      return own.asking;
    },
    forget() {
      newest.current = undefined;
      setAnswer(undefined);
      setIsBusy(false);
    },
  };
}

/** Bank and plans for the card in the form, at the current price. */
export function useCardOffer(price: number | null) {
  const { authId } = useAuthSession();
  const lists = useAnswer(loadBanks);
  const card = useAnswer(checkCard);
  const [chosenId, setChosenId] = useState<string>();

  const loadLists = useEffectEvent(() => {
    if (!authId || price === null) return;
    // The held session may have ended, and is replaced then.
    getSession()
      .then((session) => lists.load(session, price))
      .catch(() => showErrorMessage(paymentInfoFailed()));
  });
  useEffect(() => loadLists(), [authId, price]);

  const pick = (banks?: typeof lists.answer, checked?: typeof card.answer) => {
    const bank = banks && checked && findBank(banks.banks, checked.groupId);
    const plans = findPlans(banks?.plans ?? [], bank);
    // A chosen plan that isn't on offer for this bank or price gives way to the first one; without
    // plans, `plan` is undefined.
    return { bank, plans, plan: plans.find(({ BankInstallmentId }) => BankInstallmentId === chosenId) ?? plans[0] };
  };

  // After the price goes from 100 to 120, the lists for 100 are hidden at once, before the effect
  // has loaded new ones.
  const isOfNow = lists.answer?.authId === authId && lists.answer.price === price;
  return {
    ...pick(isOfNow ? lists.answer : undefined, card.answer),
    isChecking: card.isBusy,
    choosePlan: setChosenId,
    typeNumber(cardNumber: string) {
      const bin = digitsOf(cardNumber).slice(0, BIN_LENGTH);
      // With fewer than six digits the old bank must go. From the seventh digit on, the first six
      // stay the same and no new request is made.
      if (bin.length < BIN_LENGTH) card.forget();
      else card.load(bin).catch(() => {});
    },
    /** The same once all is loaded. Failed requests are repeated. */
    async complete(session: string, total: number, cardNumber: string) {
      const bin = digitsOf(cardNumber).slice(0, BIN_LENGTH);
      const { bank, plan } = pick(...(await Promise.all([lists.load(session, total), card.load(bin)])));
      return { bank, plan };
    },
  };
}
