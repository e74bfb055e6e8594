import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigate } from '@/core/navigation/reference';
import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectBooking,
  selectReservationCustomers,
  setCustomerAdditionalServiceIsSelected,
} from '@/core/store/reservation';

import { changeBooking } from '../actions/change-booking';
import { AdditionalService } from '../parts/additional-service';
import { GuestRow } from '../parts/guest-row';

type Id = string | number;

/** The further guests, and what each guest can add. The first adult's own form stands above. */
export function GuestList() {
  const customers = useAppSelector(selectReservationCustomers);
  const { canSkipIdentityNumber: shouldSkipValidation = false } = useAppSelector(selectBooking);

  function toggle(customerId: Id, additionalServiceGroupId: Id, serviceId: Id, isSelected: boolean) {
    const call = isSelected ? ReservationAPI.addAdditionalService : ReservationAPI.removeAdditionalService;
    return changeBooking((booking) => call({ ...booking, customerId, serviceId }), {
      id: `service ${customerId} ${serviceId} ${isSelected}`,
      onMade: () =>
        store.dispatch(setCustomerAdditionalServiceIsSelected({ customerId, additionalServiceGroupId, serviceId })),
    });
  }

  return (
    <View style={styles.list}>
      {customers.map(({ id, type, title, name, surname, additionalServiceGroups }, index) => (
        <Fragment key={index}>
          {(index > 0 || type !== 'adult') && (
            <GuestRow
              testID={`customers-info-guest-${index}`}
              title={title}
              name={name}
              surname={surname}
              onPress={() => navigate('HotelModal', { screen: 'AddCustomer', params: { index, shouldSkipValidation } })}
            />
          )}
          {additionalServiceGroups.map((group) => (
            <AdditionalService
              key={group.id}
              testID={`customers-info-service-${index}`}
              additionalServiceGroup={group}
              onToggle={(serviceId, isSelected) => toggle(id, group.id, serviceId, isSelected)}
            />
          ))}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, marginTop: 8 } });
