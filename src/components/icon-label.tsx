import { StyleSheet, View } from 'react-native';

import { FeaturesSvg } from '@/icons/features-svg';

import { Text } from './text';

interface IconLabelProps {
  icon: string;
  text: string;
  color: string;
  fontSize?: number;
  testID?: string;
}

export function IconLabel({ icon, text, color, fontSize = 12, testID }: IconLabelProps) {
  return (
    <View testID={testID} accessibilityLabel={testID} style={styles.row}>
      <FeaturesSvg icon={icon} height={12} color={color} />
      <Text fontSize={fontSize} color={color} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
