/*
 * Runs the invoice page against the real store with the API calls replaced, and checks when an
 * invoice reaches the booking and when it must not. Each test starts from the same saved invoice
 * and address lists, opens the page through open, and then reads the store, the dialogs or the
 * current route. A test that needs a failure or a late answer sets it up before it opens the page
 * or presses save.
 */
import { act, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import type { ReservationInvoice } from '@/core/records/reservation';
import { accountAPI } from '@/core/services/account-api';
import { Failure } from '@/core/services/failures';
import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import { setReservationInvoice, setReservationInvoiceTaxOffice } from '@/core/store/reservation';
import * as dialog from '@/platform/dialog';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { AddInvoiceScreen } from './add-invoice-screen';

const { dispatch, getState } = store;
/**
 * A function, so that each call reads the store as it is then.
 */
const invoiceOf = () => getState().reservation.booking.invoice;
const item = (label: string, value: string) => ({ label, value });
/**
 * The address codes match the lists given out in beforeEach: '1' is the country, '34' the city and
 * '7' the district.
 */
const saved = {
  ...{ type: 'individual', firstName: 'Ada', lastName: 'Deniz', email: 'ada@example.com', address: 'Moda 5' },
  ...{ identityNumber: '10000000146', passportNumber: '', companyName: '', taxNumber: '' },
  ...{ country: '1', city: '34', area: '7', taxOffice: { taxOfficeCode: '', taxOfficeName: '' } },
} as ReservationInvoice;

const taxOffice = { taxOfficeCode: '7', taxOfficeName: 'Kadıköy' };
const cities = jest.spyOn(accountAPI, 'getCities');
const save = jest.spyOn(ReservationAPI, 'addReservationInvoice');
const showDialog = jest.spyOn(dialog, 'showDialog').mockImplementation(() => {});

// The reset has to come before the dispatch, or it would wipe the invoice. Setting the lists anew
// also undoes the failures that single tests put in their place.
beforeEach(() => {
  resetStore();
  dispatch(setReservationInvoice(saved));
  jest.spyOn(ReservationAPI, 'getAddressInfo').mockResolvedValue({ countries: [item('Türkiye', '1')], cities: [] });
  jest.spyOn(accountAPI, 'getDistricts').mockResolvedValue([item('Moda', '7')]);
  cities.mockResolvedValue([item('İstanbul', '34')]);
});

/**
 * The save button is drawn only once loading is over, so finding it means that the form is ready.
 * The result unmounts the page, which stands for leaving it.
 */
async function open() {
  const { unmount } = renderScreen(AddInvoiceScreen);
  await screen.findByTestId('add-invoice-save-button');
  return unmount;
}

// The dispatch does what picking a tax office does to the store while the page is open. Leaving
// without saving must bring the old invoice back.
test('a tax office that was only looked at changes no saved invoice', async () => {
  const leave = await open();
  act(() => void dispatch(setReservationInvoiceTaxOffice({ type: 'corporate', taxOffice })));
  leave();
  expect(invoiceOf()).toEqual(saved);
});

// The first save is refused, the second accepted. In between the store must still say 'Ada'
// although the form says 'Can'; the second press sends the form without typing again. cityName is
// not in the saved invoice and comes from the label of the city list.
test('what the agency refuses stays in the form and out of the booking', async () => {
  save.mockRejectedValueOnce(new Failure('api', 'Olmaz.')).mockResolvedValueOnce({});
  const leave = await open();
  await type('add-invoice-name-input', 'Can');
  await press('add-invoice-save-button');
  expect(showDialog).toHaveBeenCalledWith('Hata', 'Fatura bilgileri kaydedilemedi. Lütfen tekrar deneyin.');
  expect(invoiceOf()?.firstName).toBe('Ada');

  await press('add-invoice-save-button');
  leave();
  expect(invoiceOf()).toMatchObject({ firstName: 'Can', cityName: 'İstanbul' });
});

// The promise stays open until answer is called, which holds the page in its sending state. A
// press on the tax office must not navigate then, so the route is still 'Screen'; after the answer
// it is 'Below'.
test('the form rests while it is saved, and then closes', async () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  let answer = () => {};
  save.mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve({}))));
  dispatch(setReservationInvoice({ ...saved, type: 'selfEmployed', companyName: 'Deniz', taxOffice }));
  await open();
  await press('add-invoice-save-button');
  await press('add-invoice-tax-office-input');
  expect(openRoute().name).toBe('Screen');
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  expect(openRoute().name).toBe('Below');
});

// Countries arrive but cities do not, so the saved city finds no entry. The name survives, and
// saving ends at the check of the address.
test('a list that fails leaves the form to be filled in', async () => {
  cities.mockRejectedValue(new Failure('api', 'Şehirler alınamadı.'));
  await open();
  expect(screen.getByTestId('add-invoice-name-input').props.value).toBe('Ada');
  await press('add-invoice-save-button');
  expect(showDialog).toHaveBeenCalledWith('Uyarı', 'Adres, ülke, şehir bilgileri boş olamaz.');
});

// Here even the countries are missing, and the error is no Failure, so the dialog shows the
// general text. The codes of the saved address must then pass through the save unchanged.
test('without any list a saved invoice keeps its address, and can still be changed', async () => {
  jest.spyOn(ReservationAPI, 'getAddressInfo').mockRejectedValue(new Error('no line'));
  save.mockResolvedValueOnce({});
  await open();
  expect(showDialog).toHaveBeenCalledWith('Hata', 'Bir hata oluştu. Lütfen tekrar deneyin.');
  await type('add-invoice-name-input', 'Can');
  await press('add-invoice-save-button');
  expect(invoiceOf()).toMatchObject({ firstName: 'Can', country: '1', city: '34', area: '7' });
});
