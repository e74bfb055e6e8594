import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { PictureShade } from '@/components/linear-background';
import { Picture } from '@/components/picture';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { UnfoldLink } from '@/components/unfold-link';
import { localDay } from '@/core/helpers/stay';
import { navigationRef } from '@/core/navigation/reference';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { selectPublicHolidays } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';

import { comingHolidays, holidayText } from '../logic/holiday-shortcuts';
import { HolidayCard } from '../parts/holiday-card';

const FOLDED_LINES = 4;

/** Public holidays of the coming year, each with ideas for it. */
export function PublicHolidayScreen() {
  const { width } = useWindowDimensions();
  const holidays = useAppSelector(selectPublicHolidays) ?? [];
  const [isOpen, setIsOpen] = useState(false);
  const today = new Date();
  return (
    <Screen
      isWide
      header={<NavigationBar testID="public-holidays" title="Resmi Tatil Günleri" />}
      contentStyle={styles.content}
    >
      <View style={[styles.banner, { height: ((width - 40) * 2) / 3 }]}>
        <Picture
          source={require('@/assets/png/resmi-tatil-gunleri.png')}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <PictureShade />
        {['Resmi', 'Tatil Günleri'].map((line) => (
          <Text key={line} fontFamily="bold" fontSize={28} color={colors.white}>
            {line}
          </Text>
        ))}
      </View>
      <Text role="heading" look="title">
        Resmi Tatil Günleri
      </Text>
      <Text look="body" numberOfLines={isOpen ? undefined : FOLDED_LINES} style={styles.text}>
        {holidayText(today.getFullYear())}
      </Text>
      <UnfoldLink
        testID="public-holidays-text-toggle"
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        icon="angle-down"
      />
      {comingHolidays(holidays, localDay(today)).map((holiday, index) => (
        <HolidayCard
          key={index}
          testID={`public-holiday-${index}`}
          holiday={holiday}
          onShortcut={(slug) => void HotelSearchService.routing(slug, navigationRef)}
        />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  banner: { justifyContent: 'flex-end', padding: 20, borderRadius: 12, overflow: 'hidden' },
  text: { lineHeight: 22 },
});
