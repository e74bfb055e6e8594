import { Unauthorised } from '../route';
import { members } from './data/members';
import { member } from '.';

const call = (path: string, body: Record<string, unknown> = {}) =>
  member.routes
    .find((route) => route.call === `POST /member${path}`)!
    .answer({ body, query: new URLSearchParams() }) as never;

const [elif, deniz] = members.map(({ id, loginId }) => ({ memberId: id, memberLoginId: loginId }));

beforeEach(() => member.reset!());

describe('one-time codes', () => {
  const sendTo = (email: string): string => (call('/send-email-confirmation', { email }) as { token: string }).token;
  const verify = (token: unknown, code = '123456') => call('/verify-email-confirmation', { token, code });

  test('are right with the newest token of their address only', () => {
    const old = sendTo('a@example.com');
    const token = sendTo('a@example.com');
    sendTo('b@example.com');
    expect(verify(token)).toEqual({ verified: true });
    expect(verify(token, '654321')).toEqual({ verified: false });
    for (const wrong of [old, '', undefined]) expect(verify(wrong)).toEqual({ verified: false });
  });

  test('end after their time', () => {
    const token = sendTo('a@example.com');
    jest.useFakeTimers({ now: Date.now() + 5 * 60_000 });
    expect(verify(token)).toEqual({ verified: false });
    jest.useRealTimers();
  });
});

describe('the credential', () => {
  test.each([
    ['/welcome', { memberId: 571, memberLoginId: '' }],
    ['/welcome', { memberId: 571, memberLoginId: deniz!.memberLoginId }],
    ['/account-info', {}],
    ['/cities', { memberId: 571, memberLoginId: 'guess', countryId: '1' }],
  ])('%s refuses %j', (path, body) => {
    expect(() => call(path, body)).toThrow(Unauthorised);
  });

  test('is taken with the number written as text, and not asked of guests', () => {
    expect(call('/welcome', { ...elif, memberId: '571' })).toMatchObject({ favoriteCount: 4 });
    expect(call('/cities', { countryId: '1' })).toHaveLength(81);
  });

  test('comes from a sign-in with the right password', () => {
    const signIn = (memberPassword: string) => call('/login', { memberEmail: ' Elif@example.com', memberPassword });
    expect(signIn(members[0]!.password)).toMatchObject({ memberId: 571, securityId: elif!.memberLoginId });
    expect(() => signIn('wrong')).toThrow('hatalı');
  });
});

test('favourites stay as they were left, and come back with a reset', () => {
  const ids = () => (call('/favorites', elif) as { data: { id: number } }[]).map(({ data }) => data.id);
  const before = ids();
  call('/favorites-edit', { ...elif, methodType: 'Add', productId: '1001', productType: 'hotel' });
  call('/favorites-edit', { ...elif, methodType: 'Add', productId: '1001', productType: 'hotel' });
  call('/favorites-edit', { ...elif, methodType: 'Remove', productId: '1008', productType: 'hotel' });
  expect(ids()).toEqual([1001, ...before.filter((id) => id !== 1008)]);
  member.reset!();
  expect(ids()).toEqual(before);
});

test('a new member can sign up once, then sign in', () => {
  const form = {
    firstName: 'Ece',
    lastName: 'Demir',
    email: 'ece@example.com',
    password: 'Deniz2030',
    isLoyaltyMember: 1,
  };
  const { memberId, memberLoginId } = call('/register', form) as { memberId: number; memberLoginId: string };
  expect(call('/login', { memberEmail: form.email, memberPassword: form.password })).toMatchObject({
    memberId,
    securityId: memberLoginId,
    user: { firstName: 'Ece', isLoyaltyMember: true },
  });
  expect(() => call('/register', form)).toThrow('kayıtlı');
});

test('a stay that ended can be reviewed', () => {
  const stay = () =>
    (call('/comments', elif) as { bkNumber: string; comment?: string; point?: number }[]).find(
      ({ bkNumber }) => bkNumber === '4098310',
    );
  expect(stay()?.comment).toBeUndefined();
  const scores = { cleaning: 5, food: 4, room: 5, price: 3, location: 5, service: 5 };
  call('/comments-add', { ...elif, bkNumber: '4098310', comment: 'Balonları odadan izledik.', ...scores });
  expect(stay()).toMatchObject({ comment: 'Balonları odadan izledik.', point: 9 });
});

test('a booking is found by its number and address together, then joins the account', () => {
  const find = (email: string) => call('/find-member-booking', { bkgNumber: '4100590', email });
  const numbers = () => (call('/list-bookings', elif) as { id: string }[]).map(({ id }) => id);
  expect(() => find('deniz@example.com')).toThrow('bulunamadı');
  expect(find('elif@example.com')).toMatchObject({ id: '4100590' });
  expect(() => call('/add-reservation-member', { ...deniz, bkgNumber: '4100590' })).toThrow();
  call('/add-reservation-member', { ...elif, bkgNumber: '4100590' });
  expect(numbers()).toContain('4100590');
});
