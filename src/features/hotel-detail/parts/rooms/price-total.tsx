/*
 * Shows the total of a price in two columns. The left one has the guests it covers and a link to
 * the instalments, the right one the amounts. The amounts arrive ready from roomPriceRow by way of
 * PriceRow, so nothing is calculated here.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize } from '@/core/helpers/size';
import { FeaturesSvg } from '@/icons/features-svg';

import type { RoomPriceRow } from '../../logic/room-price';

/**
 * Extends the whole row so that PriceRow can spread its result into it. Fields that this component
 * doesn't read, such as the campaigns, are ignored.
 */
interface PriceTotalProps extends RoomPriceRow {
  guests: string;
  onInstallments: () => void;
  testID: string;
}

/** Total price for all guests. */
export function PriceTotal(props: PriceTotalProps) {
  const { price, oldPrice, discount, worldPrice, guests, onInstallments, testID } = props;
  const theme = useHotelTheme();
  // In the right column just the price is drawn unconditionally, as PriceRow leaves this component
  // out when there is none. Discount, old price and World price each appear on their own
  // condition. The 5 percent is fixed text, while the amount below it comes from worldPrice, so
  // another rate needs a change here too.
  return (
    <View testID={`${testID}-total`} style={styles.row}>
      <View style={styles.side}>
        <Text look="row" color={theme.textColor}>
          Toplam Fiyat
        </Text>
        <Text look="caption" color={theme.adultChildTextColor}>
          {guests}
        </Text>
        <Touchable testID={`${testID}-installments`} hitSlop={8} onPress={onInstallments} style={styles.link}>
          <FeaturesSvg icon="credit-card" width={14} height={12} color={theme.installmentLogo} />
          <Text look="caption" color={theme.installmentTextColor} style={styles.underlined}>
            Taksit Seçenekleri
          </Text>
        </Touchable>
      </View>
      <View style={styles.amounts}>
        {!!discount && (
          <Text look="label" color={colors.white} style={styles.discount}>
            {`%${discount} İndirim`}
          </Text>
        )}
        {!!oldPrice && (
          <Text look="body" color={theme.posterPriceText} style={styles.old}>
            {oldPrice}
          </Text>
        )}
        <Text fontFamily="bold" fontSize={priceSize} color={theme.priceColor} style={styles.price}>
          {price}
        </Text>
        {!!worldPrice && (
          <>
            <Text fontSize={10} color={theme.textColor} style={styles.world}>
              World Karta Özel Sepette
              <Text fontFamily="bold" fontSize={10} color={theme.worldDiscountColor}>
                {' %5'}
              </Text>
            </Text>
            <Text look="emphasis" color={theme.worldDiscountColor}>
              {worldPrice}
            </Text>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Has to stand above the styles: they read it as soon as the module loads, and a const can't be
 * read before its own line has run.
 */
const priceSize = getResponsiveFontSize(20, 24);

/**
 * The line height follows the font size: 20 gives 28, and 24 gives 33.6. The discount has a fixed
 * width with centred text, so its badge is equally wide for one digit or two.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  side: { gap: 2 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 6 },
  underlined: { textDecorationLine: 'underline' },
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
  discount: {
    width: 88,
    marginBottom: 4,
    paddingVertical: 3,
    borderRadius: 12,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: colors.offer,
  },
  old: { textDecorationLine: 'line-through' },
  price: { lineHeight: priceSize * 1.4, textAlign: 'right' },
  world: { textAlign: 'right' },
});
