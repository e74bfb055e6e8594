/*
 * Renders the two consents of the payment step: one for news about offers, one for the
 * pre-information form and the sales contract. Both are controlled by the parent and independent
 * of each other. The documents open through callbacks, so their display is left to the parent as
 * well.
 */
import { StyleSheet, View } from 'react-native';

import { ConsentBox } from '@/components/legal/consent-box';
import { TextLink } from '@/components/legal/legal-text';

interface PaymentConsentsProps {
  /**
   * Consent to messages about campaigns, separate from the terms of the sale.
   */
  wantsNews: boolean;
  onWantsNews: (wantsNews: boolean) => void;
  /**
   * One value covers both the pre-information form and the contract, though each has its own link.
   */
  hasAcceptedTerms: boolean;
  onAcceptTerms: (hasAccepted: boolean) => void;
  openMessageTerms: () => void;
  openPreInformation: () => void;
  openContract: () => void;
}

export function PaymentConsents({
  wantsNews,
  onWantsNews,
  hasAcceptedTerms,
  onAcceptTerms,
  openMessageTerms,
  openPreInformation,
  openContract,
}: PaymentConsentsProps) {
  // The blanks around the links are written inside string literals, because JSX would drop them at
  // the line breaks and join the words of the sentence.
  return (
    <View style={styles.boxes}>
      <View testID="checkout-payment-checkbox-container-kvkk">
        <ConsentBox testID="checkout-payment-checkbox-kvkk" isChecked={wantsNews} onValueChange={onWantsNews}>
          {"%50'ye varan Fırsat ve Kampanyalardan haberdar olmak istiyorum. "}
          <TextLink testID="checkout-payment-news-link" onPress={openMessageTerms}>
            Detaylı bilgi
          </TextLink>
        </ConsentBox>
      </View>
      <View testID="checkout-payment-checkbox-container-payment-forms">
        <ConsentBox
          testID="checkout-payment-checkbox-payment-forms"
          isChecked={hasAcceptedTerms}
          onValueChange={onAcceptTerms}
        >
          <TextLink testID="checkout-payment-pre-information-link" onPress={openPreInformation}>
            Ön Bilgilendirme Formu
          </TextLink>
          {' ve '}
          <TextLink testID="checkout-payment-contract-link" onPress={openContract}>
            Satış Sözleşmesini
          </TextLink>
          {' okudum, kabul ediyorum.'}
        </ConsentBox>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ boxes: { gap: 16 } });
