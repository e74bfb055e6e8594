/*
 * Draws a category as a link in one of two layouts: a wide tile with its words over the picture,
 * or a half tile with name and price below it. Sizes are worked out from the window's width, not
 * measured, so they count on the page keeping the same margin as MARGIN. A press hands the whole
 * tile back to the caller, which decides where to go.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/components/colors';
import { PictureShade } from '@/components/linear-background';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { formatPrice } from '@/core/helpers/price';
import type { TourCategoryTile } from '@/core/records/tour';

interface TourCardProps {
  item: TourCategoryTile;
  onPress: (tile: TourCategoryTile) => void;
  testID: string;
}

/** Card of a category, as wide as the page or half as wide. */
export function TourCard({ item, onPress, testID }: TourCardProps) {
  const { name, image, price, currency, isFullWidth } = item;
  // A missing price and a price of 0 both give an empty text, which leaves out the price line in
  // either layout.
  const amount = price ? formatPrice(price, currency) : '';
  // The hook renders the card again when the window changes, so the widths follow a rotation.
  const { width } = useWindowDimensions();
  // Width between the two side margins: a window of 360 leaves 320. The wide tile is then 320 by
  // about 178.
  const whole = width - 2 * MARGIN;
  const press = () => onPress(item);
  if (isFullWidth) {
    return (
      <Touchable
        testID={testID}
        accessibilityRole="link"
        onPress={press}
        style={[styles.tile, styles.wide, { width: whole, height: whole / PROPORTIONS }]}
      >
        <Picture source={image} contentFit="cover" style={StyleSheet.absoluteFill} />
        <PictureShade style={styles.words}>
          <Text fontFamily="semibold" fontSize={18} color={colors.white}>
            {name}
          </Text>
          {!!amount && <Text color={colors.white}>{`${amount} 'den başlayan fiyatlarla`}</Text>}
        </PictureShade>
      </Touchable>
    );
  }
  // Two halves and one margin between them fill the same width as a wide tile: (320 - 20) / 2 is
  // 150, and 150 + 20 + 150 is 320. A list with another gap would break that sum.
  return (
    <Touchable
      testID={testID}
      accessibilityRole="link"
      onPress={press}
      style={[styles.tile, styles.half, { width: (whole - MARGIN) / 2 }]}
    >
      <Picture source={image} contentFit="cover" style={styles.picture} />
      <View style={styles.name}>
        <Text numberOfLines={2}>{name}</Text>
      </View>
      {!!amount && (
        <View style={styles.price}>
          <Text look="emphasis" color={colors.accent}>
            {`${amount}'den`}
          </Text>
          <Text look="note" style={styles.from}>
            başlayan fiyatlarla
          </Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * Read only while rendering, so it may stand below the component.
 */
const MARGIN = 20;
/**
 * Width divided by height, for both layouts. The styles below read it as the module loads, so it
 * must be declared before them.
 */
const PROPORTIONS = 1.8;

/**
 * The name has a fixed height for its two lines, so that prices of neighbouring half tiles stay
 * level when one name is shorter.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  wide: { backgroundColor: colors.picture },
  words: { justifyContent: 'flex-end', padding: 14 },
  half: { borderWidth: 1, borderColor: colors.line },
  picture: { width: '100%', aspectRatio: PROPORTIONS, backgroundColor: colors.picture },
  name: { justifyContent: 'center', height: 60, paddingHorizontal: 10 },
  from: { textAlign: 'right' },
  price: { alignItems: 'flex-end', paddingHorizontal: 10, paddingBottom: 10 },
});
