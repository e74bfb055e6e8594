/** Behaviour of a bank for a card, by its first six digits. */
export interface CardKind {
  bankId: number;
  installments: number[];
  /** Booked without the bank's page. */
  isTrusted?: true;
  /** "refused", no booking in a successful answer, an answer after 70 s, or none after the booking is made. */
  fault?: 'refused' | 'no booking' | 'late answer' | 'lost answer';
  /** Milliseconds until the plans are answered. */
  plansAfter?: number;
}

const usual: CardKind = { bankId: 4, installments: [1, 2, 3] };

/** Plans offered before a card is typed. */
const anyCard: CardKind = { bankId: 1, installments: [1, 2, 9] };

const kinds: Record<string, CardKind> = {
  '': anyCard,
  '411111': { bankId: 1, installments: [1, 3, 6] },
  '540061': { bankId: 3, installments: [1], isTrusted: true },
  '424242': { bankId: 2, installments: [1, 3, 6] },
  '400000': { ...usual, fault: 'refused' },
  '400001': { ...usual, fault: 'no booking' },
  '400002': { ...usual, isTrusted: true, fault: 'late answer' },
  '400004': { ...usual, fault: 'lost answer' },
  '400005': { ...usual, plansAfter: 3000 },
};

export const cardKind = (number: string): CardKind => kinds[number.slice(0, 6)] ?? usual;
