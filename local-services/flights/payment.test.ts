/*
 * Takes a flight payment through the same calls as a client: search, price, card page, bank,
 * ticket. `choose` leaves an emptied platform with one priced flight, `pay` returns what the
 * result page is told, and `ticket` turns that into a booking. The first six digits of the card
 * pick the platform's behaviour, and the list of payments then shows what stayed charged.
 */
import type { BankInstallment, TicketIssueResult } from '@/core/records/flight';
import { Breakdown, LostAnswer, Whole, type Call } from '../route';
import { answerBank } from '../site/bank';
import { listFlightPayments } from './payment';
import { flightPlatform } from './platform';

const routes = (call: string, { body = {}, query = '' }: { body?: Call['body']; query?: string }) =>
  flightPlatform.routes.find((route) => route.call === call)!.answer({ body, query: new URLSearchParams(query) });
const call = <Answer>(path: string, body: Call['body']) => routes(`POST ${path}`, { body }) as Answer;

/** Chooses a flight and requests its price. */
function choose() {
  // Payments outlive a test in the module's map, and the tests compare the whole list.
  flightPlatform.reset!();
  const { AuthId } = call<{ AuthId: string }>('/Auth/CreateSession', { AgencyId: 'a', Password: 'b' });
  const trip = { Departure: 'IST', Arrival: 'ADB', DepartureDate: '01.07.2030' };
  const found = call<{ SearchId: string; Result: { FlightId: string; FlightPrice: number }[] }>('/flight/Search', {
    ...{ AuthId, ...trip, RequestedPassengers: [{ PassengerType: 1, Count: 2 }] },
  });
  const [flight] = found.Result;
  const { ProcessId } = call<{ ProcessId: string }>('/flight/FareList', {
    ...{ AuthId, SearchId: found.SearchId, FlightIdList: [flight!.FlightId] },
  });
  return { AuthId, ProcessId, flight: flight! };
}

/** Opens the bank's page and follows it to its end. */
function pay(number: string, { AuthId, ProcessId, flight }: ReturnType<typeof choose>, answer = 'success') {
  const [bank] = call<{ BankId: string }[]>('/Payment/BankList', { AuthId });
  const plans = call<BankInstallment[]>('/Payment/BankInstallmentList', { AuthId, Price: flight.FlightPrice });
  // The two calls write a bank's id in different case. The first plan found is the single payment,
  // which adds no charge, so the tests can expect exactly the flight's price.
  const plan = plans.find((each) => each.BankId === bank!.BankId.toUpperCase())!;
  // Six digits are filled up to sixteen, as the card page wants 13 to 16.
  const card = { CardOwner: 'Ada', CardNumber: number.padEnd(16, '1'), Cvc: '123', Year: '31', Month: '03' };
  const query = { AuthId, DataProcessId: ProcessId, BankId: bank!.BankId, InstallmentId: plan.BankInstallmentId };
  const start = routes('GET /Payment/StartPayment', {
    query: String(new URLSearchParams({ ...query, ...card, ClientUrl: 'https://site.example/end' })),
  }) as Whole;
  // The bank's page is given as a path, the result page as a full address; the base serves the
  // first and is ignored for the second.
  const next = new URL(start.reply.headers!.Location!, 'https://site.example');
  // Trusted cards and those that fail at once skip the bank and already are at the result page.
  const end = next.pathname.startsWith('/bank')
    ? new URL(answerBank('POST', next, `md=${next.searchParams.get('md')}&answer=${answer}`).headers!.Location!)
    : next;
  return Object.fromEntries(end.searchParams);
}

const ticket = (chosen: ReturnType<typeof choose>, BankProcessId: string | undefined, ProcessId = chosen.ProcessId) =>
  call<Promise<TicketIssueResult>>('/flight/TicketIssue', { AuthId: chosen.AuthId, ProcessId, BankProcessId });

test.each(['411111', '540061'])('card %s: one charge is one ticket', async (number) => {
  const chosen = choose();
  const { BankProcessId, IsSuccess } = pay(number, chosen);
  expect(IsSuccess).toBe('True');
  const first = await ticket(chosen, BankProcessId);
  // The booking number is kept with the payment, so asking again returns the same one.
  expect(await ticket(chosen, BankProcessId)).toEqual(first);
  // A charge that has its ticket can't pay for another process, and the refusal doesn't give the
  // money back.
  expect(await ticket(chosen, BankProcessId, 'another')).toMatchObject({ IsSuccess: false });
  expect(listFlightPayments()).toEqual([
    {
      bookingId: chosen.ProcessId,
      product: 'flight',
      priceId: [chosen.flight.FlightId],
      charges: [chosen.flight.FlightPrice],
      number: first.Result![0]!.PnrNumber,
    },
  ]);
});

test.each([
  ['400000', 'success', { BankProcessId: '', IsSuccess: 'False' }],
  ['400001', 'success', { BankProcessId: '', IsSuccess: 'True' }],
  ['411111', 'fail', { BankProcessId: '', IsSuccess: 'False', Notes: 'Bankanız ödemeyi onaylamadı.' }],
])('card %s charges nothing when the bank says %s', (number, answer, result) => {
  expect(pay(number, choose(), answer)).toEqual(result);
  // The first two cards fail before a payment is stored. In the third case it is stored but has no
  // charges, and the list leaves it out.
  expect(listFlightPayments()).toEqual([]);
});

test('a refused ticket gives its charge back', async () => {
  const chosen = choose();
  expect(await ticket(chosen, pay('400003', chosen).BankProcessId)).toMatchObject({ IsSuccess: false });
  expect(await ticket(chosen, pay('411111', chosen).BankProcessId, 'another')).toMatchObject({ IsSuccess: false });
  // Both payments stay in the list: their charges were emptied, not removed, which tells a refund
  // from a payment that was never agreed.
  expect(listFlightPayments()).toMatchObject([
    { charges: [], number: '' },
    { charges: [], number: '' },
  ]);
});

test.each([
  ['400004', LostAnswer],
  ['400006', Breakdown],
])('card %s gets its ticket when it is asked for again', async (number, fault) => {
  const chosen = choose();
  const { BankProcessId } = pay(number, chosen);
  // With the lost answer the booking number exists before the error is thrown; with the breakdown
  // there is none yet, and the fault is cleared for the next try.
  await expect(ticket(chosen, BankProcessId)).rejects.toThrow(fault);
  expect(await ticket(chosen, BankProcessId)).toMatchObject({ IsSuccess: true });
  expect(listFlightPayments()).toMatchObject([{ charges: [chosen.flight.FlightPrice] }]);
});
