import { isSameId } from '@/core/helpers/ids';
import { digitsOf, isFullNumber } from '@/core/helpers/phone';
import type { RegisterProcess } from '@/core/records/member';
import type { MemberLookupResult } from '@/core/records/member-calls';

/** Fewest digits of any number with its country's code. */
const FEWEST_DIGITS = 10;

export const canGetCode = (phone: string) => isFullNumber(phone) && digitsOf(phone).length >= FEWEST_DIGITS;

/** Whether a number is free, another member's, or held by one who never confirmed it. */
export function judgeHolder(holder: MemberLookupResult | undefined, { memberId }: RegisterProcess) {
  if (!holder?.id || isSameId(holder.id, memberId)) return 'free';
  return holder.isPhoneVerified ? 'taken' : 'unconfirmed';
}
