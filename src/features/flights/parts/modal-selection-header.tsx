import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

interface ModalSelectionHeaderProps {
  icon?: ReactNode;
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** Names what is chosen or filled in below it. */
export function ModalSelectionHeader({ icon, title, style }: ModalSelectionHeaderProps) {
  return (
    <View style={[styles.row, style]}>
      {icon}
      <Text role="heading" fontSize={16} color={colors.hint} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 13,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.divider,
  },
  title: { flexShrink: 1 },
});
