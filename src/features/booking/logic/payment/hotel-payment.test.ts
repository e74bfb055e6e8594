import { next, pausesHold, type HotelPayment, type PaymentEvent, type PaymentTask, type Press } from './hotel-payment';

const begun: HotelPayment = { phase: 'idle', bookingId: 'B1', roomId: '7' };
const approval = { bookingId: 'B1', postResponseWithJson: '{}' };
const failure = new Error('x');

const press = (change: Partial<Press> = {}): PaymentEvent => ({
  type: 'pressed',
  press: { isNewsletterMember: false, hasQuestion: false, ...change },
});
const pressed = press();
const request = { bookingId: 'B1', optionCode: 'creditcard', actionCode: 'total', isNewsletterMember: false } as const;
const collected: PaymentEvent = { type: 'collected', request, isPriceKnown: true };
const inQuestion: PaymentEvent = { ...collected, isPriceKnown: false };
const priced: PaymentEvent = { type: 'priced', request };
const bankAsked: PaymentEvent = { type: 'bankAsked', address: 'https://bank.example' };
const bankAgreed: PaymentEvent = { type: 'bankAgreed', result: '{}' };
const bankLeft: PaymentEvent = { type: 'bankLeft' };
const booked: PaymentEvent = { type: 'booked', reservation: { number: 'R1' }, isOpen: true };
const refused: PaymentEvent = { type: 'refused', failure };
const lost: PaymentEvent = { type: 'lost', failure };
const earlier = (isUnheard: boolean): PaymentEvent => ({ type: 'earlierHeard', isUnheard });
const question = press({ hasQuestion: true });

const toBank = [pressed, collected, bankAsked];
const toApproval = [...toBank, bankAgreed];

/** Where a sequence of events leads, what its last event calls for, and whether the hold is paused by then. */
function follow(events: PaymentEvent[]) {
  let payment = begun;
  let tasks: PaymentTask[] = [];
  for (const event of events) ({ payment, tasks = [] } = next(payment, event));
  return { payment, done: [payment.phase, tasks.map(({ type }) => type).join(), pausesHold(payment)] };
}

test.each<[string, PaymentEvent[], HotelPayment['phase'], string, boolean]>([
  ['a press collects card and plan', [pressed], 'collecting', 'collect', false],
  ['something is missing', [press({ missing: 'Yöntem' })], 'idle', 'showError', false],
  ['the form refuses', [pressed, { type: 'formRefused' }], 'idle', '', false],
  ['then it is sent', [pressed, collected], 'sending', 'send', true],
  ['the price comes first when it is in question', [pressed, inQuestion], 'pricing', 'askPrice', true],
  ['the same one', [pressed, inQuestion, priced], 'sending', 'send', true],
  ['another one is told', [pressed, inQuestion, { ...priced, newPrice: '5 TL' }], 'idle', 'showError', false],
  ['without a price nothing is paid', [pressed, inQuestion, refused], 'idle', 'showError', false],
  ['a second press', [pressed, collected, pressed], 'sending', '', true],
  ['the bank wants to ask', toBank, 'at the bank', 'visitBank', true],
  ['its page is closed', [...toBank, bankLeft], 'idle', '', false],
  ['it says no', [...toBank, refused], 'idle', 'showError', false],
  ['it agrees', toApproval, 'sending', 'send', true],
  ['it agrees twice', [...toApproval, bankAgreed], 'sending', '', true],
  ['booked', [...toApproval, booked], 'done', 'confirm', true],
  ['booked behind another one', [...toApproval, { ...booked, isOpen: false }], 'done', 'reportBooked', true],
  ['a press afterwards', [...toApproval, booked, pressed], 'done', '', true],
  ['the bank asks once more', [...toApproval, bankAsked, bankLeft], 'idle', '', false],
  ['the agency says no', [...toApproval, refused], 'idle', 'showError', false],

  ['the answer after the bank is lost', [...toApproval, lost], 'idle', 'showError', true],
  [
    'then its result goes out again, whatever is missing',
    [...toApproval, lost, press({ missing: 'x' })],
    'sending',
    'send',
    true,
  ],
  ['a no leaves it in question', [...toApproval, lost, pressed, lost, pressed, refused], 'idle', 'showError', true],
  ['but then the card is sent anew', [...toApproval, lost, pressed, refused, pressed], 'collecting', 'collect', true],

  ['a card is charged without a word', [pressed, collected, lost], 'idle', 'showError', true],
  ['then the card is sent anew', [pressed, collected, lost, pressed], 'collecting', 'collect', true],
  [
    'a no says nothing of the first one',
    [pressed, collected, lost, pressed, collected, refused],
    'idle',
    'showError',
    true,
  ],
  ['nor does a bank page that is closed', [pressed, collected, lost, ...toBank, bankLeft], 'idle', '', true],

  ['an earlier payment comes first', [question], 'asking', 'askForEarlier', true],
  ['there is a word on it', [question, earlier(false)], 'idle', '', false],
  ['nobody knows', [question, earlier(true)], 'idle', 'showError', false],
  ['whoever knows that may pay', [question, earlier(true), question], 'collecting', 'collect', false],
])('%s', (_, events, phase, tasks, isPaused) => {
  expect(follow(events).done).toEqual([phase, tasks, isPaused]);
});

test('what the bank has agreed to is all that is sent again', () => {
  expect(next(follow([...toApproval, lost]).payment, pressed).tasks).toEqual([{ type: 'send', request: approval }]);
});

test('no order of events pays a second time for what the bank has agreed to', () => {
  const events = [pressed, collected, bankAsked, bankAgreed, bankLeft, question, earlier(false)];
  function tryAll(payment: HotelPayment, rest: number) {
    for (const event of events) {
      const step = next(payment, event);
      for (const task of step.tasks ?? []) expect(task.type).not.toBe('collect');
      // Another question of the bank is about the same payment.
      if (rest && event !== bankAsked) tryAll(step.payment, rest - 1);
    }
  }
  tryAll(follow([...toApproval, lost]).payment, 4);
});
