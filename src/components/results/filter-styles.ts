import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';

export const filterStyles = StyleSheet.create({
  /** Each block of the filter screen ends with a line. */
  block: { paddingVertical: 16, borderColor: colors.separator, borderBottomWidth: 1 },
});
