import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { formatPrice } from '@/core/helpers/price';
import type { HotelListItem, HotelSearchType } from '@/core/records/hotel-search';

import { priceBlock, worldCardPrice } from '../../logic/price-block';

interface PriceDetailsProps {
  hotel: HotelListItem;
  searchType?: HotelSearchType;
  isPremium?: boolean;
  testID: string;
}

export function PriceDetails({ hotel, searchType, isPremium = false, testID }: PriceDetailsProps) {
  if (!hotel.showPrice) return null;
  const { large, old, badge, isPackage } = priceBlock(hotel, searchType);
  const worldPrice = worldCardPrice(hotel);
  const color = isPremium ? colors.white : colors.ink;
  const accent = isPremium ? colors.white : purple;
  const largeId = `${testID}${old === undefined ? '-price' : '-discount-price'}`;
  return (
    <View style={styles.block}>
      {searchType === 'package' && (
        <Text fontFamily="bold" fontSize={10} color={color}>
          Oda + Uçak + Transfer
        </Text>
      )}
      <Text
        testID={`${testID}-nights-total-price`}
        accessibilityLabel={`${testID}-nights-total-price`}
        fontFamily="bold"
        fontSize={10}
        color={color}
      >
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
        <Text testID={`${testID}-old-price`} fontFamily="regular" color={color} style={styles.old}>
          {formatPrice(old)}
        </Text>
      )}
      <Text
        testID={largeId}
        accessibilityLabel={largeId}
        fontFamily="bold"
        fontSize={20}
        color={isPackage ? accent : color}
        style={styles.large}
      >
        {formatPrice(large)}
      </Text>
      {worldPrice !== undefined && (
        <View
          testID={`${testID}-world-card-discount`}
          accessibilityLabel={`${testID}-world-card-discount`}
          style={styles.world}
        >
          <Text fontSize={8} color={color}>
            World Kart ile sepette <Text style={[styles.share, { color: accent }]}> %5</Text>
          </Text>
          <Text testID={`${testID}-world-card-discount-price`} fontFamily="bold" fontSize={12} color={accent}>
            {formatPrice(worldPrice)}
          </Text>
        </View>
      )}
    </View>
  );
}

const purple = 'rgb(132,55,188)';

const styles = StyleSheet.create({
  block: { alignItems: 'flex-end', marginLeft: 'auto' },
  badge: {
    marginVertical: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: purple,
  },
  old: { textDecorationLine: 'line-through' },
  large: { lineHeight: 28 },
  world: { alignItems: 'flex-end', marginTop: 2 },
  share: { fontSize: 8, fontFamily: 'Poppins-Bold' },
});
