import { StyleSheet } from 'react-native';

import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import { useHotelTheme } from './hotel-look';
import { Text } from './text';
import { Touchable } from './touchable';

interface UnfoldLinkProps {
  isOpen: boolean;
  onPress: () => void;
  /** Labels while folded and while open. */
  labels?: readonly [folded: string, open: string];
  /** Arrow after the label. */
  icon?: IconName;
  testID: string;
}

/** Link under a shortened text or list: shows all of it, and folds it again. */
export function UnfoldLink({
  isOpen,
  onPress,
  labels = ['Daha fazla göster', 'Daha az göster'],
  icon,
  testID,
}: UnfoldLinkProps) {
  const { expandableTextColor: color } = useHotelTheme();
  return (
    <Touchable testID={testID} aria-expanded={isOpen} hitSlop={8} onPress={onPress} style={styles.link}>
      <Text look="caption" color={color} style={styles.words}>
        {labels[isOpen ? 1 : 0]}
      </Text>
      {icon !== undefined && <FeaturesSvg icon={icon} width={12} height={8} color={color} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, paddingVertical: 4 },
  words: { textDecorationLine: 'underline' },
});
