/*
 * Tests the customer relations and group request forms on their real screens, with the service
 * calls replaced. Most cases fill in the complaint form through complain and then look at the
 * stored message, the chosen tab and the emptied fields. Faked timers hold an answer back, so a
 * test can leave the page or change tabs while the form is on its way.
 */
import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import { accountAPI } from '@/core/services/account-api';
import { callMeService } from '@/core/services/call-me-service';
import { store } from '@/core/store';
import { selectUser, setLogin } from '@/core/store/account';
import { selectAlert } from '@/core/store/alert';
import { press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { CustomerRelationsScreen } from './customer-relations-screen';
import { GroupRequestFormScreen } from './group-request-form-screen';

const relations = 'customer-relations-form';
const send = jest.spyOn(accountAPI, 'customerServiceForm');
const subscribe = jest.spyOn(callMeService, 'sendNewsletterRequest');
/**
 * The default is enough for answers that come at once; tests with a delayed answer pass a longer
 * time.
 */
const wait = (ms = 50) => act(() => jest.advanceTimersByTimeAsync(ms));
const message = () => selectAlert(store.getState()).msg;

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  send.mockResolvedValue(undefined);
  // Subscribing fails by default, so each success message below also shows that the newsletter
  // can't spoil the form.
  subscribe.mockRejectedValue(new Error('Network request failed'));
});

/**
 * Fills in the second tab, ticks the newsletter and presses send, without waiting for a delayed
 * answer. The spaces around the email are there to show that the subscription trims them.
 */
async function complain() {
  renderScreen(CustomerRelationsScreen);
  await press('customer-relations-tab-1');
  await type(`${relations}-name-surname`, 'Ayşe Kaya');
  await type(`${relations}-email`, ' ayse@example.com ');
  await type(`${relations}-phone`, '5321234567');
  await press('customer-relations-newsletter-checkbox');
  await press(`${relations}-send-button`);
}

// The last column holds the expected subscription calls: one for a guest and none for a member,
// though both tick the box.
test.each([
  ['a guest, even in vain', false, [[{ email: 'ayse@example.com', ip: expect.any(String), os: 'android' }]]],
  ['no member', true, []],
])('the tick subscribes %s', async (_, isLogin, subscriptions) => {
  if (isLogin) store.dispatch(setLogin({ user: selectUser(store.getState()), userFavs: [] }));
  await complain();
  await wait();
  expect(subscribe.mock.calls).toEqual(subscriptions);
  expect(message()).toBe('Formunuz gönderilmiştir.');
  // Sending empties the phone but leaves the tab, which the first tab being selected again would
  // disprove.
  expect(screen.getByTestId('customer-relations-tab-1')).toBeSelected();
  expect(screen.getByTestId(`${relations}-phone`).props.value).toBe('');
});

// The answer comes after 1000 ms, and goBack happens before that. The message therefore has to
// reach the store without the screen that started the request.
test.each([
  ['sent', () => Promise.resolve(), 'Formunuz gönderilmiştir.'],
  ['lost', () => Promise.reject(new Error('Network request failed')), 'İnternet bağlantınızı kontrol ediniz.'],
])('whoever has left hears that the form was %s', async (_, answer, text) => {
  send.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 1000)).then(answer));
  await complain();
  act(() => navigationRef.goBack());
  await wait(1500);
  expect(message()).toBe(text);
});

test('a tab that is chosen while the form is on its way stays', async () => {
  send.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  await complain();
  await press('customer-relations-tab-2');
  await wait(1500);
  expect(screen.getByTestId('customer-relations-tab-2')).toBeSelected();
  // The empty phone proves that the reset did run, so the tab stayed in spite of it and not for
  // want of it.
  expect(screen.getByTestId(`${relations}-phone`).props.value).toBe('');
});

test('without its lists a form shows its own empty rows, and a list that was closed tells what it wants', async () => {
  // An undefined answer stands for lists that could not be had; the form still has to render its
  // pickers.
  jest.spyOn(accountAPI, 'getFormTypes').mockResolvedValue(undefined as never);
  renderScreen(GroupRequestFormScreen);
  await wait();
  expect(message()).toBe('Beklenmedik bir hata oluştu.');
  const picker = 'group-request-form-request-type';
  await press(picker);
  await press(`${picker}_modal-done-button`);
  // Exactly one error: the picker that was closed without a choice complains, while the fields not
  // touched yet stay silent.
  expect(screen.getAllByText('Bu alan zorunludur')).toHaveLength(1);
});
