import { StyleSheet } from 'react-native';

import { Hint, type HintProps } from '@/components/fields/hint';
import { Text } from '@/components/text';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

interface IconLabelProps extends HintProps {
  icon: IconName;
  text: string;
  color: string;
  fontSize?: number;
}

export function IconLabel({ icon, text, color, fontSize = 12, ...hint }: IconLabelProps) {
  return (
    <Hint {...hint} style={styles.row}>
      <>
        <FeaturesSvg icon={icon} height={12} color={color} />
        <Text fontSize={fontSize} color={color} style={styles.text}>
          {text}
        </Text>
      </>
    </Hint>
  );
}

const styles = StyleSheet.create({
  // Keeps a long label in a wrapping row from reaching out of the card.
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
