/*
 * Shows the invoice details of a booking. `invoiceLines` turns the invoice into texts,
 * `ReachLines` draws the name with phone and e-mail, and tax and address follow below.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import type { ReservationInvoice } from '@/core/records/reservation';

import { invoiceLines } from '../../logic/invoice-lines';

import { ReachLines } from './reach-lines';

interface InvoiceInfoProps {
  invoice: ReservationInvoice;
  /** Phone number of the booking: invoices have none. */
  phone: string;
}

export function InvoiceInfo({ invoice, phone }: InvoiceInfoProps) {
  // Tax or address may be empty and is then left out. The index works as a key because the order
  // is fixed: address keeps key 1 even when tax is not drawn.
  const { name, tax, address } = invoiceLines(invoice);
  return (
    <View style={styles.lines}>
      <ReachLines title="Fatura Bilgileri" name={name} phone={phone} email={invoice.email} />
      {[tax, address].map(
        (line, index) =>
          !!line && (
            <Text key={index} look="prose">
              {line}
            </Text>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: 8 } });
