import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';

import { useHomepageData } from '../actions/use-homepage-data';
import { usePushedLink } from '../actions/use-pushed-link';
import { useSearchForms } from '../actions/use-search-forms';
import { useStayOfToday } from '../actions/use-stay-of-today';
import { HomeHeader } from '../parts/home-header';
import { SearchHoliday } from '../parts/search/search-holiday';

export function HomeScreen() {
  const forms = useSearchForms();
  useHomepageData();
  usePushedLink();
  useStayOfToday();

  return (
    <Screen scrollProps={{ testID: 'home-screen', showsVerticalScrollIndicator: false }} contentStyle={styles.content}>
      <HomeHeader />
      <SearchHoliday {...forms} />
      <View style={styles.divider} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  divider: { height: 1, marginTop: 20, backgroundColor: colors.line },
});
