import { StyleSheet } from 'react-native';

import { Picture } from '@/components/picture';
import type { PackageFlight } from '@/core/records/package-transport';

import { FlightRow } from './flight-row';
import { getFlightTime, writePrice } from './transport-texts';

interface FlightCardProps {
  flight: PackageFlight;
  isSelected: boolean;
  /** Shows a flight that is booked already: nothing can be chosen. */
  forConfirm: boolean;
  onSelect: () => void;
  onDetailPress: () => void;
  testID: string;
}

const writePlace = (name?: string, code = '') => ({ place: name ? `${name}\n(${code})` : `(${code})`, isCode: !name });

export function FlightCard({ flight, isSelected, forConfirm, onSelect, onDetailPress, testID }: FlightCardProps) {
  const { legs = [], className = '', classCode = '' } = flight;
  const time = getFlightTime(flight.flightTime);
  return (
    <FlightRow
      logo={
        !!flight.airwayLogo && (
          <Picture source={flight.airwayLogo} contentFit="contain" contentPosition="left" style={styles.fill} />
        )
      }
      departure={{
        time: legs[0]?.departureTime,
        ...writePlace(flight.departureAirportName, flight.departureAirport),
      }}
      arrival={{ time: legs.at(-1)?.arrivalTime, ...writePlace(flight.arrivalAirportName, flight.arrivalAirport) }}
      price={`${forConfirm ? '' : '+ '}${writePrice(flight.totalPrice, flight.currency)}`}
      facts={[
        { icon: 'ClassFilledIcon', text: `${className} (${classCode})` },
        {
          icon: 'ConnectionIcon',
          text: (legs.length === 1 ? 'Direkt Uçuş' : 'Aktarmalı Uçuş') + (time && `\n${time}`),
        },
      ]}
      onDetailPress={onDetailPress}
      detailTestID={`${testID}-detail`}
      choice={forConfirm ? undefined : { isSelected, onSelect, testID }}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
