/*
 * Lists the titles of a hotel's notes, each with an icon found from its title, and folds the list
 * after the first few. Notes pass through one filter by type, and what remains decides everything
 * else: nothing left draws nothing, a short list draws without a toggle, a longer one gets a
 * toggle that flips the open state. That state lives here, so it is lost when the component
 * unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getResponsiveSpacing } from '@/core/helpers/size';
import type { HotelPageNote } from '@/core/records/hotel-page';
import { FeaturesSvg, iconOf } from '@/icons/features-svg';

/** Types of notes that aren't features: shown elsewhere or not at all. */
const otherTypes = ['1', '3'];
/**
 * Also the limit for the toggle: with 3 features there is none, with 4 the list shows 3 and the
 * toggle reveals the last.
 */
const SHOWN_AT_FIRST = 3;

export function FeaturedFeatures({ notes }: { notes: readonly HotelPageNote[] }) {
  const { textColor, activeTabBorderColor, campaignsShowMoreColor } = useHotelTheme();
  const [isOpen, setIsOpen] = useState(false);
  // A note without a type counts as a feature, because the default '' is not among the excluded
  // types. The types are strings, so a numeric 3 would not be excluded.
  const listed = notes.filter(({ NoteType = '' }) => !otherTypes.includes(NoteType));
  // This return has to stay below the hooks, which must run in the same order on each render. It
  // also keeps the title from standing over an empty list.
  if (!listed.length) return null;
  // An undefined end makes slice return the whole list. Rows are keyed by index, since titles may
  // repeat and opening only adds rows at the end.
  return (
    <View style={styles.list}>
      <Text fontFamily="semibold" fontSize={getResponsiveFontSize(16, 24)} color={textColor} style={styles.title}>
        Öne Çıkan Özellikler
      </Text>
      {listed.slice(0, isOpen ? undefined : SHOWN_AT_FIRST).map(({ Title }, index) => (
        <View key={index} testID={`hotel-detail-feature-${index}`} style={styles.row}>
          <View style={styles.icon}>
            <FeaturesSvg icon={iconOf(Title)} width={15} height={15} color={textColor} />
          </View>
          <Text fontSize={getResponsiveFontSize(12, 16)} color={textColor} style={styles.text}>
            {Title}
          </Text>
        </View>
      ))}
      {listed.length > SHOWN_AT_FIRST && (
        <Touchable
          testID="hotel-detail-features-toggle"
          aria-expanded={isOpen}
          hitSlop={10}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        >
          <Text fontSize={getResponsiveFontSize(13, 16)} color={activeTabBorderColor} style={styles.underlined}>
            {isOpen ? 'Daha az göster' : 'Tümünü Gör'}
          </Text>
          <View style={isOpen && styles.turned}>
            <FeaturesSvg icon="show-more" width={10} height={3} color={campaignsShowMoreColor} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: getResponsiveSpacing(16, 25) },
  title: { marginBottom: getResponsiveSpacing(4, 12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: getResponsiveSpacing(18, 28),
    marginVertical: getResponsiveSpacing(7, 10),
  },
  icon: { width: getResponsiveSpacing(15, 28), marginRight: getResponsiveSpacing(8, 16) },
  text: { flexShrink: 1 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    marginTop: getResponsiveSpacing(2, 4),
    marginBottom: getResponsiveSpacing(12, 18),
  },
  underlined: { textDecorationLine: 'underline' },
  turned: { transform: [{ rotate: '180deg' }] },
});
