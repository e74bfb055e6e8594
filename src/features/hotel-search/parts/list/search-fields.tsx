import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { cutTitle } from '@/core/helpers/text';
import { Drawing, type DrawingName } from '@/icons/drawing';

export const shortName = (name = '') => cutTitle(name, 31);

interface SearchFieldProps {
  icon: DrawingName;
  children: ReactNode;
  onPress: () => void;
  testID: string;
}

/** A row that opens the screen where the choice is made. */
export function SearchField({ icon, children, onPress, testID }: SearchFieldProps) {
  return (
    <Touchable testID={testID} onPress={onPress} style={styles.field}>
      <Drawing name={icon} width={18} height={18} />
      {children}
    </Touchable>
  );
}

interface LabelledProps {
  label: string;
  value: string;
  testID?: string;
}

export function Labelled({ label, value, testID }: LabelledProps) {
  return (
    <View testID={testID} accessibilityLabel={testID} style={styles.labelled}>
      <Text fontFamily="bold" fontSize={11} color={colors.ink}>
        {label}
      </Text>
      <Text numberOfLines={1} fontSize={getSmallScreenSize(13, 11)} color={colors.hint}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, height: 50, paddingHorizontal: 14 },
  labelled: { flex: 1 },
});
