import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useDeferredValue, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { HotelLook } from '@/components/hotel-look';
import { InnerLoader } from '@/components/inner-loader';
import { LongList } from '@/components/lists/long-list';
import { Pagination } from '@/components/lists/pagination';
import { defaultHotelTheme, premiumHotelTheme } from '@/components/themes';
import { useGarbageCollector } from '@/components/use-garbage-collector';
import { useAnalytics } from '@/core/analytics/use-analytics';
import type { HotelSearchType } from '@/core/records/hotel-search';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  removeHotelListData,
  removeSearchTerm,
  selectHotelListData,
  selectSearchTerm,
  selectSearchTermTemp,
  setHotelListCurrentPage,
  setHotelListData,
  setHotelListSearchType,
  setSearchValuesFromTemp,
} from '@/core/store/hotel';

import { useHotelSearch } from '../actions/search-controller';
import { isList, newList } from '../logic/list-data';
import { mergeListWithOrderedItems, rowKey, rowLook, type CampaignRow } from '../logic/result-rows';
import { createSeenHotels } from '../logic/seen-hotels';
import { CampaignSheet } from '../parts/list/campaign-sheet';
import { EmptyNotice } from '../parts/list/empty-notice';
import { createHotelListStyle } from '../parts/list/hotel-list-style';
import { ListHeader } from '../parts/list/list-header';
import { ResultRow } from '../parts/list/result-row';

const ROWS_PER_PAGE = 20;

export function HotelListScreen() {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const { logViewItemList } = useAnalytics();
  const term = useAppSelector(selectSearchTerm);
  const newTerm = useAppSelector(selectSearchTermTemp);
  const list = useAppSelector(selectHotelListData);
  const { loading, setLoading } = useHotelSearch();
  // A press on a card opens its hotel before all the cards take note of that.
  const isFocused = useDeferredValue(useFrontOfList());
  useGarbageCollector('hotel');

  const [campaign, setCampaign] = useState<CampaignRow>();
  const [reportSeen] = useState(() => createSeenHotels((hotels) => void logViewItemList(hotels)));

  const isPremium = term.url?.includes('premium-oteller') ?? false;
  const theme = isPremium ? premiumHotelTheme : defaultHotelTheme;
  const styles = createHotelListStyle(theme);
  const hasPackages = term.hasDynamicPack ?? false;

  const { data, bankCampaigns, imageBanners, searchType = 'hotel', currentPage = 1, totalRows = 0 } = list ?? {};
  const rows = mergeListWithOrderedItems(data, bankCampaigns, imageBanners);
  const hotelIndexes = new Map(data?.map((hotel, index) => [hotel as object, index]));

  const searchFor = (kind: HotelSearchType) => dispatch(setHotelListSearchType(kind));
  const openPage = (page: number) => dispatch(setHotelListCurrentPage(page));

  function searchAgain() {
    setLoading(true);
    // A single hotel isn't searched for: its page opens over this list, which keeps its own destination.
    dispatch(setSearchValuesFromTemp({ forList: newTerm?.type !== 'Hotel' }));
    openPage(1);
  }

  function forgetSearch() {
    dispatch(removeSearchTerm());
    dispatch(removeHotelListData());
  }

  return (
    <HotelLook isPremium={isPremium}>
      <View style={[styles.page, { paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right }]}>
        <NavigationBar
          testID="hotel-list-header"
          title={term.name}
          count={loading ? undefined : list?.totalRows}
          onBackPress={isPremium ? undefined : forgetSearch}
        />
        {loading && <InnerLoader />}
        {!loading && isList(list) && (
          <LongList
            data={rows}
            keyExtractor={rowKey}
            getItemType={rowLook}
            onRowsSeen={reportSeen}
            contentContainerStyle={styles.rows}
            ListHeaderComponent={
              <ListHeader
                key={data ? 'answered' : 'failed'}
                list={list}
                hasPackages={hasPackages}
                onSearchType={searchFor}
                onSearch={searchAgain}
                styles={styles}
              />
            }
            ListEmptyComponent={data && <EmptyNotice hasPackages={hasPackages} styles={styles} />}
            ListFooterComponent={
              data?.length ? (
                <Pagination
                  testID="hotel-list-pagination"
                  currentPage={currentPage}
                  totalItems={totalRows}
                  itemsPerPage={ROWS_PER_PAGE}
                  onPrevious={() => openPage(currentPage - 1)}
                  onNext={() => openPage(currentPage + 1)}
                />
              ) : null
            }
            renderItem={({ item, index }) => (
              <ResultRow
                row={item}
                position={index}
                hotelIndex={hotelIndexes.get(item) ?? 0}
                searchType={searchType}
                hasPackages={hasPackages}
                isFocused={isFocused}
                onCampaign={setCampaign}
                onPackages={() => searchFor('package')}
                styles={styles}
              />
            )}
          />
        )}
        <CampaignSheet campaign={campaign} onClose={() => setCampaign(undefined)} />
      </View>
    </HotelLook>
  );
}

/** While the list is in front there is a list to search for. */
function useFrontOfList() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const hasList = useAppSelector((state) => isList(selectHotelListData(state)));

  useEffect(() => {
    // Asked at this moment: leaving the screen drops the list too, and must not start a new one.
    if (!hasList && navigation.isFocused()) dispatch(setHotelListData(newList));
  }, [dispatch, hasList, isFocused, navigation]);

  return isFocused;
}
