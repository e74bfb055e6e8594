import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

import { AddMark, OptionRow } from '../option-row';

interface AddItemRowProps {
  label: string;
  subLabel?: string;
  isAdded: boolean;
  /** Replaces `label` once it is added. */
  addedLabel?: string;
  onPress: () => void;
  testID: string;
}

/** Row that opens a page where something is added to the booking, and shows whether it was. */
export function AddItemRow({ label, subLabel, isAdded, addedLabel = label, ...press }: AddItemRowProps) {
  return (
    <OptionRow {...press}>
      {isAdded ? (
        <Text color={colors.selected} style={styles.label}>{`${addedLabel} Eklendi`}</Text>
      ) : (
        <>
          <Text style={styles.label}>
            {label}
            {!!subLabel && (
              <Text look="note" color={colors.hint}>
                {` ${subLabel}`}
              </Text>
            )}
          </Text>
          <AddMark />
        </>
      )}
    </OptionRow>
  );
}

const styles = StyleSheet.create({ label: { flex: 1 } });
