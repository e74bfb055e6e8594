import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { CampaignSheet } from '@/components/hotel/campaign-sheet';
import { HotelLook } from '@/components/hotel-look';
import { InnerLoader } from '@/components/inner-loader';
import { LongList } from '@/components/lists/long-list';
import { Pagination } from '@/components/lists/pagination';
import { EmptyNotice } from '@/components/results/empty-notice';
import { Screen } from '@/components/screen';
import { useAnalytics } from '@/core/analytics/use-analytics';
import { isSameId } from '@/core/helpers/ids';
import { openCallBack } from '@/core/navigation/open-call-back';
import { navigate } from '@/core/navigation/reference';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { selectLoyaltyMaxEarnPointOneBooking } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import {
  removeHotelListData,
  removeSearchTerm,
  selectHotelListData,
  setHotelListCurrentPage,
  setHotelListData,
} from '@/core/store/hotel';
import { useGarbageCollector } from '@/core/store/use-garbage-collector';

import { pressHotelCard } from '../actions/press-hotel-card';
import { commitHotelSearch, useHotelSearch } from '../actions/search-controller';
import { useBannerLink } from '../actions/use-banner-link';
import { useCampaignHotels } from '../actions/use-campaign-hotels';
import { useSearchCriteria } from '../actions/use-search-criteria';
import { useSearchType } from '../actions/use-search-type';
import { useStayOfToday } from '../actions/use-stay-of-today';
import { isList, newList } from '../logic/list-data';
import { isHotelRow, mergeListWithOrderedItems, rowKey, rowLook, type CampaignRow } from '../logic/result-rows';
import { createSeenHotels } from '../logic/seen-hotels';
import { ListHeader } from '../parts/list/list-header';
import { NoPackages } from '../parts/list/no-packages';
import { ResultRow } from '../parts/list/result-row';

const ROWS_PER_PAGE = 20;

export function HotelListScreen({ route }: ScreenProps<HotelStackRoutes, 'HotelListScreen'>) {
  const { logViewItemList } = useAnalytics();
  const criteria = useSearchCriteria();
  const { term } = criteria;
  const list = useAppSelector(selectHotelListData);
  const maximumPoints = useAppSelector(selectLoyaltyMaxEarnPointOneBooking);
  const { loading } = useHotelSearch();
  useNewList();
  useGarbageCollector('hotel');
  useStayOfToday();

  const [campaign, setCampaign] = useState<CampaignRow>();
  const closeCampaign = () => setCampaign(undefined);
  const { isOpening, openCampaignHotels } = useCampaignHotels(closeCampaign);
  const openBanner = useBannerLink();
  const searchFor = useSearchType();
  const [reportSeen] = useState(() => createSeenHotels((hotels) => void logViewItemList(hotels)));

  const isPremium = term.url?.includes('premium-oteller') ?? false;
  const hasPackages = term.hasDynamicPack ?? false;

  const { data, bankCampaigns, imageBanners, searchType = 'hotel', currentPage = 1, totalRows = 0 } = list ?? {};
  const rows = mergeListWithOrderedItems(data, bankCampaigns, imageBanners);

  // Scrolls to the hotel whose heart led to the sign-in, in the list that was left, not in later ones.
  const [leftData] = useState(data);
  const favorite = route.params?.favoriteId;
  const startIndex =
    favorite === undefined || data !== leftData
      ? -1
      : rows.findIndex((row) => isHotelRow(row) && isSameId(row.id, favorite));

  const openPage = (page: number) => store.dispatch(setHotelListCurrentPage(page));

  function forgetSearch() {
    store.dispatch(removeSearchTerm());
    store.dispatch(removeHotelListData());
  }

  return (
    <HotelLook isPremium={isPremium}>
      <Screen
        scrolls={false}
        edges="upper"
        header={
          <NavigationBar
            testID="hotel-list-header"
            title={term.name}
            count={loading ? undefined : list?.totalRows}
            onBackPress={isPremium ? undefined : forgetSearch}
          />
        }
      >
        {loading && <InnerLoader />}
        {!loading && isList(list) && (
          <LongList
            data={rows}
            keyExtractor={rowKey}
            getItemType={rowLook}
            onRowsSeen={reportSeen}
            initialScrollIndex={startIndex > 0 ? startIndex : undefined}
            contentContainerStyle={styles.rows}
            ListHeaderComponent={
              <ListHeader
                key={data ? 'answered' : 'failed'}
                list={list}
                criteria={criteria}
                hasPackages={hasPackages}
                onSearchType={searchFor}
                onDestination={() =>
                  navigate('HotelModal', { screen: 'HotelSearchScreen', params: { fromList: true } })
                }
                onSearch={commitHotelSearch}
              />
            }
            ListEmptyComponent={
              data &&
              (hasPackages && searchType === 'package' ? (
                <NoPackages />
              ) : (
                <EmptyNotice text="Aradığınız kriterlere göre sonuç bulunamadı" />
              ))
            }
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
                searchType={searchType}
                hasPackages={hasPackages}
                maximumPoints={maximumPoints}
                onHotel={pressHotelCard}
                onCallBack={({ hotelName }) => openCallBack(hotelName)}
                onCampaign={setCampaign}
                onBanner={openBanner}
                onPackages={() => searchFor('package')}
              />
            )}
          />
        )}
        <CampaignSheet
          campaign={campaign}
          onClose={closeCampaign}
          isOpening={isOpening}
          onDetails={openCampaignHotels}
        />
      </Screen>
    </HotelLook>
  );
}

/** Starts a new list whenever the screen is in front without one. */
function useNewList() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const hasList = useAppSelector((state) => isList(selectHotelListData(state)));

  useEffect(() => {
    // Read at this moment: leaving the screen also drops the list, and must not start a new one.
    if (!hasList && navigation.isFocused()) store.dispatch(setHotelListData(newList));
  }, [hasList, isFocused, navigation]);
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16 } });
