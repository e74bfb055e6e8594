import { ActivityIndicator, StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HotelMenuItem } from '@/core/records/start-up';
import { FeaturesSvg } from '@/icons/features-svg';

import { nearbyName } from '../../logic/nearby';

interface HotelMenuProps {
  menu: HotelMenuItem[];
  isLocating: boolean;
  onNearby: () => void;
  onPick: (entry: HotelMenuItem) => void;
}

/** Destinations offered before anything is typed. */
export function HotelMenu({ menu, isLocating, onNearby, onPick }: HotelMenuProps) {
  return (
    <>
      <Touchable
        testID="hotel-search-nearby"
        aria-busy={isLocating}
        disabled={isLocating}
        onPress={onNearby}
        style={[styles.row, styles.nearby]}
      >
        <FeaturesSvg icon="yakinimdaki-oteller" width={36} height={36} />
        <Text style={styles.title}>{nearbyName}</Text>
        {isLocating && <ActivityIndicator size="small" color={colors.blue} />}
      </Touchable>
      {menu.map((entry, index) => (
        <Touchable key={index} testID={`hotel-menu-item-${index}`} onPress={() => onPick(entry)} style={styles.row}>
          <Picture source={entry.image} style={styles.picture} />
          <Text style={styles.title}>{entry.title}</Text>
        </Touchable>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 12 },
  nearby: { marginBottom: 4, borderRadius: 8, backgroundColor: colors.tint },
  picture: { width: 36, height: 36, borderRadius: 18, backgroundColor: colors.pale },
  title: { flex: 1 },
});
