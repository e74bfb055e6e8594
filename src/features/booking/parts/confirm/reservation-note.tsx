/*
 * Sets the note in quotation marks inside a pale box. An empty note would still draw the box and
 * the marks, so render it only when there is text.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

/** The traveller's note to the agency. */
export function ReservationNote({ note }: { note: string }) {
  return (
    <View style={styles.box}>
      <Text look="prose" style={styles.note}>{`“${note}”`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 8, backgroundColor: colors.pale },
  note: { lineHeight: 20, fontStyle: 'italic' },
});
