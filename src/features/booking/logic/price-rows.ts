import { getCurrencySymbol } from '@/core/helpers/labels';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { ReservationPriceSummary } from '@/core/records/reservation';

type Amount = number | undefined;

/** A record without a total tells no price. */
export const isPrice = (record?: ReservationPriceSummary): record is ReservationPriceSummary =>
  typeof record?.totalAmount === 'number';

/** An amount of a price record as text, with the same in lira if its currency is another one. */
export function writeAmount(summary: ReservationPriceSummary, amount: Amount, localAmount?: Amount) {
  const { currencyCode, localCurrencyCode } = summary;
  const isForeign = getCurrencySymbol(currencyCode) !== getCurrencySymbol(localCurrencyCode);
  return {
    amount: formatPriceWithDecimal(amount, currencyCode),
    localAmount:
      isForeign && localAmount !== undefined
        ? `(${formatPriceWithDecimal(localAmount, localCurrencyCode)})`
        : undefined,
  };
}

/** The amount due now, shown beside the title while the rows are hidden. */
export function writeDue(summary: ReservationPriceSummary) {
  const { totalAmount, localTotalAmount, partialPaymentInfo: part } = summary;
  return part?.amount
    ? writeAmount(summary, part.amount, part.localAmount)
    : writeAmount(summary, totalAmount, localTotalAmount);
}

export const dueInLira = ({ localTotalAmount, partialPaymentInfo: part }: ReservationPriceSummary) =>
  part?.amount ? part.localAmount : localTotalAmount;

const write = ({ amount, localAmount }: ReturnType<typeof writeAmount>) =>
  [amount, localAmount].filter(Boolean).join(' ');

/** Message after a press beside an outdated price. */
export const newPriceText = (summary: ReservationPriceSummary) =>
  `Rezervasyonunuzun güncel tutarı ${write(writeDue(summary))}. Devam etmek için lütfen tekrar basın.`;

interface RowText {
  id: string;
  label: string;
  /** A smaller second line. */
  note?: string;
  /** Colour of the amount. */
  tone?: 'total' | 'charge' | 'later';
}

export type PriceRow = RowText & ReturnType<typeof writeAmount>;

interface PriceView {
  isTour: boolean;
  /** The payment step also lists the amount to be charged. */
  isPaymentStep: boolean;
}

/** The rows above and below the discounts. Every figure is the server's. */
export function listPrices(summary: ReservationPriceSummary, { isTour, isPaymentStep }: PriceView) {
  const { transportInfo: transport, partialPaymentInfo: part, transactionAmount } = summary;
  const write = (rows: (false | (RowText & { of: Amount[] }))[]): PriceRow[] =>
    rows.flatMap((row) => {
      if (!row) return [];
      const { of, ...texts } = row;
      return { ...texts, ...writeAmount(summary, of[0], of[1]) };
    });

  const services = summary.totalAdditionalServices;
  return {
    before: write([
      !isTour && { id: 'accommodation', label: 'Konaklama', of: [summary.accommodationAmount] },
      isTour && { id: 'tour', label: 'Tur Fiyatı', of: [summary.tourAmount, summary.localTourAmount] },
      !!transport &&
        transport.personCount > 0 && {
          id: 'transport',
          label: 'Ulaşım',
          note: `${transport.personCount} Kişi${transport.type ? ` için ${transport.type}` : ''}`,
          of: [transport.price, transport.localPrice],
        },
      summary.insurancePrice > 0 && {
        id: 'insurance',
        label: 'İptal Güvence Paketi',
        of: [summary.insurancePrice, summary.localInsurancePrice],
      },
    ]),
    after: write([
      services > 0 && {
        id: 'total-additional-services',
        label: 'Toplam Ek Hizmetler',
        of: [services, summary.localTotalAdditionalServices],
      },
      { id: 'total', label: 'TOPLAM FİYAT', tone: 'total', of: [summary.totalAmount, summary.localTotalAmount] },
      isPaymentStep &&
        !part &&
        transactionAmount !== undefined && {
          id: 'charge',
          label: 'ÇEKİLECEK TUTAR',
          tone: 'charge',
          of: [transactionAmount, summary.localTransactionAmount],
        },
      !!part && {
        id: 'remaining',
        label: 'KALAN ÖDEME TUTARI',
        tone: 'later',
        of: [part.remainingAmount, part.localRemainingAmount],
      },
      !!part && { id: 'part', label: 'ÇEKİLECEK TUTAR', tone: 'charge', of: [part.amount, part.localAmount] },
    ]),
  };
}
