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

/** Validates all forms that have to be filled in before the payment. */
export function useFormValidation(card: Form<CardForm>, hasAgreed: boolean) {
  const passengers = useRef<Form<PassengerFormData>[]>([]);
  return {
    passengers,
    /** Returns the passengers if nothing is missing; otherwise marks the missing fields. */
    validateAll(): PassengerFormData[] | undefined {
      const checks = [...passengers.current.map(isFilledIn), isFilledIn(card), hasAgreed];
      return checks.every(Boolean) ? passengers.current.map(({ values }) => values) : undefined;
    },
  };
}
