/*
 * Lists a room's attributes in two columns, each with an icon looked up by the attribute's own
 * name.
 */
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { FeaturesSvg, iconOf } from '@/icons/features-svg';

export function RoomAttributes({ names }: { names: string[] }) {
  const { textColor } = useHotelTheme();
  return (
    <View style={styles.columns}>
      {names.map((name, index) => (
        <View key={index} testID={`room-detail-attribute-${index}`} style={styles.cell}>
          <FeaturesSvg icon={iconOf(name)} color={textColor} />
          <Text numberOfLines={2} look="detail" color={textColor} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Each cell takes half the width, so five names make three rows. Its right padding separates the
 * columns, and the name shrinks to wrap beside its icon.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '50%', paddingRight: 8 },
  name: { flexShrink: 1 },
});
