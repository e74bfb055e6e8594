import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { formatDateSafe } from '@/components/dates';
import { Text } from '@/components/text';
import { Drawing, type DrawingName } from '@/icons/drawing';

import type { BookingFlightLeg, BookingTransferLeg, BookingTransportSummary } from '../logic/transport-info';

const NO_TIME = '--:--';

const timeOf = (date?: string) => formatDateSafe(date, 'HH:mm') || NO_TIME;

/** Flights and transfers of a package. */
export function BookingTransportInfo({ transportInfo }: { transportInfo: BookingTransportSummary }) {
  const { flights, transfers, hasAnyTransport } = transportInfo;
  if (!hasAnyTransport) return null;
  return (
    <Card testID="reservation-detail-transport" style={styles.card}>
      <Text role="heading" look="heading">
        Ulaşım Bilgisi
      </Text>
      {flights.length > 0 && (
        <SectionCard title="Uçak Bilgileri">
          {flights.map((flight, index) => (
            <View key={index} style={index > 0 && styles.below}>
              <FlightLegRow flight={flight} />
            </View>
          ))}
        </SectionCard>
      )}
      {transfers.length > 0 && <TransferSection transfers={transfers} />}
    </Card>
  );
}

function SectionCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text look="label" style={styles.band}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const HeaderText = ({ color, children }: { color?: string; children: string }) => (
  <Text fontFamily="semibold" fontSize={11} numberOfLines={1} color={color} style={styles.headerText}>
    {children}
  </Text>
);

function FlightLegRow({ flight }: { flight: BookingFlightLeg }) {
  const { directionLabel, transportName, departureDate, arrivalDate, departureCode, arrivalCode } = flight;
  return (
    <View style={styles.leg}>
      <View style={styles.header}>
        <HeaderText>{`${directionLabel} ${formatDateSafe(departureDate)}`.trim()}</HeaderText>
        <HeaderText color={colors.selected}>{transportName}</HeaderText>
      </View>
      <View style={styles.route}>
        <FlightPoint icon="TakeoffIcon" time={timeOf(departureDate)} code={departureCode} />
        <Drawing name="TransportRouteArrowIcon" width={70} height={12} color={colors.line} style={styles.arrow} />
        <FlightPoint icon="ArrivalIcon" time={timeOf(arrivalDate)} code={arrivalCode} />
      </View>
    </View>
  );
}

const IconBadge = ({ icon }: { icon: DrawingName }) => (
  <View style={styles.badge}>
    <Drawing name={icon} width={28} height={28} color={colors.hint} />
  </View>
);

const FlightPoint = ({ icon, time, code }: { icon: DrawingName; time: string; code: string }) => (
  <View accessible style={styles.point}>
    <IconBadge icon={icon} />
    <View>
      <Text look="strong">{time}</Text>
      <Text look="caption" color={colors.hint}>
        {code || '-'}
      </Text>
    </View>
  </View>
);

const TransferSection = ({ transfers }: { transfers: BookingTransferLeg[] }) => (
  <SectionCard title="Transfer Bilgileri">
    <View style={styles.row}>
      {transfers.map((transfer, index) => (
        <View key={index} style={[styles.leg, styles.column, index > 0 && styles.beside]}>
          <HeaderText>{transfer.directionLabel}</HeaderText>
          <TransferBody transfer={transfer} />
        </View>
      ))}
    </View>
  </SectionCard>
);

const TransferBody = ({ transfer: { transferName, transferDate } }: { transfer: BookingTransferLeg }) => (
  <View style={[styles.point, styles.transfer]}>
    <IconBadge icon="TransferBusSimpleIcon" />
    <View style={styles.words}>
      <Text look="caption">{transferName}</Text>
      <Text fontSize={11} color={colors.hint}>
        {formatDateSafe(transferDate) || NO_TIME}
      </Text>
      <Text fontSize={11} color={colors.hint}>
        {timeOf(transferDate)}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16 },
  section: { borderWidth: 1, borderColor: colors.cardLine, borderRadius: 8, overflow: 'hidden' },
  band: { paddingVertical: 8, paddingHorizontal: 12, backgroundColor: colors.pale },
  leg: { gap: 10, padding: 12 },
  below: { borderTopWidth: 1, borderTopColor: colors.separator },
  beside: { borderLeftWidth: 1, borderLeftColor: colors.separator },
  // A long name wraps to the next line.
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  headerText: { flexShrink: 1 },
  route: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  arrow: { flexShrink: 1 },
  row: { flexDirection: 'row' },
  column: { flex: 1 },
  point: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  badge: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
  transfer: { flexWrap: 'wrap' },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 72, gap: 2 },
});
