/*
 * Renders the sign-in and sign-up screens one at a time while the calls of accountAPI are spied
 * on, and checks which route opens, what the store holds and which alert is shown. The screens and
 * the tests share one store: a test puts a register process, a redirect or a search in it before
 * it renders, and reads the outcome from it afterwards. Time is faked, so nothing that waits on a
 * timer goes on until a test lets time pass.
 */
import { act, screen } from '@testing-library/react-native';

import { anyPeriod } from '@/core/helpers/tour-period';
import type { RegisterProcess } from '@/core/records/member';
import { accountAPI } from '@/core/services/account-api';
import { Failure } from '@/core/services/failures';
import { store } from '@/core/store';
import {
  noProcess,
  selectIsLogin,
  selectRedirectTo,
  selectUserFavs,
  setRedirectTo,
  setRegisterProcess,
  setRegisterProcessDefault,
} from '@/core/store/account';
import { setSearchTerm } from '@/core/store/hotel';
import { setSelectedTourDetailPeriod, setTourDetail } from '@/core/store/tour';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { emptyForm } from '../logic/sign-up-form';

import { EmailConfirmScreen } from './email-confirm-screen';
import { SignInPasswordScreen } from './sign-in-password-screen';
import { SignInPhoneConfirmScreen } from './sign-in-phone-confirm-screen';
import { SignInUpCompleteScreen } from './sign-in-up-complete-screen';
import { SignInUpScreen } from './sign-in-up-screen';

const neighbours = ['AccountMain', 'SignInUp', 'SignInPassword', 'EmailConfirm', 'PhoneConfirm', 'SignInUpComplete'];
const signUp: RegisterProcess = {
  ...noProcess,
  processType: 'loginWithoutProcess',
  memberId: 7,
  email: 'ada@example.com',
};
/**
 * The number, the credential and the user are each needed for signing in: the test of incomplete
 * answers spreads this and spoils one piece at a time.
 */
const answer = { memberId: 7, securityId: 'credential', user: { id: 7, firstName: 'Ada' } };
const hotel = { screen: 'HotelStack', params: { screen: 'HotelDetailScreen', params: { id: 3, hotelName: 'Otel' } } };
const departure = { name: '05 - 08 Temmuz', firstDay: '2030-07-05', endDay: '2030-07-08' };
/**
 * A redirect's outer screen becomes the name of the open route, and its params are handed on as
 * they are.
 */
const hotelPage = { name: 'HotelStack', params: hotel.params };

const login = jest.spyOn(accountAPI, 'login');
const addFavourite = jest.spyOn(accountAPI, 'editFavorite');
/**
 * The async variant also lets promises settle between timers, so pass(0) is enough for answers
 * that are ready but not yet handled. Without act, the state changes that follow might not be
 * rendered before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isSignedIn = () => selectIsLogin(store.getState());
const message = () => store.getState().alert.msg;

/** An answer that comes when the test says so. */
function hold<Answer>(call: jest.SpyInstance<Promise<Answer>>) {
  // A promise runs its executor at once, so this placeholder has been replaced by the real resolve
  // before the returned function can be called.
  let give = (_: Answer) => {};
  // Only the next call is held. Later ones get the usual answer again, so hold has to come before
  // the press that makes the call.
  call.mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
  return (value: Answer) => act(async () => give(value));
}

async function signIn(password = 'Tatil1') {
  await type('signin-password-input', password);
  await press('signin-login-button');
}

// Defaults for every test: login succeeds, a favourite is accepted, and member 7 is known but not
// signed in. A test that needs another answer sets it after this.
beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  login.mockResolvedValue(answer);
  addFavourite.mockResolvedValue(undefined);
  store.dispatch(setRegisterProcess(signUp));
});

