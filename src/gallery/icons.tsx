import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Icon, icons } from '@/components/icon';
import { Text } from '@/components/text';
import { features, type IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import type { Examples } from './example';

function Sheet({ names, draw }: { names: readonly string[]; draw: (name: string) => ReactNode }) {
  return (
    <View style={styles.sheet}>
      {names.map((name) => (
        <View key={name} style={styles.cell}>
          {draw(name)}
          <Text fontSize={8} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

export const examples: Examples = {
  Icon: () => <Sheet names={icons} draw={(name) => <Icon name={name} size={22} />} />,
  'FeaturesSvg, with all names of each icon': () => (
    <Sheet
      names={features.map(({ names }) => names)}
      draw={(names) => <FeaturesSvg icon={names.split(' ')[0] as IconName} color={colors.ink} />}
    />
  ),
};

const styles = StyleSheet.create({
  // White icons show on it, and pale and dark ones, too.
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12, backgroundColor: '#b4c2d3' },
  cell: { alignItems: 'center', gap: 2 },
  name: { width: 82, textAlign: 'center' },
});
