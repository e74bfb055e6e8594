import { useImperativeHandle, useState, type Ref, type RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/card';
import { useForm, type Form } from '@/components/fields/use-form';
import { Text } from '@/components/text';
import type { PassengerType } from '@/core/helpers/flight-enums';
import type { PassengerCounts } from '@/core/records/flight';

import {
  listPassengers,
  startPassenger,
  validatePassengerData,
  type PassengerFormData,
} from '../../logic/payment/passenger-form';
import { PassengerForm } from '../../parts/payment/passenger-form';

interface PassengerFormListProps {
  counts: PassengerCounts;
  /** Receives the form of each passenger. */
  forms: RefObject<Form<PassengerFormData>[]>;
}

export function PassengerFormList({ counts, forms }: PassengerFormListProps) {
  const [passengers] = useState(() => listPassengers(counts));
  return (
    <Card style={styles.list}>
      <Text role="heading" look="title">
        Yolcu Bilgileri
      </Text>
      {passengers.map(({ type, title }, position) => (
        <Passenger
          key={position}
          ref={(form) => {
            if (form) forms.current[position] = form;
          }}
          type={type}
          title={title}
          testID={`flight-passenger-form-${position}`}
        />
      ))}
    </Card>
  );
}

interface PassengerProps {
  ref: Ref<Form<PassengerFormData>>;
  type: PassengerType;
  title: string;
  testID: string;
}

/** Holds its own form, so that typing doesn't redraw the others. */
function Passenger({ ref, type, ...rest }: PassengerProps) {
  const form = useForm(startPassenger(type), validatePassengerData, { errorsShow: 'asChecked' });
  useImperativeHandle(ref, () => form);
  return <PassengerForm {...rest} form={form} />;
}

const styles = StyleSheet.create({ list: { gap: 16 } });
