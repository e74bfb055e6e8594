import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';

import { useHomepageData } from '../actions/use-homepage-data';

import { loadHomePage } from './load-home-page';
import { useLateCode } from './use-late-code';

/** Draws the page one pass after the tab bar, which comes first. */
export function HomeScreen() {
  const data = useHomepageData();
  const code = useLateCode(loadHomePage);
  return code ? <code.HomePage data={data} /> : <View style={styles.empty} />;
}

const styles = StyleSheet.create({
  empty: { flex: 1, backgroundColor: colors.white },
});
