import { Refusal, Unauthorised, type Call, type Route } from '../route';
import { bookings, type Booking } from './data/bookings';
import { members, type Member } from './data/members';

type Body = Call['body'];

/** Sample data as changed by the calls. An id is never given twice: bookings belong to it. */
export const state: { members: Member[]; bookings: Booking[]; nextMemberId: number } = {
  members: [],
  bookings: [],
  nextMemberId: 0,
};

export const resetState = () => Object.assign(state, structuredClone({ members, bookings, nextMemberId: 601 }));

export const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

export const findByEmail = (email: unknown) =>
  state.members.find((member) => member.email === text(email).toLowerCase());

export const bookingsOf = ({ id }: Member) => state.bookings.filter(({ memberId }) => memberId === id);

/** Signed-in member of a call. An id without its credential is refused. */
function findCaller({ memberId, memberLoginId }: Body): Member {
  const member = state.members.find(({ id, loginId }) => id === Number(memberId) && loginId === memberLoginId);
  if (member) return member;
  const message = 'Oturumunuz sona erdi. Lütfen tekrar giriş yapınız.';
  throw new Unauthorised(message, { memberLoginId: [message] });
}

/** Member of a call that guests may make too. A member's call has to carry the right credential all the same. */
export const callerOf = (body: Body): Member | undefined => (Number(body.memberId) ? findCaller(body) : undefined);

/** A call that only a signed-in member may make. */
export const own = (path: `/${string}`, answer: (member: Member, body: Body) => unknown): Route => ({
  call: `POST /member${path}`,
  answer: ({ body }) => answer(findCaller(body), body),
});

/** A call for guests too. */
export const open = (path: `/${string}`, answer: (body: Body) => unknown): Route => ({
  call: `POST /member${path}`,
  answer: ({ body }) => {
    callerOf(body);
    return answer(body);
  },
});

export function invalid(field: string, message: string): never {
  throw new Refusal(message, { [field]: [message] });
}
