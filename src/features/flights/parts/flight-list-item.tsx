import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { FlightRow } from '@/components/transport/flight-row';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { FlightCriteria, FlightOption } from '@/core/records/flight';

import { getCode, getFlightInfo } from '../logic/flight-info';

import { AirlineLogo } from './airline-logo';

interface FlightListItemProps {
  flight: FlightOption;
  criteria: FlightCriteria;
  isSelected: boolean;
  onSelect: () => void;
  onDetailPressed: (flight: FlightOption) => void;
}

export function FlightListItem({ flight, criteria, isSelected, onSelect, onDetailPressed }: FlightListItemProps) {
  const info = getFlightInfo(flight, criteria);
  const stops = (flight.SegmentCount ?? 1) - 1;
  const testID = `flight-item-${flight.FlightId}`;
  return (
    <FlightRow
      logo={<AirlineLogo carrier={flight.Carrier} contentPosition="left" style={styles.logo} />}
      departure={{ time: info.departureTime, place: getCode(info.departureAirport), isCode: true }}
      arrival={{ time: info.arrivalTime, place: getCode(info.arrivalAirport), isCode: true }}
      price={formatPriceWithDecimal(flight.FlightPrice)}
      facts={[
        { icon: 'ClassFilledIcon', text: `${stops > 0 ? 'Aktarmalı' : info.className} ${info.classType}`.trim() },
        {
          icon: 'ConnectionIcon',
          text: stops > 0 ? `${stops} Aktarma` : 'Direkt Uçuş',
          color: stops > 0 ? colors.errorFrame : colors.warning,
        },
        { text: info.totalDuration, color: colors.warning },
      ]}
      onDetailPress={() => onDetailPressed(flight)}
      detailTestID={`${testID}-detail-button`}
      choice={{ isSelected, onSelect, testID: `${testID}-select-button` }}
    />
  );
}

const styles = StyleSheet.create({ logo: { flex: 1 } });
