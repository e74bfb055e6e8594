import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { LoyaltyBadge } from '@/components/hotel/loyalty-badge';
import { PriceBadge } from '@/components/hotel/price-badge';
import { Text } from '@/components/text';
import { getResponsiveFontSize, getResponsiveSpacing } from '@/core/helpers/size';
import type { HotelListItem, HotelSearchType } from '@/core/records/hotel-search';

import { CampaignNoteBadges } from '../campaigns/campaign-note-badges';

import { NoBookButton } from './no-book-button';
import { PriceDetails } from './price-details';

interface CardOfferProps {
  hotel: HotelListItem;
  searchType?: HotelSearchType;
  isPremium?: boolean;
  /** The most club points that one booking earns. */
  maximumPoints?: number;
  testID: string;
}

/** What the stay gives and costs, or a way to ask. */
export function CardOffer({ hotel, searchType, isPremium, maximumPoints, testID }: CardOfferProps) {
  if (!hotel.showPrice) {
    return (
      <View style={styles.row}>
        <NoBookButton hotelName={hotel.hotelName} isPremium={isPremium} testID={testID} />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <View style={styles.advantages}>
        <Text fontFamily="semibold" fontSize={titleSize} color={isPremium ? colors.white : undefined}>
          Avantajlar
        </Text>
        <CampaignNoteBadges notes={hotel.notes} isPremium={isPremium} testID={testID} />
        <LoyaltyBadge
          cards={hotel.cards}
          maximum={maximumPoints}
          isPremium={isPremium}
          testID={`${testID}-loyalty-points`}
        />
        {hotel.bestPrice && <PriceBadge type="bestPrice" isPremium={isPremium} />}
      </View>
      <PriceDetails hotel={hotel} searchType={searchType} isPremium={isPremium} testID={testID} />
    </View>
  );
}

const titleSize = getResponsiveFontSize(12, 16);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  advantages: { flex: 1, alignItems: 'flex-start', gap: getResponsiveSpacing(8, 12) },
});
