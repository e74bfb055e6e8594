/*
 * Draws four cards that wrap into two columns: a gradient one for joining, then one for each entry
 * of the rates table. Each card starts with an icon in a Tile. The caller may change the ground of
 * the rate cards, while the joining card keeps its gradient.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { LinearGradientBackground } from '@/components/linear-background';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Drawing } from '@/icons/drawing';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

/**
 * The spaces at the end of the texts are needed: JSX drops the line breaks between the parts, so
 * without them the rate would stick to the words around it. The literal icon names kept by as
 * const let Tile accept them as IconName, and as they are also the keys of the cards, each may
 * occur once.
 */
const rates = [
  { icon: 'zv-building', on: 'Kayak, Termal Otel ve Kültür Turu rezervasyonlarından ', rate: '%3 ZV Puan ' },
  { icon: 'zv-cable-car', on: 'Yurt içi otel rezervasyonlarından ', rate: '%3 ZV Puan ' },
  { icon: 'zv-airport', on: 'Kıbrıs, Şehir Otelleri ve Yurt dışı rezervasyonlarından ', rate: '%1 ZV Puan ' },
] as const;

/** Size at which the longest word fits. */
const rateSize = getSmallScreenSize(12, 10);

/** Advantages of the club: points for joining, and for each kind of booking. */
export function ZvClubCards({ cardBgColor = colors.tint }: { cardBgColor?: string }) {
  return (
    <View style={styles.cards}>
      <View style={styles.card}>
        <LinearGradientBackground fromColor={colors.notice} toColor={colors.accent} />
        <View style={styles.coins}>
          <Drawing name="club-mark" width={32} />
          <Drawing name="club-mark" width={40} style={styles.coin} />
        </View>
        <Tile icon="zv-baggage" />
        <Text look="detail" color={colors.white} style={styles.text}>
          {"VA Rude'a Üye Ol\n"}
          <Text look="row" color={colors.white}>
            {'1000 ZV '}
          </Text>
          Puan Kazan
        </Text>
      </View>
      {rates.map(({ icon, on, rate }) => (
        <View key={icon} style={[styles.card, { backgroundColor: cardBgColor }]}>
          <Tile icon={icon} />
          <Text fontSize={rateSize} style={styles.text}>
            {on}
            <Text fontFamily="bold" fontSize={rateSize}>
              {rate}
            </Text>
            kazan
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Being a const, it isn't hoisted like a function. ZvClubCards can still use it from above,
 * because it reads Tile only when it renders, after the module has been loaded.
 */
const Tile = ({ icon }: { icon: IconName }) => (
  <View style={styles.tile}>
    <FeaturesSvg icon={icon} width={24} height={24} />
  </View>
);

/**
 * Two cards of 47 % leave 6 % of the row as the space between them, and a third no longer fits, so
 * it wraps. The coins hang 8 and 12 points over the card's corner, where overflow hidden cuts them
 * off.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  card: {
    width: '47%',
    minHeight: 136,
    gap: 10,
    padding: getSmallScreenSize(12, 6),
    borderRadius: 12,
    overflow: 'hidden',
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 8,
    backgroundColor: colors.accent,
  },
  text: { lineHeight: 18 },
  coins: { position: 'absolute', right: -8, bottom: -12, width: 60, height: 56 },
  coin: { position: 'absolute', right: 0, bottom: 0 },
});
