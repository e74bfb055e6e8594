import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HotelRow } from '@/components/lists/hotel-row';
import { InView } from '@/components/lists/in-view';
import { useViewReports } from '@/components/lists/use-view-reports';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import {
  reportChoice,
  reportHotels,
  setListOrigin,
  type ReportedList,
  type SeenHotel,
} from '@/core/analytics/hotel-list-reports';
import { getResponsiveFontSize, getResponsiveHeight, getResponsiveSpacing } from '@/core/helpers/size';
import { openHotelOutsideResults } from '@/core/navigation/open-hotel-page';
import type { HomeHotel } from '@/core/records/home';

import { LastViewedHotelCard, lastViewedCardSize } from './last-viewed-hotel-card';

const list: ReportedList = { name: 'Önceden Gezdiklerin', location: 'account' };

/** Hotels looked at on this phone, at the foot of the member's lists. Draws nothing when there are none. */
export function LastViewedHotel({ hotels }: { hotels: HomeHotel[] }) {
  return hotels.length > 0 && <VisitedHotels hotels={hotels} />;
}

function VisitedHotels({ hotels }: { hotels: HomeHotel[] }) {
  const isFocused = useIsFocused();
  const { setInView, setSeen } = useViewReports<SeenHotel>({
    idOf: ({ item }) => item.id,
    report: (seen) => reportHotels(seen, list),
  });
  useEffect(() => {
    if (isFocused) setListOrigin(list);
  }, [isFocused, hotels]);

  function press(hotel: HomeHotel, index: number) {
    const { id = '', hotelName, isPremium } = hotel;
    reportChoice(hotel, index, list);
    openHotelOutsideResults({ id, name: hotelName, isPremium });
  }

  return (
    <InView onInViewChange={setInView}>
      <View testID="account-last-viewed-hotels" style={styles.band}>
        <Text role="heading" fontFamily="semibold" fontSize={getResponsiveFontSize(20, 28)} style={styles.title}>
          {list.name}
        </Text>
        <HotelRow
          hotels={hotels}
          cardSize={lastViewedCardSize}
          gap={20}
          drawnAtFirst={4}
          onSeen={setSeen}
          drawCard={(hotel, index) => (
            <Touchable
              testID={`account-last-viewed-hotel-${index}`}
              accessibilityHint={hotel.hotelName}
              onPress={() => press(hotel, index)}
            >
              <LastViewedHotelCard
                title={hotel.hotelName}
                image={hotel.photoUrl}
                city={hotel.city}
                area={hotel.areaName}
                score={hotel.score}
                mealType={hotel.mealTypeDesc}
              />
            </Touchable>
          )}
        />
      </View>
    </InView>
  );
}

const styles = StyleSheet.create({
  band: {
    gap: getResponsiveSpacing(16, 20),
    minHeight: getResponsiveHeight(400, 650),
    paddingVertical: 20,
    backgroundColor: colors.ground,
  },
  title: { paddingHorizontal: 20 },
});
