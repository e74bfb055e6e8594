/*
 * Lists the guests of the booking as they were entered, reading everything from the store. The
 * booking's identity rule and the chosen transport decide together whether all guests or just the
 * first are shown. The contact details belong to the booking and not to a guest, so they appear
 * under the first one, and empty lines are left out.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { Text } from '@/components/text';
import { useAppSelector } from '@/core/store/hooks';
import { selectBooking, selectReservationCustomers, selectReservationTransport } from '@/core/store/reservation';

import { canSkipIdentity, hasTransport } from '../../logic/guest-checks';

/** Guests as filled in. Where only the first one was needed, only that one is listed. */
export function ReservationCustomerInfo() {
  // A booking without the flag counts as one that can't skip identity numbers.
  const { email, phone, canSkipIdentityNumber = false } = useAppSelector(selectBooking);
  const customers = useAppSelector(selectReservationCustomers);
  const isCarried = hasTransport(useAppSelector(selectReservationTransport));
  // `slice(0, 1)` gives an empty list when there are no guests, where taking `customers[0]` would
  // give undefined and break the destructuring below.
  const shown = canSkipIdentity({ canSkipIdentityNumber, hasTransport: isCarried }) ? customers.slice(0, 1) : customers;
  return (
    <View style={styles.box}>
      {shown.map(({ title, name, surname, birthDate, gender }, index) => (
        <View key={index} style={styles.guest}>
          <Text look="detail">
            <Text fontFamily="bold" fontSize={13}>{`${title} : `}</Text>
            {`${name} ${surname}`}
          </Text>
          {[...(index === 0 ? [phone, email] : []), formatDate(birthDate), gender.name].map(
            (line, row) =>
              !!line && (
                <Text key={row} look="prose">
                  {line}
                </Text>
              ),
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 12, borderWidth: 1, borderColor: colors.cardLine, borderRadius: 6 },
  guest: { gap: 2 },
});
