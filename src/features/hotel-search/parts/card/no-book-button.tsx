import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { openCallBack } from '@/core/navigation/open-call-back';

interface NoBookButtonProps {
  hotelName: string;
  isPremium?: boolean;
  testID: string;
}

/** In place of a price that the hotel doesn't have for these dates. */
export function NoBookButton({ hotelName, isPremium, testID }: NoBookButtonProps) {
  const color = isPremium ? colors.white : colors.blue;
  return (
    <View style={styles.block}>
      <Text testID={`${testID}-warning-message`} fontSize={12} color={isPremium ? '#ffb366' : '#c2570c'}>
        Seçtiğiniz tarih için sizi arayalım
      </Text>
      <Touchable
        testID={`${testID}-call-me-button`}
        hitSlop={6}
        onPress={() => openCallBack(hotelName)}
        style={[styles.button, { borderColor: color }]}
      >
        <Text fontFamily="semibold" fontSize={12} color={color}>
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
