/*
 * Shows one sales office: its name, its address with a link to the map, and its phone and fax
 * numbers. The card holds no state and opens nothing itself; presses go to the parent through
 * onMap and onCall. What the entry lacks decides the layout: without a place there is no map link,
 * and a missing number becomes a dash.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { FeaturesSvg } from '@/icons/features-svg';

import { isPlaced, type PlacedOffice, type SalesOfficeEntry } from '../logic/sales-offices';

interface SalesOfficeCardProps {
  office: SalesOfficeEntry;
  /**
   * The last card drops the line that otherwise separates it from the next one.
   */
  isLast?: boolean;
  /**
   * Takes a PlacedOffice, since the link exists only after isPlaced has accepted the entry. The
   * parent needn't check for a position again.
   */
  onMap: (office: PlacedOffice) => void;
  onCall: (phone: string) => void;
  /**
   * Prefix for the ids of the links inside, so it has to differ from card to card in a list.
   */
  testID: string;
}

/**
 * An empty phone counts as missing, like an absent one, so onCall isn't reached with an empty
 * string. The number is passed on exactly as it is shown, with no reformatting here.
 */
export function SalesOfficeCard({ office, isLast = false, onMap, onCall, testID }: SalesOfficeCardProps) {
  const { name, address, phone, fax } = office;
  return (
    <View testID={testID} style={[styles.card, !isLast && styles.divided]}>
      <Text role="heading" look="heading" style={styles.name}>
        {name}
      </Text>
      <View style={styles.heading}>
        <FeaturesSvg icon="sale-office" width={16} height={18} />
        <Text look="row" style={styles.title}>
          Adres
        </Text>
        {isPlaced(office) && (
          <Touchable testID={`${testID}-map-link`} accessibilityRole="link" hitSlop={12} onPress={() => onMap(office)}>
            <Text look="detail" color={colors.accent} style={styles.link}>
              Haritada Göster
            </Text>
          </Touchable>
        )}
      </View>
      <Text look="prose" style={styles.line}>
        {address}
      </Text>
      <View style={styles.heading}>
        <FeaturesSvg icon="comment" width={16} height={16} />
        <Text look="row" style={styles.title}>
          İletişim Bilgileri
        </Text>
      </View>
      <View style={styles.row}>
        <Text look="detail">Telefon:</Text>
        {phone ? (
          <Touchable testID={`${testID}-phone-link`} accessibilityRole="link" hitSlop={8} onPress={() => onCall(phone)}>
            <Text look="detail" color={colors.accent}>
              {phone}
            </Text>
          </Touchable>
        ) : (
          <Text look="prose">-</Text>
        )}
      </View>
      <View style={styles.row}>
        <Text look="detail">Fax:</Text>
        <Text look="prose">{fax || '-'}</Text>
      </View>
    </View>
  );
}

/**
 * The minimum height of a row keeps the phone and fax lines equally tall, whether they hold a link
 * or a dash.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16 },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.separator },
  name: { marginBottom: 4, textAlign: 'center' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  link: { textDecorationLine: 'underline' },
  line: { lineHeight: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24 },
});
