/*
 * Draws a heading and three lines, each with an icon before its text. The contact and invoice
 * blocks share it, so a change here shows in both.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Drawing } from '@/icons/drawing';

interface ReachLinesProps {
  title: string;
  name: string;
  phone: string;
  email: string;
}

/** Name, phone and e-mail address of a person. */
export function ReachLines({ title, name, phone, email }: ReachLinesProps) {
  // `as const` keeps the icon names as literal types, which `Drawing` needs for its `name`. The
  // icon also serves as the key, so it must differ from line to line. An empty text still leaves
  // its icon in place.
  const lines = [
    ['AccountIcon', name],
    ['CallerPhoneIcon', phone],
    ['ContactIcon', email],
  ] as const;
  return (
    <View style={styles.lines}>
      <Text role="heading" look="strong">
        {title}
      </Text>
      {lines.map(([icon, text]) => (
        <View key={icon} style={styles.line}>
          <Drawing name={icon} width={16} height={16} color={colors.selected} />
          <Text look="prose" style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
});
