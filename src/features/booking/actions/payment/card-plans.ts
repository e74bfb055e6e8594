import { createLatest } from '@/core/helpers/latest';
import type { PaymentType } from '@/core/records/payment-calls';
import type { ReservationBankCard } from '@/core/records/reservation';
import { Failure } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import {
  removeReservationBankCard,
  selectBooking,
  selectReservationBankCard,
  selectReservationPaymentTrigger,
  selectReservationPayWithCard,
  selectReservationSelectedPaymentOption,
  selectReservationWholePrice,
  setReservationInstallmentId,
  setReservationPaymentTrigger,
  setReservationPayWithCardPaymentType,
  setReservationPriceSummary,
  setReservationSelectedInstallmentInfo,
  setReservationWholePrice,
} from '@/core/store/reservation';

import type { InstallmentOption } from '../../logic/payment/installment-option';
import { wholePriceTerms } from '../../logic/payment/payment-choice';
import { priceInOne, priceWithPlan } from '../../logic/payment/plan-price';
import { askAboutBooking } from '../change-booking';
import { expectPrice, isPriceCurrent, learnPrice, priceVersion, storePrice } from '../price';

import { getPayment, isPaying } from './payment';
import { PaymentService } from './payment-service';

type PlanId = InstallmentOption['id'];

interface Plans {
  /** The first six digits of the card; "" before any is typed. */
  bin: string;
  rows: InstallmentOption[];
  chosenId?: PlanId;
  isLoading: boolean;
}

const read = <Value>(select: (state: ReturnType<typeof store.getState>) => Value) => select(store.getState());
const paymentType = () => read(selectReservationPayWithCard).paymentType;

/** The same plan in a newer list, which may give it another id; otherwise the first one. */
function findAgain(rows: InstallmentOption[], plan?: InstallmentOption) {
  const alike = rows.filter(({ installment }) => installment === plan?.installment);
  return alike.find(({ id }) => id === plan?.id) ?? alike[0] ?? rows[0];
}

const bookingCall = () => ({ bookingId: read(selectBooking).bookingId });

/**
 * Plans that a card's bank offers for the open booking, and the choice among them, from the moment the card form opens
 * until it closes. They follow the card, the part to be paid, and whatever else changes the price.
 */
