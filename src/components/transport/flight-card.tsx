import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { getSmallScreenSize, getTabletSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { PackageFlight } from '@/core/records/package-transport';
import { Drawing, type DrawingName } from '@/icons/drawing';

import { ChoiceButton } from './choice-button';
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

export function FlightCard({ flight, isSelected, forConfirm, onSelect, onDetailPress, testID }: FlightCardProps) {
  const { legs = [], className = '', classCode = '' } = flight;
  const time = getFlightTime(flight.flightTime);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.airline}>
          <View style={styles.logo}>
            {!!flight.airwayLogo && <Picture source={flight.airwayLogo} contentFit="contain" style={styles.fill} />}
          </View>
          <Touchable testID={`${testID}-detail`} hitSlop={10} onPress={onDetailPress}>
            <Text look="caption" color={colors.blue} style={styles.link}>
              Detay
            </Text>
          </Touchable>
        </View>
        <View style={styles.stops}>
          <Stop
            icon="DepartureIcon"
            time={legs[0]?.departureTime}
            name={flight.departureAirportName}
            code={flight.departureAirport}
          />
          <Stop
            icon="ArrivalIcon"
            time={legs.at(-1)?.arrivalTime}
            name={flight.arrivalAirportName}
            code={flight.arrivalAirport}
          />
        </View>
        <Text fontFamily="bold" fontSize={15} style={styles.price}>
          {`${forConfirm ? '' : '+ '}${writePrice(flight.totalPrice, flight.currency)}`}
        </Text>
      </View>
      <View style={[styles.row, styles.foot]}>
        <View style={styles.fact}>
          <Drawing name="ClassFilledIcon" width={14} color={colors.hint} />
          <Text fontSize={11}>{`${className} (${classCode})`}</Text>
        </View>
        <View style={styles.fact}>
          <Drawing name="ConnectionIcon" width={14} color={colors.hint} />
          <Text fontSize={11}>
            {legs.length === 1 ? 'Direkt Uçuş' : 'Aktarmalı Uçuş'}
            {time && `\n${time}`}
          </Text>
        </View>
        {!forConfirm && (
          <View style={styles.choice}>
            <ChoiceButton
              testID={testID}
              isChosen={isSelected}
              label="Uçuşu Seç"
              chosenLabel="Uçuş Seçildi"
              disabled={isSelected}
              onPress={onSelect}
            />
          </View>
        )}
      </View>
    </View>
  );
}

interface StopProps {
  icon: DrawingName;
  time?: string;
  name?: string;
  code?: string;
}

function Stop({ icon, time, name, code = '' }: StopProps) {
  const place = <Text look="note">{name ? `${name}\n(${code})` : `(${code})`}</Text>;
  return (
    <View style={styles.stop}>
      <Drawing name={icon} width={18} height={18} color={colors.hint} />
      <View style={[styles.words, !name && styles.beside]}>
        <Text look="strong">{time}</Text>
        {place}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, borderTopWidth: 1, borderTopColor: colors.separator },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  airline: { alignItems: 'center', gap: 6 },
  logo: { width: getSmallScreenSize(48, 40), height: getSmallScreenSize(32, 28) },
  fill: { flex: 1 },
  link: { textDecorationLine: 'underline' },
  stops: { flex: 1, flexDirection: getTabletSize('column', 'row'), gap: 8 },
  stop: { flexDirection: 'row', flex: getTabletSize<number | undefined>(undefined, 1), gap: 8 },
  words: { flex: 1 },
  beside: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  price: { flexShrink: 0 },
  foot: { flexWrap: 'wrap', alignItems: 'center' },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  choice: { marginLeft: 'auto' },
});
