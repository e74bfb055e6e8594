import { useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { CloseCross } from '@/components/close-button';
import { colors } from '@/components/colors';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import type { PackageFlight } from '@/core/records/package-transport';

import { writeAmount, writePrice } from './transport-texts';

interface FlightDetailModalProps {
  flight: PackageFlight;
  /** Summary of the passengers. */
  customersText?: string;
  onClose: () => void;
  testID: string;
}

/** Shows the first leg only, as the offers do. */
export function FlightDetailModal({ flight, customersText, onClose, testID }: FlightDetailModalProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const { airwayLogo, totalPrice, currency, legs: [leg = {}] = [] } = flight;
  return (
    <ModalWindow label="Uçuş Bilgileri" animationType="slide">
      <View style={styles.backdrop}>
        <View testID={testID} style={[styles.panel, { paddingBottom: 16 + (insets?.bottom ?? 0) }]}>
          <CloseCross testID={`${testID}-close`} onPress={onClose} style={styles.close}>
            <Text fontFamily="bold" fontSize={18} color={colors.white}>
              X
            </Text>
          </CloseCross>
          <Section title="Uçuş Bilgileri">
            <Cell label="Havayolu">
              {!!airwayLogo && (
                <Picture source={airwayLogo} contentFit="contain" contentPosition="left" style={styles.logo} />
              )}
            </Cell>
            <Cell label="Kalkış Varış">
              <Line>{`${leg.departureDate ?? ''} ${leg.departureTime ?? ''}`}</Line>
              <Line>{leg.departureAirport}</Line>
              <View style={styles.arrival}>
                <Line>{`${leg.arrivalDate ?? ''} ${leg.arrivalTime ?? ''}`}</Line>
                <Line>{leg.arrivalAirport}</Line>
              </View>
            </Cell>
            <View style={styles.cell}>
              <Cell label="Uçuş No">
                <Line>{leg.flightCode}</Line>
              </Cell>
              <Cell label="Süre">
                <Line>{leg.flightTime}</Line>
              </Cell>
            </View>
          </Section>
          <Section title="Fiyat Bilgileri">
            <Cell label="Yolcu">
              <Line>{customersText}</Line>
            </Cell>
            <Cell label="Ücret">
              <Line>{writeAmount(totalPrice)}</Line>
            </Cell>
            <Cell label="Vergi ve Diğer">
              <Line>{'"'}</Line>
            </Cell>
            <Cell label="Ara Toplam">
              <Line>{writePrice(totalPrice, currency)}</Line>
            </Cell>
          </Section>
        </View>
      </View>
    </ModalWindow>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Text look="strong" color={colors.white} role="heading">
        {title}
      </Text>
      <View style={styles.rule} />
      <View style={styles.cells}>{children}</View>
    </View>
  );
}

function Cell({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.cell}>
      <Text look="label" color={colors.white}>
        {label}
      </Text>
      {children}
    </View>
  );
}

function Line({ children }: { children?: string }) {
  return (
    <Text look="note" color={colors.white} numberOfLines={3}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.shade },
  panel: {
    gap: 20,
    minHeight: '50%',
    padding: 20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.flightGround,
  },
  close: { position: 'absolute', top: 12, right: 16, zIndex: 1, alignItems: 'center', minWidth: 28 },
  rule: { height: 1, marginVertical: 10, backgroundColor: colors.white },
  cells: { flexDirection: 'row', gap: 12 },
  cell: { flex: 1, gap: 4 },
  logo: { width: 64, height: 24 },
  arrival: { gap: 4, marginTop: 8 },
});
