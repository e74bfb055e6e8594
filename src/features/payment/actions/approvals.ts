import type { ReservationPaymentCompletion } from '@/core/records/payment-calls';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { secretStore } from '@/platform/secret';

/** What a bank has agreed to, and whose booking that is. */
interface Approval {
  body: ReservationPaymentCompletion;
  memberId: number;
  since: number;
}

const KEY = 'approvals';
const KEPT_FOR_MS = 24 * 60 * 60 * 1000;

/** Those that the agency has not answered yet. A phone keeps them when the app is closed. */
let approvals: Promise<Approval[]> | undefined;

async function read(): Promise<Approval[]> {
  try {
    const kept = JSON.parse((await secretStore?.getItem(KEY)) ?? '[]') as Approval[];
    return kept.filter((approval) => approval?.since > Date.now() - KEPT_FOR_MS);
  } catch {
    return [];
  }
}

const list = () => (approvals ??= read());

function change(next: (approvals: Approval[]) => Approval[]) {
  approvals = list().then(async (before) => {
    const after = next(before);
    await secretStore?.setItem(KEY, JSON.stringify(after)).catch(() => {});
    return after;
  });
}

const memberNow = () => selectUser(store.getState()).memberId;

export function keepApproval(body: ReservationPaymentCompletion) {
  const approval = { body, memberId: memberNow(), since: Date.now() };
  change((all) => (all.some((each) => each.body.bookingId === body.bookingId) ? all : [...all, approval]));
}

export const dropApproval = ({ bookingId }: ReservationPaymentCompletion) =>
  change((all) => all.filter(({ body }) => body.bookingId !== bookingId));

/** Each is sent with the member of that moment, so those of others have to wait for them. */
export const listOwnApprovals = async () =>
  (await list()).filter(({ memberId }) => memberId === memberNow()).map(({ body }) => body);
