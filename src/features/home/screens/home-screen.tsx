import { lazy, Suspense, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import type { HomepageData } from '@/core/records/home';
import { selectCurrentBarCounters } from '@/core/store/bar-counter';
import { useAppSelector } from '@/core/store/hooks';

import { openLink } from '../actions/promotions';
import { useHomepageData } from '../actions/use-homepage-data';
import { usePushedLink } from '../actions/use-pushed-link';
import { useSearchForms } from '../actions/use-search-forms';
import { useSignUpInvitation } from '../actions/use-sign-up-invitation';
import { useStayOfToday } from '../actions/use-stay-of-today';
import { normalizeCounterLink } from '../logic/countdown';
import { BarStrip } from '../parts/bars/bar-strip';
import { HomeHeader } from '../parts/home-header';
import { SearchHoliday } from '../parts/search/search-holiday';
import { SignUpModal } from '../parts/sign-up-modal';

/** The forms don't wait for what lies below them; without a connection they stand alone. */
const fetchSections = () => import('./home-sections').catch(() => ({ HomeSections: Nothing }));
const HomeSections = lazy(async () => ({ default: (await fetchSections()).HomeSections }));

const Nothing = (_: { data: HomepageData }) => null;

export function HomeScreen() {
  const forms = useSearchForms();
  const bars = useAppSelector(selectCurrentBarCounters);
  const data = useHomepageData();
  const invitation = useSignUpInvitation(data !== undefined);
  // Their code is on its way together with what they show.
  useEffect(() => void fetchSections(), []);
  usePushedLink();
  useStayOfToday();

  return (
    <>
      <Screen
        scrollProps={{
          testID: 'home-screen',
          showsVerticalScrollIndicator: false,
          // Below a bar the brand stays while the bar scrolls away.
          stickyHeaderIndices: bars.length ? [1] : undefined,
        }}
        contentStyle={styles.content}
      >
        {bars.length > 0 && <BarStrip bars={bars} onButton={(link) => link && openLink(normalizeCounterLink(link))} />}
        <HomeHeader />
        <SearchHoliday {...forms} />
        <View style={styles.divider} />
        {data && (
          <Suspense fallback={null}>
            <HomeSections data={data} />
          </Suspense>
        )}
      </Screen>
      <SignUpModal visible={invitation.isVisible} onClose={invitation.close} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  divider: { height: 1, marginTop: 20, backgroundColor: colors.line },
});
