import { StyleSheet } from 'react-native';

import type { PickerItem } from '@/core/records/picker-item';

import { findPlace, idOf, type Address } from '../logic/address';

import { CustomTextInputBorderless, PickerInputBorderless2 } from './borderless';

interface AddressFormProps {
  places: Address;
  chooseCountry: (id: string) => void;
  chooseCity: (id: string) => void;
  chooseDistrict: (id: string) => void;
  address: string;
  onAddressChange: (address: string) => void;
}

export function AddressForm({ places, address, onAddressChange, ...choose }: AddressFormProps) {
  const picker = (
    name: 'country' | 'city' | 'district',
    title: string,
    placeholder: string,
    items: PickerItem[],
    onChoice: (id: string) => void,
  ) => (
    <PickerInputBorderless2
      testID={`account-address-${name}-picker`}
      title={title}
      placeholder={placeholder}
      items={items}
      selectedItem={findPlace(items, places[name])}
      onItemChange={(item) => onChoice(idOf(item))}
    />
  );
  return (
    <>
      {picker('country', 'Ülke', 'Ülke Ekleyin', places.countries, choose.chooseCountry)}
      {picker('city', 'Şehir', 'Şehir seçin', places.cities, choose.chooseCity)}
      {picker('district', 'İlçe', 'İlçe seçin', places.districts, choose.chooseDistrict)}
      <CustomTextInputBorderless
        testID="account-address-input"
        title="Adres"
        placeholder="Adres Ekleyin"
        value={address}
        onChangeText={onAddressChange}
        autoCapitalize="sentences"
        autoComplete="street-address"
        multiline
        numberOfLines={4}
        inputStyle={styles.address}
        fullBorderless
      />
    </>
  );
}

const styles = StyleSheet.create({ address: { minHeight: 84, textAlignVertical: 'top' } });
