import { changeMember } from '@/core/services/member-change';
import { store } from '@/core/store';
import { updateAccountUser } from '@/core/store/account';
import { AccountService } from '@/features/member-sign-in/actions/account-service';

import { buildMemberUpdate, type MemberData } from '../logic/member-data';

interface Outcome {
  onDone: () => void;
  onFailure: (failure: unknown) => void;
}

export function saveMemberData(loaded: MemberData, edits: Partial<MemberData>, { onDone, onFailure }: Outcome) {
  const record = buildMemberUpdate(loaded, edits);
  return changeMember({
    ask: ({ memberId, memberLoginId }) =>
      AccountService.update({ ...record, memberId: String(memberId), memberLoginId }),
    onDone() {
      const { firstName: name, lastName: surname, phoneNumber, gender } = record;
      store.dispatch(updateAccountUser({ name, surname, nameSurname: `${name} ${surname}`, phoneNumber, gender }));
      onDone();
    },
    onFailure,
    success: 'Hesap bilgileri başarıyla güncellendi.',
  });
}
