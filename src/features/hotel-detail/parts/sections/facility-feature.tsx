/*
 * Draws one facility with its icon, description and named parts, and shortens both the text and
 * the list until the reader unfolds them. Two separate flags hold what is open; everything else is
 * derived from the facility on each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { cutHtml } from '@/components/html/html-texts';
import { HtmlView } from '@/components/html/html-view';
import { Text } from '@/components/text';
import { UnfoldLink } from '@/components/unfold-link';
import type { HotelFlag } from '@/core/records/hotel-page';
import { FeaturesSvg, iconOf } from '@/icons/features-svg';

/** Length of the collapsed HTML. */
const SHOWN_LETTERS = 200;
/**
 * Three parts show no link, a fourth brings it.
 */
const SHOWN_PARTS = 3;

/** Begins collapsed. Its text and its parts expand separately. */
export function FacilityFeature({ flag, index }: { flag: HotelFlag; index: number }) {
  const { textColor, secondaryTextColor } = useHotelTheme();
  // Lives in this component, so each facility in a list folds on its own and starts folded again
  // after a new mount.
  const [isTextOpen, setIsTextOpen] = useState(false);
  const [isListOpen, setIsListOpen] = useState(false);
  // The defaults replace undefined fields, so the length and the filter below need no further
  // checks.
  const { name, description = '', subFlags = [] } = flag;
  // Nameless parts go before counting: three named parts and one without a name count as three and
  // get no link. Part numbers in the test ids also follow this filtered list.
  const parts = subFlags.filter((part) => part.name);
  // Counts the characters of the HTML, tags included, so a short text with much markup can be long
  // here. At 200 there is no link, at 201 there is. The list works alike: five parts show three
  // when closed, and slice with an undefined end gives all five when open.
  const isLong = description.length > SHOWN_LETTERS;
  return (
    <View style={styles.block}>
      <View style={styles.caption}>
        <FeaturesSvg icon={iconOf(name)} width={38} height={34} color={textColor} />
        <Text testID={`facility-feature-title-${index}`} look="heading" color={textColor} style={styles.title}>
          {name}
        </Text>
      </View>
      {!!description && (
        <HtmlView
          testID={`facility-feature-description-${index}`}
          html={isTextOpen ? description : cutHtml(description, SHOWN_LETTERS)}
          color={textColor}
        />
      )}
      {isLong && (
        <UnfoldLink
          testID={`facility-feature-expand-desc-${index}`}
          isOpen={isTextOpen}
          labels={['Devamını oku', 'Daha az oku']}
          onPress={() => setIsTextOpen(!isTextOpen)}
        />
      )}
      {parts.slice(0, isListOpen ? undefined : SHOWN_PARTS).map((part, partIndex) => (
        <Text key={partIndex} testID={`facility-feature-subflag-${index}-${partIndex}`} look="prose" color={textColor}>
          {`${part.name} ${part.hasFee ? '*' : ''}`}
        </Text>
      ))}
      {parts.length > SHOWN_PARTS && (
        <UnfoldLink
          testID={`facility-feature-expand-flags-${index}`}
          isOpen={isListOpen}
          onPress={() => setIsListOpen(!isListOpen)}
        />
      )}
      {parts.length > 0 && (
        <Text
          testID={`facility-feature-fee-info-${index}`}
          fontFamily="regular"
          fontSize={11}
          color={secondaryTextColor}
        >
          * ile işaretli özellikler ücretlidir.
        </Text>
      )}
    </View>
  );
}

/**
 * flexShrink lets a long title wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  block: { gap: 8 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flexShrink: 1 },
});
