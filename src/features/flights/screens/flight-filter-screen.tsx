/*
 * Lets the user edit a draft of the flight filter. The draft starts as a copy of the stored one,
 * and each control changes only the draft, so the close button in the header discards it. Applying
 * writes the draft to the store part by part, while clearing dispatches `clearFilters` and ignores
 * the draft. The choices offered are derived from the flights in the store.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CloseButton } from '@/components/close-button';
import { FilterFoot } from '@/components/results/filter-foot';
import { PriceSlider } from '@/components/results/price-slider';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { formatPlainNumber } from '@/core/helpers/price';
import { store } from '@/core/store';
import { selectFlights } from '@/core/store/flight';
import {
  clearFilters,
  selectFlightFilter,
  setAirlines,
  setArrivalTimeRange,
  setConnectionTypes,
  setDepartureTimeRange,
  setPriceRange,
  type FlightFilterState,
} from '@/core/store/flight-filter';
import { useAppSelector } from '@/core/store/hooks';

import { generateSupplierList, getConnections } from '../logic/filter-groups';
import { getPriceRange } from '../logic/filter-sort';
import { CheckList } from '../parts/check-list';
import { FlightTimeRangeFilter } from '../parts/flight-time-range-filter';

/** Filter for the flights found; applied only by "Filtreleri Uygula". */
export function FlightFilterScreen() {
  const { closeByPress } = useCloseScreen();
  const flights = useAppSelector(selectFlights);
  // Used twice: as the limits of the slider and as the starting price wherever the stored filter
  // has none.
  const range = getPriceRange(flights);
  const stored = useAppSelector(selectFlightFilter);
  // A stored price of -1 means that no limit is set, and each side is filled in separately. With
  // {min: -1, max: 3000} stored and flights from 900 to 5000, the draft starts at 900 to 3000.
  // This happens only on mounting, so later changes in the store do not overwrite the draft.
  const [filter, setFilter] = useState<FlightFilterState>(() => ({
    ...stored,
    priceRange: {
      min: stored.priceRange.min === -1 ? range.min : stored.priceRange.min,
      max: stored.priceRange.max === -1 ? range.max : stored.priceRange.max,
    },
  }));
  // Merges into the latest draft rather than the one of this render, so two changes in quick
  // succession are both kept.
  const change = (part: Partial<FlightFilterState>) => setFilter((current) => ({ ...current, ...part }));
  const airlines = generateSupplierList(flights);

  // The dispatches run in the callback given to `closeByPress`, not before it. An untouched price
  // range is written as the numbers filled in above, no longer as -1.
  const apply = () =>
    closeByPress(() => {
      // Each part of the filter has its own action. A field added to `FlightFilterState` takes
      // effect only if it gets a dispatch here too.
      store.dispatch(setPriceRange(filter.priceRange));
      store.dispatch(setDepartureTimeRange(filter.departureTimeRange));
      store.dispatch(setArrivalTimeRange(filter.arrivalTimeRange));
      store.dispatch(setAirlines(filter.airlines));
      store.dispatch(setConnectionTypes(filter.connectionTypes));
    });

  // The count is the number of flights in the store; it does not follow the draft while the
  // controls are moved.
  return (
    <Screen
      header={<CloseButton onPress={() => closeByPress()} />}
      footer={
        <FilterFoot
          testID="flight-filter"
          applyLabel="Filtreleri Uygula"
          onApply={apply}
          onClear={() => closeByPress(() => store.dispatch(clearFilters()))}
        />
      }
    >
      <Text look="title" role="heading">
        Sonuçları Filtreleyin
      </Text>
      <Text testID="flight-filter-count" style={styles.count}>{`${flights.length} Uçuş listeleniyor`}</Text>
      <PriceSlider
        testID="flight-filter-price"
        title="Fiyat"
        range={range}
        price={filter.priceRange}
        staysInRange
        format={formatPlainNumber}
        onChange={(priceRange) => change({ priceRange })}
      />
      <CheckList
        testID="flight-filter-airline"
        title={`Havayolu Şirketi (${airlines.length})`}
        options={airlines}
        chosen={filter.airlines}
        onChange={(chosen) => change({ airlines: chosen })}
      />
      <CheckList
        testID="flight-filter-connection"
        title="Aktarma Sayısı"
        options={getConnections(flights)}
        chosen={filter.connectionTypes}
        onChange={(connectionTypes) => change({ connectionTypes })}
      />
      <FlightTimeRangeFilter
        testID="flight-filter-departure-time"
        label="Gidiş"
        hours={filter.departureTimeRange}
        onChange={(departureTimeRange) => change({ departureTimeRange })}
      />
      <FlightTimeRangeFilter
        testID="flight-filter-arrival-time"
        label="Dönüş"
        hours={filter.arrivalTimeRange}
        onChange={(arrivalTimeRange) => change({ arrivalTimeRange })}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ count: { marginTop: 2, marginBottom: 16 } });
