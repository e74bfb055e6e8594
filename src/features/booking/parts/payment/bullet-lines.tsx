/*
 * Renders instruction texts as rows with a dot in front, in the order given. The text itself is
 * the React key of its row, so the lines of one list must differ from each other. Test ids count
 * from 1.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

/** Steps of a payment method. */
export function BulletLines({ lines, testID }: { lines: string[]; testID: string }) {
  return (
    <View style={styles.lines}>
      {lines.map((line, index) => (
        <View key={line} style={styles.line}>
          <Text fontSize={10} color={colors.success} style={styles.dot}>
            ●
          </Text>
          <Text testID={`${testID}-${index + 1}`} look="prose" style={styles.text}>
            {line}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The dot has a smaller font but the same line height as the text, 20, which keeps it level with
 * the first line when a text wraps.
 */
const styles = StyleSheet.create({
  lines: { gap: 10 },
  line: { flexDirection: 'row', gap: 8 },
  dot: { lineHeight: 20 },
  text: { flex: 1, lineHeight: 20 },
});
