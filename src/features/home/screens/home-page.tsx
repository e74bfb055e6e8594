import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { askForUnheard } from '@/core/payments/unheard';
import type { HomepageData } from '@/core/records/home';
import { selectCurrentBarCounters } from '@/core/store/bar-counter';
import { useAppSelector } from '@/core/store/hooks';
import { useStayOfToday } from '@/features/hotel-search/actions/use-stay-of-today';

import { openLink } from '../actions/promotions';
import { useForgottenSearches } from '../actions/use-forgotten-searches';
import { useSearchForms } from '../actions/use-search-forms';
import { useSignUpInvitation } from '../actions/use-sign-up-invitation';
import { normalizeCounterLink } from '../logic/countdown';
import { BarStrip } from '../parts/bars/bar-strip';
import { HomeHeader } from '../parts/home-header';
import { SearchHoliday } from '../parts/search/search-holiday';
import { SignUpModal } from '../parts/sign-up-modal';

import { HomeSections } from './home-sections';
import { LateFlightForm } from './late-flight-form';

/** Search forms, and below them the sections from the server; without data the forms stand alone. */
export function HomePage({ data }: { data?: HomepageData }) {
  const forms = useSearchForms();
  const bars = useAppSelector(selectCurrentBarCounters);
  const invitation = useSignUpInvitation(data !== undefined);
  useFocusEffect(useCallback(() => void askForUnheard(), []));
  useForgottenSearches();
  useStayOfToday();

  return (
    <>
      <Screen
        isWide
        scrollProps={{
          testID: 'home-screen',
          showsVerticalScrollIndicator: false,
          // The brand stays at the top while a bar above it scrolls away.
          stickyHeaderIndices: bars.length ? [1] : undefined,
        }}
        contentStyle={styles.content}
      >
        {bars.length > 0 && <BarStrip bars={bars} onButton={(link) => link && openLink(normalizeCounterLink(link))} />}
        <HomeHeader />
        <SearchHoliday {...forms} renderFlight={(onLeave) => <LateFlightForm onLeave={onLeave} />} />
        <View style={styles.divider} />
        {data && <HomeSections data={data} />}
      </Screen>
      <SignUpModal visible={invitation.isVisible} onClose={invitation.close} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  divider: { height: 1, marginTop: 20, backgroundColor: colors.line },
});
