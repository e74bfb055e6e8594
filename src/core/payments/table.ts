/** State of a payment after an event, and the tasks to carry out now. */
export interface Step<Payment, Task> {
  payment: Payment;
  tasks?: Task[];
}

export type Named<Union extends { type: string }, Type> = Union extends { type: infer Own }
  ? Type extends Own
    ? Union
    : never
  : never;

/**
 * Steps by phase and event. An event that a phase doesn't name changes nothing: a second press, say, or a bank that
 * reports twice.
 */
export type PaymentTable<Payment extends { phase: string }, Event extends { type: string }, Task> = {
  [Phase in Payment['phase']]: {
    [Type in Event['type']]?: (payment: Payment, event: Named<Event, Type>) => Step<Payment, Task>;
  };
};

/** Turns a table into the pure function `next`. */
export const followTable =
  <Payment extends { phase: string }, Event extends { type: string }, Task>(
    table: PaymentTable<Payment, Event, Task>,
  ) =>
  (payment: Payment, event: Event): Step<Payment, Task> => {
    const row = table[payment.phase as Payment['phase']];
    return row[event.type as Event['type']]?.(payment, event as never) ?? { payment };
  };
