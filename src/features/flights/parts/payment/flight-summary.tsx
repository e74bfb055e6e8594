/*
 * Draws a foldable summary of the chosen trip: the flight out, the flight back if there is one,
 * the return day if one is set, and a row for each passenger text. One boolean decides whether the
 * body is mounted and which way the chevron springs. Both flights go through `Direction`, which
 * gets its label and value pairs from `listFlightLines` and draws them with `Line`, the same row
 * that shows the return day.
 */
import { useState } from 'react';
import { Animated, LayoutAnimation, Platform, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { DATE_FORMATS, formatDate } from '@/components/dates';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { FlightCriteria, FlightOption } from '@/core/records/flight';
import { Drawing } from '@/icons/drawing';

import type { ChosenTrip } from '../../logic/choice';
import { extractFlightInfo, listFlightLines } from '../../logic/payment/flight-texts';
import { AirlineLogo } from '../airline-logo';
import { HorizontalSeparator } from '../horizontal-separator';

/**
 * The passenger texts double as React keys in the list, so no two of them may be equal.
 */
interface FlightSummaryProps {
  trip: ChosenTrip;
  /** "2 Yetişkin", "1 Bebek" */
  passengers: string[];
}

/** Chosen flights, unfolded at first. */
export function FlightSummary({ trip, passengers }: FlightSummaryProps) {
  // Here `arrival` is the flight back, not a landing: it is drawn with the two airports of the
  // criteria swapped. It and `returnDay` are tested separately, so either can be missing.
  const { criteria, departure, arrival, returnDay } = trip;
  const [isOpen, setIsOpen] = useState(true);
  // Created once and kept in state, so a new render does not restart the turn. It begins at 1,
  // which is 180deg, to agree with `isOpen` being true at first.
  const [turn] = useState(() => new Animated.Value(1));
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  function toggle() {
    // Applies to the next layout change only, so it has to be called before the state update that
    // adds or removes the body.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // `isOpen` still holds the old value here: an open block springs to 0, which turns the chevron
    // back to 0deg. The web has no native driver.
    Animated.spring(turn, { toValue: isOpen ? 0 : 1, useNativeDriver: Platform.OS !== 'web' }).start();
    setIsOpen(!isOpen);
  }

  return (
    <View style={styles.block}>
      <Touchable testID="flight-summary-header" aria-expanded={isOpen} onPress={toggle} style={styles.header}>
        <Text look="heading">Uçuş Bilgileri</Text>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Drawing name="chevron-down" width={14} color={colors.hint} />
        </Animated.View>
      </Touchable>
      {isOpen && (
        <>
          <Direction
            testID="flight-summary-departure"
            title="Gidiş"
            flight={departure}
            from={criteria.departure}
            to={criteria.arrival}
          />
          <HorizontalSeparator />
          {arrival && (
            <>
              <Direction
                testID="flight-summary-arrival"
                title="Dönüş"
                flight={arrival}
                from={criteria.arrival}
                to={criteria.departure}
              />
              <HorizontalSeparator />
            </>
          )}
          {!!returnDay && (
            <>
              <Line label="Dönüş:" value={formatDate(returnDay, DATE_FORMATS.FULL_DATE_WITH_DAY)} />
              <HorizontalSeparator />
            </>
          )}
          {passengers.map((text) => (
            <View key={text} style={styles.passenger}>
              <Drawing name="check" width={14} color={colors.hint} />
              <Text look="detail">{text}</Text>
            </View>
          ))}
        </>
      )}
    </View>
  );
}

interface DirectionProps {
  title: string;
  flight: FlightOption;
  /**
   * Both ends follow the direction of travel; the caller has already swapped them for the way
   * back.
   */
  from: FlightCriteria['departure'];
  to: FlightCriteria['arrival'];
  testID: string;
}

/**
 * Labels serve as keys, so `listFlightLines` must not return the same label twice for a flight.
 */
function Direction({ title, flight, from, to, testID }: DirectionProps) {
  return (
    <View testID={testID} style={styles.direction}>
      <View style={styles.line}>
        <Text look="strong" style={styles.label}>
          {title}:
        </Text>
        <AirlineLogo carrier={extractFlightInfo(flight).carrier} contentPosition="left" style={styles.logo} />
      </View>
      {listFlightLines(flight, from, to).map(([label, value]) => (
        <Line key={label} label={label} value={value} />
      ))}
    </View>
  );
}

function Line({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.line}>
      <Text look="prose" color={colors.hint} style={styles.label}>
        {label}
      </Text>
      <Text look="detail" style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/**
 * `label` has a fixed width because titles and line labels share it: the logo and all values then
 * start at the same edge.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  direction: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  label: { width: 72 },
  value: { flex: 1 },
  logo: { width: 48, height: 24 },
  passenger: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
