import { useState } from 'react';
import { View } from 'react-native';

import { getMonths } from '@/components/fields/validation';
import { CustomPicker } from '@/components/pickers/custom-picker';
import { DatePickerInput } from '@/components/pickers/date-picker-input';
import { PickerInput } from '@/components/pickers/picker-input';
import { PickerInputTitle } from '@/components/pickers/picker-input-title';
import type { PickerItem } from '@/core/records/picker-item';

import type { Examples } from './example';

const cities: PickerItem[] = ['Adana', 'Ankara', 'Antalya', 'Çanakkale', 'İstanbul', 'İzmir', 'Muğla'].map((label) => ({
  label,
  value: label,
  disabled: label === 'Ankara',
}));
const rooms = [
  { label: 'Standart Oda', value: 'std' },
  { label: 'Deniz Manzaralı Geniş Aile Odası, Çift Yatak Odalı - Ultra Her Şey Dahil', value: 'family' },
];

function ListFields() {
  const [item, setItem] = useState<PickerItem>();
  const [city, setCity] = useState<PickerItem['value']>();
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <PickerInput items={getMonths()} selectedItem={item} onItemChange={setItem} placeholder="Ay" testID="month" />
      <PickerInput
        items={cities}
        selectedItem={item}
        onItemChange={setItem}
        placeholder="Konu seçin"
        error
        errorText="Lütfen konu seçiniz."
        testID="topic"
      />
      <PickerInputTitle
        items={rooms}
        selectedItem={item}
        onItemChange={setItem}
        title="Oda Tipi"
        AngleMargin={8}
        testID="room-type"
      />
      <CustomPicker
        label="Şehir"
        required
        items={cities}
        value={city}
        onChange={(next) => setCity(next.value)}
        searchable
        testID="city"
      />
      <CustomPicker items={rooms} value="family" disabled testID="disabled" />
      <CustomPicker items={rooms} error testID="wrong" />
      <CustomPicker items={rooms} helperText="Talebinize en yakın olanı seçin." testID="helped" />
    </View>
  );
}

function Dates() {
  const [date, setDate] = useState<Date>();
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <DatePickerInput pickedDate={date} onDateChange={setDate} placeholder="Doğum Tarihi" testID="birth-date" />
      <DatePickerInput
        pickedDate={date}
        onDateChange={setDate}
        placeholder="Doğum Tarihi"
        error
        errorText="Lütfen geçerli bir doğum tarihi giriniz."
      />
    </View>
  );
}

export const examples: Examples = { 'PickerInput, PickerInputTitle, CustomPicker': ListFields, DatePickerInput: Dates };
