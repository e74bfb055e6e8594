/*
 * Lays out a tour's features as a wrapping row of icons with one line of text each, where every
 * flag is wrapped in a hint that holds its full description.
 */
import { StyleSheet, View } from 'react-native';

import { Hint } from '@/components/fields/hint';
import { Text } from '@/components/text';
import type { TourListFlag } from '@/core/records/tour';
import { FeaturesSvg, iconOf } from '@/icons/features-svg';

interface TourFlagsProps {
  flags?: TourListFlag[];
  testID: string;
}

/** Features of a tour in the server's colours. A press shows the whole text. */
export function TourFlags({ flags = [], testID }: TourFlagsProps) {
  // A missing list leaves an empty row. The index serves as key and as end of the test identifier,
  // so both follow a flag's position and not its content.
  return (
    <View style={styles.row}>
      {flags.map(({ icon, color, description = '' }, index) => (
        <Hint key={index} testID={`${testID}-${index}`} explanation={description} style={styles.flag}>
          <View style={styles.flag}>
            <FeaturesSvg icon={iconOf(icon)} width={14} height={14} color={color} />
            <Text numberOfLines={1} look="caption" color={color} style={styles.text}>
              {description}
            </Text>
          </View>
        </Hint>
      ))}
    </View>
  );
}

/**
 * The maximum width and the shrinking text belong together: without them a long description would
 * run past the row instead of being cut to one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 6 },
  flag: { flexDirection: 'row', alignItems: 'center', gap: 5, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
