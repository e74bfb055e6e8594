import { useState } from 'react';
import { View } from 'react-native';

import { CustomCheckBox } from '@/components/fields/custom-check-box';
import { CustomPhoneInput, CustomPhoneInput2, CustomPhoneInputNew } from '@/components/fields/custom-phone-input';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { RadioButton } from '@/components/fields/radio-button';
import { RangeSlider } from '@/components/fields/range-slider';
import { SearchInputButton } from '@/components/fields/search-input-button';
import { ToggleSwitch } from '@/components/fields/toggle-switch';
import { TouchableInput } from '@/components/fields/touchable-input';
import { ConsentBox } from '@/components/legal/consent-box';
import { LegalLink } from '@/components/legal/legal-text';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { pageAddress } from '@/core/helpers/legal-pages';
import { FeaturesSvg } from '@/icons/features-svg';

import type { Examples } from './example';

const pin = <FeaturesSvg icon="dart" width={18} height={18} />;

function TextInputs() {
  const [text, setText] = useState('');
  const field = { value: text, onChangeText: setText };
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <CustomTextInput {...field} placeholder="Adınız*" testID="first-name" />
      <CustomTextInput {...field} placeholder="Ad Soyad" title="Kart Üzerindeki Ad Soyad" icon={pin} rightIcon={pin} />
      <CustomTextInput {...field} placeholder="Şifre" secureText testID="password" />
      <CustomTextInput {...field} placeholder="E-posta" error errorText="Lütfen geçerli bir e-posta adresi giriniz." />
      <CustomTextInput
        {...field}
        placeholder="Açıklama"
        multiline
        textAlignVertical="top"
        containerStyle={{ height: 110, paddingVertical: 10 }}
      />
    </View>
  );
}

function Phones() {
  const [number, setNumber] = useState('');
  const [root, setRoot] = useState('');
  const field = { value: number, onChangeFormattedText: setNumber, setSelectedCountryPrefix: setRoot };
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <CustomPhoneInput {...field} testID="phone" />
      <CustomPhoneInput2 {...field} testID="phone-2" backColor="#f6f5f8" />
      <CustomPhoneInputNew {...field} error errorText={`Lütfen geçerli bir telefon numarası giriniz. ${root}`} />
    </View>
  );
}

function Choices() {
  const [isChecked, setIsChecked] = useState(true);
  const [selected, setSelected] = useState({ id: 1, name: 'Kadın' });
  return (
    <View style={{ gap: 12, paddingHorizontal: 20 }}>
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <CustomCheckBox isChecked={isChecked} onValueChange={setIsChecked} testID="check" />
        <CustomCheckBox
          isChecked={!isChecked}
          onValueChange={() => setIsChecked(!isChecked)}
          shape="square"
          size={26}
          testID="check-square"
        />
        <CustomCheckBox isChecked disabled onValueChange={setIsChecked} testID="check-disabled" />
      </View>
      {['Kadın', 'Erkek', 'Tur dönemi: 12 Temmuz 2027 Pazartesi, İstanbul çıkışlı, 7 gece, uçak ile ulaşım'].map(
        (name, index) => (
          <RadioButton
            key={name}
            item={{ id: index + 1, name }}
            selected={selected}
            onSelected={setSelected}
            testID={`radio-${index}`}
          />
        ),
      )}
      <ToggleSwitch value={isChecked} onValueChange={setIsChecked} label="T.C Vatandaşı Değil" />
      <ToggleSwitch
        value={isChecked}
        onValueChange={setIsChecked}
        trackColor={{ false: 'rgb(207, 212, 218)', true: '#2A5AB3' }}
        thumbColor="#fff"
        label=""
        accessibilityLabel="SMS"
      />
    </View>
  );
}

function Ranges() {
  const [{ low, high }, setRange] = useState({ low: 6, high: 18.5 });
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <RangeSlider
        min={0}
        max={24}
        step={0.5}
        low={low}
        high={high}
        onChange={(nextLow, nextHigh) => setRange({ low: nextLow, high: nextHigh })}
        testID="range"
      />
    </View>
  );
}

const agreement = { title: 'VA Rude Üyelik Sözleşmesi', uri: pageAddress('zv-club-uyelik-sozlesmesi') };
const consent = { title: 'VA Rude Açık Rıza Metni', uri: pageAddress('zv-club-acik-riza') };

function Consents() {
  const [isChecked, setIsChecked] = useState(false);
  const { openPage, pageWindow } = useLegalPage();
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <ConsentBox
        testID="consent"
        isChecked={isChecked}
        onValueChange={setIsChecked}
        error={isChecked ? undefined : 'Açık Rıza metnini onaylamanız gerekmektedir.'}
      >
        <LegalLink page={agreement} onPress={openPage}>
          VA Rude Üyelik Sözleşmesi
        </LegalLink>
        {"'ni ve "}
        <LegalLink page={consent} onPress={openPage}>
          VA Rude Açık Rıza Metinleri
        </LegalLink>
        {"'ni onaylıyorum."}
      </ConsentBox>
      {pageWindow}
    </View>
  );
}

export const examples: Examples = {
  ConsentBox: Consents,
  CustomTextInput: TextInputs,
  'Phone fields': Phones,
  'CustomCheckBox, RadioButton, ToggleSwitch': Choices,
  RangeSlider: Ranges,
  'TouchableInput, SearchInputButton': () => (
    <View style={{ gap: 8 }}>
      <TouchableInput icon={pin} text="Otel, bölge ya da tema adı: Antalya Belek Kundu Lara" hasArrow testID="place" />
      <TouchableInput icon={pin} text="Tarih" hasArrow testID="day" />
      <View style={{ flexDirection: 'row', paddingHorizontal: 15 }}>
        <SearchInputButton leftIcon={pin} label="İstanbul Sabiha Gökçen" style={{ flex: 1 }} testID="from" />
        <SearchInputButton leftIcon={pin} label="Antalya" rightIcon={pin} style={{ flex: 1 }} testID="to" />
      </View>
    </View>
  ),
};
