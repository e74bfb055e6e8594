import type { CardForm } from '@/components/card/card-form';
import { digitsOf } from '@/core/helpers/phone';
import type { ReservationBankCard } from '@/core/records/reservation';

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
