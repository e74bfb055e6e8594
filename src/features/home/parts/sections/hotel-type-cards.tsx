/*
 * Draws a coloured band with a title, a sideways list of hotel types and a link to show more.
 * Colours and texts come from the `area` record, with fallbacks for the colours. Presses go to the
 * caller with the card and its place in the list, and the cards in view are reported by index.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';

import { colors } from '@/components/colors';
import { PictureShade } from '@/components/linear-background';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getTabletSize } from '@/core/helpers/size';
import type { HomepageUndecidedArea, HotelTypeCard } from '@/core/records/home';

import { SectionTitle } from './section-title';

interface HotelTypeCardsProps {
  area: HomepageUndecidedArea;
  onPress: (card: HotelTypeCard, index: number) => void;
  onShowAll: () => void;
  /** Called with the visible cards. Later handlers are ignored. */
  onSeen: (indexes: number[]) => void;
}

/** Types of hotels, for those who don't know yet where to go. */
export function HotelTypeCards({ area, onPress, onShowAll, onSeen }: HotelTypeCardsProps) {
  // Missing `content` becomes an empty list; title and link are still drawn. Cards without an id
  // get a key from their place, such as "-2" for the third, and the dash keeps it apart from an id
  // of 2. A `resultCount` of 0 is shown as "0 Otel", while a missing one leaves out the number.
  const { title, subtitle, titleColor, subtitleColor, bgColor, content = [] } = area;
  // Created once, since `FlatList` doesn't allow these pairs to change between renders. A card
  // counts as seen when half of it has been in view for 100 ms.
  const [watch] = useState(() => [
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 50, minimumViewTime: 100 },
      // Reports the whole set in view at each change, so the caller has to tell new cards from
      // those already reported. The token's index may be null by its type, in which case 0 is
      // sent.
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<HotelTypeCard>[] }) =>
        onSeen(viewableItems.map(({ index }) => index ?? 0)),
    },
  ]);
  return (
    <View style={[styles.band, { backgroundColor: bgColor || colors.warmTint }]}>
      <SectionTitle color={titleColor || colors.black}>{title}</SectionTitle>
      {!!subtitle && (
        <Text
          fontFamily="regular"
          fontSize={getResponsiveFontSize(16, 22)}
          color={subtitleColor || colors.inkSoft}
          style={styles.subtitle}
        >
          {subtitle}
        </Text>
      )}
      <FlatList
        horizontal
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        data={content}
        keyExtractor={({ id }, index) => String(id ?? `-${index}`)}
        initialNumToRender={3}
        viewabilityConfigCallbackPairs={watch}
        contentContainerStyle={styles.cards}
        renderItem={({ item, index }) => (
          <Touchable
            testID={`homepage-hotel-type-card-${index}`}
            onPress={() => onPress(item, index)}
            style={styles.card}
          >
            <Picture source={item.image} contentFit="cover" style={[StyleSheet.absoluteFill, styles.picture]} />
            <PictureShade />
            <Text fontFamily="bold" fontSize={getResponsiveFontSize(16, 22)} color={colors.white}>
              {item.title}
            </Text>
            <Text fontFamily="regular" fontSize={getResponsiveFontSize(12, 16)} color={colors.white}>
              {`${item.resultCount ?? ''} Otel`}
            </Text>
          </Touchable>
        )}
      />
      <Touchable testID="homepage-hotel-type-show-more-button" hitSlop={12} onPress={onShowAll} style={styles.more}>
        <Text look="strong" style={styles.link}>
          Daha fazla göster
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The picture is at 0.6 opacity, so 40 per cent of the card's background shows through it. Picture
 * and shade are drawn before the texts and lie beneath them; `flex-end` keeps the texts at the
 * bottom.
 */
const styles = StyleSheet.create({
  band: { gap: 12, paddingVertical: 28 },
  subtitle: { paddingHorizontal: 20, textAlign: 'center' },
  cards: { gap: 12, paddingVertical: 8, paddingHorizontal: 20 },
  card: {
    justifyContent: 'flex-end',
    width: getTabletSize(180, 240),
    height: getTabletSize(200, 280),
    padding: 16,
    borderRadius: getTabletSize(12, 16),
    overflow: 'hidden',
    backgroundColor: colors.selected,
  },
  picture: { opacity: 0.6 },
  more: { alignSelf: 'center' },
  link: { textDecorationLine: 'underline' },
});
