/*
 * Block style that filter sections share: padding and a line below.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';

export const filterStyles = StyleSheet.create({
  block: { paddingVertical: 16, borderColor: colors.separator, borderBottomWidth: 1 },
});
