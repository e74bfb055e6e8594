/*
 * Edits a draft of the passenger counts and stores it on applying. The rows and their limits are
 * worked out from the draft at each render, and each press goes through changePassengers, which
 * clamps again. Closing with the button drops the draft.
 */
import { useState } from 'react';

import { ModalSelectionHeader } from '@/components/bars/modal-selection-header';
import { CloseButton } from '@/components/close-button';
import { MainButtonNew } from '@/components/main-button';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import { PassengerType } from '@/core/helpers/flight-enums';
import { store } from '@/core/store';
import { selectPassengers, setPassengerCount } from '@/core/store/flight-passenger';
import { useAppSelector } from '@/core/store/hooks';
import { Drawing } from '@/icons/drawing';

import { changePassengers, passengerRows } from '../logic/passengers';
import { CustomerNumber } from '../parts/guests/customer-number';

/** Picker for the number of passengers; nothing is stored before "Uygula". */
export function SelectFlightPassengerScreen() {
  const { closeByPress } = useCloseScreen();
  const stored = useAppSelector(selectPassengers);
  // Takes the stored counts at the first render alone.
  const [counts, setCounts] = useState(stored);

  const applyPassengerCounts = () =>
    closeByPress(() => {
      // setPassengerCount takes one type at a time, so the draft goes in piece by piece.
      for (const type of Object.values(PassengerType)) store.dispatch(setPassengerCount({ type, count: counts[type] }));
    });

  // The infant limit follows the adults of the draft: going from 3 adults with 3 infants to 2
  // adults leaves 2 infants and a maximum of 2.
  return (
    <Screen
      header={
        <>
          <CloseButton onPress={() => closeByPress()} />
          <ModalSelectionHeader icon={<Drawing name="ClassFilledIcon" width={20} />} title="Kişi Sayısı" />
        </>
      }
      footer={<MainButtonNew testID="flight-passenger-apply-button" label="Uygula" onPress={applyPassengerCounts} />}
    >
      {passengerRows(counts).map(({ type, label, min, max, testID }) => (
        <CustomerNumber
          key={type}
          label={label}
          value={counts[type]}
          minValue={min}
          maxValue={max}
          onDecrease={() => setCounts(changePassengers(type, -1))}
          onIncrease={() => setCounts(changePassengers(type, 1))}
          testID={testID}
        />
      ))}
    </Screen>
  );
}
