import { randomUUID } from 'node:crypto';

import type { Bank, BankInstallment, TicketIssueResult } from '@/core/records/flight';
import { html, json } from '../reply';
import { toCents } from '../reservation/money';
import { Breakdown, LostAnswer, Whole, type Area, type Call, type Route } from '../route';
import { escape, layOut } from '../site/layout';
import { wait } from '../wait';
import { flightCard, type FlightCard } from './data/cards';

const LATE_MS = 70_000;

/** Flights whose price was given out. */
interface Process {
  flightIds: unknown[];
  total: number;
}

/** Payment of one process by one card. */
interface Payment {
  processId: string;
  amount: number;
  resultPage: string;
  fault?: FlightCard['fault'];
  /** Charges once the bank has agreed; empty again when no ticket was issued. */
  charges?: number[];
  pnr?: string;
}

const processes = new Map<string, Process>();
/** Payments by their `BankProcessId`. */
const payments = new Map<string, Payment>();

export function addProcess(process: Process): string {
  const id = randomUUID();
  processes.set(id, process);
  return id;
}

/** The platform isn't consistent in how it writes a bank's id. */
const banks: Bank[] = [
  { BankId: 'b1d3c0de-0000-4000-8000-00000000000a', CardFamily: 'World' },
  { BankId: 'b1d3c0de-0000-4000-8000-00000000000b', CardFamily: 'Bonus' },
  { BankId: 'b1d3c0de-0000-4000-8000-00000000000c', CardFamily: 'Axess' },
  { BankId: 'b1d3c0de-0000-4000-8000-00000000000d', CardFamily: 'Paraf' },
  { BankId: 'b1d3c0de-0000-4000-8000-00000000000e', CardFamily: 'Ziraat' },
];

/** Charge for each plan, in per cent. That of a single payment isn't added. */
const maturityRates = { 1: 1.5, 3: 4, 6: 9 };

function plansFor(price: number): BankInstallment[] {
  return banks.flatMap(({ BankId }) =>
    Object.entries(maturityRates).map(([count, rate]) => {
      const MaturityPrice = toCents((price * rate) / 100);
      return {
        BankInstallmentId: `${count}${BankId!.slice(1)}`,
        BankId: BankId!.toUpperCase(),
        InstallmentCount: Number(count),
        MaturityPrice,
        MaturityPriceAddedTotalPrice: toCents(price + MaturityPrice),
      };
    }),
  );
}

/** Amount of a plan. A single payment has no charge for the time until it is paid. */
function amountOf(total: number, planId: string | null): number | undefined {
  if (planId === '00000000-0000-0000-0000-000000000000') return total;
  const plan = plansFor(total).find(({ BankInstallmentId }) => BankInstallmentId === planId);
  return plan && (plan.InstallmentCount === 1 ? total : plan.MaturityPriceAddedTotalPrice);
}

function resultAddress({ resultPage }: Payment, isSuccess: boolean, bankProcessId: string, notes?: string): string {
  const query = [`BankProcessId=${bankProcessId}`, `IsSuccess=${isSuccess ? 'True' : 'False'}`];
  if (notes !== undefined) query.push(`Notes=${encodeURIComponent(notes)}`);
  return `${resultPage}?${query.join('&')}`;
}

/** Address to which the bank's page leads after its answer; undefined when the payment isn't one for flights. */
export function answerFlightPayment(bankProcessId: string, hasAgreed: boolean): string | undefined {
  const payment = payments.get(bankProcessId);
  if (!payment) return undefined;
  if (!hasAgreed) return resultAddress(payment, false, '', 'Bankanız ödemeyi onaylamadı.');
  payment.charges ??= [payment.amount];
  return resultAddress(payment, true, bankProcessId, '');
}

const redirect = (Location: string) => new Whole({ status: 303, headers: { Location } });

const showFault = (text: string) => new Whole(html(400, layOut('3-D Secure', `<p>${escape(text)}</p>`, true)));

