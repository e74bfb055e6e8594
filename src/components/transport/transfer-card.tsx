import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import type { PackageTransfer } from '@/core/records/package-transport';
import { FeaturesSvg } from '@/icons/features-svg';

import { ChoiceButton } from './choice-button';
import { writePrice, type Direction } from './transport-texts';

interface TransferCardProps {
  transfer: PackageTransfer;
  direction: Direction;
  isSelected: boolean;
  forConfirm: boolean;
  onSelect: () => void;
  testID: string;
}

export function TransferCard({ transfer, direction, isSelected, forConfirm, onSelect, testID }: TransferCardProps) {
  const { type, totalPrice, currency, departure, arrival } = transfer;
  const ends = direction === 'outbound' ? ['Havalimanı', 'Tesis'] : ['Tesis', 'Havalimanı'];
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <View style={styles.title}>
          <FeaturesSvg icon="car" width={18} height={18} color={colors.ink} />
          <Text look="strong" style={styles.type}>
            {type}
          </Text>
        </View>
        {[departure, arrival].map(
          (place, end) =>
            !!place && (
              <Text key={end} look="note">
                {`${ends[end]} : ${place}`}
              </Text>
            ),
        )}
      </View>
      <View style={styles.offer}>
        <Text fontFamily="bold" fontSize={15}>
          {`${forConfirm ? '' : '+ '}${writePrice(totalPrice, currency)}`}
        </Text>
        {!forConfirm && (
          <ChoiceButton
            testID={testID}
            isChosen={isSelected}
            label="Transferi Seç"
            chosenLabel="Transfer Seçildi"
            onPress={onSelect}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 12, borderTopWidth: 1, borderTopColor: colors.separator },
  words: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  type: { flexShrink: 1 },
  offer: { alignItems: 'flex-end', gap: 8 },
});
