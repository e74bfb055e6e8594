/*
 * Lists the basic facts of a tour as lines with icons, followed by its pick-up points behind a
 * fold. Line skips empty text, so the facts can be passed on without checks of their own. The fold
 * state is the one thing kept here; the picture and the points are mounted while it is open. The
 * points come from departureProgram and have their own markup, since they show a time beside the
 * name.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { UnfoldLink } from '@/components/unfold-link';
import type { TourDetail } from '@/core/records/tour';
import { Drawing } from '@/icons/drawing';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import { hasTransport } from '../../logic/transport';

/** Icons by the name of the feature. */
const TOUR_FLAG_ICONS: Record<string, IconName> = {
  'Kampanyalı Tur': 'stars',
  'Vizesiz Tur': 'world',
  'Kesin Kalkışlı': 'bus',
  'ZentraVoya Öneriyor': 'zv-short-logo',
  Promosyon: 'chevron-right',
};

/** Facts about a tour, and its pick-up points. */
export function TourOverview({ tour }: { tour: TourDetail }) {
  // A missing list of flags counts as empty, so it adds no lines.
  const { adultChildDesc, nightDesc, transportTypeName, flags = [], departureProgram } = tour;
  // The hook renders the component again when the window changes size, which keeps the picture at
  // half the width after a rotation: 390 wide gives 195 high.
  const { width } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  // Night and guest texts are joined without a stray space when one is missing, and with neither
  // the line disappears. A flag must match a key of the icon table exactly, otherwise it gets the
  // 'general' icon but keeps its name. A pick-up point with a city reads 'Name (City)'. Without
  // pick-up points, an open fold still shows the picture.
  return (
    <View style={styles.block}>
      <Text testID="tour-detail-overview-title" look="heading">
        Tur Bilgileri
      </Text>
      <Line icon="bed" text={[adultChildDesc, nightDesc].filter(Boolean).join(' ')} testID="tour-detail-night" />
      {hasTransport(transportTypeName) && (
        <Line icon="round-trip" text={transportTypeName} testID="tour-detail-transport-type" />
      )}
      {flags.map(({ name = '' }, index) => (
        <Line key={index} icon={TOUR_FLAG_ICONS[name] ?? 'general'} text={name} testID="tour-detail-zv" />
      ))}
      <Text testID="tour-detail-departure-title" look="heading" style={styles.further}>
        Tur Kalkış Noktaları
      </Text>
      <UnfoldLink
        testID="tour-detail-departure-show-more"
        labels={['Tur Kalkış Noktalarını Gör', 'Tur Kalkış Noktalarını Gizle']}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <>
          <Picture
            testID="tour-detail-location-image"
            source={require('@/assets/png/tur.jpg')}
            contentFit="cover"
            style={[styles.picture, { height: width / 2 }]}
          />
          {departureProgram?.transportPoints?.map(({ time, name, city }, index) => (
            <View key={index} testID="tour-detail-departure-point" style={styles.line}>
              <Drawing name="pin" width={16} height={18} color={colors.ink} />
              <Text testID="tour-detail-departure-time" look="strong">
                {time}
              </Text>
              <Text testID="tour-detail-departure-name" look="body" style={styles.words}>
                {`${name ?? ''} ${city ? `(${city})` : ''}`}
              </Text>
            </View>
          ))}
        </>
      )}
    </View>
  );
}

/**
 * The text may be missing, which lets callers hand over optional fields of the tour as they are.
 */
interface LineProps {
  icon: IconName;
  text?: string;
  testID: string;
}

function Line({ icon, text, testID }: LineProps) {
  // Covers undefined and the empty string, such as a flag without a name, so no icon stands alone.
  if (!text) return null;
  return (
    <View testID={testID} style={styles.line}>
      <FeaturesSvg icon={icon} width={16} height={18} color={colors.ink} />
      <Text look="body" style={styles.words}>
        {text}
      </Text>
    </View>
  );
}

/**
 * Lines and pick-up points share the line and words styles, and shrinking words wrap beside their
 * icon.
 */
const styles = StyleSheet.create({
  block: { gap: 10, padding: 16, backgroundColor: colors.ground },
  further: { marginTop: 10 },
  picture: { borderRadius: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flexShrink: 1 },
});