export function createCardPlans() {
  const { dispatch } = store;
  const newest = createLatest();
  const listeners = new Set<() => void>();
  let plans: Plans = { bin: '', rows: [], isLoading: true };

  const findPlan = (id?: PlanId) => plans.rows.find((row) => row.id === id);

  function change(part: Partial<Plans>) {
    plans = { ...plans, ...part };
    listeners.forEach((notify) => notify());
  }

  function choose(row?: InstallmentOption) {
    change({ chosenId: row?.id });
    dispatch(setReservationInstallmentId(row?.id ?? null));
    dispatch(
      setReservationSelectedInstallmentInfo(
        row ? { cardName: row.cardName, bankName: row.bankName, installmentAmount: row.installmentPrice } : null,
      ),
    );
  }

  function show(rows: InstallmentOption[], row?: InstallmentOption) {
    change({ rows, isLoading: false });
    choose(row);
  }

  /** Loads the plans. `kept` stays chosen if it is still offered; otherwise the first one is. */
  async function load(kept?: InstallmentOption) {
    const { signal, isLatest } = newest.start();
    const { bin } = plans;
    // With one to five digits the bank isn't known yet.
    if (bin.length % 6) return show([]);

    change({ isLoading: true });
    const keepPrice = expectPrice();
    const booking = bookingCall();
    const kind = { optionCode: 'creditcard', actionCode: paymentType() } as const;
    try {
      const { installmentOptions: rows, priceSummary } = await PaymentService.getInstallmentOptions(
        { ...booking, ...kind, bin },
        signal,
      );
      const row = findAgain(rows, kept);
      const ownPrice = row && priceSummary ? priceWithPlan(priceSummary, row, kind.actionCode) : priceSummary;
      const terms = { ...kind, installmentId: row?.id ?? '' };
      const price = row && !ownPrice ? await PaymentAPI.getPriceSummary({ ...booking, ...terms }, signal) : ownPrice;
      if (!isLatest()) return;
      if (priceSummary) dispatch(setReservationWholePrice(priceInOne(priceSummary)));
      show(rows, row);
      keepPrice(price, terms);
    } catch (failure) {
      if (!isLatest()) return;
      show([]);
      showErrorMessage(failure);
    }
  }

  /** Adds the chosen plan, which the payment waits for once it has the card. */
  function answerTrigger(card: ReservationBankCard) {
    const { bin, rows, chosenId, isLoading } = plans;
    if (!isLoading && chosenId !== undefined && bin && card.cardNumber.startsWith(bin)) {
      return void dispatch(setReservationInstallmentId(chosenId));
    }
    dispatch(removeReservationBankCard());
    dispatch(setReservationPaymentTrigger(false));
    showErrorMessage(new Failure('app', 'Lütfen taksit seçin.'));
    if (!isLoading && !rows.length) void load();
  }

  /**
   * With another method the whole price counts again, but after a payment the one that was paid. What the list of plans
   * told may be that of the card's first plan, or at another rate, so the agency is asked.
   */
  async function showWholePrice() {
    dispatch(setReservationPayWithCardPaymentType('total'));
    if (!bookingCall().bookingId || getPayment().phase === 'done') return;
    dispatch(setReservationPriceSummary(read(selectReservationWholePrice)));
    await learnPrice(wholePriceTerms).catch(() => {});
  }

  function open() {
    const changesPrice = () => [paymentType(), priceVersion()];
    let before = changesPrice();
    let answered: ReservationBankCard | null = null;
    const stopFollowing = store.subscribe(() => {
      const card = read(selectReservationPaymentTrigger) ? read(selectReservationBankCard) : null;
      const isNew = card !== answered;
      answered = card;
      if (card && isNew) answerTrigger(card);

      // Plans are no longer needed once the step is left.
      if (read(selectReservationSelectedPaymentOption)?.paymentOption !== 'creditcard') return;
      const now = changesPrice();
      const [isOtherPart, isOtherPrice] = now.map((value, index) => value !== before[index]);
      before = now;
      if (isOtherPart) void load();
      else if (isOtherPrice) void load(findPlan(plans.chosenId));
    });
    void load();
    return () => {
      stopFollowing();
      newest.cancel();
      void showWholePrice();
    };
  }

  return {
    /** Starts to load plans and to follow changes. Returns how to stop. */
    open,
    read: () => plans,
    subscribe(notify: () => void) {
      listeners.add(notify);
      return () => void listeners.delete(notify);
    },

    setBin(bin: string) {
      if (bin === plans.bin) return;
      change({ bin });
      void load();
    },

    async choosePlan(id: PlanId) {
      const row = findPlan(id);
      const before = findPlan(plans.chosenId);
      if (!row || row === before || isPaying()) return;
      choose(row);
      // With the price, those of the plans are in question, too; or they are on their way.
      if (plans.isLoading || !isPriceCurrent()) return load(row);
      const actionCode = paymentType();
      const price = priceWithPlan(read(selectReservationWholePrice), row, actionCode);
      if (price) return storePrice(price);
      const terms = { optionCode: 'creditcard', actionCode, installmentId: id } as const;
      const isPriced = await askAboutBooking(async (booking) => ({
        priceSummary: await PaymentAPI.getPriceSummary({ ...booking, ...terms }),
      }));
      if (!isPriced && plans.chosenId === id) choose(before);
    },

    /** Also clears the chosen plan. */
    setPaymentType(type: PaymentType) {
      if (isPaying()) return;
      choose();
      dispatch(setReservationPayWithCardPaymentType(type));
    },
  };
}
