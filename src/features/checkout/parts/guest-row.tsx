import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface GuestRowProps {
  title: string;
  name: string;
  surname: string;
  onPress: () => void;
  testID: string;
}

/** A guest whose form is a page of its own. */
export function GuestRow({ title, name, surname, onPress, testID }: GuestRowProps) {
  return (
    <Touchable testID={testID} onPress={onPress} style={styles.row}>
      <Text style={styles.name}>{`${title} ${name} ${surname}`}</Text>
      {!name && (
        <Text fontFamily="bold" color={colors.chosen}>
          + Ekle
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 50,
    marginTop: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 6,
  },
  name: { flexShrink: 1 },
});
