import type { HotelListItem } from '@/core/records/hotel-search';

import { cancellationLabel } from '../../logic/card-labels';

import { PaymentAlternatives } from './payment-alternatives';

interface HotelCancelationProps {
  hotel: HotelListItem;
  color: string;
  testID: string;
}

export function HotelCancelation({ hotel, color, testID }: HotelCancelationProps) {
  const label = cancellationLabel(hotel);
  if (!label) return null;
  return (
    <PaymentAlternatives
      testID={`${testID}-${label.isFree ? 'free-cancellation' : 'cancellation-guarantee'}`}
      icon="ucretsiz-iptal"
      text={label.text}
      color={color}
      explanation={label.info}
    />
  );
}
