/*
 * Offers two close buttons built on the same touchable: a padded one for pages, and a bare cross
 * for windows that passes further touchable props through.
 */
import { StyleSheet } from 'react-native';

import { Drawing } from '@/icons/drawing';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import { colors } from './colors';
import { Touchable, type TouchableProps } from './touchable';

interface CloseButtonProps {
  onPress?: () => void;
  color?: string;
  testID?: string;
}

/** Close button at the top of a page. */
export function CloseButton({ onPress, color, testID = 'close-button' }: CloseButtonProps) {
  return (
    <Touchable testID={testID} accessibilityLabel="Kapat" onPress={onPress} style={styles.button}>
      <Drawing name="close" width={16} height={16} color={color} />
    </Touchable>
  );
}

interface CloseCrossProps extends TouchableProps {
  icon?: IconName;
  /**
   * Used for both width and height, so the icon stays square.
   */
  size?: number;
  color?: string;
}

/** Close button in the corner of a window. `children` replace the cross. */
export function CloseCross({ icon = 'close-modal', size, color = colors.ink, children, ...rest }: CloseCrossProps) {
  // `rest` comes after the defaults, so a caller can replace the hint or the `hitSlop`. That slop
  // adds 12 on each side: a cross of 24 reacts over 48.
  return (
    <Touchable accessibilityHint="Kapat" hitSlop={12} {...rest}>
      {children ?? <FeaturesSvg icon={icon} width={size} height={size} color={color} />}
    </Touchable>
  );
}

/**
 * `alignSelf` keeps the button from stretching across the page.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', paddingHorizontal: 20, paddingVertical: 12 },
});
