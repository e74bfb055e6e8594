import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { getSmallScreenSize, getTabletSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing, type DrawingName } from '@/icons/drawing';

import { ChoiceButton } from './choice-button';

interface Stop {
  time?: string;
  /** City or airport: below the time, or beside it where it is only a code. */
  place: string;
  isCode?: boolean;
}

interface Fact {
  icon?: DrawingName;
  text: string;
  color?: string;
}

interface FlightRowProps {
  logo: ReactNode;
  departure: Stop;
  arrival: Stop;
  price: string;
  facts: Fact[];
  onDetailPress: () => void;
  detailTestID: string;
  /** Radio button; left out where nothing can be chosen. */
  choice?: { isSelected: boolean; onSelect: () => void; testID: string };
}

/** Row of a flight, with what tells it from the others. */
export function FlightRow({
  logo,
  departure,
  arrival,
  price,
  facts,
  onDetailPress,
  detailTestID,
  choice,
}: FlightRowProps) {
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.airline}>
          <View style={styles.logo}>{logo}</View>
          <Touchable testID={detailTestID} hitSlop={10} onPress={onDetailPress}>
            <Text look="caption" color={colors.accent} style={styles.link}>
              Detay
            </Text>
          </Touchable>
        </View>
        <View style={styles.stops}>
          <StopLine icon="DepartureIcon" {...departure} />
          <StopLine icon="ArrivalIcon" {...arrival} />
        </View>
        <Text fontFamily="bold" fontSize={15} style={styles.price}>
          {price}
        </Text>
      </View>
      <View style={[styles.row, styles.foot]}>
        <View style={styles.facts}>
          {facts.map(({ icon, text, color }) => (
            <View key={text} style={styles.fact}>
              {icon && <Drawing name={icon} width={14} color={colors.hint} />}
              <Text fontSize={11} color={color}>
                {text}
              </Text>
            </View>
          ))}
        </View>
        {choice && (
          <ChoiceButton
            testID={choice.testID}
            isChosen={choice.isSelected}
            label="Uçuşu Seç"
            chosenLabel="Uçuş Seçildi"
            disabled={choice.isSelected}
            onPress={choice.onSelect}
          />
        )}
      </View>
    </View>
  );
}

function StopLine({ icon, time, place, isCode = false }: Stop & { icon: DrawingName }) {
  return (
    <View style={styles.stop}>
      <Drawing name={icon} width={18} height={18} color={colors.hint} />
      <View style={[styles.words, isCode && styles.beside]}>
        <Text look="strong">{time}</Text>
        <Text look="note">{place}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, borderTopWidth: 1, borderTopColor: colors.separator },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  airline: { gap: 6 },
  logo: { width: getSmallScreenSize(48, 40), height: getSmallScreenSize(32, 28) },
  link: { textDecorationLine: 'underline' },
  stops: { flex: 1, flexDirection: getTabletSize('column', 'row'), gap: 8 },
  stop: { flexDirection: 'row', flex: getTabletSize<number | undefined>(undefined, 1), gap: 8 },
  words: { flex: 1 },
  beside: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  price: { flexShrink: 0 },
  foot: { alignItems: 'center' },
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4, columnGap: 10 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
