/*
 * Draws a promotion as a card of fixed height, with its text and link on the left and a square
 * picture on the right. The text comes as HTML and shares the height with the link below it.
 * Without a picture, the words spread over the full width.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HtmlView, officeTags } from '@/components/html/html-view';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getTabletSize } from '@/core/helpers/size';
import type { HomepageOpportunityCard } from '@/core/records/home';

import { closeParagraphs, WholeLines } from './whole-lines';

interface PromoProps {
  card: HomepageOpportunityCard;
  onPress: () => void;
  testID: string;
}

/** Card of a promotion. Only the link under its text can be pressed. */
export function Promo({ card: { title, image, buttonText }, onPress, testID }: PromoProps) {
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <WholeLines lineHeight={titleLine} style={styles.title}>
          <HtmlView
            html={title}
            leftOut={officeTags}
            fontSize={getResponsiveFontSize(12, 14)}
            lineHeight={titleLine}
            tags={closeParagraphs}
          />
        </WholeLines>
        <Touchable testID={testID} hitSlop={12} onPress={onPress} style={styles.button}>
          <Text fontFamily="bold" fontSize={getResponsiveFontSize(12, 14)} numberOfLines={1} style={styles.link}>
            {buttonText}
          </Text>
        </Touchable>
      </View>
      {!!image && <Picture source={image} contentFit="cover" style={styles.picture} />}
    </View>
  );
}

/**
 * The card's height is also the picture's width, which makes the picture square. The styles read
 * it while loading, so it must come before them.
 */
const height = getTabletSize(132, 180);
/**
 * Wrapper and text must use the same line height for whole lines to come out right. At a height of
 * 132, borders and padding leave 132 - 2 - 28 = 102 points; with a link 18 high and the gap of 8,
 * the title gets 76, or four lines of 18.
 */
const titleLine = getTabletSize(18, 21);

/**
 * `flexShrink` on the title makes a long text give way, so that the link keeps its place inside
 * the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height,
    marginHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.cardLine,
    borderRadius: getTabletSize(13, 18),
    overflow: 'hidden',
  },
  words: { flex: 1, justifyContent: 'space-between', alignItems: 'flex-start', gap: 8, padding: 14 },
  title: { flexShrink: 1 },
  button: { maxWidth: '100%' },
  link: { textDecorationLine: 'underline' },
  picture: { width: height, height, backgroundColor: colors.picture },
});
