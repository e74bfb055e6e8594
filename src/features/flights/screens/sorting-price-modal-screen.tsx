import { useState } from 'react';
import { View } from 'react-native';

import { ModalSelectionHeader } from '@/components/bars/modal-selection-header';
import { CloseButton } from '@/components/close-button';
import { ChoiceRow } from '@/components/fields/choice-row';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import { PriceSortingOption } from '@/core/helpers/flight-enums';
import type { FlightModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { Drawing } from '@/icons/drawing';

const options = {
  [PriceSortingOption.AscendingPrice]: 'Düşükten pahalıya',
  [PriceSortingOption.DescendingPrice]: 'Pahalıdan düşüğe',
  [PriceSortingOption.Default]: 'Varsayılan',
};

/** Order of the flights; a press chooses it at once. */
export function SortingPriceModalScreen({ route }: ScreenProps<FlightModalRoutes, 'SortingPriceModal'>) {
  const { selectedSorting, onSelectSorting } = route.params;
  const { closeByPress } = useCloseScreen();
  const [marked, setMarked] = useState(selectedSorting);

  const handleSelect = (option: PriceSortingOption) =>
    closeByPress(() => {
      setMarked(option);
      onSelectSorting(option);
    });

  return (
    <Screen
      header={
        <>
          <CloseButton onPress={() => closeByPress()} />
          <ModalSelectionHeader icon={<Drawing name="sort" width={20} />} title="Sıralama" />
        </>
      }
    >
      <View role="radiogroup" aria-label="Sıralama">
        {Object.values(PriceSortingOption).map((option) => (
          <ChoiceRow
            key={option}
            testID={`flight-sort-option-${option}`}
            label={options[option]}
            isChosen={option === marked}
            onPress={() => handleSelect(option)}
          />
        ))}
      </View>
    </Screen>
  );
}
