/*
 * Shows one piece of agency information, either in a card or as a plain block. Both forms pass the
 * same information to the same two parts, a title with an icon and a list of lines, and differ in
 * layout and title color. Everything comes from the props.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

import type { Information } from '../logic/agency';

/** Information about the agency. Title and lines stand side by side where there is room. */
export function InformationCard({ information }: { information: Information }) {
  return (
    <Card style={styles.card}>
      <View style={styles.start}>
        <InformationTitle {...information} color={colors.accent} />
      </View>
      <View style={styles.end}>
        <InformationLines {...information} />
      </View>
    </Card>
  );
}

/** The same without a card of its own. */
export function InformationBlock({ information }: { information: Information }) {
  return (
    <View style={styles.block}>
      <InformationTitle {...information} color={colors.ink} />
      <InformationLines {...information} />
    </View>
  );
}

interface InformationTitleProps extends Pick<Information, 'icon' | 'iconSize' | 'title'> {
  color: string;
}

/**
 * An icon without a size of its own is drawn at 24 by 24.
 */
function InformationTitle({ icon, iconSize: [width, height] = [24, 24], title, color }: InformationTitleProps) {
  return (
    <View style={styles.heading}>
      <View style={styles.icon}>
        <FeaturesSvg icon={icon} width={width} height={height} color={color} />
      </View>
      <Text role="heading" look="row" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

/**
 * Each line is a pair of label and value, and an empty label leaves the value alone in its row.
 * The joined pair is the key, so a pair may occur only once in a list.
 */
function InformationLines({ lines, note }: Pick<Information, 'lines' | 'note'>) {
  return (
    <View>
      {lines.map(([label, value]) => (
        <View key={label + value} style={styles.row}>
          {!!label && (
            <Text look="detail" style={styles.line}>
              {label}
            </Text>
          )}
          <Text look="prose" style={styles.line}>
            {value}
          </Text>
        </View>
      ))}
      {note && (
        <Text look="note" color={colors.hint} style={styles.line}>
          {note}
        </Text>
      )}
    </View>
  );
}

/**
 * Title and lines need 104 + 16 + 190 = 310 to stand side by side; below that the lines wrap under
 * the title. Spare room is shared 1 to 6: at 380, the 70 left over make them 114 and 250 wide. The
 * lines may shrink below 190 on a very narrow card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 8 },
  block: { gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  // Keeps the titles of small icons in line.
  icon: { alignItems: 'center', minWidth: 16 },
  title: { flex: 1 },
  start: { flexGrow: 1, flexBasis: 104 },
  end: { flexGrow: 6, flexShrink: 1, flexBasis: 190 },
  // A value that doesn't fit beside its label has a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  line: { lineHeight: 20 },
});
