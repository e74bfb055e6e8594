/*
 * Runs the payment's table of phases through sequences of events, with no bank, server or screen
 * involved. The events are built once at the top, and the paths atBank and paid are openings that
 * longer paths extend. A helper feeds a path to next, starting from an idle payment, and hands
 * back the final payment with the tasks of the last step. Most cases compare the phase and task
 * types, while the final test tries out sequences by itself.
 */
import type { TicketOrder } from '@/core/records/flight';

import {
  next,
  stillUnheard,
  type FlightPayment,
  type FlightPaymentEvent,
  type FlightPaymentPhase,
  type FlightPaymentTask,
  type Press,
} from './flight-payment';
import { findNotice } from './unheard-notice';

const order: TicketOrder = {
  trip: 'MR1 tomorrow',
  fares: [{ TotalPrice: 100 }],
  payment: { cardHolder: 'Ada', cardNumber: '**** 1234', instalmentCount: 1 },
  request: {
    ...{ AuthId: 'session', SearchId: 'search', ProcessId: 'process', IsCIP: false },
    ...{ Passengers: [], FlightIdList: ['1'], BankProcessId: '' },
  },
};
const prepared = { order, address: 'https://bank.example', price: 100 };
/**
 * Unless a part is overridden, the press is filled in, has no earlier payment to ask about and
 * shows the price that prepare will bring.
 */
const pressing = (part: Partial<Press> = {}): FlightPaymentEvent => ({
  type: 'pressed',
  press: {
    ...{ isFilledIn: true, hasQuestion: false, price: 100, showMissing: () => {}, prepare: async () => prepared },
    ...part,
  },
});
const press = pressing();
/**
 * From idle this press first asks about the earlier payment. Only after that was in vain does the
 * same press start to pay.
 */
const question = pressing({ hasQuestion: true });
/**
 * The price seen stays at 100, so priced(120) stands for a fare that has changed since and is
 * turned down before the bank's page opens.
 */
const priced = (price: number): FlightPaymentEvent => ({
  type: 'prepared',
  prepared: { ...prepared, price },
  seenPrice: 100,
  isInFront: true,
});
const agreed: FlightPaymentEvent = { type: 'bankAgreed', bankProcessId: 'paid' };
const left: FlightPaymentEvent = { type: 'bankLeft' };
const refused: FlightPaymentEvent = { type: 'refused', failure: new Error('no') };
const lost: FlightPaymentEvent = { type: 'lost' };
const issued = (isOpen: boolean): FlightPaymentEvent => ({ type: 'issued', tickets: [], isOpen });
const heard = (isUnheard: boolean): FlightPaymentEvent => ({ type: 'earlierHeard', isUnheard });

const atBank = [press, priced(100)];
const paid = [...atBank, agreed];

function follow(events: FlightPaymentEvent[]) {
  let payment: FlightPayment = { phase: 'idle', trip: order.trip };
  let tasks: FlightPaymentTask[] = [];
  // The default empties the list when a step has no tasks. Otherwise a second press at the bank
  // would still show visitBank from the step before.
  for (const event of events) ({ payment, tasks = [] } = next(payment, event));
  return { payment, tasks };
}

