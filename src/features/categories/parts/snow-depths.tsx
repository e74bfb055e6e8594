/*
 * Draws a box with the snow depth of each ski centre, two to a line. `snowDepth` prepares the
 * texts, so a centre without a depth shows '0 cm'.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import type { SnowDepthEntry } from '@/core/records/winter';
import { Drawing } from '@/icons/drawing';

import { snowDepth } from '../logic/winter';

export function SnowDepths({ centres }: { centres: SnowDepthEntry[] }) {
  // The last two cells have no line beneath them, as they end the box: of six centres, those at
  // index 0 to 3 get one.
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Drawing name="HikingL" width={24} />
        <Text look="heading">Kar Kalınlıkları</Text>
      </View>
      <View style={styles.cells}>
        {centres.map(snowDepth).map(({ centre, depth }, index) => (
          <View key={index} style={[styles.cell, index < centres.length - 2 && styles.line]}>
            <Text look="body">{centre}</Text>
            <Text fontFamily="bold" fontSize={18}>
              {depth}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Half the width for each cell, together with `flexWrap`, makes the two columns.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: colors.line, borderRadius: 12, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, backgroundColor: colors.tint },
  cells: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 16 },
  cell: { width: '50%', paddingVertical: 12 },
  line: { borderBottomWidth: 1, borderBottomColor: colors.separator },
});
