/*
 * Renders the blocks of a finished reservation, one under the other: contact and invoice, note,
 * the tour or hotel, card payments and transport. It takes no props; what it shows comes from the
 * reservation part of the store through selectors, so a change there redraws it. Each optional
 * block has its own condition, and a block without data leaves out its heading as well. The
 * private Section gives most blocks the same heading and spacing, while the tour or hotel block is
 * rendered without it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { SelectedTransportOptions } from '@/components/transport/selected-transport-options';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectBooking,
  selectReservationCustomers,
  selectReservationJourney,
  selectReservationNote,
  selectReservationSummary,
  selectReservationTransport,
  selectReservationType,
} from '@/core/store/reservation';

import { hasTransport } from '../logic/guest-checks';
import { ContactInfo } from '../parts/confirm/contact-info';
import { InvoiceInfo } from '../parts/confirm/invoice-info';
import { isCardPayment, PaymentInfo } from '../parts/confirm/payment-info';
import { ReservationNote } from '../parts/confirm/reservation-note';

import { HotelCheckoutInfo } from './summary/hotel-checkout-info';
import { TourCheckoutInfo } from './summary/tour-checkout-info';

/** Everything that was booked, on the confirmation. */
export function BookedThings() {
  const isTour = useAppSelector(selectReservationType) === 'tour';
  const { email, phone, invoice } = useAppSelector(selectBooking);
  // The first entry is the guest whose name is shown as the contact. With an empty list `guest` is
  // undefined, and the check below then leaves out ContactInfo instead of failing on `guest.name`.
  const [guest] = useAppSelector(selectReservationCustomers);
  const note = useAppSelector(selectReservationNote);
  // Payments of other kinds are dropped here, so a booking without a card payment shows no payment
  // section at all. The filter runs outside the selector; inside it, a new array would come back
  // on each call and look like a change of the store.
  const cardPayments = useAppSelector(selectReservationSummary).payments.filter(isCardPayment);
  const transport = useAppSelector(selectReservationTransport);
  const journey = useAppSelector(selectReservationJourney);
  // `!!` matters for the strings: an empty note would otherwise be rendered itself, and React
  // Native takes strings only inside Text.
  return (
    <>
      <Section title="Rezervasyon İletişim & Fatura Bilgileri" testID="reservation-confirm-contact-invoice-info">
        {guest && <ContactInfo name={guest.name} surname={guest.surname} email={email} phone={phone} />}
        {!!invoice?.email && (
          <>
            <View style={styles.line} />
            <InvoiceInfo invoice={invoice} phone={phone} />
          </>
        )}
      </Section>
      {!!note && (
        <Section title="Rezervasyon Notu">
          <ReservationNote note={note} />
        </Section>
      )}
      {isTour ? <TourCheckoutInfo step={3} /> : <HotelCheckoutInfo step={2} />}
      {cardPayments.length > 0 && (
        <Section title="Ödeme Bilgileri" testID="reservation-confirm-payment-info">
          {cardPayments.map((payment, index) => (
            <PaymentInfo key={index} payment={payment} />
          ))}
        </Section>
      )}
      {hasTransport(transport) && (
        <Section title="Ulaşım Bilgileri">
          <SelectedTransportOptions journey={journey} transportState={transport} forConfirm />
        </Section>
      )}
    </>
  );
}

function Section({ title, testID, children }: { title: string; testID?: string; children: ReactNode }) {
  return (
    <View testID={testID} style={styles.section}>
      <Text role="heading" look="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  line: { height: 1, backgroundColor: colors.separator },
});
