import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { MenuRow } from '@/components/lists/menu-row';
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
      <MenuRow
        testID="hotel-search-nearby"
        title={nearbyName}
        icon={<FeaturesSvg icon="yakinimdaki-oteller" width={36} height={36} />}
        isBusy={isLocating}
        onPress={onNearby}
        style={styles.nearby}
      />
      {menu.map((entry, index) => (
        <MenuRow
          key={index}
          testID={`hotel-menu-item-${index}`}
          title={entry.title}
          image={entry.image}
          onPress={() => onPick(entry)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  nearby: { marginBottom: 4, borderRadius: 8, backgroundColor: colors.tint },
});
