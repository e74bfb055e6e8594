import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface MenuRowProps {
  title?: string;
  image?: string;
  /** Replaces the image. */
  icon?: ReactNode;
  isBusy?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** Entry offered before anything is typed. */
export function MenuRow({ title, image, icon, isBusy = false, onPress, style, testID }: MenuRowProps) {
  return (
    <Touchable testID={testID} aria-busy={isBusy} disabled={isBusy} onPress={onPress} style={[styles.row, style]}>
      {icon ?? <Picture source={image} style={styles.picture} />}
      <Text style={styles.title}>{title}</Text>
      {isBusy && <ActivityIndicator size="small" color={colors.accent} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 12 },
  picture: { width: 36, height: 36, borderRadius: 18, backgroundColor: colors.pale },
  title: { flex: 1 },
});
