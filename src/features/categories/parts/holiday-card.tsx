/*
 * Draws a public holiday with its days, their number and a strip of holiday shortcuts. The strip
 * is the same for each holiday, as it comes from a fixed list; a press hands the chosen slug to
 * the parent, which decides where it leads.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { PublicHoliday } from '@/core/records/start-up';
import { FeaturesSvg } from '@/icons/features-svg';

import { holidayShortcuts } from '../logic/holiday-shortcuts';

interface HolidayCardProps {
  holiday: PublicHoliday;
  /**
   * Receives the slug as listed, such as 'gemi-turlari'.
   */
  onShortcut: (slug: string) => void;
  /**
   * Shortcuts append their slug to it, so it should differ between cards on the same page.
   */
  testID: string;
}

export function HolidayCard({ holiday, onShortcut, testID }: HolidayCardProps) {
  // The number of dates is the number of days announced: three dates read '3 GÜN RESMİ TATİL', and
  // none read 0. Each date is also a React key, so dates must not repeat within a holiday.
  const { title, dates = [] } = holiday;
  return (
    <View testID={testID} style={styles.card}>
      <View style={styles.top}>
        <Picture source={require('@/assets/png/yilbasi.png')} contentFit="contain" style={styles.picture} />
        <View style={styles.words}>
          <Text look="heading">{title}</Text>
          {dates.map(({ date }) => (
            <Text key={date} look="body">
              {formatDate(date, 'dd MMMM EEEE')}
            </Text>
          ))}
          <Text look="label" color={colors.accent}>
            {`${dates.length} GÜN RESMİ TATİL`}
          </Text>
        </View>
      </View>
      <View style={styles.shortcuts}>
        {holidayShortcuts.map(({ slug, icon, lines }) => (
          <Touchable key={slug} testID={`${testID}-${slug}`} onPress={() => onShortcut(slug)} style={styles.shortcut}>
            <FeaturesSvg icon={icon} width={24} height={24} />
            {lines.map((line) => (
              <Text key={line} fontSize={10}>
                {line}
              </Text>
            ))}
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the coloured strip to the card's round corners.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: colors.cardLine, borderRadius: 12, overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  picture: { width: 80, height: 80 },
  words: { flex: 1, gap: 2 },
  shortcuts: { flexDirection: 'row', justifyContent: 'space-between', padding: 12, backgroundColor: colors.ground },
  shortcut: { alignItems: 'center', minWidth: 48 },
});
