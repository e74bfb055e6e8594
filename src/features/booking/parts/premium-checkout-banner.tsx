/*
 * Shows the fixed advantages of premium hotels, each with a picture beside its text. The content
 * is a constant table in which every entry serves directly as the props of one row, so an
 * advantage is added or changed there alone. Texts, icon and border are white and the box has no
 * ground of its own, so it needs a dark page behind it.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture, type PictureProps } from '@/components/picture';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

/**
 * The paths are written out in each `require`, because the bundler has to find the images at build
 * time and can't follow a computed path. The first line of each entry is also its React key and
 * must be unique.
 */
const advantages: InfoItemProps[] = [
  { image: require('@/assets/png/premium-danisman.png'), lines: ['Özel', 'Seyahat Danışmanı'] },
  { image: require('@/assets/png/premium-transfer-2.png'), lines: ['Havalimanında VIP karşılama', '& Transfer'] },
  { image: require('@/assets/png/premium-whatsapp.png'), lines: ['7/24 Whatsapp chat üzerinden', 'destek'] },
];

/** Advantages of every premium hotel. */
export function PremiumCheckoutBanner() {
  return (
    <View testID="premium-checkout-banner" style={styles.box}>
      <View style={styles.heading}>
        <FeaturesSvg icon="premium" color={colors.white} />
        <Text look="heading" color={colors.white}>
          Avantajları
        </Text>
      </View>
      {advantages.map((advantage) => (
        <InfoItem key={advantage.lines[0]} {...advantage} />
      ))}
    </View>
  );
}

interface InfoItemProps {
  image: PictureProps['source'];
  /**
   * Each string starts a new line of the text; longer ones can still wrap.
   */
  lines: string[];
}

/**
 * Joining with line breaks keeps the lines in a single text element, so one style and line height
 * applies to them all.
 */
function InfoItem({ image, lines }: InfoItemProps) {
  return (
    <View style={styles.item}>
      <Picture source={image} contentFit="cover" style={styles.picture} />
      <Text look="detail" color={colors.white} style={styles.lines}>
        {lines.join('\n')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16, borderWidth: 1, borderColor: colors.white, borderRadius: 8 },
  heading: { alignItems: 'center', gap: 4 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { width: 77, height: 50, borderRadius: 6 },
  lines: { flex: 1, lineHeight: 20 },
});
