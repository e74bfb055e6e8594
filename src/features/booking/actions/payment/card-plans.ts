import { createLatest } from '@/core/helpers/latest';
import type { PaymentType } from '@/core/records/payment-calls';
import type { ReservationBankCard, ReservationPriceSummary } from '@/core/records/reservation';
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
  selectReservationPriceSummary,
  selectReservationSelectedPaymentOption,
  setReservationInstallmentId,
  setReservationPaymentTrigger,
  setReservationPayWithCardPaymentType,
  setReservationPriceSummary,
  setReservationSelectedInstallmentInfo,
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
  /** Price without any plan or part; unknown while plans are being loaded. */
  let wholePrice: ReservationPriceSummary | undefined;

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

  /** Loads the plans. `keptId` stays chosen if it is still offered; otherwise the first one is. */
  async function load(keptId?: PlanId) {
    const { signal, isLatest } = newest.start();
    const { bin } = plans;
    wholePrice = undefined;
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
      const row = rows.find(({ id }) => id === keptId) ?? rows[0];
      const ownPrice = row && priceSummary ? priceWithPlan(priceSummary, row, kind.actionCode) : priceSummary;
      const terms = { ...kind, installmentId: row?.id ?? '' };
      const price = row && !ownPrice ? await PaymentAPI.getPriceSummary({ ...booking, ...terms }, signal) : ownPrice;
      if (!isLatest()) return;
      wholePrice = priceSummary && priceInOne(priceSummary);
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

  /** With another method the whole price counts again, but after a payment the one that was paid. */
  async function showWholePrice() {
    dispatch(setReservationPayWithCardPaymentType('total'));
    if (!bookingCall().bookingId || getPayment().phase === 'done') return;
    if (wholePrice && isPriceCurrent()) return storePrice(wholePrice, wholePriceTerms);
    // Half payments end with the card form, even if the server can't be asked.
    dispatch(setReservationPriceSummary(priceInOne(read(selectReservationPriceSummary))));
    await learnPrice().catch(() => {});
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
      else if (isOtherPrice) void load(plans.chosenId);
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
      const row = plans.rows.find((each) => each.id === id);
      const before = plans.rows.find((each) => each.id === plans.chosenId);
      if (!row || row === before || isPaying()) return;
      choose(row);
      const actionCode = paymentType();
      const price = wholePrice && isPriceCurrent() && priceWithPlan(wholePrice, row, actionCode);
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
