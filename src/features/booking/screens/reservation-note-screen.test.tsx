/*
 * Checks the note page against a mocked reservation service, the real store and fake timers. The
 * page is rendered afresh before each test, then text is typed, the save button pressed and the
 * clock moved on, after which the store, the open route and the dialogs are compared. The cases
 * cover a kept note, a save that ends after the page is gone, and refusals that leave the user on
 * the page.
 */
import { act, screen } from '@testing-library/react-native';

import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import { setBookingReservationCustomers, setReservationNote } from '@/core/store/reservation';
import * as dialog from '@/platform/dialog';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { ReservationNoteScreen } from './reservation-note-screen';

const save = jest.spyOn(ReservationAPI, 'addReservationNote');
const showDialog = jest.spyOn(dialog, 'showDialog').mockImplementation(() => {});
/**
 * A function, so that each call reads the state of that moment and not the one at load time.
 */
const opened = () => store.getState().reservation;
const tryAgain = 'Not kaydedilemedi. Lütfen tekrar deneyin.';

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  renderScreen(ReservationNoteScreen);
});

const write = async (text: string) => {
  await type('reservation-note-input', text);
  await press('reservation-note-save-button');
};

test('a note is kept without the blanks around it', async () => {
  save.mockResolvedValue({});
  await write('\n Geç geleceğiz. ');
  // The success message waits 500 ms for the page to close, so 600 ms is enough to see it in the
  // store.
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(save.mock.calls[0]![0]).toMatchObject({ note: 'Geç geleceğiz.' });
  expect(store.getState().reservation.reservationNote).toBe('Geç geleceğiz.');
  expect([openRoute().name, store.getState().alert.msg]).toEqual(['Below', 'Rezervasyon notu kaydedildi.']);
});

test('a note that is saved after its page was left counts, unless the booking was left as well', async () => {
  for (const leaveBooking of [false, true]) {
    store.dispatch(setReservationNote(''));
    // The answer takes 1000 ms, which leaves time to unmount the page and change the booking while
    // the save is still under way.
    save.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 1000, {})));
    // The first pass uses the page rendered in `beforeEach`; that one is unmounted by now, so the
    // second pass needs its own.
    if (leaveBooking) renderScreen(ReservationNoteScreen);
    await write('Geç geleceğiz.');
    screen.unmount();
    const { booking } = store.getState().reservation;
    if (leaveBooking)
      store.dispatch(setBookingReservationCustomers({ ...opened(), booking: { ...booking, bookingId: 'B2' } }));
    // With 'B2' open by now, the id the page sent no longer matches the store, and the note has to
    // stay empty.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(store.getState().reservation.reservationNote).toBe(leaveBooking ? '' : 'Geç geleceğiz.');
  }
});

// In the first row, '  abcd   ' has nine characters as typed but four once trimmed, so it fails
// the minimum of five although its raw length would pass.
test.each([
  ['too short once the blanks are gone', '  abcd   ', {}, 'Not 5-600 karakter arasında olmalıdır.'],
  [
    'refused inside a good answer',
    'Merhaba',
    { errCode: 1, errMessage: 'Kart numarası yazmayınız.' },
    'Kart numarası yazmayınız.',
  ],
  ['refused without a word', 'Merhaba', { errCode: 1 }, tryAgain],
  ['lost on its way', 'Merhaba', undefined, tryAgain],
])('a note that is %s stays in the field', async (_, text, answer, message) => {
  // A row without an answer stands for a request that rejects.
  if (answer) save.mockResolvedValue(answer);
  else save.mockRejectedValue(new Error('Network request failed'));
  await write(text);
  expect(showDialog.mock.calls).toEqual([[expect.any(String), message]]);
  expect([openRoute().name, store.getState().reservation.reservationNote]).toEqual(['Screen', '']);
});
