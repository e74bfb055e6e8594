/*
 * Lists the extras of a booking and shows which of them are already added. Invoice, note and
 * transport open pages of their own, and their rows read the result back from the store. The visa
 * wish is written to the store directly, while an action goes to the server through changeBooking
 * first and reaches the store when that is done.
 */
import { StyleSheet, View } from 'react-native';

import { navigate } from '@/core/navigation/reference';
import type { ReservationAction } from '@/core/records/reservation';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectBooking,
  selectReservationNote,
  selectReservationTour,
  selectReservationTransport,
  selectReservationType,
  setReservationSelectedActions,
  setReservationVisaDemand,
} from '@/core/store/reservation';

import { changeBooking } from '../actions/change-booking';
import { hasTransport } from '../logic/guest-checks';
import { AddItemRow } from '../parts/add-ons/add-item-row';
import { CheckboxRow } from '../parts/add-ons/checkbox-row';
import { ReservationActions } from '../parts/add-ons/reservation-actions';

/** Types of tours to countries that may ask for a visa. */
const typesWithVisa = [2, 3];

/**
 * Takes only pages of the HotelModal navigator that need no params.
 */
const open = (screen: 'AddInvoice' | 'ReservationNote' | 'TransportationScreen') => navigate('HotelModal', { screen });

/** Everything that can be added to the booking besides its guests. */
export function AdditionalOptions() {
  const isTour = useAppSelector(selectReservationType) === 'tour';
  const { tourType } = useAppSelector(selectReservationTour);
  const { visaDemand, invoice, actions, selectedActions, isPackage } = useAppSelector(selectBooking);
  const note = useAppSelector(selectReservationNote);
  const isCarried = hasTransport(useAppSelector(selectReservationTransport));

  // isSelected is the state before the press, so true means remove. The store changes only in
  // onMade, which keeps a failed request from showing as a tick.
  function toggleAction(action: ReservationAction, isSelected: boolean) {
    // Called without its object, so neither method may rely on 'this'.
    const call = isSelected ? PaymentAPI.removeAction : PaymentAPI.addAction;
    // Serves both directions. With 4 and 9 selected, removing 9 leaves 4; adding 5 gives 4, 9, 5.
    // As the action is filtered out first, adding it cannot list it twice.
    const others = selectedActions.filter(({ id }) => id !== action.id);
    // The id names the action and the direction, such as 'action 9 true' for a removal, so adding
    // and removing the same action count as different changes.
    void changeBooking((booking) => call({ ...booking, actionId: action.id }), {
      id: `action ${action.id} ${isSelected}`,
      onMade: () => store.dispatch(setReservationSelectedActions(isSelected ? others : [...others, action])),
    });
  }

  // The visa row needs a tour of type 2 or 3; Number lets the text '3' match as well. The invoice
  // counts as added once it has an email, the note once it is not empty. Transport is offered only
  // for a stay that is neither a tour nor a package.
  return (
    <View style={styles.options}>
      {isTour && typesWithVisa.includes(Number(tourType)) && (
        <CheckboxRow
          testID="additional-options-visa"
          label="Vize Hizmeti Talep Ediyorum (Opsiyonel)"
          value={visaDemand}
          onChange={(isDemanded) => store.dispatch(setReservationVisaDemand(isDemanded))}
        />
      )}
      <AddItemRow
        testID="additional-options-invoice"
        label="Fatura Bilgisi"
        subLabel="(Opsiyonel)"
        isAdded={!!invoice?.email}
        onPress={() => open('AddInvoice')}
      />
      <AddItemRow
        testID="additional-options-rez-note"
        label="Rezervasyon Notu"
        isAdded={!!note}
        onPress={() => open('ReservationNote')}
      />
      {actions && <ReservationActions actions={actions} selectedActions={selectedActions} onToggle={toggleAction} />}
      {!isTour && !isPackage && (
        <AddItemRow
          testID="additional-options-transport"
          label="Konaklamanıza Ulaşım Ekleyin"
          addedLabel="Konaklamanıza Ulaşım"
          isAdded={isCarried}
          onPress={() => open('TransportationScreen')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ options: { gap: 12 } });
