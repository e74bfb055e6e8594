/*
 * Lists the extra services of one group as check box rows with their prices. The ticks come from
 * the group in the props, except while a change is under way, when the row just pressed shows the
 * state the guest asked for. The parent makes the change in `onToggle` and supplies the updated
 * group.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CheckMark } from '@/components/fields/custom-check-box';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { AdditionalServiceGroup } from '@/core/records/reservation';

type Id = string | number;

interface AdditionalServiceProps {
  additionalServiceGroup: AdditionalServiceGroup;
  /** Resolves once the agency has answered. */
  onToggle: (serviceId: Id, isSelected: boolean) => Promise<unknown>;
  testID: string;
}

/** Services that a guest can add to the stay. A tick shows at once, and goes back if the agency refuses. */
export function AdditionalService({ additionalServiceGroup, onToggle, testID }: AdditionalServiceProps) {
  // The change under way, or undefined when there is none. It covers one row; the others keep
  // showing their own `isSelected`.
  const [wanted, setWanted] = useState<{ id: Id; isSelected: boolean }>();

  // `isSelected` is the new state, not the present one. The order matters: the wish is set before
  // the wait, so the tick moves at once, and cleared after it, when the row follows the props
  // again. The group should be up to date by the time the promise resolves, or the old tick
  // returns for a moment.
  async function toggle(id: Id, isSelected: boolean) {
    setWanted({ id, isSelected });
    await onToggle(id, isSelected);
    setWanted(undefined);
  }

  return (
    <View style={styles.box}>
      {additionalServiceGroup.additionalServices.map(({ id, name, description, price, currency, ...service }) => {
        const isSelected = wanted?.id === id ? wanted.isSelected : service.isSelected;
        return (
          <Touchable
            key={id}
            testID={`${testID}-${id}`}
            accessibilityRole="checkbox"
            aria-checked={isSelected}
            disabled={service.isMandatory}
            onPress={() => void toggle(id, !isSelected)}
            style={styles.line}
          >
            <CheckMark shape="square" isChecked={isSelected} disabled={service.isMandatory} />
            <View style={styles.texts}>
              <Text look="detail">{name}</Text>
              {!!description && (
                <Text look="note" color={colors.hint}>
                  {description}
                </Text>
              )}
            </View>
            <Text look="row">{formatPriceWithDecimal(price, currency)}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 12, borderRadius: 6, backgroundColor: colors.pale },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  texts: { flex: 1 },
});
