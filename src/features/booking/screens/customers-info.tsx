/*
 * Collects the details of all guests and checks them before the booking may go on. The first guest
 * lives in a local form, while the others are kept in the store and edited through GuestList. The
 * parent calls submit() through the ref: it checks for a couple first, then the form, then the
 * other guests, and stores the first guest and the contact data only when all of that passes. The
 * insurance switch works apart from this and changes the booking at once. Two optional callbacks
 * tell the parent when filling in begins and when it is complete.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { useForm } from '@/components/fields/use-form';
import { useShowField } from '@/components/form-scroll';
import { LegalLink, LegalText } from '@/components/legal/legal-text';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { Text } from '@/components/text';
import { webViewValues } from '@/core/helpers/legal-pages';
import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectBooking,
  selectReservationCustomers,
  selectReservationPrices,
  selectReservationTransport,
  selectReservationType,
  setReservationBookingData,
  setReservationCustomerInfo,
} from '@/core/store/reservation';

import { changeBooking } from '../actions/change-booking';
import { useHoneymoonRule } from '../actions/use-honeymoon-rule';
import { contactGuest, contactInfo, isBegun, startContactForm, type ContactForm } from '../logic/contact-form';
import { findGuestFault, validateCustomerInfo } from '../logic/guest-checks';
import { hasHoneymoon, isCouple } from '../logic/honeymoon';
import { CancellationInsurance } from '../parts/add-ons/cancellation-insurance';
import { ContactFields } from '../parts/contact-fields';
import { LastRooms } from '../parts/last-rooms';
import { CheckoutCard } from '../parts/summary/checkout-card';
import { TransportPointInput } from '../parts/transport-point-input';

import { GuestList } from './guest-list';

export interface CustomersInfoRef {
  /** Stores the guests and goes on, or shows what is missing. */
  submit(onPassed: () => void): void;
}

interface CustomersInfoProps {
  ref?: Ref<CustomersInfoRef>;
  /** Called once the form is being filled in. */
  onUserInteraction?: () => void;
  /** Called once all guests are filled in. */
  onUserInfoFilled?: () => void;
}

/**
 * Shown as a notice when the first guest is marked as not being a citizen. It doesn't block the
 * change or the booking.
 */
const foreignerNotice = {
  type: 'error',
  bold: 'Tesis fiyat farkı talep edebilir.',
  msg: 'Konaklayan misafirin T.C. vatandaşı olmadığını belirttiniz. Rezervasyonda belirtilen tesis fiyatları, sadece T.C. vatandaşları için uygulanabilir. Misafirin T.C. haricinde farklı bir ülke vatandaşı olması durumunda, tesis fiyat farkı talep edebilir. Böyle bir durum oluşması halinde ilgili birimlerimiz sizinle iletişime geçecek ve güncel rakamlar ile rezervasyonunuz revize edilecektir.',
} as const;

