import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

interface ModalSelectionHeaderProps {
  icon?: ReactNode;
  title: string;
  /** Distance between icon and title. */
  gap?: number;
  style?: StyleProp<ViewStyle>;
  /** Test identifier of the title. */
  testID?: string;
}

/** Heading above a choice or a form. */
export function ModalSelectionHeader({ icon, title, gap = icon ? 10 : 0, style, testID }: ModalSelectionHeaderProps) {
  return (
    <View style={[styles.row, style]}>
      {icon}
      <Text testID={testID} fontSize={16} color={colors.hint} style={[styles.title, { marginLeft: gap }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingVertical: 13,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.divider,
  },
  title: { flexShrink: 1 },
});
