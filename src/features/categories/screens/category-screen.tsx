/*
 * Lists the category menu from the store, with a premium entry at its foot. An entry with a
 * submenu unfolds in place, while one without leads to its page. The screen holds which entry is
 * open, and the analytics ids are written to the store both on arrival and again before a page
 * opens.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { catchSecondTap } from '@/components/dialogs/second-tap';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { navigate } from '@/core/navigation/reference';
import type { CategoryMenuItem } from '@/core/records/start-up';
import { store } from '@/core/store';
import { setTitle } from '@/core/store/category';
import { selectCategoryMenu } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

import { openCategoryPage, reportCategoryMenu } from '../actions/open-category-page';
import { CategoryItem } from '../parts/category-item';

/** Menu of the agency, one entry open at a time. */
export function CategoryScreen() {
  const menu = useAppSelector(selectCategoryMenu) ?? [];
  // Index of the open entry, undefined while all are closed. A single value is what keeps two from
  // being open together.
  const [open, setOpen] = useState<number>();
  // Runs once, when the screen mounts.
  useEffect(reportCategoryMenu, []);

  function press({ title = '', url, submenu }: CategoryMenuItem, index: number) {
    // A campaign page opened by the entry takes its title.
    store.dispatch(setTitle(title));
    // An entry with a submenu never opens its own url from here. The title is stored before this
    // line, so it is in place when the page opens.
    if (!submenu?.length) return openCategoryPage(url);
    catchSecondTap();
    // With entry 2 open, pressing 2 closes it and pressing 4 opens 4 instead.
    setOpen(open === index ? undefined : index);
  }

  // Navigates directly instead of through `openCategoryPage`, so it has to report to analytics
  // itself.
  function openPremium() {
    reportCategoryMenu();
    navigate('HotelModal', { screen: 'PremiumLanding' });
  }

  // Submenu rows call `openCategoryPage` without storing a title, so the one stored when their top
  // entry was pressed remains.
  return (
    <Screen isWide contentStyle={styles.content}>
      <Text testID="category-header" role="heading" fontFamily="semibold" fontSize={20} style={styles.heading}>
        Kategoriler
      </Text>
      {menu.map((category, index) => (
        <CategoryItem
          key={category.id}
          category={category}
          isOpen={open === index}
          onPress={() => press(category, index)}
          onOpenPage={openCategoryPage}
          testID={`category-item-${index}`}
        />
      ))}
      <View style={styles.divider} />
      <Touchable
        testID="category-premium-button"
        accessibilityHint="Premium Oteller"
        onPress={openPremium}
        style={styles.premium}
      >
        <FeaturesSvg icon="premium" color={colors.ink} />
        <Drawing name="RightArrowIcon" width={10} color={colors.ink} />
      </Touchable>
    </Screen>
  );
}

/**
 * The content has no side padding, so rows span the full width and bring their own 20.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  heading: { paddingVertical: 16, paddingHorizontal: 20 },
  divider: { height: 1, marginVertical: 8, marginHorizontal: 20, backgroundColor: colors.line },
  premium: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 20,
  },
});