/** Page that charges a card. Its address holds all that it needs. */
function startPayment(query: URLSearchParams): Whole {
  const process = processes.get(query.get('DataProcessId') ?? '');
  const amount = process && amountOf(process.total, query.get('InstallmentId'));
  if (amount === undefined) return showFault('Ödenecek uçuş bulunamadı.');
  const isBankKnown = banks.some(({ BankId }) => BankId === query.get('BankId'));
  const isWhole =
    isBankKnown &&
    !!query.get('CardOwner') &&
    /^\d{13,16}$/.test(query.get('CardNumber') ?? '') &&
    /^\d{3,4}$/.test(query.get('Cvc') ?? '') &&
    /^\d\d$/.test(query.get('Year') ?? '') &&
    /^(0[1-9]|1[0-2])$/.test(query.get('Month') ?? '');
  if (!isWhole) return showFault('Kart bilgileri eksik.');

  const { fault, isTrusted } = flightCard(query.get('CardNumber')!);
  const payment: Payment = {
    processId: query.get('DataProcessId')!,
    amount,
    resultPage: query.get('ClientUrl') ?? '',
    fault,
  };
  if (fault === 'refused') return redirect(resultAddress(payment, false, ''));
  if (fault === 'no process') return redirect(resultAddress(payment, true, ''));
  const id = randomUUID();
  payments.set(id, payment);
  return redirect(isTrusted ? answerFlightPayment(id, true)! : `/bank/3d-secure?md=${id}`);
}

/** Issues one ticket for a charge, however often it is requested. */
async function issueTicket({ BankProcessId, ProcessId }: Call['body']): Promise<TicketIssueResult> {
  const payment = payments.get(String(BankProcessId));
  if (!payment?.charges?.length) return { IsSuccess: false, ErrorMessage: 'Ödeme onayı bulunamadı.' };
  const { fault } = payment;
  const isFirst = !payment.pnr;
  if (fault === 'no ticket' || payment.processId !== ProcessId) {
    if (!isFirst) return { IsSuccess: false, ErrorMessage: 'Bu ödemenin bileti düzenlenmiş.' };
    payment.charges = [];
    return { IsSuccess: false, ErrorMessage: 'Biletiniz düzenlenemedi. Ödemeniz kartınıza iade edildi.' };
  }
  if (isFirst && fault === 'breakdown') {
    payment.fault = undefined;
    throw new Breakdown('Bilet servisi yanıt vermiyor.');
  }
  payment.pnr ??= randomUUID().slice(0, 6).toUpperCase();
  if (isFirst && fault === 'lost answer') throw new LostAnswer();
  if (isFirst && fault === 'late answer') await wait(LATE_MS);
  return { IsSuccess: true, Result: [{ PnrNumber: payment.pnr }] };
}

/** `check` hands out the body of a call that has a session. */
export const paymentRoutes = (check: (call: Call) => Call['body']): Route[] => [
  {
    call: 'POST /Payment/BankList',
    answer(call) {
      check(call);
      return banks;
    },
  },
  { call: 'POST /Payment/BankInstallmentList', answer: (call) => plansFor(Number(check(call).Price)) },
  {
    call: 'GET /Payment/StartPayment',
    answer({ query }) {
      check({ query, body: { AuthId: query.get('AuthId') } });
      return startPayment(query);
    },
  },
  { call: 'POST /flight/TicketIssue', answer: (call) => issueTicket(check(call)) },
];

export function forgetPayments() {
  processes.clear();
  payments.clear();
}

/** Flight payments in the form of hotel bookings: charges and booking number. */
export const listFlightPayments = () =>
  [...payments.values()]
    .filter(({ charges }) => charges)
    .map(({ processId, charges, pnr = '' }) => ({
      bookingId: processId,
      product: 'flight',
      priceId: processes.get(processId)!.flightIds,
      charges,
      number: pnr,
    }));

/** Returns the family of a card. It belongs to the mobile API, but its answer has no envelope. */
export const cardCheck: Area = {
  routes: [
    {
      call: 'POST /payment/check-bin',
      async answer({ body }) {
        const { groupId, checkedAfter = 0 } = flightCard(String(body.CardBinNum));
        await wait(checkedAfter);
        return new Whole(json(200, { GroupId: groupId }));
      },
    },
  ],
};
