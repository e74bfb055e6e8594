import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { formatDate, parseTimestampFromResponse } from '@/components/dates';
import { Text } from '@/components/text';
import type { FlightSegment } from '@/core/records/flight';

import { dayAtAirport } from '../logic/airport-clock';
import { writeDuration } from '../logic/durations';

import { AirlineLogo } from './airline-logo';
import { HorizontalSeparator } from './horizontal-separator';

const white = colors.white;

/** "01.07.2027 15:05 İzmir(ADB)"; a day written in another form than the platform's own is left out. */
function writeStop(dates: [own?: string, otherEnd?: string], time?: string, city = '', code = '') {
  const [date, otherEnd] = dates.map(parseTimestampFromResponse);
  return [formatDate(dayAtAirport(date, time, otherEnd)), time, `${city}(${code})`].filter(Boolean).join(' ');
}

export function FlightLeg({ leg, index }: { leg: FlightSegment; index: number }) {
  const { DepartureDate, ArrivalDate } = leg;
  return (
    <View testID={`flight-leg-${index}`} style={styles.leg}>
      <Heading>{index ? `Uçuş Bilgileri (Aktarma ${index})` : 'Uçuş Bilgileri'}</Heading>
      <HorizontalSeparator />
      <View style={styles.columns}>
        <FlightDetailItem title="Havayolu" isFixed>
          <AirlineLogo carrier={leg.CarrierCode} style={styles.logo} />
        </FlightDetailItem>
        <FlightDetailItem title="Kalkış Varış" isWide>
          <Line>{writeStop([DepartureDate, ArrivalDate], leg.DepartureTime, leg.DepartureCity, leg.Departure)}</Line>
          <Line>{writeStop([ArrivalDate, DepartureDate], leg.ArrivalTime, leg.ArrivalCity, leg.Arrival)}</Line>
        </FlightDetailItem>
        <FlightDetailItem title="Uçuş No">
          <Line>{leg.FlightNo}</Line>
        </FlightDetailItem>
        <FlightDetailItem title="Süre" isLast>
          <Line>{writeDuration([leg])}</Line>
        </FlightDetailItem>
      </View>
      <HorizontalSeparator />
      <Heading>Bagaj Bilgileri</Heading>
      <HorizontalSeparator />
      <Text look="emphasis" color={white} style={styles.bag}>
        {leg.BagInfo}
      </Text>
      <HorizontalSeparator />
    </View>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" look="heading" color={white} style={styles.heading}>
    {children}
  </Text>
);

const Line = ({ children }: { children?: string }) => (
  <Text look="note" color={white} style={styles.line}>
    {children}
  </Text>
);

interface FlightDetailItemProps {
  title: string;
  /** Never gets narrower than its content. */
  isFixed?: boolean;
  isWide?: boolean;
  isLast?: boolean;
  children: ReactNode;
}

function FlightDetailItem({ title, isFixed = false, isWide = false, isLast = false, children }: FlightDetailItemProps) {
  return (
    <View style={[styles.column, isFixed && styles.fixed, isWide && styles.wide, !isLast && styles.ruled]}>
      <Text fontFamily="bold" fontSize={12} color={white} style={styles.line}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  leg: { marginBottom: 24 },
  heading: { paddingVertical: 10, textAlign: 'center' },
  columns: { flexDirection: 'row', paddingVertical: 12 },
  column: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  fixed: { flexShrink: 0 },
  wide: { flexGrow: 2, flexShrink: 2 },
  ruled: { borderRightWidth: 1, borderRightColor: colors.flightLine },
  logo: { width: 60, height: 35 },
  line: { textAlign: 'center' },
  bag: { minHeight: 21, marginVertical: 12, textAlign: 'center' },
});
