/*
 * Lays a title and a text, both given as HTML, over a picture that fills the banner. The caller
 * sets the height, and what does not fit is clipped.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HtmlView } from '@/components/html/html-view';
import { Picture } from '@/components/picture';
import type { WinterBannerEntry } from '@/core/records/winter';

/** No larger than the words around them. */
const headings = { h1: { fontSize: 32 }, h2: { fontSize: 32 }, h3: { fontSize: 32 } };

/** A picture with large white words on it. */
export function WinterBanner({ banner, height }: { banner: WinterBannerEntry; height: number }) {
  const { mobileImage, title, content } = banner;
  // Later children are painted over earlier ones, so the order matters: picture, veil, then words.
  // Behind the veil the words would be dimmed too.
  return (
    <View style={[styles.banner, { height }]}>
      <Picture source={mobileImage} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <HtmlView
        html={title}
        tags={headings}
        fontFamily="bold"
        fontSize={32}
        color={colors.white}
        style={styles.title}
      />
      <HtmlView html={content} fontFamily="bold" color={colors.white} style={styles.content} />
    </View>
  );
}

/**
 * The content is 300 wide but shrinks on a narrower banner; the title stays at 240.
 */
const styles = StyleSheet.create({
  banner: { justifyContent: 'center', paddingHorizontal: '5%', borderRadius: 12, overflow: 'hidden' },
  veil: { backgroundColor: colors.pictureVeil },
  title: { width: 240 },
  content: { width: 300, maxWidth: '100%' },
});
