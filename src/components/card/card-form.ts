import { digitsOf } from '@/core/helpers/phone';
import type { PickerItem } from '@/core/records/picker-item';

/** Card data as typed. Kept in the form's state alone, never in the store. */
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
export const cardFilters = {
  cardHolder: (text: string) => text.replace(/[^a-zA-ZğüşıöçĞÜŞİÖÇ\s]/g, ''),
  cardNumber: (text: string) =>
    digitsOf(text)
      .slice(0, DIGITS)
      .replace(/\d{4}(?=\d)/g, '$& '),
  cvv: (text: string, length: number) => digitsOf(text).slice(0, length),
};

/** Whether one character was inserted or deleted before the end. */
function isMended(before: string, typed: string) {
  if (typed.startsWith(before) || before.startsWith(typed)) return false;
  const shorter = Math.min(before.length, typed.length);
  let start = 0;
  while (before[start] === typed[start]) start++;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === typed.at(-1 - end)) end++;
  return start + end === shorter && Math.abs(before.length - typed.length) === 1;
}

/**
 * The number after an edit. One that is mended in the middle is left as it is until the field is left: the caret would
 * jump to the end, and the next digit with it.
 */
export function editCardNumber(before: string, typed: string) {
  if (!isMended(before, typed) || /[^\d ]/.test(typed)) return cardFilters.cardNumber(typed);
  return digitsOf(typed).length > DIGITS ? before : typed;
}

/** Fields with errors. They are only marked, since one message speaks for all. */
export function findCardErrors(
  { cardHolder, cardNumber, expireMonth, expireYear, cvv }: CardForm,
  shortest = { cardHolder: 3, cardNumber: DIGITS, cvv: 3 },
) {
  const checks: Record<keyof CardForm, boolean> = {
    cardHolder: cardHolder.length >= shortest.cardHolder,
    cardNumber: digitsOf(cardNumber).length >= shortest.cardNumber,
    expireMonth: !!expireMonth.value,
    expireYear: !!expireYear.value,
    cvv: cvv.length >= shortest.cvv,
  };
  const errors: Partial<Record<keyof CardForm, string>> = {};
  for (const field in checks) if (!checks[field as keyof CardForm]) errors[field as keyof CardForm] = '';
  return errors;
}

/** The flight platform takes cards of any length. */
export const validateCardData = (card: CardForm) => findCardErrors(card, { cardHolder: 1, cardNumber: 13, cvv: 1 });
