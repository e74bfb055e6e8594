import { useRef } from 'react';

import type { CardForm } from '@/components/card/card-form';
import type { Form } from '@/components/fields/use-form';

import type { PassengerFormData } from '../../logic/payment/passenger-form';

function isFilledIn<Values extends object>(form: Form<Values>) {
  let isRight = false;
  form.check(
    () => (isRight = true),
    () => {},
  );
  return isRight;
}

/** Everything that has to be filled in before the payment, in forms of their own. */
export function useFormValidation(card: Form<CardForm>, hasAgreed: boolean) {
  const passengers = useRef<Form<PassengerFormData>[]>([]);
  return {
    passengers,
    /** The passengers, if nothing is missing. All that is gets marked. */
    validateAll(): PassengerFormData[] | undefined {
      const checks = [...passengers.current.map(isFilledIn), isFilledIn(card), hasAgreed];
      return checks.every(Boolean) ? passengers.current.map(({ values }) => values) : undefined;
    },
  };
}
