/*
 * Lists the tax offices, narrows the list while the user types, and puts the tapped office into
 * the reservation store. The typed text is not part of the request: the search runs over the
 * offices already loaded. The route's invoiceType travels with the choice, so the store knows
 * which invoice the office belongs to.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { LongList } from '@/components/lists/long-list';
import { SearchPage } from '@/components/lists/search-page';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import { makeSlug } from '@/core/helpers/text';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { TaxOffice } from '@/core/records/reservation';
import { ReservationAPI } from '@/core/services/reservation-api';
import { useLoad } from '@/core/services/use-request';
import { store } from '@/core/store';
import { setReservationInvoiceTaxOffice } from '@/core/store/reservation';
import { showDialog } from '@/platform/dialog';

/** Search among the tax offices. */
export function TaxOfficeListScreen({ route }: ScreenProps<HotelModalRoutes, 'TaxOfficeList'>) {
  const { closeByPress } = useCloseScreen();
  const [typed, setTyped] = useState('');
  // A null answer becomes an empty list. The difference matters, because a missing list means
  // "still busy" below: it locks the search field and sets isBusy, while an empty array ends both.
  const { data: offices } = useLoad(
    ReservationAPI.getTaxOfficeList,
    (answer) => answer ?? [],
    () => showDialog('Hata', 'Vergi daireleri alınırken bir hata oluştu.'),
  );

  // The dispatch is handed over as a callback and not run here, so closeByPress decides when it
  // happens in relation to the closing.
  const choose = (taxOffice: TaxOffice) =>
    closeByPress(() => store.dispatch(setReservationInvoiceTaxOffice({ taxOffice, type: route.params.invoiceType })));

  // Typed text and office names both pass through makeSlug, so they are compared in the same form.
  // An empty slug is contained in every name and leaves the whole list. Since the slug is also the
  // list's key, typing that does not change it keeps the scroll position.
  const wanted = makeSlug(typed);
  return (
    <SearchPage
      scrolls={false}
      edges="upper"
      bar={<NavigationBar testID="tax-office-navigation-bar" title="Vergi Dairesi" />}
      intro="Lütfen vergi dairenizi aşağıdaki listeden seçiniz."
      field={{
        testID: 'tax-office-search-input',
        placeholder: 'Ara',
        editable: !!offices,
        value: typed,
        onChangeText: setTyped,
      }}
      isBusy={!offices}
    >
      <LongList
        // Scrolled back to the top when the search changes.
        key={wanted}
        data={offices?.filter(({ taxOfficeName }) => makeSlug(taxOfficeName).includes(wanted))}
        keyExtractor={({ taxOfficeCode }) => taxOfficeCode}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <Touchable
            testID={`tax-office-${item.taxOfficeCode}`}
            accessibilityRole="link"
            onPress={() => choose(item)}
            style={styles.office}
          >
            <Text>{item.taxOfficeName}</Text>
          </Touchable>
        )}
      />
    </SearchPage>
  );
}

const styles = StyleSheet.create({
  office: {
    justifyContent: 'center',
    minHeight: 48,
    marginHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
});
