import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { FlightCriteria, FlightOption } from '@/core/records/flight';
import { Drawing } from '@/icons/drawing';

import type { ListRow as Row, Way } from '../logic/list-rows';

import { DateNavigation } from './date-navigation';
import { FlightListHeader } from './flight-list-header';
import { FlightListItem } from './flight-list-item';

interface ListRowProps {
  row: Row;
  criteria: FlightCriteria;
  /** Called with the chosen flight, or null when the choice is taken back. */
  onChoose: (way: Way, flight: FlightOption | null) => void;
  onDay: (way: Way, day: number) => void;
  onToggle: (way: Way) => void;
  onDetail: (flight: FlightOption) => void;
}

/** Row of the list: the header of a way, one of its flights, or its end. */
export function ListRow({ row, criteria, onChoose, onDay, onToggle, onDetail }: ListRowProps) {
  const { way, direction, airports, origin, day, steps, chosen } = row.section;
  const item = (flight: FlightOption, isSelected: boolean) => (
    <FlightListItem
      flight={flight}
      criteria={criteria}
      isSelected={isSelected}
      onSelect={() => onChoose(way, flight)}
      onDetailPressed={onDetail}
    />
  );

  if (row.kind === 'flight') return <View style={styles.flight}>{item(row.flight, false)}</View>;
  if (row.kind === 'footer') return <FlightListFooter way={way} isOpen={row.isOpen} onPress={() => onToggle(way)} />;
  if (row.kind === 'chosen') {
    return (
      <View style={styles.section}>
        <CancelButton title="Vazgeç" onPress={() => onChoose(way, null)} testID={`flight-cancel-${way}`} />
        <View style={styles.chosen}>
          <FlightListHeader direction={direction} airport={origin} date={day} />
          {chosen && item(chosen, true)}
        </View>
      </View>
    );
  }
  return (
    <View style={styles.section}>
      {steps && day !== null && (
        <DateNavigation
          currentDate={day}
          {...steps}
          onDateChange={(next) => onDay(way, next)}
          testID={`flight-${way}`}
        />
      )}
      <FlightListHeader direction={direction} airport={airports} date={day} />
    </View>
  );
}

function FlightListFooter({ way, isOpen, onPress }: { way: Way; isOpen: boolean; onPress: () => void }) {
  return (
    <Touchable testID={`flight-${way}-show-all`} aria-expanded={isOpen} onPress={onPress} style={styles.footer}>
      <Text look="row" color={colors.action}>
        {isOpen ? 'Tüm uçuşlar listeleniyor' : 'Diğer uçuşları gör'}
      </Text>
      <Drawing name={isOpen ? 'chevron-up' : 'chevron-down'} width={18} color={colors.action} />
    </Touchable>
  );
}

function CancelButton({ title, onPress, testID }: { title: string; onPress: () => void; testID: string }) {
  return (
    <Touchable testID={testID} hitSlop={8} onPress={onPress} style={styles.cancel}>
      <Drawing name="CancelIcon" width={16} color={colors.errorFrame} />
      <Text look="emphasis" color={colors.errorFrame}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 16 },
  flight: { backgroundColor: colors.white },
  chosen: { borderWidth: 1, borderColor: colors.action, borderRadius: 13, overflow: 'hidden' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 48,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  cancel: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6, paddingVertical: 8 },
});
