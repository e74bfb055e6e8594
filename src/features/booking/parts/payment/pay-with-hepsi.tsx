/*
 * Explains how paying with Hepsipay works and lets the customer give the phone number of another
 * wallet. The text as typed stays in local state for the field, while the parent is told the
 * number in full, with its country's code. The field is opened by a button that needs an alert
 * text, and nothing here closes it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CustomPhoneInput } from '@/components/fields/custom-phone-input';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { readPhone } from '@/core/helpers/phone';

import { BulletLines } from './bullet-lines';

const lines = [
  'Sözleşme kutucuğunu işaretleyerek "Rezervasyonunu Tamamla" butonuna tıkladığınızda HepsiPay ödeme sayfasına yönlendirileceksiniz.',
  "ZentraVoya'da ilk defa Hepsipay kullanıyorsanız telefonunuza gelen şifreyi girdikten sonra ödeme yöntemini görüntüleyebileceksiniz.",
  'Ödeme işlemi gerçekleştirildikten sonra otomatik Rezervasyon Onay ekranına yönlendirileceksiniz.',
];

interface PayWithHepsiProps {
  /** Called with the number of another wallet, with its country's code; "" once it is deleted. */
  onPhoneChange: (phone: string) => void;
  /** Notice about the wallet. Only where there is one can another wallet be used. */
  alertText: string;
}

export function PayWithHepsi({ onPhoneChange, alertText }: PayWithHepsiProps) {
  // Only ever set to true. An alert text that is emptied later hides the button but not a field
  // that is already open.
  const [isOpen, setIsOpen] = useState(false);
  // Text as the field shows it, which can differ from the number that the parent gets.
  const [number, setNumber] = useState('');

  // Both edits of the text and changes of country end here, so the shown text and the reported
  // number stay in step. Typing "05321234567" for Türkiye keeps that text in the field and reports
  // "+905321234567".
  function change(text: string, callingCode: string) {
    setNumber(text);
    onPhoneChange(readPhone(text, callingCode).whole);
  }

  // A new country reports the number again under its calling code, but only if something has been
  // typed. With an empty field the parent hears nothing.
  return (
    <View style={styles.block}>
      <BulletLines lines={lines} testID="pay-with-hepsi-info" />
      {!!alertText && !isOpen && (
        <PillButton
          testID="pay-with-hepsi-other-account-button"
          label="Başka bir HepsiPay hesabım var"
          onPress={() => setIsOpen(true)}
        />
      )}
      {isOpen && (
        <View>
          <CustomPhoneInput
            testID="pay-with-hepsi-phone-input"
            placeholder="5XXXXXXXXX"
            searchPlaceholder="Ülke adını giriniz"
            value={number}
            onChangeFormattedText={change}
            setSelectedCountryPrefix={(callingCode) => number && change(number, callingCode)}
          />
          <Text look="note" color={colors.hint}>
            Hepsipay hesabınıza ait olan telefon numaranızı giriniz
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 12 } });
