import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface NoBookButtonProps {
  onPress: () => void;
  testID: string;
}

/** Shown in place of a price when the hotel has none for these dates. */
export function NoBookButton({ onPress, testID }: NoBookButtonProps) {
  const { accentColor, warningColor } = useHotelTheme();
  return (
    <View style={styles.block}>
      <Text testID={`${testID}-warning-message`} look="caption" color={warningColor}>
        Seçtiğiniz tarih için sizi arayalım
      </Text>
      <Touchable
        testID={`${testID}-call-me-button`}
        hitSlop={6}
        onPress={onPress}
        style={[styles.button, { borderColor: accentColor }]}
      >
        <Text look="label" color={accentColor}>
          Sizi Arayalım
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1, alignItems: 'center', gap: 8 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 32,
    borderWidth: 1,
    borderRadius: 18,
  },
});