/** The forms of all guests. The first one's is stored only when everything is complete. */
export function CustomersInfo({ ref, onUserInteraction, onUserInfoFilled }: CustomersInfoProps) {
  const showField = useShowField();
  const isTour = useAppSelector(selectReservationType) === 'tour';
  // Only the first price is used, for the number of rooms left. The list may be empty, hence
  // `price?.quota` below.
  const [price] = useAppSelector(selectReservationPrices);
  const booking = useAppSelector(selectBooking);
  const transport = useAppSelector(selectReservationTransport);
  const customers = useAppSelector(selectReservationCustomers);
  // The list is emptied a moment before the page closes.
  const [customer] = useState(customers[0]!);
  const { openPage, pageWindow } = useLegalPage();

  // Joins the typed values with what the checks need from the booking. Validation and saving both
  // go through it, so what is stored has the same shape as what was checked.
  const infoOf = (values: ContactForm) => contactInfo(values, { isTour, customer, booking, transport });
  const findErrors = (values: ContactForm) => validateCustomerInfo(infoOf(values));
  const form = useForm(startContactForm(customer), findErrors);
  const { values, change } = form;
  // Gets the gender from the form, as the store doesn't have the first guest's choice until
  // submit() succeeds.
  useHoneymoonRule(values.gender.id);

  const { cancellationInsurance } = booking;
  // Starts from the booking and then follows the switch, ahead of the server's answer.
  const [isInsured, setIsInsured] = useState(cancellationInsurance.enabled);
  // Shows the wish at once and takes it back if the change fails: from off to on it sets true,
  // calls addCancellationInsurance and returns to false when `isDone` is false. The id differs for
  // adding and removing ('insurance true' and 'insurance false'), so the two are told apart.
  async function insure(isWanted: boolean) {
    setIsInsured(isWanted);
    const call = isWanted ? ReservationAPI.addCancellationInsurance : ReservationAPI.removeCancellationInsurance;
    // If the answer is lost, `onMade` may follow later.
    const isDone = await changeBooking(call, {
      id: `insurance ${isWanted}`,
      onMade: () => setIsInsured(isWanted),
    });
    if (!isDone) setIsInsured(!isWanted);
  }

  const hasBegun = isBegun(values);
  const notifyBegun = useEffectEvent(() => onUserInteraction?.());
  // Depends on the boolean alone, so typing further letters doesn't notify again; only a change
  // from not begun to begun does. The effect event calls the callback of the latest render.
  useEffect(() => {
    if (hasBegun) notifyBegun();
  }, [hasBegun]);

  // `void` makes the result undefined, so callers can write `return showError(...)` to stop and
  // show the message in one step.
  const showError = (msg?: string, onPress?: () => void) =>
    void store.dispatch(showAlert({ type: 'error', msg, onPress }));

  // Reached only after the first guest's form has passed. The remaining guests are checked here,
  // and a fault ends it before anything is reported or stored. onPassed receives no data, so the
  // guest, email, phone and insurance must be in the store before it is called.
  function save(onPassed: () => void) {
    const info = infoOf(values);
    const fault = findGuestFault(customers, info);
    if (fault) return showError(fault);
    onUserInfoFilled?.();
    store.dispatch(setReservationCustomerInfo(contactGuest(values)));
    store.dispatch(
      setReservationBookingData({
        email: info.email,
        phone: info.phone,
        cancellationInsuranceEnabled: isInsured,
      }),
    );
    onPassed();
  }

  // There is no dependency list, so the handle is renewed on each render and submit() works with
  // the current values, guests and insurance choice.
  useImperativeHandle(ref, () => ({
    submit(onPassed) {
      // Comes before the field checks: a honeymoon booking with two women gets this message even
      // if other fields are still empty. The first guest's gender is taken from the form because
      // it has not been stored yet.
      if (hasHoneymoon(booking) && !isCouple(customers, values.gender.id)) {
        return showError('Balayı rezervasyonlarında 1 erkek 1 kadın seçilmelidir.');
      }
      // Of all errors only the first is shown; in an empty form that is the missing gender.
      // Pressing the alert leads to the field that `check` reports.
      form.check(
        () => save(onPassed),
        (field) => showError(Object.values(findErrors(values))[0], () => showField(field)),
      );
    },
  }));

  function changeCitizen(isCitizen: boolean) {
    if (!isCitizen) store.dispatch(showAlert(foreignerNotice));
    change({ isCitizen });
  }

  // Picks the fourth entry by its position, so a change in the order of `webViewValues` would make
  // the link below open another page.
  const [, , , dataProtection] = webViewValues;
  return (
    <CheckoutCard>
      <LastRooms quota={price?.quota} />
      <Text testID="customers-info-title" role="heading" look="title">
        Kişi Bilgileri
      </Text>
      <Text testID="customers-info-subtitle" look="prose" style={styles.subtitle}>
        {isTour
          ? 'Tura katılacak kişilere ait bilgileri giriniz.'
          : 'Otelde konaklayacak kişilere ait bilgileri doldurun.'}
      </Text>
      <Text testID="customers-info-visitor" look="strong">
        1. Kişi
      </Text>
      <ContactFields form={form} onCitizenChange={changeCitizen} />
      <TransportPointInput
        ref={form.refOf('transportPoint')}
        testID="customers-info-transport-point-picker"
        points={customer.transportPoints}
        selected={values.transportPoint}
        onSelected={(transportPoint) => change({ transportPoint })}
        error={form.isWrong('transportPoint')}
      />
      <GuestList />
      <LegalText testID="customers-info-gray-text" color={colors.hint} style={styles.note}>
        {
          'Rezervasyonunuzu yaparken girmiş olduğunuz kişisel bilgileriniz, size daha iyi hizmet sunabilmemiz için veri tabanımızda saklanacak ve işlenecektir. '
        }
        <LegalLink testID="customers-info-detailed-info" page={dataProtection!} onPress={openPage}>
          Detaylı Bilgi
        </LegalLink>
      </LegalText>
      {cancellationInsurance.hasInsurance && (
        <CancellationInsurance
          offer={cancellationInsurance}
          isInsured={isInsured}
          onChange={(isWanted) => void insure(isWanted)}
        />
      )}
      {pageWindow}
    </CheckoutCard>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginTop: 2, marginBottom: 16 },
  note: { marginTop: 16 },
});
