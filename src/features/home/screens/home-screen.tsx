import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { AppState, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { DeepLinkManager } from '@/core/linking/deep-link-manager';
import { takeNotificationLink } from '@/core/linking/notification-link';
import { showErrorMessage } from '@/core/services/messages';
import { selectNotificationLink, setSplashVisible } from '@/core/store/app-navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { refreshStayDates, setSearchNavigation } from '@/core/store/hotel';
import { hideLoader, showLoader } from '@/core/store/loader';

import { HomeHeader } from '../parts/home-header';
import { SearchHoliday } from '../parts/search/search-holiday';
import { getHomepage } from '../services';

export function HomeScreen() {
  const { top, left, right } = useSafeAreaInsets();
  useHomepageData();
  usePushedLink();
  useStayOfToday();

  return (
    <View style={[styles.screen, { paddingTop: top, paddingLeft: left, paddingRight: right }]}>
      <ScrollView automaticallyAdjustKeyboardInsets showsVerticalScrollIndicator={false} testID="home-screen">
        <HomeHeader />
        <SearchHoliday />
        <View style={styles.divider} />
      </ScrollView>
    </View>
  );
}

/** Ends the splash and loads the home page. Its sections, still to come below the forms, will show the answer. */
function useHomepageData() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    dispatch(showLoader());
    dispatch(setSplashVisible(false));
    dispatch(setSearchNavigation(false));
    getHomepage().then(() => dispatch(hideLoader()), showErrorMessage);
  }, [dispatch]);
}

/** An opened push may come before this screen does, or while another one is in front. */
function usePushedLink() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isWaiting = useAppSelector(selectNotificationLink) != null;

  useEffect(() => {
    const link = isWaiting && takeNotificationLink();
    if (link) void DeepLinkManager.handle(link, navigation, dispatch);
  }, [isWaiting, navigation, dispatch]);
}

/** Yesterday's dates can't be searched, and an app stays open for days. */
function useStayOfToday() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(refreshStayDates());
      const watch = AppState.addEventListener('change', (state) => {
        if (state === 'active') dispatch(refreshStayDates());
      });
      return () => watch.remove();
    }, [dispatch]),
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  divider: { height: 1, marginTop: 20, backgroundColor: colors.line },
});
