/*
 * Draws one page of the tour section: a picture over the whole page, a gradient that darkens or
 * tints it towards the bottom, a badge at the top and the words below. The layers depend on the
 * order in which they are drawn, later ones lying on top. Content and colours come from the tour's
 * record, and the button is the one part that reacts to presses.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HtmlView } from '@/components/html/html-view';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HomepageTourCategory } from '@/core/records/home';

interface TourPageProps {
  tour: HomepageTourCategory;
  onPress: () => void;
  testID: string;
}

/** Full picture of a kind of tour, with a link to its tours. */
export function TourPage({ tour, onPress, testID }: TourPageProps) {
  // The badge needs both the flag "y" and a text; other values of the flag hide it. Line breaks in
  // its HTML become spaces before drawing, so "Yaz<br/>Turu" reads "Yaz Turu" and wraps by the
  // badge's width instead.
  const badge = tour.showBannerBadge === 'y' ? tour.bannerBadge : undefined;
  return (
    <View style={styles.page}>
      <Picture source={tour.bannerImage} contentFit="cover" style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['transparent', colors.selected]} style={styles.gradient} pointerEvents="none" />
      <View style={styles.badge}>
        {!!badge && (
          <>
            <Picture source={require('@/assets/png/beyaz-badge.png')} style={styles.badgePicture} />
            <HtmlView
              html={badge.replace(/<br\s*\/?\s*>/gi, ' ')}
              fontSize={12}
              color={tour.bannerBadgeColor}
              textAlign="center"
              tags={{ p: { marginBottom: 0 } }}
              style={styles.badgeText}
            />
          </>
        )}
      </View>
      <View style={styles.words}>
        <Text
          fontFamily="bold"
          fontSize={24}
          numberOfLines={3}
          color={tour.bannerTitleColor || colors.white}
          style={styles.line}
        >
          {tour.bannerTitlePlain}
        </Text>
        <Text look="strong" color={tour.bannerSubtitleColor || colors.white} style={styles.line}>
          {tour.bannerSubtitlePlain}
        </Text>
        {!!tour.bannerButtonText && (
          <Touchable
            testID={testID}
            onPress={onPress}
            style={[styles.button, { backgroundColor: tour.bannerButtonBgColor || colors.white }]}
          >
            <Text fontFamily="bold" fontSize={12} color={tour.bannerButtonTextColor}>
              {tour.bannerButtonText}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The badge's box of 120 by 120 is drawn even without a badge. With `space-between`, the words
 * would otherwise be the only child in the flow and move to the top. `badgeText` is narrower than
 * the badge picture, 84 against 120, which leaves 18 on either side.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: colors.picture },
  gradient: { position: 'absolute', top: '10%', right: 0, bottom: 0, left: 0 },
  badge: { alignItems: 'center', justifyContent: 'center', alignSelf: 'flex-end', width: 120, height: 120, margin: 12 },
  badgePicture: { position: 'absolute', width: 120, height: 120 },
  badgeText: { width: 84 },
  words: { alignItems: 'flex-start', gap: 10, padding: 20, paddingBottom: 28 },
  line: { textShadowColor: colors.shade, textShadowRadius: 6 },
  button: { paddingVertical: 12, paddingHorizontal: 28, borderRadius: 24 },
});
