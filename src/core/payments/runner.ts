import { useSyncExternalStore } from 'react';

import { isPageFree } from '@/core/services/messages';
import { store } from '@/core/store';
import { keepOverlay } from '@/core/store/keep-overlay';
import { hideLoader, selectLoader, setScreen } from '@/core/store/loader';

import type { Named, Step } from './table';
import { isMessageDue } from './unheard';

interface Rules<Payment extends { phase: string }, Event extends { type: string }, Task extends { type: string }> {
  next: (payment: Payment, event: Event) => Step<Payment, Task>;
  /** Carries out each task. Results are reported as events, now or later. */
  handlers: { [Type in Task['type']]: (task: Named<Task, Type>, report: (event: Event) => void) => void };
  /** Phases in which an answer is awaited: an overlay lies over the app, even if somebody else hides it. */
  waits: Payment['phase'][];
  onChange?: (payment: Payment, before: Payment) => void;
}

/**
 * Runs payments whose rules are a pure function. A product that is paid for brings three things: a table of its phases,
 * made into `next` by `followTable()`; its `handlers`, which send what they pay with by `requestPayment()`, so that a lost
 * answer is asked for again; and a button that calls `press()`. The bank's page is the phase "at the bank".
 */
export function createPaymentRunner<
  Payment extends { phase: string },
  Event extends { type: string },
  Task extends { type: string },
>({ next, handlers, waits, onChange }: Rules<Payment, Event, Task>, first: Payment) {
  const listeners = new Set<() => void>();
  let current = run(first);
  let stopCovering: (() => void) | undefined;

  const isWaiting = () => waits.includes(current.payment.phase);

  function coverWhileWaiting() {
    if (isWaiting() === !!stopCovering) return;
    stopCovering?.();
    stopCovering = undefined;
    store.dispatch(setScreen(isWaiting()));
    if (isWaiting()) stopCovering = keepOverlay();
  }

  function run(payment: Payment) {
    const own = {
      payment,
      report(event: Event) {
        // A payment that was replaced still hears the answer that it waits for, and nothing else.
        if (own !== current && !waits.includes(own.payment.phase)) return;
        const before = own.payment;
        const step = next(before, event);
        own.payment = step.payment;
        const wasCovered = !!stopCovering;
        coverWhileWaiting();
        if (own === current) onChange?.(step.payment, before);
        for (const task of step.tasks ?? []) handlers[task.type as Task['type']](task as never, own.report);
        // A task that shows a message has hidden the overlay already.
        if (wasCovered && !isWaiting() && selectLoader(store.getState())) store.dispatch(hideLoader());
        listeners.forEach((notify) => notify());
      },
    };
    return own;
  }

  const read = () => current.payment;
  const isUnderWay = () => isWaiting() || read().phase === 'at the bank';

  return {
    read,
    /** Whether money may be on its way: nothing may be changed, and nobody may leave. */
    isUnderWay,

    /** Puts another payment in the place of the current one, whose answers are still heard by its own table. */
    begin(payment: Payment) {
      current = run(payment);
      coverWhileWaiting();
    },

    /** Handles a press, which counts only while no overlay or message lies over the page, or is about to. */
    press(event: Event) {
      if (isPageFree() && !isMessageDue()) current.report(event);
    },

    usePayment: () =>
      useSyncExternalStore((notify) => {
        listeners.add(notify);
        return () => void listeners.delete(notify);
      }, read),
  };
}
