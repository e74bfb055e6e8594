/*
 * Lets club points pay a part of the booking. A signed-in club member confirms a code and the
 * points are spent at once. Anyone else first confirms the phone of a club member, whose points
 * are then held as verified, and spends them with a second press. The amount in use lives in the
 * store, while the switch, the typed phone and the verified member are state of the hook.
 */
import { useState } from 'react';

import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { readPhone, TURKEY } from '@/core/helpers/phone';
import { accountAPI } from '@/core/services/account-api';
import { Failure, ServerFault } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { selectIsLogin, selectUser } from '@/core/store/account';
import {
  selectLoyaltyMaxUsablePoint,
  selectLoyaltyMaxUsablePointRate,
  selectLoyaltyMinCart,
} from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectReservationPrices,
  selectReservationType,
  selectReservationWholePrice,
  selectReservationZvPoint,
  setReservationZvPoint,
} from '@/core/store/reservation';

import {
  arePointsOffered,
  countStillUsable,
  countUsablePoints,
  findPhoneFault,
  noPoints,
} from '../../logic/payment/club-points';
import { askAboutBooking, changeBooking } from '../change-booking';
import { followPoints, releasePoints } from '../release-points';

const words = {
  title: 'VA Rude Puan Kullanımı',
  text: 'numaralı telefonunuza gelen doğrulama kodu ile VA Rude puanınızı kullanabilirsiniz.',
};

/** Member whose points are spent. */
interface Owner {
  memberId: number;
  /** Points that may be used for this booking. */
  amount: number;
}

/**
 * Runs as a change of the booking. Only the answer OK counts as success: another message is thrown
 * as a Failure, an empty answer as a ServerFault.
 */
const spendPoints = ({ memberId, amount }: Owner) =>
  changeBooking(
    async (booking) => {
      const request = PaymentAPI.applyZvClubPoint({ ...booking, memberId, amount });
      // The request is handed to followPoints together with its booking before the answer is
      // known, so the points are followed even if the answer gets lost.
      const answer = await followPoints(booking.bookingId, request);
      if (answer?.message === 'OK') return answer;
      // An answer that says nothing is no refusal: the points may be spent.
      throw new (answer?.message ? Failure : ServerFault)('app', 'VA Rude puan kullanma işlemi başarısız oldu.');
    },
    {
      done: 'VA Rude puanınız başarıyla kullanıldı.',
      // From here the hook sees the points as applied, and turn does nothing until they are
      // released.
      onMade: () => store.dispatch(setReservationZvPoint(amount)),
    },
  );

/** Club member whose phone a guest has confirmed. */
async function findMember(phone: string): Promise<Owner | undefined> {
  // Filled inside the callback, and left undefined unless a club member was found. The hook then
  // holds no verified member and the next press asks for a code again.
  let owner: Owner | undefined;
  await askAboutBooking(
    async ({ bookingId }) => {
      const { member } = await accountAPI.getByPhoneNumber({ gsm: phone, bookingId });
      if (!member?.isLoyaltyMember) throw new Failure('app', 'Telefon numarasına ait VA Rude üyeliği bulunamadı.');
      owner = { memberId: member.id ?? 0, amount: member.availablePoints ?? 0 };
    },
    { done: 'VA Rude puanınızı kullanabilirsiniz.' },
  );
  return owner;
}

const noPhone = { text: '', code: TURKEY };

/** Club points that pay a part of the booking: a member's own, or those of a member whose phone a guest can confirm. */
export function useClubPoints() {
  const user = useAppSelector(selectUser);
  const isSignedIn = useAppSelector(selectIsLogin);
  // Plans change the price, but not how many points may be used.
  const { localTotalAmount } = useAppSelector(selectReservationWholePrice);
  const applied = useAppSelector(selectReservationZvPoint);
  const type = useAppSelector(selectReservationType);
  const prices = useAppSelector(selectReservationPrices);
  const minCart = useAppSelector(selectLoyaltyMinCart);
  const mostPoints = useAppSelector(selectLoyaltyMaxUsablePoint);
  const mostPercent = useAppSelector(selectLoyaltyMaxUsablePointRate);

  // Starts on when points are already in use, as when the traveller comes back to this step.
  const [isOn, setIsOn] = useState(applied > 0);
  const [typed, setTyped] = useState(noPhone);
  const [verified, setVerified] = useState<Owner>();
  const { confirm, codeDialog } = useCodeConfirmation();

  const isClubMember = isSignedIn && user.isLoyaltyMember;
  // A missing or unreadable balance counts as 0.
  const balance = Number(user.loyaltyPoint) || 0;
  const own = {
    memberId: user.memberId,
    amount: countUsablePoints(balance, localTotalAmount, mostPoints, mostPercent),
  };
  // Counted again on each render, as the total may have changed since the phone was confirmed.
  // Undefined until then.
  const confirmed = verified && {
    ...verified,
    amount: countStillUsable(verified.amount, localTotalAmount, mostPercent),
  };
  // A club member has an owner from the start, even with 0 points; a guest only after the phone is
  // confirmed.
  const owner = isClubMember ? own : confirmed;

  function press() {
    const { whole: phone } = isClubMember ? readPhone(user.phoneNumber) : readPhone(typed.text, typed.code);
    // A fault of the phone is told before a lack of points. A guest without a confirmed phone
    // passes the second check, since nothing is known of the points yet.
    const fault = findPhoneFault(phone, typed) ?? (owner && owner.amount <= 0 ? noPoints : undefined);
    if (fault) return showErrorMessage(new Failure('app', fault));
    // A member confirms each use anew, a guest has just done so.
    if (confirmed) return void spendPoints(confirmed);
    confirm({
      phone,
      template: 'zvClubPay',
      words: { ...words, phoneText: phone },
      // With an owner the code was the last step and the points are spent. Without one the code
      // only proved the phone, so the member is looked up and kept for the next press.
      onConfirmed: () => void (owner ? spendPoints(owner) : findMember(phone).then(setVerified)),
    });
  }

  // The offer is judged by the price before points: with a total of 900 and 100 points applied,
  // 1000 is passed on.
  return {
    isOffered: arePointsOffered({
      isClubMember,
      isSignedIn,
      minCart,
      price: localTotalAmount + applied,
      type,
      prices,
    }),
    isClubMember,
    balance,
    mostPoints,
    mostPercent,
    /** Points in use, or those that could be. */
    amount: applied || (owner?.amount ?? 0),
    isApplied: applied > 0,
    hasOwner: !!owner,
    isOn,
    /** Turns the use of points on or off; off also forgets the confirmed phone. */
    turn(on: boolean) {
      // Points in use have to be cancelled first, or the switch would be off while they still pay.
      if (applied > 0) return;
      setIsOn(on);
      setTyped(noPhone);
      setVerified(undefined);
    },
    phone: typed.text,
    callingCode: typed.code,
    // Changes only the text and keeps the chosen country; chooseCountry does the reverse.
    typePhone: (text: string) => setTyped((held) => ({ ...held, text })),
    chooseCountry: (code: string) => setTyped((held) => ({ ...held, code })),
    press,
    cancel: () => void releasePoints({ done: 'VA Rude puanınız başarıyla iptal edildi.' }),
    codeDialog,
  };
}

export type ClubPoints = ReturnType<typeof useClubPoints>;
