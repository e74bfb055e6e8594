/*
 * Draws the premium page from top to bottom: a banner, a button to the premium hotels, and three
 * sections on the adviser, the airport transfer and the support. Two sections are a `Block`, with
 * the picture above the words; the transfer lays its words over the picture. Both ways share
 * `Words`, so icon, heading and paragraphs look alike. The button leaves through `useLeaveFor`,
 * which closes this page before the hotels open.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { HotelLook } from '@/components/hotel-look';
import { Picture } from '@/components/picture';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import { useLeaveFor } from '../actions/use-leave-for';

/**
 * Spread into `Block`, so the keys must match its props. `as const` on the icon keeps its literal
 * type; widened to string it would no longer fit `IconName`.
 */
const advisor = {
  picture: require('@/assets/png/premium-danisman.png'),
  icon: 'premium-danisman' as const,
  title: 'Özel Seyahat Danışmanı',
  texts: [
    'Özel seyahat danışmanınız, tatil fikrinizden dönüş yolculuğunuza kadar her adımda yanınızda.',
    'Zevkinizi ve beklentilerinizi dinler, yüzlerce konsept ve otel arasından size en uygun olanları seçer.',
  ],
};

/**
 * Has the same shape as `advisor`; a single paragraph still has to stand in a list.
 */
const support = {
  picture: require('@/assets/png/premium-whatsapp.png'),
  icon: 'premium-whatsapp' as const,
  title: 'Whatsapp Chat Üzerinden Destek',
  texts: ['Tatiliniz boyunca özel destek ekibimize sıra beklemeden, dilediğiniz an mesajla ulaşabilirsiniz.'],
};

/** Explains the premium concept and leads to its hotels. */
export function PremiumLanding() {
  // Read through the hook, so the heights below are worked out anew when the window changes, for
  // example on rotation.
  const { width } = useWindowDimensions();
  // The button passes 'premium-oteller', which is routed half a second after the page has been
  // told to close.
  const { leaveFor } = useLeaveFor();
  // At a width of 390 the block pictures are (390 - 40) / 0.9, about 389 high, and the transfer
  // section is at least 390 / 0.82, about 476. The latter is a minimum because its words lie
  // inside it and may need more room. There the gradient must come after the picture and before
  // the words, or it would be hidden or cover the text. `nightfall` and `styles` are defined
  // further down, which works because they are read at render time, after the module has run.
  return (
    <HotelLook isPremium>
      <Screen
        isWide
        backgroundColor={colors.premiumGround}
        header={<NavigationBar testID="premium-landing" />}
        scrollProps={{ showsVerticalScrollIndicator: false }}
        contentStyle={styles.content}
      >
        <View style={styles.banner}>
          <Picture
            source={require('@/assets/png/premium-landing-top.png')}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
          <FeaturesSvg icon="premium" color={colors.white} />
          <Text fontFamily="regular" fontSize={16} color={colors.white} style={styles.centred}>
            ZentraVoya Premium ile tatiliniz size özel başlar: kişisel seyahat danışmanınız, zevkinize göre seçilmiş
            yüzlerce konsept ve otel, tatiliniz boyunca mesajla ulaşabileceğiniz özel destek ekibi.
          </Text>
        </View>
        <PillButton
          testID="premium-landing-discover-button"
          label="Şimdi Keşfet"
          color={colors.white}
          textStyle={styles.discoverLabel}
          onPress={() => leaveFor('premium-oteller')}
          style={styles.discover}
        />
        <Block {...advisor} height={(width - 40) / 0.9} />
        <View style={[styles.transfer, { minHeight: width / 0.82 }]}>
          <Picture
            source={require('@/assets/png/premium-transfer-2.png')}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient colors={nightfall} style={StyleSheet.absoluteFill} />
          <Words
            icon="premium-transfer"
            title="Havalimanında VIP Karşılama & Transfer"
            texts={[
              'Uçuşunuzun ardından sizi kapıda karşılar, özel aracınızla otelinize götürürüz. Bu hizmet ek ücrete tabidir.',
            ]}
          />
        </View>
        <Block {...support} height={(width - 40) / 0.9} />
      </Screen>
    </HotelLook>
  );
}

interface WordsProps {
  icon: IconName;
  title: string;
  /**
   * One paragraph each. The text itself is the React key, so the same text must not appear twice
   * in a list.
   */
  texts: string[];
}

/**
 * Takes out `picture` and `height` and hands the rest to `Words`. The picture is a number because
 * `require` gives an asset id in React Native. The block pads 20 on each side, which is the 40
 * taken off the width when the caller works out the height, so the picture keeps its ratio of 0.9.
 */
function Block({ picture, height, ...words }: WordsProps & { picture: number; height: number }) {
  return (
    <View style={styles.block}>
      <Picture source={picture} contentFit="cover" style={[styles.picture, { height }]} />
      <Words {...words} />
    </View>
  );
}

/**
 * Sets no background of its own while drawing in white, so it needs a dark ground: the page's
 * colour in a `Block`, the gradient in the transfer section.
 */
function Words({ icon, title, texts }: WordsProps) {
  return (
    <View style={styles.words}>
      <FeaturesSvg icon={icon} color={colors.white} />
      <Text role="heading" fontSize={24} color={colors.white} style={styles.title}>
        {title}
      </Text>
      {texts.map((text) => (
        <Text key={text} look="body" color={colors.white} style={styles.centred}>
          {text}
        </Text>
      ))}
    </View>
  );
}

/* eslint-disable no-restricted-syntax -- steps towards the page's own blue at the foot of the picture */
const nightfall = [
  'rgba(31, 34, 53, 0.1)',
  'rgba(31, 34, 53, 0.43)',
  'rgba(0, 62, 105, 0.63)',
  'rgba(0, 62, 105, 0.83)',
  colors.premiumGround,
] as const;
/* eslint-enable no-restricted-syntax */

const styles = StyleSheet.create({
  content: { gap: 28, paddingTop: 20, paddingHorizontal: 0, paddingBottom: 80 },
  banner: { alignItems: 'center', gap: 20, paddingTop: 105, paddingHorizontal: 20, paddingBottom: 40 },
  veil: { backgroundColor: colors.pictureVeil },
  centred: { lineHeight: 22, textAlign: 'center' },
  discover: { alignSelf: 'center', minWidth: 200 },
  discoverLabel: { color: colors.premiumGround },
  block: { paddingHorizontal: 20 },
  picture: { width: '100%', borderRadius: 13 },
  transfer: { justifyContent: 'flex-end', paddingTop: 250, paddingBottom: 24 },
  words: { alignItems: 'center', gap: 12, paddingTop: 20, paddingHorizontal: 20 },
  title: { width: '80%', lineHeight: 32, textAlign: 'center' },
});
