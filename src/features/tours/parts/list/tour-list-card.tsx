/*
 * Draws one tour of the result list: photo with favourite and share buttons, name and dates,
 * chips, flags and the price block. The whole card is one link that calls onDetailPress. Data
 * flows down only: the card fills in defaults for absent fields, derives the photo address and
 * chips, and passes the price record with the loyalty rules to Price. Parts without data are left
 * out, so a sparse record still gives a usable card.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ListFavoriteAndShare } from '@/components/lists/list-favorite-and-share';
import { Picture } from '@/components/picture';
import { getTabletSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getTourPhotoURI } from '@/core/helpers/photos';
import { formatPrice } from '@/core/helpers/price';
import type { TourListItem } from '@/core/records/tour';

import { hasTransport } from '../../logic/transport';
import { Discount } from '../discount';
import { HotelLoyaltyPoint, type LoyaltyRules } from '../hotel-loyalty-point';
import { LiraPrice } from '../lira-price';

import { TourFlags } from './tour-flags';

interface TourListCardProps extends LoyaltyRules {
  data: TourListItem;
  onDetailPress: () => void;
  /**
   * Goes to the card, its buttons and its flags; the texts inside have fixed identifiers, which
   * repeat from card to card.
   */
  testID: string;
}

/**
 * The rest holds the loyalty limit and the membership, which the card doesn't read but hands on to
 * Price.
 */
export function TourListCard({ data, onDetailPress, testID, ...rules }: TourListCardProps) {
  // The defaults cover only undefined. An absent price becomes an empty object, so the reads of
  // its fields below need no checks.
  const {
    headerId,
    id = '',
    name = '',
    url,
    photoUrl,
    startPoints,
    transportTypeName,
    price = {},
    grouppedFlags,
  } = data;
  // The header's id comes first and the tour's own id stands in when it is missing, the same
  // choice as for the favourite button. Without a photo the address stays empty, and the grey
  // ground of the photo area shows instead.
  const photo = photoUrl ? getTourPhotoURI(photoUrl, name, headerId || id) : '';
  // Each entry is either a chip or a falsy value that the filter removes. With startPoints
  // "Ankara", no transport and dayNight "2 Gece", two chips remain: "Ankara Kalkışlı" and "2
  // Gece". The part is both the React key and the end of the test identifier, so it must stay
  // unique.
  const chips = [
    startPoints && { text: `${startPoints} Kalkışlı`, part: 'start-points' },
    hasTransport(transportTypeName) && { text: transportTypeName, part: 'transport-type' },
    price.dayNight && { text: price.dayNight, part: 'day-night' },
  ].filter((chip) => !!chip);

  // The hint joins only the pieces that exist, so a tour without a begin date is read as name and
  // price, without a stray comma. In the same way the period shows a lone begin date without a
  // dash, and nothing if only the end is known.
  return (
    <Touchable
      testID={testID}
      accessibilityRole="link"
      accessibilityHint={[name, price.dateBegin, formatPrice(price.discountedPrice, price.currency)]
        .filter(Boolean)
        .join(', ')}
      dim={0.9}
      onPress={onDetailPress}
      style={styles.card}
    >
      <View style={styles.photo}>
        {!!photo && <Picture source={photo} contentFit="cover" style={StyleSheet.absoluteFill} />}
        <View style={styles.buttons}>
          <ListFavoriteAndShare
            id={headerId || id}
            name={name}
            productName={name}
            b2cUrl={url}
            photoUrl={photo}
            tour
            testID={testID}
          />
        </View>
      </View>
      <View style={styles.details}>
        <Text testID="tour-list-card-title" look="heading">
          {name}
        </Text>
        {!!price.dateBegin && (
          <Text testID="tour-list-card-period" look="caption" color={colors.hint}>
            {[price.dateBegin, price.dateEnd].filter(Boolean).join(' - ')}
          </Text>
        )}
        <View style={styles.row}>
          {chips.map(({ text, part }) => (
            <Text key={part} testID={`tour-list-card-${part}`} fontSize={11} style={styles.chip}>
              {text}
            </Text>
          ))}
        </View>
        <TourFlags flags={grouppedFlags?.top} testID={`${testID}-top-flag`} />
      </View>
      <View style={styles.offer}>
        <View testID="tour-list-card-left-section" style={styles.left}>
          <TourFlags flags={grouppedFlags?.bottom} testID={`${testID}-bottom-flag`} />
        </View>
        <Price price={price} {...rules} />
      </View>
    </Touchable>
  );
}

/**
 * Price block at the right of the card, from the old price down to the points. The type takes the
 * price as non-null, which the card's default provides.
 */
function Price({ price, ...rules }: LoyaltyRules & { price: NonNullable<TourListItem['price']> }) {
  // Any rate above 0 shows the badge here, unrounded, while the tour's page hides rates below 2. A
  // rate of 1.5 therefore appears as "%1.5" on the card and not at all on the page.
  const { discountedRate = 0, totalPrice, discountedPrice, currency, tlTotalPrice, loyaltyPoint } = price;
  return (
    <View style={styles.price}>
      {discountedRate > 0 && (
        <Discount
          rate={discountedRate}
          price={formatPrice(totalPrice, currency)}
          testID="tour-list-card-discount-badge"
          priceTestID="tour-list-card-original-price"
        />
      )}
      <Text testID="tour-list-card-price" fontFamily="bold" fontSize={20} color={colors.offer}>
        {formatPrice(discountedPrice, currency)}
      </Text>
      <LiraPrice currency={currency} amount={tlTotalPrice} testID="tour-list-card-lira-price" />
      <Text testID="tour-list-card-price-subtext" look="caption">
        {"'den başlayan fiyatlarla"}
      </Text>
      <HotelLoyaltyPoint {...rules} loyaltyPoint={loyaltyPoint} testID="tour-list-card-loyalty-point" />
    </View>
  );
}

/**
 * The photo needs its fixed height because the picture fills it absolutely and adds none. In the
 * offer row the price takes 62 per cent, and the flexible left side gets what remains after the
 * gap.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 20,
    borderWidth: 1,
    borderColor: colors.cardLine,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  photo: { height: getTabletSize(150, 260), backgroundColor: colors.picture },
  buttons: { position: 'absolute', top: 10, right: 10 },
  details: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.pale },
  offer: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  left: { flex: 1 },
  price: { alignItems: 'flex-end', width: '62%' },
});
