import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { fonts, Text } from '@/components/text';
import { formatPrice } from '@/core/helpers/price';
import type { HotelListItem, HotelSearchType } from '@/core/records/hotel-search';

import { priceBlock, worldCardPrice } from '../../logic/price-block';

interface PriceDetailsProps {
  hotel: HotelListItem;
  searchType?: HotelSearchType;
  testID: string;
}

export function PriceDetails({ hotel, searchType, testID }: PriceDetailsProps) {
  const { textColor, offerColor } = useHotelTheme();
  if (!hotel.showPrice) return null;
  const { large, old, badge, isPackage } = priceBlock(hotel, searchType);
  const worldPrice = worldCardPrice(hotel);
  const largeId = `${testID}${old === undefined ? '-price' : '-discount-price'}`;
  return (
    <View style={styles.block}>
      {searchType === 'package' && (
        <Text fontFamily="bold" fontSize={10} color={textColor}>
          Oda + Uçak + Transfer
        </Text>
      )}
      <Text testID={`${testID}-nights-total-price`} fontFamily="bold" fontSize={10} color={textColor}>
        Toplam Fiyat
      </Text>
      {badge !== undefined && (
        <Text
          testID={`${testID}-discount-percentage`}
          fontFamily="semibold"
          fontSize={10}
          color={colors.white}
          style={styles.badge}
        >
          %{badge} İndirim
        </Text>
      )}
      {old !== undefined && (
        <Text testID={`${testID}-old-price`} look="body" color={textColor} style={styles.old}>
          {formatPrice(old)}
        </Text>
      )}
      <Text
        testID={largeId}
        fontFamily="bold"
        fontSize={20}
        color={isPackage ? offerColor : textColor}
        style={styles.large}
      >
        {formatPrice(large)}
      </Text>
      {worldPrice !== undefined && (
        <View testID={`${testID}-world-card-discount`} style={styles.world}>
          <Text fontSize={8} color={textColor}>
            World Kart ile sepette <Text style={[styles.share, { color: offerColor }]}> %5</Text>
          </Text>
          <Text testID={`${testID}-world-card-discount-price`} fontFamily="bold" fontSize={12} color={offerColor}>
            {formatPrice(worldPrice)}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-end', marginLeft: 'auto' },
  badge: {
    marginVertical: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.offer,
  },
  old: { textDecorationLine: 'line-through' },
  large: { lineHeight: 28 },
  world: { alignItems: 'flex-end', marginTop: 2 },
  share: { fontSize: 8, fontFamily: fonts.bold },
});
