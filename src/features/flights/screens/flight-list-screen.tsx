import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { formatDate, formatDateRange } from '@/components/dates';
import { ListTools } from '@/components/lists/list-tools';
import { LongList } from '@/components/lists/long-list';
import { SearchSummary } from '@/components/results/search-summary';
import { Screen } from '@/components/screen';
import { PreferredClassLabels, SelectWay } from '@/core/helpers/flight-enums';
import { navigate } from '@/core/navigation/reference';
import { writePassengers } from '@/core/store/flight-passenger';

import { chooseFlight, searchOtherDay } from '../actions/choice';
import { useFlightFilterSort } from '../actions/use-flight-filter-sort';
import { useFlightSearch } from '../actions/use-flight-search';
import { writeAirport } from '../logic/flight-info';
import {
  getSections,
  getTicketPrice,
  isEmpty,
  rowKey,
  toRows,
  type ListRow as Row,
  type Way,
} from '../logic/list-rows';
import { ErrorInfoBox } from '../parts/error-info-box';
import { FlightPriceFooter } from '../parts/flight-price-footer';
import { ListRow } from '../parts/list-row';

import { SearchEditor } from './search-editor';

const noFlights =
  'Seçtiğiniz tarih, güzergah veya kişi sayısına uygun bir uçuş bulunamadı. Lütfen farklı tarihler deneyin.';

export function FlightListScreen() {
  const { flight, isLoading, isFetched, showFooter, total } = useFlightSearch();
  const { criteria, departureDate, arrivalDate, result, searchId } = flight;
  const { filteredFlights, departureFlights, arrivalFlights, sortingOption, handleSort } = useFlightFilterSort(result);
  const { bottom } = useSafeAreaInsets();
  const [isEditing, setIsEditing] = useState(false);
  // Another search folds the lists again.
  const [open, setOpen] = useState<{ searchId: string; ways: Way[] }>({ searchId, ways: [] });
  const openWays = open.searchId === searchId ? open.ways : [];
  const list = useRef<FlashListRef<Row>>(null);
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });

  if (!criteria) return null;
  const isRoundTrip = criteria.way === SelectWay.RoundTrip;
  const sections = getSections(flight, departureFlights, arrivalFlights);
  const isUnavailable = isFetched && !isLoading && sections.some(isEmpty);

  function toggle(way: Way) {
    list.current?.prepareForLayoutAnimationRender();
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    const ways = openWays.includes(way) ? openWays.filter((other) => other !== way) : [...openWays, way];
    setOpen({ searchId, ways });
  }

  return (
    <Screen
      scrolls={false}
      edges={showFooter ? 'both' : 'upper'}
      header={
        <>
          <NavigationBar
            testID="flight-list-header"
            title="Uçuş Listesi"
            count={isLoading ? undefined : filteredFlights.length}
          />
          {!isEditing && (
            <View style={styles.summary}>
              <SearchSummary
                testID="flight-list-search"
                editTestID="flight-list-edit-button"
                name={`${writeAirport(criteria.departure)} - ${writeAirport(criteria.arrival)}`}
                details={[
                  isRoundTrip ? formatDateRange(departureDate, arrivalDate) : formatDate(departureDate),
                  writePassengers(criteria.passengers).join(' - '),
                  PreferredClassLabels[criteria.class],
                ].join(', ')}
                onEdit={() => {
                  scrollToTop();
                  setIsEditing(true);
                }}
              />
            </View>
          )}
        </>
      }
      footer={
        showFooter && (
          <FlightPriceFooter
            price={getTicketPrice(flight, total)}
            onContinuePress={() => navigate('FlightStack', { screen: 'FlightPayment' })}
          />
        )
      }
    >
      <LongList
        ref={list}
        data={isUnavailable ? [] : toRows(sections, openWays)}
        keyExtractor={rowKey}
        getItemType={({ kind }) => kind}
        // In another order the dearest or cheapest come into view, not the flight that stood there.
        maintainVisibleContentPosition={{ disabled: true }}
        contentContainerStyle={[styles.rows, { paddingBottom: 24 + (showFooter ? 0 : bottom) }]}
        ListHeaderComponent={
          <>
            {isEditing && <SearchEditor onClose={() => setIsEditing(false)} />}
            {filteredFlights.length > 0 && (
              <ListTools
                testID="flight-list"
                tools={[
                  {
                    name: 'filter',
                    icon: 'filter',
                    label: 'Filtreleme',
                    onPress: () => navigate('FlightModal', { screen: 'FlightFilterModal' }),
                  },
                  {
                    name: 'sort',
                    icon: 'sort',
                    label: 'Sıralama',
                    onPress: () =>
                      navigate('FlightModal', {
                        screen: 'SortingPriceModal',
                        params: { onSelectSorting: handleSort, selectedSorting: sortingOption },
                      }),
                  },
                ]}
              />
            )}
          </>
        }
        ListEmptyComponent={isUnavailable ? <ErrorInfoBox message={noFlights} /> : null}
        renderItem={({ item }) => (
          <ListRow
            row={item}
            criteria={criteria}
            onChoose={(way, chosen) => {
              scrollToTop();
              setOpen({ searchId, ways: openWays.filter((other) => other !== way) });
              chooseFlight(way, chosen);
            }}
            onDay={searchOtherDay}
            onToggle={toggle}
            onDetail={({ FlightList = [] }) =>
              navigate('FlightModal', { screen: 'FlightDetailScreen', params: { flights: FlightList } })
            }
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  summary: { paddingHorizontal: 16, paddingBottom: 12 },
  rows: { paddingHorizontal: 16 },
});
