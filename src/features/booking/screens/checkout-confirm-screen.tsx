/*
 * Shows the finished booking and offers the way home, which also clears the reservation from the
 * store. CheckoutConfirmScreen only picks the hotel look by reservation type; Confirmation below
 * it reads the store, lays out the page and runs the button. The button stays disabled for the
 * first REST_MS milliseconds. Going home navigates first and clears the store afterwards, since
 * the blocks on this page read the reservation from there. Visitors who are not logged in also see
 * a club banner with the points this booking would earn.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HotelLook, useHotelTheme } from '@/components/hotel-look';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { navigate, openInTabs } from '@/core/navigation/reference';
import { store, type RootState } from '@/core/store';
import { selectIsLogin } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import {
  clearReservationState,
  selectBooking,
  selectReservationPrices,
  selectReservationTour,
  selectReservationType,
} from '@/core/store/reservation';

import { ReservationDetail } from '../parts/confirm/reservation-detail';
import { ReservationHelpSection } from '../parts/confirm/reservation-help-section';
import { CheckoutHeader } from '../parts/summary/checkout-header';
import { ZVClubBanner } from '../parts/zv-club-banner';

import { BookedThings } from './booked-things';
import { PriceSummary } from './summary/price-summary';

/** Who went on pressing "Rezervasyonu Tamamla" while the payment ran would leave without having seen this page. */
const REST_MS = 2000;

/** Points that a member would earn with this booking. */
function selectEarnedPoints(state: RootState) {
  // A tour carries its points itself; for other types they are the text of the first card of type
  // 'loyalty' on the first price. With prices [{ cards: [{ type: 'loyalty', text: '250' }] }] the
  // result is '250'. Without a price, cards or such a card it is an empty string, so the banner
  // gets a defined value in these cases too.
  if (selectReservationType(state) === 'tour') return selectReservationTour(state).loyaltyPoint ?? '';
  return selectReservationPrices(state)[0]?.cards?.find(({ type }) => type === 'loyalty')?.text ?? '';
}

/** The last step of a booking: everything that was booked and paid. */
export function CheckoutConfirmScreen() {
  const isPremium = useAppSelector(selectReservationType) === 'premium-hotel';
  return (
    <HotelLook isPremium={isPremium}>
      <Confirmation />
    </HotelLook>
  );
}

function Confirmation() {
  // Taken between the two HotelLook wrappers: the button follows the look of the booked hotel,
  // while the white card further down is drawn with isPremium set to false.
  const { checkoutButton } = useHotelTheme();
  const navigation = useNavigation();
  const { reservationNo } = useAppSelector(selectBooking);
  const isLogin = useAppSelector(selectIsLogin);
  const earnedPoints = useAppSelector(selectEarnedPoints);
  // The initialiser runs once, so the date shown stays that of the first render even if the page
  // is still open after midnight.
  const [today] = useState(() => new Date());
  const [isResting, setIsResting] = useState(true);
  // The rest period counts from mounting and happens once. The cleanup stops the timer when the
  // page goes away earlier.
  useEffect(() => {
    const timer = setTimeout(() => setIsResting(false), REST_MS);
    return () => clearTimeout(timer);
  }, []);

  /** Closes the hotel pages, results and maps below as well. */
  function goHome() {
    // A press that arrives when another screen already has the focus does nothing, so a double
    // press neither navigates nor clears a second time.
    if (!navigation.isFocused()) return;
    navigate('TabNavigator');
    // Clearing comes after the navigation call. In the other order the page would lose its number,
    // guests and prices while it is still the current one.
    store.dispatch(clearReservationState());
  }

  // The number shown on the page is also passed on as `reservationId` when the visitor asks to be
  // called back.
  return (
    <Screen
      header={<CheckoutHeader currentStep={3} />}
      footer={
        <PillButton
          testID="reservation-confirm-home-button"
          label="Anasayfaya Dön"
          color={checkoutButton}
          disabled={isResting}
          onPress={goHome}
        />
      }
      contentStyle={styles.content}
    >
      {!isLogin && <ZVClubBanner loyaltyPoint={earnedPoints} onPress={() => openInTabs('AccountStack', 'SignInUp')} />}
      <HotelLook isPremium={false}>
        <View style={styles.card}>
          <ReservationDetail reservationNo={reservationNo} date={today} />
          <BookedThings />
          <PriceSummary step={3} />
          <ReservationHelpSection
            onCallBack={() =>
              navigate('HotelModal', {
                screen: 'CallMeModalScreen',
                params: { context: { reservationId: reservationNo } },
              })
            }
          />
        </View>
      </HotelLook>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16 },
  card: {
    gap: 20,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.cardLine,
    backgroundColor: colors.white,
  },
});
