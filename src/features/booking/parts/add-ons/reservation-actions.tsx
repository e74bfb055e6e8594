/*
 * Shows a card of campaigns that can be added to a booking or taken off it. The card itself
 * remembers only whether it is unfolded; which campaigns are taken comes from the parent through
 * `selectedActions`. A press on a campaign goes out through `onToggle`, and its text changes when
 * the parent passes a new selection.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { ReservationAction } from '@/core/records/reservation';

import { CheckoutCard } from '../summary/checkout-card';

interface ReservationActionsProps {
  actions: ReservationAction[];
  selectedActions: ReservationAction[];
  /**
   * `isSelected` is the state before the press: true means that the guest wants to take the
   * campaign off, false that they want to add it.
   */
  onToggle: (action: ReservationAction, isSelected: boolean) => void;
}

/** Special offers of the booking, which a press unfolds. */
export function ReservationActions({ actions, selectedActions, onToggle }: ReservationActionsProps) {
  // Starts folded. The heading stays visible in both states, while the list and the message for an
  // empty list appear only when unfolded.
  const [isOpen, setIsOpen] = useState(false);
  // Campaigns that cannot be added are dropped before the empty check, so a list of three with
  // none that can be added shows the message instead of blank space.
  const offered = actions.filter(({ canBeAdded }) => canBeAdded);
  return (
    <CheckoutCard testID="reservation-actions" style={styles.card}>
      <View style={styles.heading}>
        <Text look="strong" style={styles.fill}>
          Size Özel Kampanyalar
        </Text>
        <Touchable
          testID="reservation-actions-toggle"
          aria-expanded={isOpen}
          hitSlop={8}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.badge}
        >
          <Text look="label" color={colors.white}>
            Fırsatları Keşfet
          </Text>
        </Touchable>
      </View>
      {isOpen && !offered.length && <Text look="prose">Uygun kampanyamız bulunmamaktadır.</Text>}
      {isOpen &&
        offered.map((action) => {
          // Compared by `id`, not by object, so a selected campaign is still found when the two
          // lists hold separate copies of it.
          const isSelected = selectedActions.some(({ id }) => id === action.id);
          return (
            <View key={action.id} style={styles.offer}>
              <View style={styles.fill}>
                <Text look="detail">{action.name}</Text>
                {!!action.description && (
                  <Text look="note" color={colors.hint}>
                    {action.description}
                  </Text>
                )}
              </View>
              <Touchable
                testID={`reservation-actions-${action.id}`}
                aria-selected={isSelected}
                hitSlop={12}
                onPress={() => onToggle(action, isSelected)}
              >
                <Text look="emphasis" color={isSelected ? colors.errorFrame : colors.selected}>
                  {isSelected ? 'x Vazgeç' : '+ Ekle'}
                </Text>
              </Touchable>
            </View>
          );
        })}
    </CheckoutCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  badge: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 14, backgroundColor: colors.offer },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
});
