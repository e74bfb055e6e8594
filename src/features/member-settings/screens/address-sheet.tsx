/*
 * Edits the address in a sheet. useAddress holds the chosen places and local state the text; the
 * save button hands both to onSave together.
 */
import { useState } from 'react';

import { RestingFields } from '@/components/fields/resting-fields';
import { idOf, type Address } from '@/core/helpers/places';
import { useAddress } from '@/core/services/use-address';

import { AddressForm } from '../parts/address-form';
import { FormSection } from '../parts/form-section';
import { SaveButton } from '../parts/save-button';

import type { SheetProps } from './personal-sheet';

interface AddressSheetProps extends SheetProps {
  places: Address;
}

/** Form for the address. Begins with the loaded data each time it opens. */
export function AddressSheet({ loaded, places, isSaving, refusal, onSave }: AddressSheetProps) {
  const { address: chosen, isBusy, choose } = useAddress(places);
  // useState reads loaded.address on the first render only, so a fresh start depends on the
  // sheet's content being mounted anew.
  const [address, setAddress] = useState(loaded.address);
  const [country, city, district] = [chosen.country, chosen.city, chosen.district].map(idOf);
  // The button also counts the isBusy of useAddress as loading, while RestingFields is told of the
  // save alone.
  return (
    <>
      <RestingFields isSending={isSaving}>
        <FormSection title="Adres Bilgilerim">
          <AddressForm choose={choose} places={chosen} address={address} onAddressChange={setAddress} />
        </FormSection>
      </RestingFields>
      <SaveButton
        testID="account-address-save-button"
        message={refusal}
        loading={isSaving || isBusy}
        onPress={() => onSave({ country, city, district, address })}
      />
    </>
  );
}
