import { act, screen } from '@testing-library/react-native';

import type { RegisterProcess } from '@/core/records/member';
import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import {
  noProcess,
  selectIsLogin,
  selectRedirectTo,
  selectUserFavs,
  setRedirectTo,
  setRegisterProcess,
} from '@/core/store/account';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { EmailConfirmScreen } from './email-confirm-screen';
import { SignInPasswordScreen } from './sign-in-password-screen';
import { SignInPhoneConfirmScreen } from './sign-in-phone-confirm-screen';

const neighbours = ['AccountMain', 'SignInUp', 'SignInPassword', 'EmailConfirm', 'PhoneConfirm', 'SignInUpComplete'];
const road: RegisterProcess = {
  ...noProcess,
  processType: 'loginWithoutProcess',
  memberId: 7,
  email: 'ada@example.com',
};
const answer = { memberId: 7, securityId: 'credential', user: { id: 7, firstName: 'Ada' } };
const hotel = { screen: 'HotelStack', params: { screen: 'HotelDetailScreen', params: { id: 3, hotelName: 'Otel' } } };
const hotelPage = { name: 'HotelStack', params: hotel.params };

const login = jest.spyOn(accountAPI, 'login');
const addFavourite = jest.spyOn(accountAPI, 'editFavorite');
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isSignedIn = () => selectIsLogin(store.getState());
const message = () => store.getState().alert.msg;

/** An answer that comes when the test says so. */
function hold<Answer>(call: jest.SpyInstance<Promise<Answer>>) {
  let give = (_: Answer) => {};
  call.mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
  return (value: Answer) => act(async () => give(value));
}

async function signIn() {
  await type('signin-password-input', 'Tatil2030');
  await press('signin-login-button');
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  resetStore();
  login.mockResolvedValue(answer);
  addFavourite.mockResolvedValue(undefined);
  store.dispatch(setRegisterProcess(road));
});

describe('the password', () => {
  const open = () => renderScreen(SignInPasswordScreen, undefined, { neighbours });

  test('opens the account home, or once the page that asked for it', async () => {
    open();
    await signIn();
    expect(openRoute()).toEqual({ name: 'AccountMain', params: { fromLoginProcess: true } });
    expect(addFavourite).not.toHaveBeenCalled();
  });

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
    expect(addFavourite.mock.calls).toMatchObject([[{ productId: '3', productType: 'hotel', memberId: 7 }]]);
    expect(selectRedirectTo(store.getState())).toBeNull();
    await pass(1000);
    expect(selectUserFavs(store.getState()).map(({ id }) => id)).toEqual(isFilled ? [3] : []);
    expect(message()).toBe(isFilled ? 'Favorilerinize başarıyla eklendi!' : '');
  });

  test('signs nobody in who has given up', async () => {
    const give = hold(login);
    open();
    await signIn();
    await press('signinup-header-close-button');
    await give(answer);
    expect(isSignedIn()).toBe(false);
  });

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
    expect(screen.getByTestId('signin-login-button')).toBeEnabled();
  });
});

test('a code step without the password leads to it', async () => {
  renderScreen(EmailConfirmScreen, undefined, { neighbours });
  await pass(0);
  expect(openRoute().name).toBe('SignInPassword');
});

test('a number that is changed while it is looked up gets no code', async () => {
  const give = hold(jest.spyOn(accountAPI, 'getByPhoneNumber'));
  const sendCode = jest.spyOn(accountAPI, 'sendSmsVerificationCode').mockResolvedValue({ token: 't' });
  store.dispatch(setRegisterProcess({ ...road, processType: 'register' }));
  renderScreen(SignInPhoneConfirmScreen, undefined, { neighbours });
  await type('phoneconfirm-phone-input', '5321234567');
  await press('phoneconfirm-send-code-button');
  await type('phoneconfirm-phone-input', '5321234568');
  await give({});
  expect(sendCode).not.toHaveBeenCalled();
  expect(screen.getByTestId('phoneconfirm-send-code-button')).toBeEnabled();
});
