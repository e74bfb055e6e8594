/*
 * Lets the details of one further guest be filled in and writes them to the store on a press of
 * the button. The screen looks the guest up by the index from the route and hands it to GuestPage,
 * which copies it into a form. From there save checks the form, dispatches the result under the
 * same index and closes the page.
 */
import { useState } from 'react';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { FormTextInput } from '@/components/fields/form-text-input';
import { useForm } from '@/components/fields/use-form';
import { CitizenSwitch } from '@/components/person/citizen-switch';
import { GenderChoice } from '@/components/person/gender-choice';
import { IdentityInput } from '@/components/person/identity-input';
import { DatePickerInput } from '@/components/pickers/date-picker-input';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import { typeable } from '@/core/helpers/patterns';
import { pause } from '@/core/helpers/pause';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { usePressRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectReservationCustomers,
  selectReservationTransport,
  selectReservationType,
  setReservationCustomerInfo,
} from '@/core/store/reservation';
import type { ReservationCustomerState } from '@/core/store/reservation-customer';
import { showDialog } from '@/platform/dialog';

import { birthWindow } from '../logic/birth-window';
import { needsDocuments } from '../logic/guest-checks';
import { findFormFault, savedGuest, startGuestForm } from '../logic/guest-form';
import { changeCitizen } from '../logic/identity';
import { TransportPointInput } from '../parts/transport-point-input';

/** Time for which the button shows that the guest is being saved. */
const SAVING_MS = 100;

type AddCustomerProps = ScreenProps<HotelModalRoutes, 'AddCustomer'>;

/** Form of a further guest. Nothing is kept unless it is saved. */
export function AddCustomerScreen({ route }: AddCustomerProps) {
  // The index is the guest's place in the store's list, for reading here and for writing in save.
  // Without the flag in the params, the placeholder of the identity number gets its asterisk.
  const { index, shouldSkipValidation = false } = route.params;
  // The hold may end while the page is open.
  const [customer] = useState(useAppSelector(selectReservationCustomers)[index]);
  // Reached when the guest is missing at the first render already; one that vanishes later stays
  // in the state above. GuestPage is a component of its own, so its hooks can count on a customer.
  if (!customer) return <Screen header={<NavigationBar testID="add-customer-navigation-bar" />} />;
  return <GuestPage customer={customer} index={index} shouldSkipValidation={shouldSkipValidation} />;
}

/**
 * Required, because the screen has filled in the default of the optional flag by now.
 */
type GuestPageProps = Required<AddCustomerProps['route']['params']> & { customer: ReservationCustomerState };

function GuestPage({ customer, index, shouldSkipValidation }: GuestPageProps) {
  const { close } = useCloseScreen();
  const { isBusy, send } = usePressRequest();
  const type = useAppSelector(selectReservationType);
  const transport = useAppSelector(selectReservationTransport);
  // Starts from the guest as first read. What is typed stays in this form until save dispatches
  // it, so leaving the page drops it.
  const form = useForm(startGuestForm(customer), () => ({}));
  const { values, change } = form;
  // Decides which fields are asked for, and goes to both findFormFault and savedGuest so that
  // check, result and page agree. The pick-up point is needed exactly when there are points, which
  // is also when TransportPointInput draws itself.
  const needs = { document: needsDocuments(type, transport), transportPoint: customer.transportPoints.length > 0 };
  // Bounds of the date picker, worked out for this guest.
  const { earliest, latest } = birthWindow(customer);

  function save() {
    // The first step, because a fault has to end the save before anything reaches the store. The
    // form stays open with its values.
    const fault = findFormFault(values, needs);
    if (fault) return showDialog('Uyarı', fault);
    // The dispatch itself is instant. The pause behind it keeps the request running for 100 ms, so
    // that isBusy can show on the button, and close follows as the next step.
    send(() => {
      store.dispatch(setReservationCustomerInfo(savedGuest(index, values, needs)));
      return pause(SAVING_MS);
    }, close);
  }

  // The surname leads on to documentNo only where that field is drawn. A citizen sees 'T.C. Kimlik
  // No*', anyone else 'Pasaport No*', and a passport number is cut to 30 characters. The switch
  // goes through changeCitizen, which may return more than the flag to change in the form.
  return (
    <Screen
      header={<NavigationBar testID="add-customer-navigation-bar" title={customer.title} />}
      footer={<PillButton testID="add-customer-add-button" label="Ekle" loading={isBusy} onPress={save} />}
    >
      <GenderChoice testID="add-customer" selected={values.gender} onSelected={(gender) => change({ gender })} />
      <FormTextInput
        form={form}
        field="name"
        next="surname"
        testID="add-customer-name-input"
        placeholder="Adı*"
        autoCapitalize="words"
      />
      <FormTextInput
        form={form}
        field="surname"
        next={needs.document ? 'documentNo' : undefined}
        testID="add-customer-surname-input"
        placeholder="Soyadı*"
        autoCapitalize="words"
      />
      <DatePickerInput
        testID="add-customer-birthdate-picker"
        placeholder="Doğum Tarihi*"
        title="Doğum Tarihi"
        pickedDate={values.birthDate}
        onDateChange={(birthDate) => change({ birthDate })}
        minimumDate={earliest}
        maximumDate={latest}
      />
      {needs.document && (
        <>
          <IdentityInput
            form={form}
            field="documentNo"
            isCitizen={values.isCitizen}
            placeholder={`${values.isCitizen ? 'T.C. Kimlik No' : 'Pasaport No'}${shouldSkipValidation ? '' : '*'}`}
            cleanCitizen={typeable.eitherNo}
            cleanPassport={(text) => text.slice(0, 30)}
            testID="add-customer-identity-input"
          />
          <CitizenSwitch
            testID="add-customer-citizen-switch"
            isCitizen={values.isCitizen}
            onChange={(isCitizen) => change(changeCitizen(isCitizen))}
          />
        </>
      )}
      <TransportPointInput
        testID="add-customer-transport-point-picker"
        points={customer.transportPoints}
        selected={values.transportPoint}
        onSelected={(transportPoint) => change({ transportPoint })}
      />
    </Screen>
  );
}
