/*
 * Opens the texts a traveller agrees to before paying. The terms for messages are built here from
 * the settings, while the sales contract and the preliminary information are asked of the server
 * for the open booking and the payment choice of that moment. All of them end up on the same text
 * screen.
 */
import { navigate } from '@/core/navigation/reference';
import type { HtmlAnswer } from '@/core/records/payment-calls';
import type { BookingCall } from '@/core/records/reservation-calls';
import { Failure } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { PaymentAPI } from '@/core/services/payment-api';
import { usePressRequest } from '@/core/services/use-request';
import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { hideLoader, selectLoader, showLoader } from '@/core/store/loader';
import { selectBooking } from '@/core/store/reservation';

import { readPaymentChoice } from '../../logic/payment/payment-choice';

const capitals = (text: string) => text.toLocaleUpperCase('tr-TR');

const openText = (title: string, content: string) =>
  navigate('HotelModal', { screen: 'TextViewScreen', params: { title, content } });

const openMessageTerms = () =>
  openText(
    '',
    `${capitals(settings.LEGAL_NAME)}'nin işletmekte olduğu markalar, tedarikçileri ve işbirliği içerisinde olduğu kuruluşlara ilişkin hizmet, reklam, ilan, kampanya ve faaliyetleri hakkında; tarafıma bilgilendirme yapılmasına ve tarafımla 6563 Sayılı Kanun uyarınca ticari elektronik iletiler paylaşılmasına onay veriyor ve verdiğim onayı iptal etmek istersem, bu durumu ${capitals(settings.SITE_DOMAIN)}'UN işbu mecrada yer alan iletişim kanallarına bildirmeyi kabul ediyorum.`,
  );

/** Contracts to agree to before a payment. The server writes them for the booking, as it is about to be paid. */
export function useContracts() {
  const { send } = usePressRequest();

  // Does nothing without a booking or while a loader is up, so a second press can't send a second
  // request. The loader is taken down whether the request succeeds or fails. An answer without
  // html opens an empty text.
  function open(title: string, ask: (booking: BookingCall) => Promise<HtmlAnswer | undefined>, failureText: string) {
    const { dispatch, getState } = store;
    const { bookingId } = selectBooking(getState());
    if (!bookingId || selectLoader(getState())) return;
    dispatch(showLoader());
    send(
      () => ask({ bookingId }).finally(() => dispatch(hideLoader())),
      (answer) => openText(title, answer?.html ?? ''),
      () => showErrorMessage(new Failure('app', failureText)),
    );
  }

  return {
    openMessageTerms,

    openContract: () =>
      open(
        'Satış Sözleşmesi',
        (booking) => {
          // Read at the press, not at render, so the contract fits the latest choice. With no
          // option chosen only the booking is sent.
          const choice = readPaymentChoice(store.getState());
          return PaymentAPI.getContract(choice.optionCode ? { ...booking, ...choice } : booking);
        },
        'Sözleşme verileri alınırken hata oluştu.',
      ),

    openPreInformation: () =>
      open(
        'Ön Bilgilendirme Formu',
        (booking) => {
          // This call needs an option, so a card is assumed when none is chosen. The action code
          // is compared with the real choice: no choice gives creditcard with an empty action
          // code, not a leftover one.
          const { optionCode, actionCode, installmentId } = readPaymentChoice(store.getState());
          return PaymentAPI.getPreInformation({
            ...booking,
            optionCode: optionCode || 'creditcard',
            actionCode: optionCode === 'creditcard' ? actionCode : '',
            installmentId,
          });
        },
        'Ön bilgilendirme verileri alınırken hata oluştu.',
      ),
  };
}
