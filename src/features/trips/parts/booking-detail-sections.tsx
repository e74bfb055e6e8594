import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { MemberBookingDetail, MemberBookingGuest } from '@/core/records/member-calls';

import type { BookingTransportSummary } from '../logic/transport-info';

import { BookingTransportInfo } from './booking-transport-info';

interface BookingDetailSectionsProps extends Pick<
  MemberBookingDetail,
  'customers' | 'contact' | 'invoice' | 'payments'
> {
  transportInfo: BookingTransportSummary;
}

const fullName = ({ firstName, lastName }: { firstName?: string; lastName?: string }) =>
  [firstName, lastName].filter(Boolean).join(' ');

/** Guests, contact, payment and transport of a booking. */
export function BookingDetailSections({
  customers = [],
  contact,
  invoice,
  payments = [],
  transportInfo,
}: BookingDetailSectionsProps) {
  return (
    <>
      {customers.length > 0 && <Guests guests={customers} />}
      {contact && (
        <Card style={styles.card}>
          <Title>İletişim</Title>
          <Line label="Adı Soyadı">{fullName(contact)}</Line>
          <Line label="Telefon">{contact.phoneNumber}</Line>
          <Line label="E-Mail">{contact.email}</Line>
          {invoice && (
            <View style={[styles.card, styles.after]}>
              <Title>Fatura</Title>
              <Line label="Adı Soyadı">{fullName(invoice)}</Line>
              <Line label="E-Mail">{invoice.email}</Line>
              <Line label="Vergi No">{invoice.taxNumber}</Line>
              <Line label="Adres">{invoice.address}</Line>
            </View>
          )}
        </Card>
      )}
      {payments.length > 0 && (
        <Card style={styles.card}>
          <Title>Ödeme</Title>
          {payments.map(({ description, mask, installment, amount, currencyCode }, index) => (
            <View key={index} style={[styles.card, index > 0 && styles.after]}>
              {!!description && <Line label="Yöntem">{description}</Line>}
              {!!mask && <Line label="Kart">{mask}</Line>}
              {!!installment && <Line label="Taksit">{`${installment} Taksit`}</Line>}
              {amount !== undefined && <Line label="Tutar">{formatPriceWithDecimal(amount, currencyCode)}</Line>}
            </View>
          ))}
        </Card>
      )}
      <BookingTransportInfo transportInfo={transportInfo} />
    </>
  );
}

const Title = ({ children }: { children: ReactNode }) => (
  <Text role="heading" look="heading">
    {children}
  </Text>
);

const Line = ({ label, children = '' }: { label: string; children?: string }) => (
  <View accessible style={styles.line}>
    <Text look="caption" color={colors.hint} style={styles.label}>
      {label}
    </Text>
    <Text look="caption" style={styles.value}>{`: ${children}`}</Text>
  </View>
);

function Guests({ guests }: { guests: MemberBookingGuest[] }) {
  return (
    <Card testID="reservation-detail-guests" style={styles.card}>
      <Title>Misafirler</Title>
      <View style={[styles.line, styles.head]}>
        {['Adı Soyadı', 'Doğum Tarihi', 'Tc Kimlik / Pasaport No'].map((title, index) => (
          <Text key={title} fontFamily="semibold" fontSize={11} style={[styles.cell, index > 0 && styles.centred]}>
            {title}
          </Text>
        ))}
      </View>
      {guests.map((guest, index) => (
        <View key={index} accessible style={styles.line}>
          <Text look="caption" style={styles.cell}>
            {fullName(guest)}
          </Text>
          <Text look="caption" style={[styles.cell, styles.centred]}>
            {formatDate(guest.birthDate)}
          </Text>
          <Text fontSize={10} style={[styles.cell, styles.centred]}>
            {guest.passport}
          </Text>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  after: { marginTop: 4, paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.separator },
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { alignSelf: 'flex-start', width: 100 },
  value: { flex: 1 },
  head: { paddingVertical: 8, borderRadius: 6, backgroundColor: colors.pale },
  cell: { flex: 1, paddingHorizontal: 4 },
  centred: { textAlign: 'center' },
});
