/*
 * Presents the premium services: a brand mark between two lines, a paragraph, and a row of cards
 * that scrolls sideways. The cards come from a fixed list and not from the hotel, so they are the
 * same wherever this is drawn. Only the colours depend on the theme, and each card's button calls
 * the same goPremiumLanding.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { screenWidth } from '@/core/helpers/size';
import { FeaturesSvg } from '@/icons/features-svg';

import { PremiumVeil } from './premium-veil';

/**
 * The icon also serves as React key, so no two cards may share one. Declaring the list as const
 * keeps the icon names as literal types instead of plain strings. Each picture needs its own
 * require with a literal path, because the bundler resolves it at build time.
 */
const cards = [
  {
    picture: require('@/assets/png/premium-danisman.png'),
    icon: 'premium-danisman',
    title: 'Özel Seyahat Danışmanı',
  },
  {
    picture: require('@/assets/png/premium-transfer-2.png'),
    icon: 'premium-transfer',
    title: 'Havalimanında VIP karşılama & Transfer',
  },
  {
    picture: require('@/assets/png/premium-whatsapp.png'),
    icon: 'premium-whatsapp',
    title: 'Whatsapp Chat Üzerinden Destek',
  },
] as const;

/** Services that every premium hotel includes. */
export function PremiumInfoCards({ goPremiumLanding }: { goPremiumLanding: () => void }) {
  const { textColor, searchButtonBackground, showRoomsButton } = useHotelTheme();
  // Order matters inside a card: the picture fills it, the veil covers the picture, and the icon,
  // title and button come later to be drawn on top.
  return (
    <View>
      <View style={styles.brand}>
        <View style={styles.line} />
        <FeaturesSvg icon="premium" color={textColor} />
        <View style={styles.line} />
      </View>
      <Text look="body" color={textColor} style={styles.concept}>
        ZentraVoya Premium konseptimiz ile tatilinizi planlarken ihtiyaç duyacağınız her konuda size destek olacak özel
        seyahat danışmanı ve tatiliniz boyunca her konuda yardımcı olacak özel whatsapp ekibimizle sizlere ayrıcalıklı
        bir tatil deneyiminin kapılarını aralıyoruz.
      </Text>
      <SidewaysScroll testID="premium-info-cards" contentContainerStyle={styles.cards}>
        {cards.map(({ picture, icon, title }, index) => (
          <View key={icon} style={styles.card}>
            <Picture source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
            <PremiumVeil />
            <View style={styles.icon}>
              <FeaturesSvg icon={icon} color={textColor} />
            </View>
            <Text look="heading" color={textColor} style={styles.title}>
              {title}
            </Text>
            <Touchable
              testID={`premium-info-card-${index}`}
              onPress={goPremiumLanding}
              style={[styles.button, { backgroundColor: searchButtonBackground }]}
            >
              <Text color={showRoomsButton}>Daha Fazla Bilgi Al</Text>
            </Touchable>
          </View>
        ))}
      </SidewaysScroll>
    </View>
  );
}

/**
 * Three quarters of the width inside the 20 point margins, at most 320. A screen 390 wide gives
 * 262.5, so the next card peeks in; one 600 wide would give 420 and is held at 320. It is computed
 * once on load and doesn't follow a later change of window size.
 */
const cardWidth = Math.min((screenWidth - 40) * 0.75, 320);

/**
 * The card clips its overflow so that the picture and the veil keep to the rounded corners. Its
 * height is fixed, so a longer title has to fit in what remains below the top padding.
 */
const styles = StyleSheet.create({
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 20,
    marginHorizontal: 20,
  },
  line: { width: screenWidth / 4, height: 1, backgroundColor: colors.white },
  concept: { marginTop: 12, marginHorizontal: 20, lineHeight: 20, textAlign: 'center' },
  cards: { gap: 15, padding: 20 },
  card: { width: cardWidth, height: 267, paddingTop: 80, paddingLeft: 20, borderRadius: 16, overflow: 'hidden' },
  icon: { alignItems: 'flex-start', justifyContent: 'center', height: 45 },
  title: { width: '70%', marginVertical: 12, lineHeight: 24 },
  button: { alignItems: 'center', justifyContent: 'center', width: 153, height: 34, borderRadius: 17 },
});
