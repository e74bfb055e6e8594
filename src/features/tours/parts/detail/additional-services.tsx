/*
 * Lists a tour's additional services on cards, each with its name, whether it is compulsory, and
 * its prices for adults, children and infants. It only informs: nothing can be picked here, and no
 * state is kept. The amounts share the tour's currency and pass through one helper, then each goes
 * to a labelled row.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { formatPrice } from '@/core/helpers/price';
import type { TourDetail } from '@/core/records/tour';

/** Services that can be added to the tour at its checkout. */
export function AdditionalServices({ tour: { additionalServices = [], currency = '' } }: { tour: TourDetail }) {
  // A missing list counts as empty, and then the heading and the note are left out too.
  if (!additionalServices.length) return null;
  // An amount of 0 is treated like a missing one: the currency stands alone, without a number.
  const priceOf = (amount?: number) => (amount ? formatPrice(amount, currency) : currency);
  return (
    <View style={styles.services}>
      <Text look="heading">Ek Hizmetler</Text>
      <Text look="prose">
        Aşağıdaki ek hizmet fiyatları bilgi amaçlıdır. Ödeme kısmına geçtiğinizde ek hizmet ödemenizi seçip
        yapabilirsiniz.
      </Text>
      {additionalServices.map(({ Name, RequiredAdult, PriceAdult, PriceChild, PriceInfant }, index) => (
        <Card key={index} style={styles.card}>
          <Text look="strong">{Name}</Text>
          <Row label="Durum" value={RequiredAdult ? 'Zorunlu' : 'Zorunlu Değil'} />
          <Row label="Kişi Başı" value={priceOf(PriceAdult)} />
          <Row label="Çocuklar" value={priceOf(PriceChild)} />
          <Row label="Bebek" value={priceOf(PriceInfant)} />
        </Card>
      ))}
    </View>
  );
}

/**
 * Pushes the label and its value to opposite edges. Each row draws its own line on top, so the
 * first one is also set apart from the service's name.
 */
function Row({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.row}>
      <Text look="prose">{label}</Text>
      <Text look="row">{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  services: { gap: 12, marginTop: 30 },
  card: { gap: 8 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
});
