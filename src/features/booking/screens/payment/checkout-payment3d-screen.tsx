import { BankPage } from '@/components/bank-page';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';

import { hasBankAgreed, readBankResult } from '../../logic/payment/bank-result';

/** The bank's page of a booking. */
export function CheckoutPayment3dScreen({ route }: ScreenProps<HotelModalRoutes, 'CheckoutPayment3d'>) {
  const { paymentUrl, onPaymentSuccess, onPaymentError, onClose } = route.params;
  return (
    <BankPage
      address={paymentUrl}
      read={readBankResult}
      onLeft={(result) => {
        if (!result) onClose?.();
        else if (hasBankAgreed(result)) onPaymentSuccess(JSON.stringify(result));
        else onPaymentError?.();
      }}
    />
  );
}
