/*
 * Edits the invoice of the booking and sends it to the agency. What is saved comes from three
 * places: the typed fields in the form, the address from useInvoiceAddress, and the tax office,
 * which another page writes to the store. save joins them, checks them, sends them, and only then
 * makes them the invoice to keep. Leaving earlier puts the previous invoice back in the store.
 */
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { RadioButton } from '@/components/fields/radio-button';
import { RestingFields } from '@/components/fields/resting-fields';
import { useForm } from '@/components/fields/use-form';
import { InnerLoader } from '@/components/inner-loader';
import { PickerInput } from '@/components/pickers/picker-input';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { navigate } from '@/core/navigation/reference';
import type { InvoiceType } from '@/core/records/reservation';
import { ReservationAPI } from '@/core/services/reservation-api';
import { usePressRequest } from '@/core/services/use-request';
import { useAppSelector } from '@/core/store/hooks';
import { selectBooking } from '@/core/store/reservation';
import { showDialog } from '@/platform/dialog';

import { useInvoiceAddress } from '../actions/use-invoice-address';
import { useKeptInvoice } from '../actions/use-kept-invoice';
import { invoiceRequest, invoiceValidation, noTaxOffice, savedInvoice, startInvoiceForm } from '../logic/invoice-form';
import { InvoiceFields } from '../parts/invoice-fields';

/**
 * The order here is the order of the radio buttons; the id is what the form holds as its type.
 */
const types: { id: InvoiceType; name: string; testID: string }[] = [
  { id: 'individual', name: 'Bireysel', testID: 'add-invoice-radio-button-individual' },
  { id: 'corporate', name: 'Şirket', testID: 'add-invoice-radio-button-corporate' },
  { id: 'selfEmployed', name: 'Şahıs Şirketi', testID: 'add-invoice-radio-button-self-employed' },
];

/** The invoice of the booking. */
export function AddInvoiceScreen() {
  const { close } = useCloseScreen();
  // This invoice follows the store and changes when a tax office is picked. The one from
  // useKeptInvoice below is what the form and the address start from.
  const { bookingId, invoice } = useAppSelector(selectBooking);
  const { invoice: saved, keep } = useKeptInvoice();
  const form = useForm(startInvoiceForm(saved), () => ({}));
  const { type } = form.values;
  const { isLoading, address, choose } = useInvoiceAddress(saved);
  const { isBusy, send } = usePressRequest();
  // Read from the store rather than the form, so that a pick on the TaxOfficeList page shows as
  // soon as the user is back. A booking without an invoice gets noTaxOffice.
  const taxOffice = invoice?.taxOffice ?? noTaxOffice;

  function save() {
    // Later parts win over earlier ones, so the address and tax office in use replace whatever the
    // form started with under the same names.
    const filled = { ...form.values, ...address, taxOffice };
    const fault = invoiceValidation(filled);
    // Ends the save before any request; the form stays open for correction.
    if (fault) return showDialog('Uyarı', fault);
    send(
      async () => {
        // Must succeed before keep runs. A refusal throws here, so the booking keeps its old
        // invoice, the page stays open with the typed values, and the last callback shows the
        // error.
        await ReservationAPI.addReservationInvoice(invoiceRequest(bookingId, filled));
        keep(savedInvoice(filled));
      },
      close,
      () => showDialog('Hata', 'Fatura bilgileri kaydedilemedi. Lütfen tekrar deneyin.'),
    );
  }

  // One entry for each level of the address. place is both the key into address and the first
  // argument of choose, so its spelling has to match the hook.
  const pickers = [
    { place: 'country', title: 'Ülke', items: address.countries },
    { place: 'city', title: 'İl', items: address.cities },
    { place: 'district', title: 'İlçe', items: address.districts },
  ] as const;

  // While the lists load, neither form nor button is drawn, so nothing can be saved with half an
  // address. During the save RestingFields holds the fields still. Each picker builds its
  // placeholder from its title, such as 'Ülke seçin', and only city and district can be emptied
  // again. The TaxOfficeList page is given the type chosen in the form, which may differ from the
  // saved one.
  return (
    <Screen
      header={<NavigationBar testID="add-invoice-screen-navigation-bar" title="Fatura Bilgisi" />}
      footer={
        !isLoading && (
          <PillButton testID="add-invoice-save-button" label="Fatura Bilgisi Kaydet" loading={isBusy} onPress={save} />
        )
      }
    >
      {isLoading && <InnerLoader />}
      {!isLoading && (
        <RestingFields isSending={isBusy}>
          <Text testID="add-invoice-header-text" look="prose" style={styles.lead}>
            Yapmış olduğunuz bu rezervasyon ile ilgili iletişim kurabileceğimiz kişiye ait bilgileri giriniz
          </Text>
          <View accessibilityRole="radiogroup" style={styles.types}>
            {types.map(({ testID, ...item }) => (
              <RadioButton
                key={item.id}
                testID={testID}
                item={item}
                selected={{ id: type }}
                onSelected={({ id }) => form.change({ type: id })}
              />
            ))}
          </View>
          <InvoiceFields
            form={form}
            taxOfficeName={taxOffice.taxOfficeName}
            onTaxOffice={() => navigate('HotelModal', { screen: 'TaxOfficeList', params: { invoiceType: type } })}
          />
          {pickers.map(({ place, ...picker }) => (
            <PickerInput
              key={place}
              testID={`add-invoice-${place}-picker`}
              placeholder={`${picker.title} seçin`}
              AngleMargin={15}
              isNullable={place !== 'country'}
              selectedItem={address[place]}
              onItemChange={(item) => choose(place, item)}
              {...picker}
            />
          ))}
          <Text testID="add-invoice-info-text" look="note" color={colors.hint} style={styles.info}>
            {
              '433 Nolu Vergi Usul Kanunu gereği 01.01.2016 tarihinden itibaren faturalarınız elektronik ortamda düzenlenecektir.\nDüzenlenen faturanız ve rezervasyon evraklarınız girmiş olduğunuz e-posta adresine gönderilecektir.'
            }
          </Text>
        </RestingFields>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  lead: { lineHeight: 20 },
  types: { flexDirection: 'row', flexWrap: 'wrap', gap: 20, paddingVertical: 16 },
  info: { marginTop: 8, lineHeight: 18 },
});
