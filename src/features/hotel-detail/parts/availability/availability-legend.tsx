import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

import { dayStatuses } from '../../logic/availability';

export function AvailabilityLegend({ stayMark }: { stayMark: string }) {
  return (
    <View style={styles.legend}>
      <View style={styles.colors}>
        {Object.values(dayStatuses).map(({ color, label }) => (
          <View key={label} style={styles.entry}>
            <View style={[styles.square, { backgroundColor: color }]} />
            <Text look="caption" color={color}>
              {label}
            </Text>
          </View>
        ))}
      </View>
      <Text look="caption" color={colors.hint}>{`${stayMark} Seçtiğiniz Günler`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { gap: 10, paddingVertical: 14, borderTopWidth: 1, borderTopColor: colors.line },
  colors: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  square: { width: 20, height: 20, borderRadius: 4 },
});
