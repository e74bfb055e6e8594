import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/bars/header';
import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';

/** Prices for families, by the number of their children. */
export function TourDetailChildPriceScreen({ route }: ScreenProps<HotelModalRoutes, 'TourDetailChildPrice'>) {
  const { childPrices = [], currency = 'TL' } = route.params ?? {};
  return (
    <Screen header={<Header closeRight testID="tour-child-price-header" />} contentStyle={styles.content}>
      <Text role="heading" look="title">
        Fiyat Tablosu
      </Text>
      <Text look="body">Yetişkin ve çocuk dahil gecelik oda fiyatlarıdır.</Text>
      <Card style={styles.table}>
        {childPrices.map(({ psgrConfig, price = 0, priceDiscounted, tlPriceDiscounted }, index) => {
          const paid = Math.min(price, priceDiscounted || price);
          return (
            <View
              key={`price-info-${index}`}
              testID={`tour-child-price-${index}`}
              style={[styles.row, index > 0 && styles.further]}
            >
              <Text look="detail" style={styles.guests}>
                {psgrConfig}
              </Text>
              <View style={styles.prices}>
                <Text look="price" color={colors.offer}>
                  {formatPriceWithDecimal(paid, currency)}
                </Text>
                {paid < price && (
                  <Text look="note" style={styles.old}>
                    {formatPriceWithDecimal(price, currency)}
                  </Text>
                )}
                {!!tlPriceDiscounted && <Text look="note">{formatPriceWithDecimal(tlPriceDiscounted, 'TL')}</Text>}
              </View>
            </View>
          );
        })}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  table: { paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  further: { borderTopWidth: 1, borderTopColor: colors.separator },
  guests: { flex: 1 },
  prices: { alignItems: 'flex-end' },
  old: { textDecorationLine: 'line-through' },
});
