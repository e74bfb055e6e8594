import { StyleSheet, Switch, View } from 'react-native';

import { Text } from '@/components/text';

interface ToggleSwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  trackColor?: { false: string; true: string };
  thumbColor?: string;
  label?: string;
  testID?: string;
  labelTestID?: string;
  /** Name for screen readers, for a switch without a label of its own. */
  accessibilityLabel?: string;
}

export function ToggleSwitch({
  label,
  testID,
  labelTestID,
  accessibilityLabel = label,
  thumbColor,
  ...rest
}: ToggleSwitchProps) {
  // A browser's switch takes the colour of its "on" thumb apart.
  const thumb = thumbColor && { thumbColor, activeThumbColor: thumbColor };
  return (
    <View style={styles.row}>
      <Switch {...rest} {...thumb} testID={testID} accessibilityLabel={accessibilityLabel} />
      {!!label && (
        <Text testID={labelTestID} color={switchColors.label} style={styles.label}>
          {label}
        </Text>
      )}
    </View>
  );
}

const switchColors = { label: '#666' };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  label: { flexShrink: 1, marginLeft: 10 },
});
