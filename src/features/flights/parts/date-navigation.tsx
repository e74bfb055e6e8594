import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { formatDateWithOffset, moveDay } from '@/components/dates';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

interface DateNavigationProps {
  currentDate: number;
  hasPrevious: boolean;
  hasNext: boolean;
  onDateChange: (date: number) => void;
  testID: string;
}

/** Leads to the flights of the day before and of the day after. */
export function DateNavigation({ currentDate, hasPrevious, hasNext, onDateChange, testID }: DateNavigationProps) {
  const button = (days: 1 | -1, isPossible: boolean) => (
    <Touchable
      testID={`${testID}-${days < 0 ? 'previous' : 'next'}-day`}
      disabled={!isPossible}
      onPress={() => onDateChange(moveDay(currentDate, days))}
      style={[styles.button, !isPossible && styles.disabled]}
    >
      {days < 0 && <Drawing name="chevron-left" width={9} color={colors.action} />}
      <View style={styles.words}>
        <Text look="label" color={colors.action}>
          {days < 0 ? '1 Gün Önce' : '1 Gün Sonra'}
        </Text>
        <Text look="note">{formatDateWithOffset(currentDate, days)}</Text>
      </View>
      {days > 0 && <Drawing name="chevron-right" width={9} color={colors.action} />}
    </Touchable>
  );

  return (
    <View style={styles.row}>
      {button(-1, hasPrevious)}
      {button(1, hasNext)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginBottom: 10 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  disabled: { borderColor: colors.pale, backgroundColor: colors.pale, opacity: 0.5 },
  words: { alignItems: 'center' },
});
