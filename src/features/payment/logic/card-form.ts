import { digitsOf } from '@/core/helpers/phone';
import type { PickerItem } from '@/core/records/picker-item';
import type { ReservationBankCard } from '@/core/records/reservation';

/** What the traveller types. It lives in the form alone. */
export interface CardForm {
  cardHolder: string;
  /** Digits in groups of four. */
  cardNumber: string;
  expireMonth: PickerItem;
  expireYear: PickerItem;
  cvv: string;
}

export const emptyCard: CardForm = {
  cardHolder: '',
  cardNumber: '',
  expireMonth: { label: '', value: '' },
  expireYear: { label: '', value: '' },
  cvv: '',
};

const DIGITS = 16;

/** What each field keeps of a text that is typed or pasted. */
export const filters = {
  cardHolder: (text: string) => text.replace(/[^a-zA-ZğüşıöçĞÜŞİÖÇ\s]/g, ''),
  cardNumber: (text: string) =>
    digitsOf(text)
      .slice(0, DIGITS)
      .replace(/\d{4}(?=\d)/g, '$& '),
  cvv: (text: string) => digitsOf(text).slice(0, 3),
};

/**
 * Where the caret belongs after an edit in the middle of the number, whose spaces move: before the digits that it was
 * before. None at the end, where it is by itself.
 */
export function placeCaret(before: string, typed: string, after: string): number | undefined {
  let same = 0;
  while (same < Math.min(before.length, typed.length) && before.at(-1 - same) === typed.at(-1 - same)) same++;
  let digitsBehind = digitsOf(typed.slice(typed.length - same)).length;
  if (!digitsBehind) return undefined;
  let place = after.length;
  while (digitsBehind > 0 && place > 0) if (after[--place] !== ' ') digitsBehind--;
  return place;
}

/** Every field that isn't filled in rightly. One message tells of them all, so each is only marked. */
export function findCardErrors({ cardHolder, cardNumber, expireMonth, expireYear, cvv }: CardForm) {
  const checks: Record<keyof CardForm, boolean> = {
    cardHolder: cardHolder.length >= 3,
    cardNumber: digitsOf(cardNumber).length === DIGITS,
    expireMonth: !!expireMonth.value,
    expireYear: !!expireYear.value,
    cvv: cvv.length === 3,
  };
  const errors: Partial<Record<keyof CardForm, string>> = {};
  for (const field in checks) if (!checks[field as keyof CardForm]) errors[field as keyof CardForm] = '';
  return errors;
}

export const toBankCard = ({
  cardHolder,
  cardNumber,
  expireMonth,
  expireYear,
  cvv,
}: CardForm): ReservationBankCard => ({
  cardHolder,
  cardNumber: digitsOf(cardNumber),
  expireMonth: String(expireMonth.value),
  expireYear: String(expireYear.value),
  cvv,
});
