import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

/** Stands where the flight form is still to come, as high as the forms beside it. */
export function FlightSearch({ onLeave }: { onLeave: () => void }) {
  return (
    <View testID="flight-search" style={styles.panel}>
      <Drawing name="DepartureIcon" width={32} height={32} color={colors.blue} />
      <Text fontFamily="semibold" fontSize={16}>
        Uçuş arama hazırlanıyor
      </Text>
      <Text fontFamily="regular" color={colors.hint} style={styles.line}>
        Çok yakında burada olacak. Uçaklı tatiller için Kıbrıs paketlerimize göz atabilirsiniz.
      </Text>
      <Touchable testID="flight-search-hotel-button" hitSlop={10} onPress={onLeave} style={styles.link}>
        <Text fontFamily="semibold" color={colors.blue}>
          Otel Ara
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 236,
    marginTop: 10,
    marginHorizontal: 20,
    paddingHorizontal: 24,
    borderRadius: 12,
    backgroundColor: '#f0f4fa',
  },
  line: { textAlign: 'center' },
  link: { padding: 8 },
});
