import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { LocationInfo } from '@/components/hotel/location-info';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { getResponsiveFontSize } from '@/core/helpers/size';
import type { HotelListItem } from '@/core/records/hotel-search';

interface HotelInfoViewProps {
  hotel: HotelListItem;
  testID: string;
}

export function HotelInfoView({ hotel, testID }: HotelInfoViewProps) {
  const { isPremium, textColor } = useHotelTheme();
  return (
    <View style={styles.lines}>
      <Text testID={`${testID}-hotel-name`} fontFamily="semibold" fontSize={nameSize} color={textColor}>
        {hotel.hotelName}
      </Text>
      <LocationInfo
        testID={`${testID}-location`}
        cityName={hotel.cityName}
        areaName={hotel.areaName}
        areaSubName={hotel.areaSubName}
        fontSize={placeSize}
        textColor={isPremium ? textColor : colors.inkSoft}
      />
    </View>
  );
}

const nameSize = getResponsiveFontSize(16, 24);
const placeSize = getResponsiveFontSize(12, 14);

const styles = StyleSheet.create({ lines: { flex: 1 } });
