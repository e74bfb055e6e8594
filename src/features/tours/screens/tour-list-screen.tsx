import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { InnerLoader } from '@/components/inner-loader';
import { FiltSortMap } from '@/components/lists/filt-sort-map';
import { LongList } from '@/components/lists/long-list';
import { Pagination } from '@/components/lists/pagination';
import { EmptyNotice } from '@/components/results/empty-notice';
import { Screen } from '@/components/screen';
import { openTourPage } from '@/core/navigation/open-tour-page';
import { navigate } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { selectLoyaltyMaxEarnPointOneBooking } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import {
  removeTourListData,
  removeTourSearchTerm,
  selectTour,
  selectTourListData,
  setTourListCurrentPage,
  setTourListData,
} from '@/core/store/tour';
import { useGarbageCollector } from '@/core/store/use-garbage-collector';
import { useStayOfToday } from '@/features/hotel-search/actions/use-stay-of-today';

import { commitTourSearch, useTourSearch } from '../actions/search-tours';
import { newTourList } from '../logic/search-query';
import { EditTourSearch } from '../parts/list/edit-tour-search';
import { TourListCard } from '../parts/list/tour-list-card';

const ROWS_PER_PAGE = 20;

export function TourListScreen() {
  const criteria = useAppSelector(selectTour);
  const maximum = useAppSelector(selectLoyaltyMaxEarnPointOneBooking);
  const { isLoyaltyMember } = useAppSelector(selectUser);
  useNewList();
  const { loading } = useTourSearch();
  useGarbageCollector('tour');
  useStayOfToday();

  const { searchTerm, tourListData: list } = criteria;
  const { data = [], currentPage = 1, totalRows = 0 } = list ?? {};
  const openPage = (page: number) => store.dispatch(setTourListCurrentPage(page));

  function forgetSearch() {
    store.dispatch(removeTourSearchTerm());
    store.dispatch(removeTourListData());
  }

  return (
    <Screen
      scrolls={false}
      edges="upper"
      header={
        <NavigationBar
          testID="tour-list-header"
          title={searchTerm.label}
          count={loading ? undefined : list?.totalRows}
          onBackPress={forgetSearch}
        />
      }
    >
      {loading && <InnerLoader />}
      {!loading && list && (
        <LongList
          testID="tour-list-flatlist"
          data={data}
          keyExtractor={({ headerId, id }, index) => String(headerId ?? id ?? index)}
          contentContainerStyle={styles.rows}
          ListHeaderComponent={<ListHeader />}
          ListEmptyComponent={<EmptyNotice text="Arama kriterlerinize uygun tur bulunamadı." />}
          ListFooterComponent={
            <Pagination
              testID="tour-list-pagination"
              currentPage={currentPage}
              totalItems={totalRows}
              itemsPerPage={ROWS_PER_PAGE}
              onPrevious={() => openPage(currentPage - 1)}
              onNext={() => openPage(currentPage + 1)}
            />
          }
          renderItem={({ item, index }) => (
            <TourListCard
              data={item}
              maximum={maximum}
              isClubMember={isLoyaltyMember}
              onDetailPress={() => openTourPage({ id: item.headerId ?? item.id, name: item.name, url: item.url })}
              testID={`tour-list-card-${index}`}
            />
          )}
        />
      )}
    </Screen>
  );
}

/** Scrolls with the rows. Every search mounts it anew, which collapses the summary. */
function ListHeader() {
  const criteria = useAppSelector(selectTour);
  const list = useAppSelector(selectTourListData);
  const [isEditMode, setIsEditMode] = useState(false);
  const toggleEditMode = () => setIsEditMode(!isEditMode);
  return (
    <>
      <EditTourSearch
        testID="tour-list-search"
        criteria={criteria}
        isEditMode={isEditMode}
        toggleEditMode={toggleEditMode}
        onTerm={() => navigate('HotelModal', { screen: 'TourSearch', params: { fromList: true } })}
        onPeriod={() => navigate('HotelModal', { screen: 'TourCalendar', params: { screen: 'List' } })}
        onGuests={() => navigate('HotelModal', { screen: 'CustomerNumber', params: { type: 'tour', fromHome: false } })}
        onSearch={() => {
          toggleEditMode();
          commitTourSearch();
        }}
      />
      <View style={styles.toolbar}>
        <FiltSortMap isTour list={list} testID="tour-list-filters" />
      </View>
    </>
  );
}

/** Starts a new list when the screen opens, and whenever it is in front without one. */
function useNewList() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const hasList = useAppSelector((state) => !!selectTourListData(state));

  useEffect(() => void store.dispatch(setTourListData(newTourList)), []);
  useEffect(() => {
    // Read at this moment: leaving the screen also drops the list, and must not start a new one.
    if (!hasList && navigation.isFocused()) store.dispatch(setTourListData(newTourList));
  }, [hasList, isFocused, navigation]);
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 16 },
  toolbar: { paddingVertical: 16 },
});
