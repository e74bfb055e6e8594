/*
 * Lays out pickers for country, city and district above a free text field for the address. It
 * holds no state: values come in through props and changes leave through choose and
 * onAddressChange.
 */
import { StyleSheet } from 'react-native';

import { findPlace, idOf, type Address, type Place } from '@/core/helpers/places';
import type { PickerItem } from '@/core/records/picker-item';

import { CustomTextInputBorderless, PickerInputBorderless2 } from './borderless';

interface AddressFormProps {
  places: Address;
  /**
   * The item arrives with its value as a string: an id of 34 comes as '34'.
   */
  choose: (place: Place, item: PickerItem) => void;
  address: string;
  onAddressChange: (address: string) => void;
}

export function AddressForm({ places, choose, address, onAddressChange }: AddressFormProps) {
  // The array sets the order on screen. `as const` keeps place as the literals 'country', 'city'
  // and 'district', which it needs to index places and to be accepted by choose as a Place.
  const pickers = [
    { place: 'country', title: 'Ülke', placeholder: 'Ülke Ekleyin', items: places.countries },
    { place: 'city', title: 'Şehir', placeholder: 'Şehir seçin', items: places.cities },
    { place: 'district', title: 'İlçe', placeholder: 'İlçe seçin', items: places.districts },
  ] as const;
  return (
    <>
      {pickers.map(({ place, ...picker }) => (
        <PickerInputBorderless2
          key={place}
          testID={`account-address-${place}-picker`}
          selectedItem={findPlace(picker.items, idOf(places[place]))}
          // A chosen id is sent as a text.
          onItemChange={(item) => choose(place, { ...item, value: String(idOf(item)) })}
          {...picker}
        />
      ))}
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
