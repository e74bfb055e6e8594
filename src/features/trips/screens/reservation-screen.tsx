import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { TabSwitcher } from '@/components/bars/tab-switcher';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { LastViewedHotel } from '@/components/hotel/last-viewed-hotel';
import { InnerLoaderAbsolute } from '@/components/inner-loader';
import { PlanHolidayState } from '@/components/lists/plan-holiday-state';
import { useFade } from '@/components/lists/use-fade';
import { Screen } from '@/components/screen';
import { openInTabs } from '@/core/navigation/reference';
import { selectIsLogin, selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import { useVisitedHotels } from '@/core/store/use-visited-hotels';

import { openTrip } from '../actions/open-trip';
import { useDepartures } from '../actions/use-departures';
import { useLookUp } from '../actions/use-look-up';
import { useTrips } from '../actions/use-trips';
import { tripsOf, tripTabs } from '../logic/tabs';
import { FoundReservation, LookUpBox } from '../parts/look-up-box';
import { ReservationCheckItem } from '../parts/reservation-check-item';

/** Trips of the member, and a look-up of any trip by its number: a tab of its own, and a page of the account. */
export function ReservationScreen({ route }: { route: { params?: { fromAccountScreen: boolean } } }) {
  return <Trips key={useDepartures()} fromAccountScreen={route.params?.fromAccountScreen ?? false} />;
}

function Trips({ fromAccountScreen }: { fromAccountScreen: boolean }) {
  const isLogin = useAppSelector(selectIsLogin);
  const user = useAppSelector(selectUser);
  const [typedEmail, setTypedEmail] = useState('');
  const [number, setNumber] = useState('');
  const visited = useVisitedHotels();
  const trips = useTrips();
  const lookUp = useLookUp({ bookings: trips.bookings ?? [], onAdded: trips.replace });
  const { found } = lookUp;
  const isLoading = trips.isLoading || lookUp.isBusy;
  const { shown: tab, opacity } = useFade(trips.tab, !isLoading);
  const shownTrips = tripsOf(tab, trips.bookings ?? []);
  const email = isLogin ? user.email : typedEmail;

  return (
    <Screen
      testID="reservation-screen"
      backgroundColor={colors.ground}
      header={
        fromAccountScreen && (
          <NavigationBar
            title="Rezervasyonlarım"
            isMarginHorizontalAuto
            onBackPressReplace={() => openInTabs('AccountStack', 'AccountMain')}
          />
        )
      }
      contentStyle={styles.content}
    >
      {isLogin && (
        <Column style={styles.sides}>
          <TabSwitcher tabs={tripTabs} activeTab={trips.tab} onTabChange={trips.setTab} />
        </Column>
      )}
      {isLoading ? (
        <InnerLoaderAbsolute />
      ) : (
        <>
          <Column style={styles.sides}>
            {isLogin && (
              <Animated.View style={[styles.list, { opacity }]}>
                {shownTrips.map((trip, index) => (
                  <ReservationCheckItem
                    key={`${index} ${trip.bookingId}`}
                    testID={`reservation-item-${index}`}
                    reservation={trip}
                    onOpen={() => openTrip(trip, fromAccountScreen)}
                  />
                ))}
                {trips.bookings && shownTrips.length === 0 && (
                  <PlanHolidayState
                    icon="reservation-calender"
                    iconWidth={25}
                    iconHeight={25}
                    emptyText="Aktif Rezervasyonunuz Bulunmamaktadır."
                  />
                )}
              </Animated.View>
            )}
            <LookUpBox
              isMember={isLogin}
              email={email}
              onEmailChange={setTypedEmail}
              number={number}
              onNumberChange={setNumber}
              onSearch={() => lookUp.search(number, email)}
            >
              {found && (
                <FoundReservation reservation={found}>
                  <ReservationCheckItem
                    testID="reservation-found-item"
                    reservation={found}
                    onAdd={user.memberId ? () => lookUp.add(found) : undefined}
                    onOpen={() => openTrip(found, false)}
                  />
                </FoundReservation>
              )}
            </LookUpBox>
          </Column>
          {shownTrips.length === 0 && <LastViewedHotel hotels={visited} />}
        </>
      )}
      {lookUp.codeDialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 12, paddingHorizontal: 0 },
  sides: { paddingHorizontal: 16 },
  list: { gap: 16 },
});
