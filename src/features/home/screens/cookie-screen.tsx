import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { ToggleSwitch } from '@/components/fields/toggle-switch';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';

import { useCookieConsent, type CookieChoice } from '../actions/use-cookie-consent';

const optional: { key: keyof CookieChoice; label: string }[] = [
  { key: 'operational', label: 'İşlevsel Çerezler' },
  { key: 'performance', label: 'Performans Çerezleri' },
  { key: 'advert', label: 'Hedefleme Amaçlı Tanımlama Bilgileri' },
];

export function CookieScreen() {
  const [choice, setChoice] = useState<CookieChoice>({ performance: false, operational: false, advert: false });
  const { allowAll, keep } = useCookieConsent();
  return (
    <Screen
      header={<NavigationBar testID="cookies" title="Çerez Tercihlerimi Kişiselleştir" hasBottomBorder />}
      contentStyle={styles.content}
    >
      <Text role="heading" look="title">
        Gizlilik Tercihleri
      </Text>
      <Text look="body" style={styles.text}>
        Uygulama, cihazınızda çoğunlukla tanımlayıcılar biçiminde bilgi saklayabilir veya bu bilgileri okuyabilir. Bu
        bilgiler sizinle, tercihlerinizle veya cihazınızla ilgili olabilir ve uygulamanın beklediğiniz gibi çalışmasını
        sağlar. Genellikle kimliğinizi doğrudan belirlemez, ancak size daha kişisel bir deneyim sunabilir. Bazı
        kategorilere izin vermemeyi seçebilirsiniz; bu durumda deneyiminiz ve sunabildiğimiz bazı hizmetler
        etkilenebilir.
      </Text>
      <View style={styles.row}>
        <Text style={styles.label}>Zorunlu Çerezler</Text>
        <Text look="strong" color={colors.accent}>
          Her Zaman Etkin
        </Text>
      </View>
      {optional.map(({ key, label }) => (
        <View key={key} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <ToggleSwitch
            testID={`cookies-${key}`}
            accessibilityLabel={label}
            value={choice[key]}
            onValueChange={(isOn) => setChoice({ ...choice, [key]: isOn })}
          />
        </View>
      ))}
      <PillButton testID="cookies-allow-all-button" label="Tümüne İzin Ver" onPress={() => void allowAll()} />
      <PillButton
        testID="cookies-save-button"
        label="Tercihlerimi Kaydet"
        color={colors.white}
        textStyle={styles.outlinedLabel}
        onPress={() => void keep(choice)}
        style={styles.outlined}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16 },
  text: { lineHeight: 22 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  label: { flex: 1 },
  outlined: { borderWidth: 1, borderColor: colors.action },
  outlinedLabel: { color: colors.action },
});
