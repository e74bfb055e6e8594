import type { AccountUser } from '@/core/records/member';
import { store } from '@/core/store';
import { selectIsSignedIn, selectUser } from '@/core/store/account';
import { hideLoader, showLoader } from '@/core/store/loader';

import { showErrorMessage, showSuccessMessage } from './messages';

interface MemberChange<Answer> {
  ask: (member: AccountUser) => Promise<Answer>;
  /** Stores what has changed. What it throws is a failure, too. */
  onDone?: (answer: Answer) => void;
  onFailure?: (failure: unknown) => void;
  success: string;
}

/**
 * Sends a change of the member's data while the app waits, and shows the outcome, whatever screen is open by then. An
 * answer for a member who has left meanwhile is dropped.
 */
export async function changeMember<Answer>({ ask, onDone, onFailure, success }: MemberChange<Answer>) {
  const member = selectUser(store.getState());
  store.dispatch(showLoader());
  try {
    const answer = await ask(member);
    if (!selectIsSignedIn(store.getState(), member.memberId)) return void store.dispatch(hideLoader());
    onDone?.(answer);
    showSuccessMessage(success);
  } catch (failure) {
    showErrorMessage(failure);
    onFailure?.(failure);
  }
}
