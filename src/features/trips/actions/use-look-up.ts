import { useState } from 'react';

import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { isSameId } from '@/core/helpers/ids';
import { wantAnswer } from '@/core/helpers/read-answer';
import type { MemberBooking } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { Failure, isRefusal } from '@/core/services/failures';
import { changeMember } from '@/core/services/member-change';
import { showSuccessMessage } from '@/core/services/messages';
import { usePressRequest, useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { showErrorAlert } from '@/core/store/alert';
import { useAppSelector } from '@/core/store/hooks';

function throwMismatch(failure: unknown): never {
  throw isRefusal(failure)
    ? new Failure('app', 'Rezervasyon numarası ile üyelik bilgileriniz uyuşmamaktadır')
    : failure;
}

interface LookUpOptions {
  /** Current trips of the member. */
  bookings: MemberBooking[];
  onAdded: (bookings?: MemberBooking[]) => void;
}

/**
 * Finds a reservation by its number for whoever answers the code sent to its e-mail address. Members can add it to their
 * account. Draw `codeDialog` anywhere in the screen.
 */
export function useLookUp({ bookings, onAdded }: LookUpOptions) {
  const { memberId, memberLoginId } = useAppSelector(selectUser);
  const [found, setFound] = useState<MemberBooking>();
  const { isBusy, send } = useRequest();
  const adding = usePressRequest();
  const { confirm, codeDialog } = useCodeConfirmation('reservation-otp-modal');

  const find = (bkgNumber: string, email: string) =>
    send(
      (signal) => accountAPI.findMemberBooking({ bkgNumber, memberLoginId, email }, signal),
      (booking) => {
        setFound(wantAnswer(booking));
        showSuccessMessage('Rezervasyon bulundu');
      },
    );

  return {
    found,
    isBusy,
    codeDialog,
    search(number: string, email: string) {
      if (!number.trim()) return void store.dispatch(showErrorAlert('Lütfen rezervasyon numarası giriniz.'));
      if (memberId && bookings.some(({ id }) => isSameId(id, number))) {
        return void store.dispatch(showErrorAlert('Rezervasyon zaten hesabınızda bulunmaktadır.'));
      }
      confirm({ email, template: 'reservation', onConfirmed: () => find(number, email) });
    },
    add: (booking: MemberBooking) =>
      adding.send(() =>
        changeMember({
          async ask(member) {
            const ids = { memberId: member.memberId, memberLoginId: member.memberLoginId };
            await accountAPI.addReservationMember({ ...ids, bkgNumber: String(booking.id ?? '') }).catch(throwMismatch);
            setFound(undefined);
            return accountAPI.getBookings(ids);
          },
          onDone: onAdded,
          success: 'Rezervasyon başarıyla eklendi',
        }),
      ),
  };
}
