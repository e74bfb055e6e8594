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

let writing = Promise.resolve();

function change(next: (approvals: Approval[]) => Approval[]) {
  approvals = list().then(next);
  // Nobody waits for the phone to write it down.
  void approvals.then((all) => {
    writing = writing.then(() => secretStore?.setItem(KEY, JSON.stringify(all))).catch(() => {});
  });
}

const memberNow = () => selectUser(store.getState()).memberId;

export function keepApproval(body: ReservationPaymentCompletion) {
  const approval = { body, memberId: memberNow(), since: Date.now() };
  change((all) => (all.some((each) => each.body.bookingId === body.bookingId) ? all : [...all, approval]));
}

export const dropApproval = ({ bookingId }: ReservationPaymentCompletion) =>
  change((all) => all.filter(({ body }) => body.bookingId !== bookingId));

/** Names nobody: else the member who has signed in since would be sent along. */
const asGuest = { memberId: 0, memberLoginId: '' };

/** Those of other members have to wait until these are signed in again. */
export const listApprovals = async () =>
  (await list())
    .filter(({ memberId }) => !memberId || memberId === memberNow())
    .map(({ body, memberId }) => (memberId ? body : { ...body, ...asGuest }));
