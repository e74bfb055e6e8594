/*
 * Draws one slide of the homepage's campaigns: a picture if there is one, then a panel with badge,
 * title, subtitle and button. Texts pass through the hero helpers or straight into `HtmlView`, and
 * colours missing from the record mostly fall back to the app's own. The panel's height is fixed,
 * so the subtitle takes up whatever room the other parts leave.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HtmlView, officeTags } from '@/components/html/html-view';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getTabletSize } from '@/core/helpers/size';
import type { HomepageOpportunitySlide } from '@/core/records/home';

import { heroPicture, heroSubtitle, withoutTags } from '../../logic/hero';

import { closeParagraphs, WholeLines } from './whole-lines';

interface HeroSlideProps {
  slide: HomepageOpportunitySlide;
  onPress: () => void;
  testID: string;
  buttonTestID: string;
}

/** Large picture over a panel in the campaign's colours. Only its button can be pressed. */
export function HeroSlide({ slide, onPress, testID, buttonTestID }: HeroSlideProps) {
  // For the panel and the button, an empty colour falls back just as a missing one does, because
  // `||` is used on them below. Without `buttonText` there is no button, and `onPress` can't be
  // reached.
  const { title, subtitle, bgColor, buttonText, buttonBgColor, buttonTextColor } = slide;
  // This default applies to an undefined colour alone; an empty string is passed on as it is.
  const { titleBadgeText, titleBadgeColor = colors.white, titleBadgeBg } = slide;
  // With no picture the slide is just the panel, since the 16:9 box is left out as well.
  const picture = heroPicture(slide);
  return (
    <View testID={testID} style={styles.slide}>
      {!!picture && <Picture source={picture} contentFit="cover" style={styles.picture} />}
      <View style={[styles.panel, { backgroundColor: bgColor || colors.accent }]}>
        {!!titleBadgeText && (
          <View style={[styles.badge, { backgroundColor: titleBadgeBg }]}>
            <HtmlView
              html={titleBadgeText}
              leftOut={officeTags}
              fontFamily="semibold"
              fontSize={getResponsiveFontSize(9, 12)}
              lineHeight={badgeHeight}
              color={titleBadgeColor}
              tags={closeParagraphs}
            />
          </View>
        )}
        <HtmlView
          html={withoutTags(title)}
          leftOut={officeTags}
          fontFamily="bold"
          fontSize={getResponsiveFontSize(16, 20)}
          lineHeight={titleLine}
          numberOfLines={2}
          color={colors.white}
          style={styles.title}
        />
        <WholeLines lineHeight={subtitleLine} style={styles.subtitle}>
          {!!subtitle && (
            <HtmlView
              html={heroSubtitle(subtitle)}
              leftOut={officeTags}
              fontFamily="regular"
              fontSize={getResponsiveFontSize(12, 16)}
              lineHeight={subtitleLine}
              color={colors.white}
              tags={closeParagraphs}
            />
          )}
        </WholeLines>
        {!!buttonText && (
          <Touchable
            testID={buttonTestID}
            onPress={onPress}
            style={[styles.button, { backgroundColor: buttonBgColor || colors.white }]}
          >
            <Text fontSize={getResponsiveFontSize(14, 18)} color={buttonTextColor} numberOfLines={1}>
              {buttonText}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const titleLine = getTabletSize(24, 30);
/**
 * Given both to `WholeLines` and to the text inside it, so that they measure by the same line.
 * With the smaller sizes, no badge and a two-line title, the panel has 220 - 16 - 32 = 172 points
 * inside; title and margins take 56 and the button 40. That leaves 76 for the subtitle, four lines
 * of 18.
 */
const subtitleLine = getTabletSize(18, 24);
/**
 * Both the badge's height and its text's line height, which centres a single line without padding.
 */
const badgeHeight = getTabletSize(19, 25);
/**
 * Has to stand before the styles, which read it while the module loads. Half of it is the button's
 * radius: 40 gives 20, hence round ends.
 */
const buttonHeight = getTabletSize(40, 50);

const styles = StyleSheet.create({
  slide: { marginHorizontal: 20, borderRadius: getTabletSize(13, 18), overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 16 / 9, backgroundColor: colors.picture },
  panel: { height: getTabletSize(220, 320), padding: 16, paddingBottom: 32 },
  badge: {
    alignSelf: 'flex-start',
    height: badgeHeight,
    paddingHorizontal: 8,
    borderRadius: getTabletSize(4, 6),
    overflow: 'hidden',
  },
  title: { marginVertical: getTabletSize(4, 6) },
  subtitle: { flex: 1, minHeight: getTabletSize(60, 80) },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: buttonHeight,
    paddingHorizontal: 24,
    borderRadius: buttonHeight / 2,
  },
});
