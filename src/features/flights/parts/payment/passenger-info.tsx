/*
 * Turns a ticket's passenger record into pairs of label and value, then draws a line for each pair
 * whose value is not empty. A missing detail therefore leaves no bare label behind.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import type { PassengerDetails } from '@/core/records/flight';

interface PassengerInfoProps {
  passenger: PassengerDetails;
  /** Number of the passenger, from 1. */
  index: number;
  pnrNumber: string;
}

/**
 * A numeric `GenderType` works as well, since object keys are strings: 1 finds '1'. Any other code
 * gives undefined, and the gender line is dropped.
 */
const genders: Record<string, string> = { 0: 'Erkek', 1: 'Kadın' };

/** Passenger of a ticket, without identity or passport number. */
export function PassengerInfo({ passenger, index, pnrNumber }: PassengerInfoProps) {
  const { Name, SurName, GsmArea, GsmNumber, EmailAdress, BirthDate, GenderType } = passenger;
  // The phone depends on `GsmNumber` alone: when that is empty, `&&` passes the empty value on and
  // the area code is not shown by itself.
  const lines: [label: string, value?: string][] = [
    ['İsim:   ', `${Name} ${SurName}`],
    ['Telefon:    ', GsmNumber && `${GsmArea} ${GsmNumber}`],
    ['E-posta:    ', EmailAdress],
    ['Doğum Tarihi:    ', BirthDate],
    ['Pnr: ', pnrNumber],
    ['Cinsiyet: ', genders[GenderType]],
  ];
  return (
    <View testID={`flight-success-passenger-${index}`} style={styles.block}>
      <Text look="strong">{index}. Kişi</Text>
      {lines.map(
        ([label, value]) =>
          !!value && (
            <Text key={label} look="prose">
              <Text fontFamily="bold" fontSize={13}>
                {label}
              </Text>
              {value}
            </Text>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 4 } });
