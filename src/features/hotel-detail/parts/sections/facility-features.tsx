/*
 * Collects what is known about a hotel's facilities in one section box: first the flags that have
 * a name, then the meal summary, then the notes. The flags go to FacilityFeature, which can fold
 * them, while the two hotel texts are drawn in full. A text that is missing or empty is left out
 * together with its heading.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { HtmlView } from '@/components/html/html-view';
import { Text } from '@/components/text';
import type { HotelDetailData } from '@/core/records/hotel-page';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import { FacilityFeature } from './facility-feature';
import { SectionBox } from './section-box';

/** Facilities, meal concept and general information. */
export function FacilityFeatures({ hotelDetail }: { hotelDetail: HotelDetailData }) {
  // Both fields may be missing. Without a hotel only the flags are drawn, without flags only the
  // texts.
  const { hotel, flags = [] } = hotelDetail;
  // Filtering comes before numbering, so the indexes in keys and test ids have no gaps: "Havuz",
  // an empty name and "Spa" give 0 and 1. Each flag is followed by a line, as is the meal summary;
  // the notes come last and have none.
  const named = flags.filter(({ name }) => name);
  return (
    <SectionBox testID="facility-features-container">
      {named.map((flag, index) => (
        <View key={index} testID={`facility-feature-item-${index}`} style={styles.part}>
          <FacilityFeature flag={flag} index={index} />
          <View style={styles.line} />
        </View>
      ))}
      {!!hotel?.mealSummary && (
        <View style={styles.part}>
          <HotelText
            icon="konsept-ozellikleri"
            title="Konsept Özellikleri"
            html={hotel.mealSummary}
            testID="facility-meal-summary"
          />
          <View style={styles.line} />
        </View>
      )}
      {!!hotel?.description && (
        <HotelText
          icon="onemli-notlar"
          title="Önemli Notlar"
          html={hotel.description}
          testID="facility-hotel-description"
        />
      )}
    </SectionBox>
  );
}

/**
 * The caller checks that html is not empty, since the heading is drawn in any case.
 */
interface HotelTextProps {
  /**
   * A fixed icon name, unlike the flags, whose icon is looked up from their name.
   */
  icon: IconName;
  title: string;
  html: string;
  testID: string;
}

/**
 * Adds "-title" to testID for the heading, so the two texts can be told apart in tests.
 */
function HotelText({ icon, title, html, testID }: HotelTextProps) {
  const { textColor } = useHotelTheme();
  return (
    <View testID={testID} style={styles.text}>
      <View style={styles.caption}>
        <FeaturesSvg icon={icon} width={30} height={30} color={textColor} />
        <Text testID={`${testID}-title`} look="heading" color={textColor} style={styles.title}>
          {title}
        </Text>
      </View>
      <HtmlView html={html} color={textColor} />
    </View>
  );
}

/**
 * The gap of part separates a block from its line; the distance to the next block comes from
 * SectionBox.
 */
const styles = StyleSheet.create({
  part: { gap: 16 },
  text: { gap: 10 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flexShrink: 1 },
  line: { height: 1, backgroundColor: colors.separator },
});
