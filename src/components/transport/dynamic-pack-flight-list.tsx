import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CheckMark } from '@/components/fields/custom-check-box';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { isSameId } from '@/core/helpers/ids';
import type { Journey, PackageFlight } from '@/core/records/package-transport';

import { FlightCard } from './flight-card';
import { FlightDetailModal } from './flight-detail-modal';
import { TransportBox } from './transport-box';
import { isBusiness, type Direction } from './transport-texts';

interface DynamicPackFlightListProps {
  journey: Journey;
  availableFlights?: PackageFlight[];
  /** Flight chosen when the list is first shown; from then on the list remembers by itself. */
  packageFlight?: { id: string | number } | null;
  onSelect: (flight: PackageFlight) => void;
  type: Direction;
  /** Shows only the chosen flight. */
  forConfirm?: boolean;
}

/** Flights of a package in one direction. */
export function DynamicPackFlightList({
  journey,
  availableFlights = [],
  packageFlight,
  onSelect,
  type,
  forConfirm = false,
}: DynamicPackFlightListProps) {
  const [chosenId, setChosenId] = useState(
    () => packageFlight?.id ?? availableFlights.find(({ isSelected }) => isSelected)?.id,
  );
  const [isBusinessOnly, setIsBusinessOnly] = useState(false);
  const [detailed, setDetailed] = useState<PackageFlight>();
  const testID = `package-${type}-flight`;

  return (
    <>
      <TransportBox
        testID={`${testID}-list`}
        stay={journey.stay}
        direction={type}
        noun="Uçuş"
        foldedCount={5}
        options={isBusinessOnly ? availableFlights.filter(isBusiness) : availableFlights}
        onSelect={(flight) => {
          setChosenId(flight.id);
          onSelect(flight);
        }}
        aside={
          !forConfirm && (
            <Touchable
              testID={`${testID}-business`}
              accessibilityRole="checkbox"
              aria-checked={isBusinessOnly}
              hitSlop={10}
              onPress={() => setIsBusinessOnly(!isBusinessOnly)}
              style={styles.business}
            >
              <CheckMark shape="square" size={18} isChecked={isBusinessOnly} />
              <Text look="caption">Business Class</Text>
            </Touchable>
          )
        }
        renderOption={(flight, index, select) => (
          <FlightCard
            key={flight.id}
            testID={`${testID}-${index}`}
            flight={flight}
            isSelected={isSameId(flight.id, chosenId)}
            forConfirm={forConfirm}
            onSelect={select}
            onDetailPress={() => setDetailed(flight)}
          />
        )}
      />
      {detailed && (
        <FlightDetailModal
          testID="flight-detail"
          flight={detailed}
          customersText={journey.customersText}
          onClose={() => setDetailed(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ business: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