// A row holds its name, the events, the phase after the last one and the task types of that last
// step, joined by commas. An empty text means that the last event started nothing.
test.each<[string, FlightPaymentEvent[], FlightPaymentPhase, string]>([
  ['something is missing', [pressing({ isFilledIn: false })], 'idle', 'showMissing'],
  ['session, price and bank come first', [press], 'preparing', 'prepare'],
  ['they can’t be had', [press, refused], 'idle', 'showError'],
  ['another price than the one that was seen', [press, priced(120)], 'idle', 'showError'],
  ['no price was seen', [press, { ...priced(100), seenPrice: undefined } as FlightPaymentEvent], 'idle', 'showError'],
  ['a link has led elsewhere', [press, { ...priced(100), isInFront: false } as FlightPaymentEvent], 'idle', ''],
  ['the bank asks', atBank, 'at the bank', 'visitBank'],
  ['a second press', [...atBank, press], 'at the bank', ''],
  ['its page is closed', [...atBank, left], 'idle', ''],
  ['it says no', [...atBank, refused], 'idle', 'showError'],
  ['it agrees', paid, 'issuing', 'issue'],
  ['it agrees twice', [...paid, agreed], 'issuing', ''],
  ['the ticket is there', [...paid, issued(true)], 'done', 'confirm'],
  ['the traveller has gone on to other flights', [...paid, issued(false)], 'done', 'reportBooked'],
  ['the ticket is refused', [...paid, refused], 'idle', 'showError'],
  ['then the next press pays anew', [...paid, refused, press], 'preparing', 'prepare'],

  ['nobody hears of the ticket', [...paid, lost], 'unheard', 'showError'],
  ['then it is asked for, whatever is missing', [...paid, lost, pressing({ isFilledIn: false })], 'issuing', 'issue'],
  ['as often as it takes', [...paid, lost, press, lost, press, lost, question], 'issuing', 'issue'],

  ['an earlier payment is asked for first', [question], 'asking', 'askForEarlier'],
  ['there is a word on it', [question, heard(false)], 'idle', ''],
  ['nobody knows', [question, heard(true)], 'idle', 'showError'],
  ['whoever knows that may pay', [question, heard(true), question], 'preparing', 'prepare'],
])('%s', (_, events, phase, tasks) => {
  const { payment, tasks: done } = follow(events);
  expect([payment.phase, done.map(({ type }) => type).join()]).toEqual([phase, tasks]);
});

// The id from bankAgreed goes into BankProcessId, which was empty in the order. After a lost
// answer the press must send an equal order with that id, since a different one would no longer
// ask for the ticket already paid for.
test('the same ticket is asked for each time, and no card is kept', () => {
  const asked = { ...order, request: { ...order.request, BankProcessId: 'paid' } };
  expect(follow(paid).tasks).toEqual([{ type: 'issue', order: asked }]);
  expect(follow([...paid, lost, press]).tasks).toEqual([{ type: 'issue', order: asked }]);
  // The address holds the card. It may pass through the visitBank task but must not remain in the
  // payment, which outlives that step.
  expect(JSON.stringify(follow(atBank).payment)).not.toContain(prepared.address);
});

test('the notice tells what isn’t known, but not of the payment that is under way', () => {
  const notice = (events: FlightPaymentEvent[], unheard?: 'question' | 'unknown') =>
    findNotice(follow(events).payment, unheard) ?? '';
  expect(notice([...atBank, left], 'unknown')).toContain('ödeme alınmış olabilir');
  expect(notice([question, heard(true)], 'question')).toBe(stillUnheard);
  // A lost answer brings its own notice only together with the second argument. Without it the
  // phase alone gives none.
  expect([notice([...paid, lost], 'question'), notice([...paid, lost])]).toEqual([
    expect.stringContaining('biletinizin yanıtı'),
    '',
  ]);
  expect([notice(atBank, 'unknown'), notice(paid, 'question'), notice([press, refused])]).toEqual(['', '', '']);
});

test('no order of events pays a second time while nobody has heard of the ticket', () => {
  // Events that settle the ticket, issued and refused, are left out on purpose: after a refusal
  // the next press may rightly prepare a new payment.
  const events = [press, question, priced(100), agreed, left, lost, heard(false), heard(true)];
  function tryAll(payment: FlightPayment, rest: number) {
    for (const event of events) {
      const step = next(payment, event);
      // A prepare or visitBank here would mean a second charge, so only asking again for the
      // ticket and showing an error are accepted.
      for (const { type } of step.tasks ?? []) expect(['issue', 'showError']).toContain(type);
      if (rest) tryAll(step.payment, rest - 1);
    }
  }
  // With rest at 4 the sequences are five events long. Eight events give 8 + 64 + 512 + 4096 +
  // 32768 = 37448 steps, and one more level would multiply that by about eight.
  tryAll(follow([...paid, lost]).payment, 4);
});
