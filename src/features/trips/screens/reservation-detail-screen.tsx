import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import { openInTabs } from '@/core/navigation/reference';
import type { AccountStackRoutes, ScreenProps } from '@/core/navigation/routes';
import { useBackKey } from '@/core/navigation/use-back-key';
import type { MemberBooking } from '@/core/records/member-calls';
import { appHeaders } from '@/core/services/request';
import { selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { downloadVoucher } from '../actions/download-voucher';
import { useBookingDetail } from '../actions/use-booking-detail';
import { useDepartures } from '../actions/use-departures';
import { viewBooking } from '../logic/booking-view';
import { extractBookingTransportInfo } from '../logic/transport-info';
import { BookingDetailSections } from '../parts/booking-detail-sections';
import { BookingSummary } from '../parts/booking-summary';
import { PdfModal } from '../parts/pdf-modal';

/** Details of a booking. Opened from the tab of trips, the screen stays open and shows the next booking later. */
export function ReservationDetailScreen({ route }: ScreenProps<AccountStackRoutes, 'ReservationDetailScreen'>) {
  const { reservation, fromAccountScreen } = route.params;
  const openTrips = () => openInTabs('Reservation');
  useBackKey(() => {
    if (fromAccountScreen) return false;
    openTrips();
    return true;
  });

  return (
    <Screen
      testID="reservation-detail-screen"
      backgroundColor={colors.ground}
      header={
        <NavigationBar
          title="Rezervasyon Detayı"
          isMarginHorizontalAuto
          onBackPressReplace={fromAccountScreen ? undefined : openTrips}
        />
      }
      contentStyle={styles.content}
    >
      <OwnBooking key={reservation.bookingId} reservation={reservation} />
    </Screen>
  );
}

/** Booking of the member who opened it: it closes with the member's session. */
function OwnBooking({ reservation }: { reservation: MemberBooking }) {
  const { memberId } = useAppSelector(selectUser);
  const hasLeft = useDepartures() > 0;
  const { close } = useCloseScreen();
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (hasLeft) leave();
  }, [hasLeft]);
  return !hasLeft && <Booking key={memberId} reservation={reservation} />;
}

function Booking({ reservation }: { reservation: MemberBooking }) {
  const detail = useBookingDetail(reservation);
  const [voucherOf, setVoucherOf] = useState<MemberBooking>();
  if (!detail) return null;
  const voucher = detail.voucherDownloadUrl;
  return (
    <Column>
      <BookingSummary
        booking={viewBooking(reservation, detail)}
        onVoucher={voucher ? () => setVoucherOf(reservation) : undefined}
      />
      <BookingDetailSections {...detail} transportInfo={extractBookingTransportInfo(detail)} />
      {!!voucher && (
        <PdfModal
          visible={voucherOf === reservation}
          title="Rezervasyon Belgesi"
          url={voucher}
          headers={appHeaders}
          closeModal={() => setVoucherOf(undefined)}
          onDownload={() => void downloadVoucher(voucher)}
        />
      )}
    </Column>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } });
