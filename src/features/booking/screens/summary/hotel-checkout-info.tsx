/*
 * Builds the summary of a hotel booking from the reservation in the store: name, place and meal
 * type as the heading, then unfoldable details as rows. The room and the dates are always listed,
 * and the guests join them at one step. Nothing is fetched or changed here; the one action opens
 * the room's detail screen with data taken from the same store.
 */
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { Text } from '@/components/text';
import { navigate } from '@/core/navigation/reference';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectReservationCustomers,
  selectReservationHotel,
  selectReservationJourney,
  selectReservationRooms,
} from '@/core/store/reservation';

import { hotelGuestsText } from '../../logic/booked-guests';
import { BookedDetails, type BookedDetail } from '../../parts/summary/booked-details';
import type { CheckoutStepId } from '../../parts/summary/checkout-header';
import { ReservationDetailInfo } from '../../parts/summary/reservation-detail-info';
import { TickedBox, TickedLine } from '../../parts/summary/ticked-line';

import { ReservationCustomerInfo } from './reservation-customer-info';

/** The hotel, the room and the stay that are being booked; the confirmation shows them as the payment does. */
export function HotelCheckoutInfo({ step }: { step: CheckoutStepId }) {
  const { name, city, area, mealType } = useAppSelector(selectReservationHotel);
  // Just the first room is described. With an empty list `room` is undefined, which is why it is
  // read through `?.` from here on.
  const [room] = useAppSelector(selectReservationRooms);
  // `stay` is destructured without a check, so the journey has to hold one before this is
  // rendered.
  const { firstDayText, endDayText, dateText, nights, nightsText } = useAppSelector(selectReservationJourney).stay;
  // One text for the guests, shared by the dates row and the guest row so that the two can't
  // differ.
  const guests = hotelGuestsText(useAppSelector(selectReservationCustomers));

  // The room travels in the route's params, with an empty value for each missing part. The
  // fallback for the id sits inside `String`, since `String(undefined)` would give the text
  // 'undefined'.
  const showFeatures = () =>
    navigate('HotelModal', {
      screen: 'RoomDetailScreen',
      params: {
        attributes: room?.attributes ?? [],
        id: String(room?.id ?? ''),
        img: room?.photoUrl ?? '',
        gallery: room?.roomPhotos ?? [],
        name: room?.name ?? '',
      },
    });

  // Built anew in each render, so the `push` further down can't pile up rows. The order here is
  // the order handed to `BookedDetails`.
  const rows: BookedDetail[] = [
    {
      id: 'room',
      title: 'Oda Bilgileri',
      line: room?.name ?? '',
      children: (
        <ReservationDetailInfo
          type="hotel"
          roomName={room?.name ?? ''}
          imageUrl={room?.photoUrl}
          onShowFeatures={showFeatures}
        />
      ),
    },
    {
      id: 'dates',
      title: 'Giriş ve Çıkış Bilgileri',
      line: [guests, nightsText, dateText].join(', '),
      children: (
        <TickedBox>
          <TickedLine>{`Giriş Tarihi : ${firstDayText}`}</TickedLine>
          <TickedLine>{`Çıkış Tarihi : ${endDayText}`}</TickedLine>
          <TickedLine>{`${guests}, ${nights} Gece`}</TickedLine>
        </TickedBox>
      ),
    },
  ];
  // Step 2 is the payment. There the guests come third, after room and dates; other steps keep the
  // two rows.
  if (step === 2) {
    rows.push({ id: 'customer', title: 'Misafir Bilgileri', line: guests, children: <ReservationCustomerInfo /> });
  }

  return (
    <BookedDetails
      testID="hotel-checkout"
      rows={rows}
      heading={
        <>
          <Text testID="hotel-checkout-name" role="heading" look="title">
            {name}
          </Text>
          <Text testID="hotel-checkout-location" look="prose">
            {`${city} / ${area}`}
          </Text>
          {!!mealType && <MealTypeBadge mealType={mealType} testID="hotel-checkout-meal-badge" />}
        </>
      }
    />
  );
}
