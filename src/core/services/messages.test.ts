import { store } from '@/core/store';
import { hideAlert, showAlert } from '@/core/store/alert';
import { showLoader } from '@/core/store/loader';

import { getErrorMessage, showErrorMessage, showSuccessMessage } from './messages';

const alert = () => {
  const { show, type, msg, msgList } = store.getState().alert;
  return show && { type, text: msgList.length ? msgList : msg };
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(hideAlert());
});

const unexpected = 'Beklenmedik bir hata oluştu.';
const offline = 'İnternet bağlantınızı kontrol ediniz.';

test.each([
  ['a text of the server', new Error('API Msg: Oda kalmadı.'), 'Oda kalmadı.'],
  ['several', new Error('API Msg List: Ad eksik. - Tarih eksik.'), ['Ad eksik.', 'Tarih eksik.']],
  ['an empty list', new Error('API Msg List: '), ['']],
  ['a text of the app', new Error('App Msg: Lütfen bir tarih seçiniz.'), 'Lütfen bir tarih seçiniz.'],
  ['a lost connection', new TypeError('Network request failed'), offline],
  ['a time-out behind a prefix', new Error('API Msg: Network request timed out'), offline],
  ['a list that mentions one', new Error('API Msg List: Network request failed'), ['Network request failed']],
  ['an error without a prefix', new SyntaxError('Unexpected token <'), unexpected],
  ['a bare text', 'API Msg: x', unexpected],
  ['nothing', undefined, unexpected],
])('%s', (_, failure, text) => {
  expect(getErrorMessage(failure)).toBe([text].flat().join(', '));
  expect(alert()).toBe(false);

  showErrorMessage(failure);
  expect(alert()).toBe(false);
  jest.advanceTimersByTime(0);
  expect(alert()).toEqual({ type: 'error', text });
});

test.each([
  ['error', () => showErrorMessage(new Error('API Msg: x'))],
  ['success', () => showSuccessMessage('x')],
])('an alert of type %s lets the loading overlay leave first', (type, show) => {
  store.dispatch(showLoader());
  show();
  expect(store.getState().loader.show).toBe(false);
  jest.advanceTimersByTime(899);
  expect(alert()).toBe(false);
  jest.advanceTimersByTime(1);
  expect(alert()).toEqual({ type, text: 'x' });
});

test('a success leaves a box that closes the page as it is', () => {
  store.dispatch(showAlert({ type: 'warning', msg: 'Süre doldu.', shouldGoBack: true }));
  showSuccessMessage('x');
  jest.advanceTimersByTime(0);
  expect(store.getState().alert).toMatchObject({ msg: 'Süre doldu.', shouldGoBack: true });
});

test('the caller is free again at once', () => {
  const setBusy = jest.fn();
  showErrorMessage(new Error('x'), setBusy);
  getErrorMessage(new Error('x'), setBusy);
  showSuccessMessage('x', setBusy);
  expect(setBusy.mock.calls).toEqual([[false], [false], [false]]);
});
