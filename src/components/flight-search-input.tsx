import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { SearchInputButton } from '@/components/fields/search-input-button';
import { MainButtonNew } from '@/components/main-button';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { ONE_WAY, ROUND_TRIP, SEARCH_FLIGHT, SelectWay } from '@/core/helpers/flight-enums';
import { Drawing, type DrawingName } from '@/icons/drawing';

const ways = [
  { way: SelectWay.RoundTrip, label: ROUND_TRIP, testID: 'flight-search-round-trip' },
  { way: SelectWay.OneWay, label: ONE_WAY, testID: 'flight-search-one-way' },
];

export interface FlightForm {
  way: SelectWay;
  /** Airport code, as soon as one is chosen. */
  departure?: string;
  arrival?: string;
  dates: string;
  passengers: string;
  cabinClass: string;
  onWay: (way: SelectWay) => void;
  onDeparture: () => void;
  onArrival: () => void;
  onSwap: () => void;
  onDates: () => void;
  onPassengers: () => void;
  onClass: () => void;
  onSearch: () => void;
}

/** Flight search form, on the home screen and above the list of flights. */
export function FlightSearchInput({ way, ...form }: FlightForm) {
  const field = (name: string, icon: DrawingName, label: string, onPress: () => void, hasArrow = false) => (
    <SearchInputButton
      testID={`flight-search-${name}`}
      accessibilityLabel={`flight-search-${name}`}
      leftIcon={<Drawing name={icon} width={18} height={18} />}
      rightIcon={hasArrow && <Drawing name="chevron-down" width={14} color={colors.hint} />}
      label={label}
      onPress={onPress}
      style={styles.field}
    />
  );
  const airport = (...parts: Parameters<typeof field>) => <View style={styles.airport}>{field(...parts)}</View>;

  return (
    <View style={styles.form}>
      <View role="radiogroup" style={styles.ways}>
        {ways.map(({ label, testID, ...entry }) => {
          const isChosen = entry.way === way;
          return (
            <Touchable
              key={label}
              testID={testID}
              accessibilityRole="radio"
              aria-checked={isChosen}
              hitSlop={4}
              onPress={() => form.onWay(entry.way)}
              style={[styles.way, isChosen && styles.chosen]}
            >
              <Text look="detail" color={isChosen ? colors.white : colors.action}>
                {label}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <View style={styles.airports}>
        {airport('departure-airport', 'DepartureIcon', form.departure || 'Nereden', form.onDeparture)}
        {airport('arrival-airport', 'ArrivalIcon', form.arrival || 'Nereye', form.onArrival)}
        <View style={styles.middle}>
          <Touchable
            testID="flight-search-reverse-airports"
            accessibilityHint="Kalkış ve varışı değiştir"
            hitSlop={6}
            onPress={form.onSwap}
            style={styles.swap}
          >
            <Drawing name="SwapIcon" width={18} color={colors.action} />
          </Touchable>
        </View>
      </View>
      {field('date-input', 'HostingIcon', form.dates, form.onDates)}
      {field('passenger-input', 'HostingNumberIcon', form.passengers, form.onPassengers, true)}
      {field('class-input', 'ClassFilledIcon', form.cabinClass, form.onClass, true)}
      <MainButtonNew testID="flight-search-button" label={SEARCH_FLIGHT} onPress={form.onSearch} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 10 },
  ways: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  way: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 120,
    height: 36,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.action,
    borderRadius: 18,
    backgroundColor: colors.white,
  },
  chosen: { backgroundColor: colors.action },
  airports: { flexDirection: 'row', gap: 10 },
  airport: { flex: 1 },
  field: { marginHorizontal: 0, backgroundColor: colors.white },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  swap: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 18,
    backgroundColor: colors.white,
  },
});
