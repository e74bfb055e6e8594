/*
 * Turns the booked tour from the store into the rows of a checkout summary and hands them to
 * BookedDetails. Each row pairs a one-line text with fuller content, so the same facts are
 * prepared once and shown in both. The tour and dates rows are there at every step. The transport
 * row depends on the tour, the customer row on the checkout step.
 */
import { StyleSheet, View } from 'react-native';

import { DATE_FORMATS, formatDate } from '@/components/dates';
import { Text } from '@/components/text';
import { getTourPhotoURI } from '@/core/helpers/photos';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectReservationCustomers,
  selectReservationTour,
  selectReservationTourHotels,
} from '@/core/store/reservation';

import { tourGuestsText } from '../../logic/booked-guests';
import { isTransportTold, tourTransport } from '../../logic/tour-transport';
import { BookedDetails, type BookedDetail } from '../../parts/summary/booked-details';
import type { CheckoutStepId } from '../../parts/summary/checkout-header';
import { ReservationDetailInfo } from '../../parts/summary/reservation-detail-info';
import { TickedBox, TickedLine } from '../../parts/summary/ticked-line';

import { ReservationCustomerInfo } from './reservation-customer-info';

/** The tour that is being booked, with its hotels and its transport. */
export function TourCheckoutInfo({ step }: { step: CheckoutStepId }) {
  const tour = useAppSelector(selectReservationTour);
  const tourHotels = useAppSelector(selectReservationTourHotels);
  // This text serves three places: the line of the dates row, the last ticked line inside it and
  // the line of the customer row.
  const guests = tourGuestsText(useAppSelector(selectReservationCustomers));
  // The defaults stand in for undefined only, not for null. They keep a missing nightDesc from
  // being printed as "undefined" in the template strings below.
  const { name = '', nightDesc = '', headerId = '', images, dateBegin, dateEnd } = tour;
  const date = (value?: string) => formatDate(value, DATE_FORMATS.FULL_DATE_LOCAL);

  // A row that does not apply stands here as false, which is why the element type allows it. At
  // step 1 the customer row is false, from step 2 on it is a real row. In the tour row, a hotel
  // without a commercialName yields an empty array, which flatMap dissolves, so no blank entry
  // reaches the hotels list.
  const rows: (BookedDetail | false)[] = [
    {
      id: 'tour',
      title: 'Tur Bilgileri',
      line: name,
      children: (
        <ReservationDetailInfo
          type="tour"
          roomName={name}
          imageUrl={getTourPhotoURI(images?.[0]?.url, name, headerId)}
          hotels={tourHotels.flatMap(({ commercialName }) => commercialName ?? [])}
        />
      ),
    },
    {
      id: 'dates',
      title: 'Giriş ve Çıkış Bilgileri',
      line: `${guests}, ${nightDesc}`,
      children: (
        <TickedBox>
          <TickedLine>{`Gidiş Tarihi : ${date(dateBegin)}`}</TickedLine>
          <TickedLine>{`Dönüş Tarihi : ${date(dateEnd)}`}</TickedLine>
          <TickedLine>{`${guests}, ${nightDesc}`}</TickedLine>
        </TickedBox>
      ),
    },
    isTransportTold(tour) && {
      id: 'transport',
      title: 'Ulaşım Bilgileri',
      line: tour.transportTypeName ?? '',
      children: (
        <TickedBox>
          {tourTransport(tour).map(({ heading, lines }) => (
            <View key={heading} style={styles.part}>
              <TickedLine isHeading>{heading}</TickedLine>
              {lines.map((line, index) => (
                <Text key={index} look="prose">
                  {line}
                </Text>
              ))}
            </View>
          ))}
        </TickedBox>
      ),
    },
    step >= 2 && {
      id: 'customer',
      title: 'Misafir Bilgileri',
      line: guests,
      children: <ReservationCustomerInfo />,
    },
  ];

  // The false entries must go before BookedDetails gets the rows. The value of openAtFirst has to
  // match a row id; 'tour' is the id of an unconditional row, so it exists whenever step is 3.
  return (
    <BookedDetails
      testID="tour-checkout"
      rows={rows.filter((row) => row !== false)}
      openAtFirst={step === 3 ? 'tour' : undefined}
      heading={
        <Text testID="tour-checkout-name" role="heading" look="title">
          {name}
        </Text>
      }
    />
  );
}

const styles = StyleSheet.create({ part: { gap: 4 } });
