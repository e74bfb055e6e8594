import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Drawing } from '@/icons/drawing';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import { colors } from './colors';
import { Text } from './text';
import { Touchable } from './touchable';

export interface OptionProps {
  label?: string;
  icon?: IconName;
  /** Shows the club's logo, as a rule in place of a label. */
  image?: boolean;
  onPress: () => void;
  /** "down" for a row that unfolds others. */
  arrowDirection?: 'down' | 'right';
  /** Colour of the arrow and, where it can be tinted, of the icon. */
  iconColor?: string;
  isExpanded?: boolean;
  imageStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** A row of a menu. */
export function Option({
  label,
  icon,
  image = false,
  onPress,
  arrowDirection = 'right',
  iconColor,
  isExpanded,
  imageStyle,
  textStyle,
  style,
  testID,
}: OptionProps) {
  return (
    <Touchable
      testID={testID}
      accessibilityHint={label ?? 'VA Rude'}
      aria-expanded={isExpanded}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <View style={styles.start}>
        {icon && (
          <View style={styles.icon}>
            <FeaturesSvg icon={icon} width={20} height={20} color={iconColor} />
          </View>
        )}
        {label && (
          <Text look="strong" style={[styles.label, textStyle]}>
            {label}
          </Text>
        )}
        {image && (
          <View style={[styles.image, imageStyle]}>
            <Drawing name="club-logo" width={70} />
          </View>
        )}
      </View>
      {arrowDirection === 'down' ? (
        <Drawing name="chevron-down" width={14} color={iconColor} />
      ) : (
        <FeaturesSvg icon="arrow-right" width={6} height={10} color={iconColor ?? colors.hint} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16, paddingHorizontal: 20 },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, marginRight: 10 },
  label: { flexShrink: 1 },
  image: { marginLeft: 24 },
});
