import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';

import { useHomepageData } from '../actions/use-homepage-data';

import { loadHomePage } from './load-home-page';
import { useLateCode } from './use-late-code';

/** The tabs below come first, the page is drawn a pass later. */
export function HomeScreen() {
  const data = useHomepageData();
  const code = useLateCode(loadHomePage);
  return code ? <code.HomePage data={data} /> : <View style={styles.empty} />;
}

const styles = StyleSheet.create({
  empty: { flex: 1, backgroundColor: colors.white },
});
