import { StyleSheet, View } from 'react-native';

import { LoyaltyBadge } from '@/components/hotel/loyalty-badge';
import { PriceBadge } from '@/components/hotel/price-badge';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { getResponsiveFontSize, getResponsiveSpacing } from '@/core/helpers/size';
import type { HotelListItem, HotelSearchType } from '@/core/records/hotel-search';

import { CampaignNoteBadges } from '../campaigns/campaign-note-badges';

import { NoBookButton } from './no-book-button';
import { PriceDetails } from './price-details';

interface CardOfferProps {
  hotel: HotelListItem;
  searchType?: HotelSearchType;
  onCallBack: () => void;
  /** Limit of club points per booking. */
  maximumPoints?: number;
  testID: string;
}

/** Advantages and price, or a button to be called back where there is no price. */
export function CardOffer({ hotel, searchType, maximumPoints, onCallBack, testID }: CardOfferProps) {
  const { textColor } = useHotelTheme();
  if (!hotel.showPrice) {
    return (
      <View style={styles.row}>
        <NoBookButton onPress={onCallBack} testID={testID} />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <View style={styles.advantages}>
        <Text fontFamily="semibold" fontSize={titleSize} color={textColor}>
          Avantajlar
        </Text>
        <CampaignNoteBadges notes={hotel.notes} testID={testID} />
        <LoyaltyBadge cards={hotel.cards} maximum={maximumPoints} testID={`${testID}-loyalty-points`} />
        {hotel.bestPrice && <PriceBadge type="bestPrice" />}
      </View>
      <PriceDetails hotel={hotel} searchType={searchType} testID={testID} />
    </View>
  );
}

const titleSize = getResponsiveFontSize(12, 16);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  advantages: { flex: 1, alignItems: 'flex-start', gap: getResponsiveSpacing(8, 12) },
});
