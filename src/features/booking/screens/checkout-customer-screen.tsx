/*
 * Opens a booking for the chosen room or tour, then lets the traveller fill in guests and extras
 * and go on to payment. CheckoutCustomerScreen sets the look and hands its route params to
 * GuestStep, which does the work. On mounting, GuestStep stores the product and sends the opening
 * request; until a booking id arrives only the loader stands below the header. The guests must be
 * in the store before that id is set, because the form reads them on its first render. Continuing
 * goes through the ref of CustomersInfo, which calls the way to payment only after its checks have
 * passed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HotelLook, useHotelTheme } from '@/components/hotel-look';
import { InnerLoader } from '@/components/inner-loader';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import type { Id } from '@/core/helpers/ids';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';
import type { CheckoutStartParams } from '@/core/records/hotel-page';
import { showErrorMessage } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectHotelDetail } from '@/core/store/hotel';
import { clearReservationState, setBookingReservationCustomers } from '@/core/store/reservation';

import { createCartReports } from '../actions/cart-reports';
import { removeDiscount } from '../actions/discounts';
import { openBooking, storeProduct } from '../actions/open-booking';
import { useUnheardNotice } from '../actions/payment/payment';
import { usePointsRelease } from '../actions/use-points-release';
import { useWayToPayment } from '../actions/use-way-to-payment';
import { findBookedRoom } from '../logic/booked-room';
import { PremiumCheckoutBanner } from '../parts/premium-checkout-banner';
import { CheckoutHeader } from '../parts/summary/checkout-header';

import { AdditionalOptions } from './additional-options';
import { CustomersInfo, type CustomersInfoRef } from './customers-info';
import { CampaignSwiper } from './summary/campaign-swiper';
import { HotelCheckoutInfo } from './summary/hotel-checkout-info';
import { PriceSummary } from './summary/price-summary';
import { ReservationCountdown2 } from './summary/reservation-countdown2';
import { TourCheckoutInfo } from './summary/tour-checkout-info';

/** First step of a booking: guests and extras. */
export function CheckoutCustomerScreen({ route }: ScreenProps<HotelStackRoutes, 'CheckoutCustomer'>) {
  return (
    <HotelLook isPremium={route.params.type === 'premium-hotel'}>
      <GuestStep {...route.params} />
    </HotelLook>
  );
}

function GuestStep(params: CheckoutStartParams) {
  const theme = useHotelTheme();
  const { close: closeScreen } = useCloseScreen();
  // The page may load another hotel while the checkout is open.
  const [page] = useState(() => selectHotelDetail(store.getState()));
  // Worked out from the page as it was on the first render, so the room stays the booked one
  // whatever the store loads later.
  const room = findBookedRoom(page, params);
  // Created once and kept, so the cart events on this page go through one and the same object
  // across renders.
  const [reports] = useState(() => createCartReports(room, page));
  const { send } = useRequest();
  /** Empty until the booking is opened. */
  const [bookingId, setBookingId] = useState<Id>('');
  const customersInfo = useRef<CustomersInfoRef>(null);
  const goToPayment = useWayToPayment(params.roomId);
  // True while there is a payment notice that has not been heard. The sentence near the button
  // saying that nothing is charged yet is then left out.
  const mayHavePaid = !!useUnheardNotice();
  usePointsRelease(bookingId);

  // As an effect event it can use the current params and helpers without being a dependency, so
  // the effect below runs only on mounting. The product is stored before the request goes out, so
  // it is there while the answer is awaited.
  const open = useEffectEvent(() => {
    storeProduct(params, page);
    reports.viewCart();
    send(
      (signal) => openBooking(params, page, signal),
      (opened) => {
        // Has to come before setBookingId: the id brings CustomersInfo onto the page, and that
        // takes the first guest from the store without a check for an empty list.
        store.dispatch(setBookingReservationCustomers(opened));
        setBookingId(opened.booking.bookingId);
      },
      (failure) => {
        // Closes the step first and shows the message afterwards, so the traveller reads it on the
        // page below.
        closeScreen();
        showErrorMessage(failure);
      },
    );
  });
  useEffect(() => open(), []);

  // Runs when the traveller closes the step from the header. Clearing the reservation also empties
  // the guest list while the form may still be drawn, which is why the form keeps its own copy of
  // the first guest.
  function close() {
    store.dispatch(clearReservationState());
    reports.removeFromCart();
  }

  // The button doesn't call goToPayment itself. It passes it to submit(), and a missing field or
  // an incomplete guest ends there with an alert.
  return (
    <Screen header={<CheckoutHeader currentStep={1} onClose={close} />} contentStyle={styles.page}>
      {theme.isPremium && <PremiumCheckoutBanner />}
      {!bookingId && <InnerLoader />}
      {!!bookingId && (
        <>
          <ReservationCountdown2 screenName="customer" room={room} />
          {params.type === 'tour' ? <TourCheckoutInfo step={1} /> : <HotelCheckoutInfo step={1} />}
          <CampaignSwiper />
          <CustomersInfo
            ref={customersInfo}
            onUserInteraction={reports.beginCheckout}
            onUserInfoFilled={reports.addShippingInfo}
          />
          <AdditionalOptions />
          <PriceSummary step={1} onRemoveDiscount={removeDiscount} />
          <View>
            {!mayHavePaid && (
              <Text
                testID="checkout-continue-button-info"
                look="caption"
                color={theme.tabTheme.selectedBorderColor}
                style={styles.info}
              >
                Merak etmeyin sizden henüz bir ücret alınmayacak
              </Text>
            )}
            <PillButton
              testID="checkout-continue-button"
              label="Ödeme Adımına Devam Et"
              color={theme.checkoutButton}
              onPress={() => customersInfo.current?.submit(goToPayment)}
            />
          </View>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16 },
  info: { marginBottom: 10, textAlign: 'center' },
});
