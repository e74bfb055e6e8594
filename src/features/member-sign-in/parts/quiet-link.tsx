/*
 * Renders a label as centred, underlined text that can be pressed; all other props pass straight
 * on to `Touchable`.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface QuietLinkProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  testID: string;
}

/** Unobtrusive link for what few travellers need. */
export function QuietLink({ label, ...press }: QuietLinkProps) {
  // The spread stands first, so the role, hit area and style set here can't be replaced through
  // it.
  return (
    <Touchable {...press} accessibilityRole="link" hitSlop={4} style={styles.link}>
      <Text look="strong" color={colors.selected} style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
  label: { textAlign: 'center', textDecorationLine: 'underline' },
});
