/** Behaviour of the flight platform for a card, by its first six digits. */
export interface FlightCard {
  /** Family of the card; Ziraat's has none. */
  groupId?: number;
  /** Charged without asking the bank. */
  isTrusted?: true;
  /**
   * "refused" without a reason, a yes that names no process; then those of a ticket: refused, lost or late on its way, or
   * a server that breaks down the first time.
   */
  fault?: 'refused' | 'no process' | 'no ticket' | 'lost answer' | 'late answer' | 'breakdown';
  /** Milliseconds until the card check answers. */
  checkedAfter?: number;
}

const kinds: Record<string, FlightCard> = {
  '411111': { groupId: 9 },
  // Its family has no bank of its own.
  '540061': { groupId: 8, isTrusted: true },
  '424242': { groupId: 6 },
  '400000': { groupId: 3, fault: 'refused' },
  '400001': { groupId: 3, fault: 'no process' },
  '400002': { groupId: 3, fault: 'late answer' },
  '400003': { groupId: 3, fault: 'no ticket' },
  '400004': { groupId: 3, fault: 'lost answer' },
  '400005': { groupId: 3, checkedAfter: 3000 },
  '400006': { groupId: 3, fault: 'breakdown' },
};

export const flightCard = (number: string): FlightCard => kinds[number.slice(0, 6)] ?? {};