describe('the password', () => {
  const open = () => renderScreen(SignInPasswordScreen, undefined, { neighbours });

  // The two lengths that must still pass are 6 characters and, with five repeats, 30.
  test.each([
    ['shortest', 'Tatil1'],
    ['longest', 'Tatil1'.repeat(5)],
  ])('opens the account home, or once the page that asked for it: the %s there is', async (_, password) => {
    open();
    await signIn(password);
    expect(openRoute()).toEqual({ name: 'AccountMain', params: { fromLoginProcess: true } });
    expect(addFavourite).not.toHaveBeenCalled();
  });

  // A refusal because the hotel is a favourite already counts as success: the heart is filled and
  // the same message is shown. With any other failure the hotel still opens, but the heart stays
  // empty and nothing is said.
  test.each([
    ['is added', undefined, true],
    ['was one already', new Error('API Msg: Bu oteli tekrar favorilerinize ekleyemezsiniz.'), true],
    ['is refused', new Error('API Msg: Olmadı.'), false],
  ])('opens the page of a hotel whose heart %s', async (_, failure, isFilled) => {
    if (failure) addFavourite.mockRejectedValue(failure);
    store.dispatch(setRedirectTo(hotel));
    open();
    await signIn();
    expect(openRoute()).toMatchObject(hotelPage);
    // The redirect holds the id as the number 3, the call sends it as the text '3', and the
    // store's favourites hold the number again. The list of calls is compared with its length, so
    // a second call would fail here.
    expect(addFavourite.mock.calls).toMatchObject([[{ productId: '3', productType: 'hotel', memberId: 7 }]]);
    // The redirect is used up, or the next sign-in would lead to this hotel again.
    expect(selectRedirectTo(store.getState())).toBeNull();
    await pass(1000);
    expect(selectUserFavs(store.getState()).map(({ id }) => id)).toEqual(isFilled ? [3] : []);
    expect(message()).toBe(isFilled ? 'Favorilerinize başarıyla eklendi!' : '');
  });

  test.each([
    ['the same tour, as it was left', 4, departure],
    ['another one, whose departure is dropped', 5, null],
  ])('opens a tour while the store holds %s', async (_, headerId, selectedTourDetailPeriod) => {
    store.dispatch(setTourDetail({ headerId }));
    store.dispatch(setSelectedTourDetailPeriod(departure));
    // The id is text here and a number in the store, so '4' has to match headerId 4 for the
    // departure to survive. With headerId 5 it belongs to another tour and becomes null.
    const params = { screen: 'TourDetail', params: { id: '4', tourName: 'Likya' } };
    store.dispatch(setRedirectTo({ screen: 'HotelStack', params }));
    open();
    await signIn();
    expect(openRoute()).toEqual({ name: 'HotelStack', params });
    // Compared as a whole, so that the rest of the period is seen to stay at its defaults.
    expect(store.getState().tour.dateTime).toEqual({ ...anyPeriod, selectedTourDetailPeriod });
  });

  // The redirect is the same in all three cases, so the stored search alone decides. A url without
  // the type Hotel leads to the list; no url, or that of a single hotel, leads to the account
  // home.
  test.each([
    ['has a destination', { url: '/antalya-otelleri' }, 'HotelStack'],
    ['has lost it', {}, 'AccountMain'],
    ['has given way to a hotel', { url: '/deniz-otel', type: 'Hotel' }, 'AccountMain'],
  ])('leads back to the list while its search %s', async (_, term, name) => {
    store.dispatch(setSearchTerm(term));
    store.dispatch(setRedirectTo({ screen: 'HotelStack', params: { screen: 'HotelListScreen', params: {} } }));
    open();
    await signIn();
    expect(openRoute().name).toBe(name);
  });

  test('signs nobody in who has given up', async () => {
    const give = hold(login);
    open();
    await signIn();
    // The screen is closed while login is still unanswered, so the good answer given next comes
    // too late and must change nothing.
    await press('signinup-header-close-button');
    await give(answer);
    expect(isSignedIn()).toBe(false);
  });

  // The spread lets an explicit undefined replace the user. The second case keeps a user but drops
  // its id, which the types forbid, hence the cast.
  test.each([
    ['a member', { user: undefined }],
    ["the member's number", { user: { firstName: 'Ada' } as never }],
    ['a credential', { securityId: '' }],
  ])('an answer without %s signs nobody in', async (_, missing) => {
    login.mockResolvedValue({ ...answer, ...missing });
    open();
    await signIn();
    await pass(0);
    expect(isSignedIn()).toBe(false);
    expect(message()).toBe('Beklenmedik bir hata oluştu.');
    // The button must be usable again, or the member could not try once more.
    expect(screen.getByTestId('signin-login-button')).toBeEnabled();
  });
});

// The screen stays mounted while the process is reset, so a tick kept in its own state would carry
// over from the first address to the second.
test('whoever begins anew with another address agrees anew', async () => {
  const box = 'signinup-membership-contract-checkbox';
  const lookUp = async (email: string) => {
    await type('signinup-email-input', email);
    await press('signinup-continue-button');
  };
  jest.spyOn(accountAPI, 'getByEmail').mockResolvedValue({ member: {} });
  renderScreen(SignInUpScreen, undefined, { neighbours });
  await lookUp('ada@example.com');
  await press(box);
  expect(screen.getByTestId(box)).toBeChecked();
  await act(async () => void store.dispatch(setRegisterProcessDefault()));
  await lookUp('eda@example.com');
  expect(screen.getByTestId(box)).not.toBeChecked();
});

// Nothing is typed or pressed: the screen has to leave by itself as soon as it finds no password
// in the process.
test('a code step without the password leads to it', async () => {
  renderScreen(EmailConfirmScreen, undefined, { neighbours });
  await pass(0);
  expect(openRoute().name).toBe('SignInPassword');
});

