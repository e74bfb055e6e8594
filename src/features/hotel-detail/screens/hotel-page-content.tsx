/*
 * Lays out a loaded hotel page: a scroll area with a premium or standard top, the overview below
 * it and, when the parent asks for it, a price bar over the bottom edge. The page data, tabs and
 * scroll object come from the parent, while theme, insets, search criteria and the chosen
 * transport are read through hooks. No request starts here: a new search type, a picked flight or
 * an update goes back up through the callbacks. The bar's measured height returns to the scroll
 * area as bottom space, so the last content can be scrolled clear of it.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { startTransition, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useHotelTheme } from '@/components/hotel-look';
import { ListFavoriteAndShare } from '@/components/lists/list-favorite-and-share';
import { PageScroll } from '@/components/product-page/page-scroll';
import type { ScrollManagement } from '@/components/product-page/use-scroll-management';
import { navigate } from '@/core/navigation/reference';
import type { HotelStackRoutes } from '@/core/navigation/routes';
import type { HotelDetailData, PickedTransport, ReservationType } from '@/core/records/hotel-page';
import type { HotelSearchType } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { selectLoyaltyMaxEarnPointOneBooking } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectSelectedTransport, setSearchValuesFromTemp } from '@/core/store/hotel';
import { useSearchCriteria } from '@/features/hotel-search/actions/use-search-criteria';

import { roomActions } from '../actions/room-actions';
import { firstRoom, giftsOf, isInCyprus } from '../logic/page-data';
import type { SectionKey, sectionTabs } from '../logic/sections';
import { OverviewLook, type OverviewLookProps } from '../parts/page/overview-look';
import { PremiumTop } from '../parts/page/premium-top';
import { PriceAndRoomsSection } from '../parts/page/price-and-rooms-section';
import { StandardTop } from '../parts/page/standard-top';

interface HotelPageContentProps {
  hotelDetail: HotelDetailData;
  /**
   * Title for the gallery as long as the loaded hotel has no name of its own.
   */
  openedName: string;
  fromList: boolean;
  searchType: HotelSearchType;
  /**
   * Decides the room actions. It can differ from searchType: a premium page loads as 'hotel' but
   * gets its reservation type from the list's search type.
   */
  reservationType: ReservationType;
  tabs: ReturnType<typeof sectionTabs>;
  scroll: ScrollManagement<SectionKey>;
  /**
   * Worked out by the parent: true if there is a first room and the rooms section is not the
   * chosen tab.
   */
  hasPriceBar: boolean;
  /** Flights and transfers that the traveller has picked on this page. */
  picked: PickedTransport;
  onTransport: OverviewLookProps['onTransport'];
  /** Missing if the hotel has no packages. */
  onSearchType?: (searchType: HotelSearchType) => void;
  /**
   * Called after the new search values are in the store, so that the reload can use them.
   */
  onReload: () => void;
  setLoading: (isLoading: boolean) => void;
}

