import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { ListFavoriteAndShare } from '@/components/lists/list-favorite-and-share';
import { PageScroll } from '@/components/product-page/page-scroll';
import { PageSections } from '@/components/product-page/page-sections';
import type { PageTab, ScrollManagement } from '@/components/product-page/use-scroll-management';
import { Text } from '@/components/text';
import { getTourPhotoURI } from '@/core/helpers/photos';
import { navigate } from '@/core/navigation/reference';
import type { HotelStackRoutes } from '@/core/navigation/routes';
import type { TourDetail } from '@/core/records/tour';
import { selectUser } from '@/core/store/account';
import { selectLoyaltyMaxEarnPointOneBooking } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectTour } from '@/core/store/tour';

import { chooseLegHotel, choosePrice, commitTourChanges, startTourBooking } from '../actions/tour-page-actions';
import { shownSections, type TourSectionKey } from '../logic/page-sections';
import { PricePanel } from '../parts/detail/price-panel';
import { TourGeneralConditions } from '../parts/detail/tour-general-conditions';
import { TourImageSlider } from '../parts/detail/tour-image-slider';
import { TourOverview } from '../parts/detail/tour-overview';
import { TourPreferences } from '../parts/detail/tour-preferences';
import { TourProgramComp } from '../parts/detail/tour-program-comp';

interface TourPageContentProps {
  tour: TourDetail;
  /** Path of the tour on the web site. */
  url?: string;
  tabs: PageTab<TourSectionKey>[];
  scroll: ScrollManagement<TourSectionKey>;
  onReload: () => void;
  setLoading: (isLoading: boolean) => void;
}

/** Content of a tour's page once it is loaded. */
export function TourPageContent({ tour, url, tabs, scroll, onReload, setLoading }: TourPageContentProps) {
  const { headerId = '', name = '', images = [] } = tour;
  const navigation = useNavigation<NavigationProp<HotelStackRoutes>>();
  const { bottom } = useSafeAreaInsets();
  const criteria = useAppSelector(selectTour);
  const maximum = useAppSelector(selectLoyaltyMaxEarnPointOneBooking);
  const { isLoyaltyMember } = useAppSelector(selectUser);
  const [isAgain] = useState(scroll.nameEnd > 0);
  const hotelHeight = useRef(0);
  const photos = images.filter(({ url: path }) => path).map(({ url: path }) => ({ url: path }));
  const addresses = photos.map((photo) => getTourPhotoURI(photo.url, name, headerId));

  const sections: Record<TourSectionKey, ReactNode> = {
    overview: (
      <>
        <TourOverview tour={tour} />
        <TourPreferences
          tour={tour}
          criteria={criteria}
          onPeriod={() => navigate('HotelModal', { screen: 'TourCalendar', params: { screen: 'Detail' } })}
          onGuests={() =>
            navigate('HotelModal', { screen: 'CustomerNumber', params: { type: 'tour', fromHome: false } })
          }
          onUpdate={() => {
            commitTourChanges();
            scroll.showNext('prices');
            onReload();
          }}
        />
      </>
    ),
    prices: (
      <PricePanel
        tour={tour}
        period={criteria.dateTime}
        customers={criteria.customers}
        selectedHotels={criteria.selectedHotels}
        maximum={maximum}
        isClubMember={isLoyaltyMember}
        onHotel={chooseLegHotel}
        onPrice={(...price) => {
          const hotelsAbove = choosePrice(...price);
          scroll.showNext('prices', hotelsAbove * hotelHeight.current);
        }}
        onChildren={({ currency }, { childPrices = [] }) =>
          navigate('HotelModal', { screen: 'TourDetailChildPrice', params: { childPrices, currency } })
        }
        onHotelHeight={(height) => (hotelHeight.current = hotelHeight.current || height)}
        onReserve={startTourBooking}
        onCallMe={() => navigate('HotelModal', { screen: 'CallMeModalScreen', params: {} })}
      />
    ),
    program: (
      <View style={styles.card}>
        <TourProgramComp tour={tour} />
      </View>
    ),
    conditions: (
      <View style={styles.card}>
        <TourGeneralConditions tour={tour} />
      </View>
    ),
  };

  return (
    <PageScroll
      testID="tour-detail-scroll"
      tabsTestID={`tour-detail-tab-bar-${scroll.chosen}`}
      tabTestID="tour-detail-tab"
      chosenLook={{ fontFamily: 'semibold', color: colors.accent }}
      scroll={scroll}
      tabs={tabs}
      bottomSpace={bottom}
      top={
        <View testID="tour-detail-image-slider">
          {images.length > 0 && !!name && (
            <TourImageSlider
              photos={addresses}
              onAllPhotos={() =>
                navigation.navigate('TourImageScreen', {
                  images: photos,
                  initialIndex: 0,
                  tourName: name,
                  tourId: headerId,
                })
              }
            >
              <ListFavoriteAndShare
                tour
                id={headerId}
                name={name}
                productName={name}
                b2cUrl={url}
                photoUrl={addresses[0]}
                setLoading={setLoading}
                pageParams={{ url }}
                testID="tour-detail"
              />
            </TourImageSlider>
          )}
          <View onLayout={scroll.onNameLayout} style={styles.name}>
            <Text testID="tour-detail-name" role="heading" fontFamily="bold" fontSize={18}>
              {name}
            </Text>
          </View>
        </View>
      }
    >
      <PageSections
        keys={shownSections(tour)}
        isAgain={isAgain}
        onSectionLayout={scroll.onSectionLayout}
        draw={(key) => sections[key]}
      />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  name: { paddingHorizontal: 16 },
  card: { paddingHorizontal: 16, paddingBottom: 16 },
});
