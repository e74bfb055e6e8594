import { Unauthorised } from '../route';
import { members, PASSWORD } from './data/members';
import { state } from './state';
import { member } from '.';

const call = (path: string, body: Record<string, unknown> = {}) =>
  member.routes
    .find((route) => route.call === `POST /member${path}`)!
    .answer({ body, query: new URLSearchParams() }) as never;

const [elif, deniz] = members.map(({ id, loginId }) => ({ memberId: id, memberLoginId: loginId }));

const elifsPhone = members[0]!.phoneNumber;

beforeEach(() => member.reset!());

const send = (address: string): string => {
  const path = address.includes('@') ? '/send-email-confirmation' : '/send-sms-confirmation';
  return (call(path, { email: address, phone: address, expiresInMinutes: 5 }) as { token: string }).token;
};

/** Answers the code that is sent to an address, as its owner would. */
function confirm(address: string) {
  const path = address.includes('@') ? '/verify-email-confirmation' : '/verify-sms-confirmation';
  expect(call(path, { token: send(address), code: '123456' })).toEqual({ verified: true });
}

const inMinutes = (minutes: number) => jest.useFakeTimers({ now: Date.now() + minutes * 60_000 });
afterEach(() => jest.useRealTimers());

describe('one-time codes', () => {
  const verify = (token: unknown, code = '123456', way = 'email') =>
    call(`/verify-${way}-confirmation`, { token, code });

  test('are right with the newest token of their address only', () => {
    const old = send('a@example.com');
    const token = send('a@example.com');
    send('b@example.com');
    expect(verify(token)).toEqual({ verified: true });
    expect(verify(token, '654321')).toEqual({ verified: false });
    expect(verify(token, '123456', 'sms')).toEqual({ verified: false });
    for (const wrong of [old, '', undefined]) expect(verify(wrong)).toEqual({ verified: false });
  });

  test('end after their time', () => {
    const token = send('a@example.com');
    inMinutes(5);
    expect(verify(token)).toEqual({ verified: false });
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
  const add = () => call('/favorites-edit', { ...elif, methodType: 'Add', productId: '1001', productType: 'hotel' });
  add();
  expect(add).toThrow('tekrar favorilerinize ekleyemezsiniz');
  call('/favorites-edit', { ...elif, methodType: 'Remove', productId: '1008', productType: 'hotel' });
  expect(ids()).toEqual([1001, ...before.filter((id) => id !== 1008)]);
  member.reset!();
  expect(ids()).toEqual(before);
});

describe('signing up', () => {
  const [email, phoneNumber, password] = ['ece@example.com', '+905550000700', ' Deniz2030 '];
  const form = {
    firstName: 'Ece',
    lastName: 'Demir',
    email,
    phoneNumber,
    password,
    otpCode: '123456',
    isCitizen: true,
    idCardNumber: '12345678950',
    birthDate: '2000-05-06',
    isLoyaltyMember: 1,
    isConsentConfirm: true,
  };

  test('takes both codes, works once, and leaves a member who can sign in', () => {
    expect(() => call('/register', form)).toThrow('kod');
    confirm(email);
    expect(() => call('/register', form)).toThrow('kod');
    confirm(phoneNumber);
    for (const otpCode of ['654321', undefined]) {
      expect(() => call('/register', { ...form, otpCode })).toThrow('kod');
    }
    const ids = call('/register', form) as { memberId: number; memberLoginId: string };
    expect(call('/login', { memberEmail: email, memberPassword: password })).toMatchObject({
      memberId: ids.memberId,
      securityId: ids.memberLoginId,
      user: { firstName: 'Ece', isLoyaltyMember: true, points: 0 },
    });
    expect(() => call('/register', form)).toThrow('kayıtlı');

    // The code that signed up deletes nothing.
    expect(() => call('/delete', { ...ids, otpCode: '123456' })).toThrow('kod');
    confirm(phoneNumber);
    expect(() => call('/delete', ids)).toThrow('kod');
    call('/delete', { ...ids, otpCode: '123456' });
    expect(call('/get-by-email', { email })).toEqual({ member: {} });
    expect(() => call('/account-info', ids)).toThrow(Unauthorised);
  });

  test('tells every wrong field at once', () => {
    const refusal = expect.objectContaining({
      errors: { firstName: [expect.any(String)], birthDate: [expect.any(String)], password: [expect.any(String)] },
    });
    const wrong = { ...form, firstName: '', birthDate: '2000-05-05T21:00:00.000Z', password: 'kısa' };
    expect(() => call('/register', wrong)).toThrow(refusal);
  });

  test.each([
    ['of a member who has confirmed it', elifsPhone, 'kayıtlı bir hesap'],
    ['that nobody has confirmed', '+905550000573', undefined],
  ])('with a number %s', (_, taken, message) => {
    confirm(email);
    confirm(taken);
    const signUp = () => call('/register', { ...form, phoneNumber: taken });
    if (message) return expect(signUp).toThrow(message);
    const { memberId } = signUp() as { memberId: number };
    expect(call('/get-by-gsm', { gsm: taken })).toMatchObject({ member: { id: memberId } });
  });

  test('can be finished later, with the codes that were missing', () => {
    const { memberId, securityId: memberLoginId } = call('/login', {
      memberEmail: 'kerem@example.com',
      memberPassword: PASSWORD,
    }) as { memberId: number; securityId: string };
    const rest = { ...form, memberId, memberLoginId, phoneNumber: '+905550000573', isLoyaltyMember: 0 };
    expect(() => call('/complete', rest)).toThrow('kod');
    confirm('+905550000573');
    expect(call('/complete', rest)).toMatchObject({ user: { firstName: 'Ece' } });
    expect(call('/get-by-email', { email: 'kerem@example.com' })).toMatchObject({
      member: { isMailVerified: true, isPhoneVerified: true },
    });
  });
});

test.each(members.filter(({ isLoyaltyMember }) => isLoyaltyMember))(
  'the points of $email are those that were earned and not spent',
  ({ id: memberId, loginId: memberLoginId, points }) => {
    const ids = { memberId, memberLoginId };
    const moves = call('/loyalty-points', { ...ids, startDate: '2000-01-01' }) as { plus: boolean; point: number }[];
    const left = moves.reduce((sum, { plus, point }) => sum + (plus ? point : -point), 0);
    expect(left).toBe(Number(points));
  },
);

describe('settings', () => {
  const record = { firstName: 'Elif', lastName: 'Yıldırım', email: 'elif@example.com', phoneNumber: elifsPhone };
  const info = () => (call('/account-info', elif) as { user: object }).user;

  test('keep what was changed, and erase what was left empty', () => {
    const birthDate = '1988-04-13T12:00:00.000Z';
    call('/update', { ...elif, ...record, address: '', country: 1, city: 6, district: 601, birthDate });
    expect(info()).toMatchObject({ address: '', city: 6, district: 601, birthdate: '1988-04-13' });
    call('/permission-update', { ...elif, permissionType: 'sms', status: true });
    expect(call('/account-info', elif)).toMatchObject({
      permissions: expect.arrayContaining([{ permissionSubTypeId: 5, permissionStatus: true }]),
    });
  });

  test('a new phone number wants a code of its own', () => {
    const change = { ...elif, ...record, phoneNumber: '+905550000701' };
    confirm(elifsPhone);
    expect(() => call('/update', change)).toThrow('kod');
    confirm('+905550000701');
    call('/update', change);
    expect(info()).toMatchObject({ phoneNumber: '+905550000701' });
  });

  test('a new password takes the place of the old one', () => {
    const change = (oldPassword: string) =>
      call('/password-update', { ...elif, oldPassword, newPassword: ' yeni şifre ' });
    expect(() => change('wrong')).toThrow('hatalı');
    change(PASSWORD);
    const signIn = (memberPassword: string) => call('/login', { memberEmail: record.email, memberPassword });
    expect(() => signIn(PASSWORD)).toThrow('hatalı');
    expect(signIn(' yeni şifre ')).toMatchObject({ memberId: 571 });
  });

  test('each step into or out of the club takes a code', () => {
    const update = (isLoyaltyMember: boolean) =>
      call('/loyalty-update', { ...elif, isLoyaltyMember, otpCode: '123456' });
    expect(() => update(false)).toThrow('kod');
    confirm(elifsPhone);
    expect(update(false)).toBeUndefined();
    expect(() => update(true)).toThrow('kod');
    confirm(elifsPhone);
    expect(update(true)).toEqual({ user: { isLoyaltyMember: true, loyaltyMemberId: 9100571 } });
  });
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

test('a trip whose tour is no longer sold stands in the list all the same', () => {
  state.bookings.find(({ memberId }) => memberId === 572)!.product = { tour: 1 };
  const trips = call('/list-bookings', deniz) as { bookingId: string }[];
  expect(trips).toMatchObject([{ productType: 'TOUR', imageUri: '' }]);
  expect(call('/get-booking', { ...deniz, bookingId: trips[0]!.bookingId })).toMatchObject({ productArea: '' });
});