/** A hotel's page once it is loaded. */
export function HotelPageContent(props: HotelPageContentProps) {
  const { hotelDetail, openedName, fromList, searchType, reservationType, tabs, scroll, hasPriceBar } = props;
  const { picked, onTransport, onSearchType, onReload, setLoading } = props;
  // The defaults stand in for undefined fields, so an answer with nothing but a name still
  // renders, with an empty gallery.
  const { hotel = {}, sliders = [] } = hotelDetail;
  const navigation = useNavigation<NavigationProp<HotelStackRoutes>>();
  const { isPremium, boxBackgroundColor } = useHotelTheme();
  const { bottom } = useSafeAreaInsets();
  const criteria = useSearchCriteria();
  // The store's selection goes to the overview, the room cards and the price bar. The picked prop
  // is used just for the page parameters of the share button, and there only for a package.
  const selectedTransport = useAppSelector(selectSelectedTransport);
  // Read once at mount, so measuring the name during this mount does not flip it. The scroll
  // object lives in the parent and outlasts this component, which is replaced by a loader whenever
  // there is no hotel data; a positive nameEnd at mount therefore comes from content shown before.
  const [isAgain] = useState(scroll.nameEnd > 0);
  // Includes the bottom inset, which is the bar's own padding. It is 0 until the first layout, and
  // the page then falls back to the inset: with an inset of 34 and a bar of 90, the space is first
  // 34, then 90. A layout of height 0 keeps the last value, and nothing resets it when the bar
  // goes, so the bottom space does not jump.
  const [barHeight, setBarHeight] = useState(0);
  const maximumPoints = useAppSelector(selectLoyaltyMaxEarnPointOneBooking);
  // Only a page opened from the results goes by what the search says of packages.
  const hasPackages = (fromList && criteria.term.hasDynamicPack) || isInCyprus(hotelDetail);
  // Both candidates are module-level components, so the type stays the same between renders and
  // the top is not mounted anew unless isPremium changes.
  const Top = isPremium ? PremiumTop : StandardTop;

  return (
    <>
      <PageScroll
        testID="hotel-detail-scroll"
        tabsTestID="hotel-detail-tabs"
        tabTestID="hotel-detail-tabs-tab"
        scroll={scroll}
        tabs={tabs}
        bottomSpace={barHeight || bottom}
        top={
          <Top
            hotelDetail={hotelDetail}
            onGallery={() =>
              navigation.navigate('HotelGalleryScreen', {
                images: sliders,
                hotelName: hotel.name || openedName,
                videoUrl: hotel.video,
              })
            }
            onMap={() => navigation.navigate('HotelDetailMapScreen')}
            onPremium={() => navigate('HotelModal', { screen: 'PremiumLanding' })}
            onNameLayout={scroll.onNameLayout}
          >
            <ListFavoriteAndShare
              id={hotel.id}
              name={hotel.name}
              productName={hotel.name}
              b2cUrl={hotel.b2cURL || hotel.b2cUrl}
              photoUrl={sliders[0]?.dynamicURL}
              setLoading={setLoading}
              pageParams={{ fromList, transport: searchType === 'package' ? picked : undefined }}
              testID="hotel-detail"
            />
          </Top>
        }
      >
        <OverviewLook
          hotelDetail={hotelDetail}
          isAgain={isAgain}
          preferences={{
            criteria,
            dynamicPack: searchType === 'package',
            // Chosen children must stay removable.
            childAcceptance: isPremium || hotel.childAcceptance !== false || criteria.guests.children > 0,
            // Dispatching is synchronous: the values chosen in the panel have become the search
            // values before the reload begins. In the other order the request could still go out
            // with the old guests.
            onUpdate() {
              store.dispatch(setSearchValuesFromTemp({ forList: false }));
              onReload();
            },
          }}
          onSearchType={hasPackages ? onSearchType : undefined}
          selectedTransport={selectedTransport}
          onTransport={onTransport}
          rooms={{
            customersText: criteria.guests.customersText,
            transport: selectedTransport,
            maximumPoints,
            gifts: giftsOf(hotelDetail),
            actions: roomActions(reservationType, isPremium),
          }}
          onConditions={(data) => navigate('HotelModal', { screen: 'CampaignDetail', params: { data } })}
          onAllComments={(comments) => navigation.navigate('AllCommentsModalScreen', { comments })}
          onShowSection={scroll.showSection}
          onSectionLayout={scroll.onSectionLayout}
        />
      </PageScroll>
      {hasPriceBar && (
        // Lies over the page: beside it, the page would resize whenever the bar comes or goes.
        <View
          onLayout={({ nativeEvent }) => startTransition(() => setBarHeight(nativeEvent.layout.height || barHeight))}
          style={[styles.bar, { backgroundColor: boxBackgroundColor, paddingBottom: bottom }]}
        >
          <PriceAndRoomsSection
            room={firstRoom(hotelDetail)}
            transport={selectedTransport}
            onShowRooms={() => scroll.showSection('odalar')}
          />
        </View>
      )}
    </>
  );
}

/**
 * Taken out of the layout flow and stretched along the bottom edge, which is why the scroll area
 * has to be told the bar's height.
 */
const styles = StyleSheet.create({ bar: { position: 'absolute', right: 0, bottom: 0, left: 0 } });
