/*
 * Presents a booking without a credit card and asks the customer to confirm it. The confirmation
 * is controlled: the box reports a change through `onConfirm` and shows what comes back as
 * `isConfirmed`. No state is kept here, so the parent decides what an unconfirmed box prevents.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ConsentBox } from '@/components/legal/consent-box';
import { Text } from '@/components/text';
import { settings } from '@/core/settings';
import { FeaturesSvg } from '@/icons/features-svg';

interface PayWithNoCardProps {
  isConfirmed: boolean;
  onConfirm: (isConfirmed: boolean) => void;
}

export function PayWithNoCard({ isConfirmed, onConfirm }: PayWithNoCardProps) {
  // The sentence is put together from string literals around the campaign name. JSX drops white
  // space at line breaks, so the blanks next to the name have to stay inside the quotes, or the
  // words would run together.
  return (
    <View style={styles.box}>
      <View style={styles.heading}>
        <FeaturesSvg icon="kartsiz-rezervasyon" width={35} height={35} color={colors.success} />
        <Text role="heading" look="heading" color={colors.success}>
          Kartsız Rezervasyon
        </Text>
      </View>
      <Text look="prose" style={styles.text}>
        {"ZentraVoya'dan yapacağınız rezervasyonlarınız için kredi kartınıza ihtiyacınız yok. ZentraVoya'da "}
        {settings.CAMPAIGN_NAME}
        {
          " %50'ye varan indirimlerle devam ediyor. Üstelik şimdi kredi kart bilgileriniz girmeden rezervasyonunuzu tamamlayabilirsiniz."
        }
      </Text>
      <ConsentBox
        testID="pay-with-no-card-checkbox"
        isChecked={isConfirmed}
        onValueChange={onConfirm}
        fillColor={colors.success}
      >
        Kartsız rezervasyonla devam etmek istiyorun
      </ConsentBox>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 12, borderRadius: 8, backgroundColor: colors.successTint },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { lineHeight: 20 },
});
