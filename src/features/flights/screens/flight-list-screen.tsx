/*
 * Shows the flights found and lets the user choose one for each way. `useFlightSearch` supplies
 * the search and its sections, `useFlightFilterSort` the flights to offer, and `toRows` merges
 * both with the unfolded ways into the rows of a single list. An accepted choice scrolls to the
 * top and folds its way; once the footer is shown, it leads to payment. The search editor is drawn
 * inside the list's header, so opening it also involves the scroll position.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState, type RefObject } from 'react';
import { Animated, LayoutAnimation, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { formatDate, formatDateRange } from '@/components/dates';
import { catchSecondTap } from '@/components/dialogs/second-tap';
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
import { toggle as toggleEntry } from '../logic/filter-groups';
import { writeAirport } from '../logic/flight-info';
import { getTicketPrice, isEmpty, rowKey, toRows, type ListRow as Row, type Way } from '../logic/list-rows';
import { ErrorInfoBox } from '../parts/error-info-box';
import { FlightPriceFooter } from '../parts/flight-price-footer';
import { ListRow } from '../parts/list-row';

import { SearchEditor, useSearchEditor } from './search-editor';

const noFlights =
  'Seçtiğiniz tarih, güzergah veya kişi sayısına uygun bir uçuş bulunamadı. Lütfen farklı tarihler deneyin.';

/**
 * All hooks are called before the early return for missing criteria. React needs the same hooks in
 * the same order on every render, so a new one has to go above that return as well.
 */
export function FlightListScreen() {
  const { flight, sections, isLoading, isFetched, showFooter, total } = useFlightSearch();
  const { criteria, departureDate, arrivalDate, result, searchId } = flight;
  const { filteredFlights, departureFlights, arrivalFlights, sortingOption, handleSort } = useFlightFilterSort(result);
  const { bottom } = useSafeAreaInsets();
  const { isEditing, opacity, edit, close } = useSearchEditor();
  const list = useRef<FlashListRef<Row>>(null);
  // The list's ref is handed over because the list has to be prepared before an animated
  // unfolding.
  const { openWays, toggle, fold } = useOpenWays(searchId, list);
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });

  if (!criteria) return null;
  const isRoundTrip = criteria.way === SelectWay.RoundTrip;
  const offers = { departure: departureFlights, arrival: arrivalFlights };
  // Waits for a finished fetch, so the message does not flash up while an answer is on its way.
  // One empty section is enough: a round trip with flights out but none back shows the message and
  // no rows at all.
  const isUnavailable = isFetched && !isLoading && sections.some((section) => isEmpty(section, offers));

  // With a footer the screen takes care of both edges. Without one it covers only the upper edge,
  // and the list adds the bottom inset to its own padding: an inset of 34 gives 24 + 34 = 58,
  // against 24 with the footer.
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
            <Animated.View style={[styles.summary, { opacity }]}>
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
                  // The editor appears in the list's header, so the list is brought to its start
                  // before editing begins.
                  scrollToTop();
                  void edit();
                }}
              />
            </Animated.View>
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
        data={isUnavailable ? [] : toRows(sections, offers, openWays)}
        keyExtractor={rowKey}
        getItemType={({ kind }) => kind}
        // After sorting, the list shows its start, not the flight that was in view before.
        maintainVisibleContentPosition={{ disabled: true }}
        contentContainerStyle={[styles.rows, { paddingBottom: 24 + (showFooter ? 0 : bottom) }]}
        ListHeaderComponent={
          <>
            {isEditing && <SearchEditor onClose={close} />}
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
                    // The modal receives the handler and the current option as parameters, so
                    // sorting remains with the hook used by this screen.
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
              // A choice that is not accepted leaves the list as it is, with nothing scrolled or
              // folded.
              if (!chooseFlight(way, chosen)) return;
              catchSecondTap();
              scrollToTop();
              fold(way);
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

/** Ways whose lists are unfolded. Another search folds them again. */
function useOpenWays(searchId: string, list: RefObject<FlashListRef<Row> | null>) {
  // The ways are stored together with the search they belong to. When `searchId` changes, the
  // comparison below fails and the ways read as empty in that same render, without an effect to
  // reset them.
  const [open, setOpen] = useState<{ searchId: string; ways: Way[] }>({ searchId, ways: [] });
  // Applies `next` to the latest state and stamps the result with the present search. Ways left
  // over from an earlier search are dropped first, so they cannot come back with the first toggle.
  const change = (next: (ways: Way[]) => Way[]) =>
    setOpen((current) => ({ searchId, ways: next(current.searchId === searchId ? current.ways : []) }));
  return {
    openWays: open.searchId === searchId ? open.ways : [],
    // The two calls before `change` must stay ahead of it: FlashList has to be told before a
    // layout animation renders, and the animation applies to the next layout change only.
    // `toggleEntry` is the imported `toggle`, renamed to keep it apart from this method.
    toggle(way: Way) {
      list.current?.prepareForLayoutAnimationRender();
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      change((ways) => toggleEntry(ways, way));
    },
    // Unlike `toggle`, this only ever closes: folding a way that is not open leaves the others as
    // they were. It sets up no layout animation.
    fold: (way: Way) => change((ways) => ways.filter((other) => other !== way)),
  };
}

const styles = StyleSheet.create({
  summary: { paddingHorizontal: 16, paddingBottom: 12 },
  rows: { paddingHorizontal: 16 },
});
