import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { askForUnheard } from '@/core/payments/unheard';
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

import { LateFlightForm } from './late-flight-form';
import { loadSections } from './load-sections';
import { useLateCode } from './use-late-code';

/** Without a connection the forms stand alone. */
function LateSections({ data }: { data?: HomepageData }) {
  const code = useLateCode(loadSections);
  return data && code && <code.HomeSections data={data} />;
}

export function HomeScreen() {
  const forms = useSearchForms();
  const bars = useAppSelector(selectCurrentBarCounters);
  const data = useHomepageData();
  const invitation = useSignUpInvitation(data !== undefined);
  useFocusEffect(
    useCallback(() => {
      // Only with data is it known that the line works.
      if (data) void askForUnheard();
    }, [data]),
  );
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
        <SearchHoliday {...forms} renderFlight={(onLeave) => <LateFlightForm onLeave={onLeave} />} />
        <View style={styles.divider} />
        <LateSections data={data} />
      </Screen>
      <SignUpModal visible={invitation.isVisible} onClose={invitation.close} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  divider: { height: 1, marginTop: 20, backgroundColor: colors.line },
});