test('a number that is changed while it is looked up gets no code', async () => {
  const give = hold(jest.spyOn(accountAPI, 'getByPhoneNumber'));
  const sendCode = jest.spyOn(accountAPI, 'sendSmsVerificationCode').mockResolvedValue({ token: 't' });
  store.dispatch(setRegisterProcess({ ...signUp, processType: 'register' }));
  renderScreen(SignInPhoneConfirmScreen, undefined, { neighbours });
  await type('phoneconfirm-phone-input', '5321234567');
  await press('phoneconfirm-send-code-button');
  // Only the last digit changes, while the answer for the number ending in 7 is outstanding. That
  // answer then says nothing about the number ending in 8, so neither may be sent a code.
  await type('phoneconfirm-phone-input', '5321234568');
  await give({});
  expect(sendCode).not.toHaveBeenCalled();
  expect(screen.getByTestId('phoneconfirm-send-code-button')).toBeEnabled();
});

describe('the last form', () => {
  // This spy gets no default answer, so each test that sends the form queues one first.
  const register = jest.spyOn(accountAPI, 'register');
  const field = (name: string) => `signinup-complete-${name}`;
  const form = { ...emptyForm, name: 'Ada', surname: 'Deniz', citizenNo: '12345678950', consentConfirm: true };

  // Everything but the passwords comes from the stored form; those are typed, as the screen does
  // not keep them in the store. The empty memberId replaces the 7 of signUp, since this person is
  // not a member yet.
  async function fillAndSend() {
    store.dispatch(
      setRegisterProcess({
        ...signUp,
        processType: 'register',
        memberId: '',
        form: { ...form, birthDate: new Date(1990, 0, 1) },
      }),
    );
    renderScreen(SignInUpCompleteScreen, undefined, { neighbours });
    await type(field('password-input'), 'Abcdefg1');
    await type(field('repassword-input'), 'Abcdefg1');
    await press(field('register-button'));
    await pass(0);
  }

  test('asks again for the stored data of whoever went back without them', async () => {
    const load = jest.spyOn(accountAPI, 'getByMemberId').mockRejectedValueOnce(new Error('Network request failed'));
    store.dispatch(setRegisterProcess({ ...signUp, processType: 'login', memberLoginId: 'credential' }));
    renderScreen(SignInUpCompleteScreen, undefined, { neighbours });
    await pass(0);
    // Unmounting and rendering again stands for going back and returning. The store is left as it
    // was, so only a fresh request can fill in the name.
    screen.unmount();

    load.mockResolvedValueOnce({ firstName: 'Ada' });
    renderScreen(SignInUpCompleteScreen, undefined, { neighbours });
    await pass(0);
    expect(screen.getByTestId(field('name-input')).props.value).toBe('Ada');
  });

  // The first sending times out, so the member may exist although no answer came. The login tried
  // next fails too, which leaves a connection message. On the second sending the address is
  // refused as taken, and logging in with the typed password then succeeds.
  test('signs in whom a lost answer has made a member', async () => {
    register.mockRejectedValueOnce(new Error('Network request timed out'));
    // The first sending has to use this failure up; otherwise it would meet the second login and
    // nobody would be signed in.
    login.mockRejectedValueOnce(new Error('Network request failed'));
    await fillAndSend();
    expect([message(), isSignedIn()]).toEqual(['İnternet bağlantınızı kontrol ediniz.', false]);

    register.mockRejectedValueOnce(new Failure('api', 'Bu adres kayıtlı.'));
    await press(field('register-button'));
    expect(login).toHaveBeenLastCalledWith(
      expect.objectContaining({ memberEmail: signUp.email, memberPassword: 'Abcdefg1' }),
    );
    expect(isSignedIn()).toBe(true);
  });

  test('keeps what was typed, but for the passwords, for whoever fetches a new code', async () => {
    register.mockRejectedValueOnce(new Failure('api', 'Kod geçersiz.'));
    await fillAndSend();
    // A refusal with no lost answer before it must not lead to a login attempt.
    expect([message(), login.mock.calls]).toEqual(['Kod geçersiz.', []]);
    // Changed after the sending, so what is kept has to follow later edits and not just what was
    // sent.
    await type(field('surname-input'), 'Derin');
    screen.unmount();
    expect(JSON.stringify(store.getState().account)).not.toContain('Abcdefg1');

    // Nothing is dispatched in between, so the values can only come from what the screen itself
    // has left in the store.
    renderScreen(SignInUpCompleteScreen, undefined, { neighbours });
    const held = ['name', 'surname', 'citizen', 'password'].map(
      (name) => screen.getByTestId(field(`${name}-input`)).props.value,
    );
    expect(held).toEqual(['Ada', 'Derin', '12345678950', '']);
  });
});
