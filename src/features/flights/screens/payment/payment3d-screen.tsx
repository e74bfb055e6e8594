import { BankPage } from '@/components/bank-page';
import type { FlightModalRoutes, ScreenProps } from '@/core/navigation/routes';

import { readPayment3dResult } from '../../logic/payment/payment-address';

/** The bank's page of a flight payment. */
export function Payment3dScreen({ route }: ScreenProps<FlightModalRoutes, 'Payment3dScreen'>) {
  const { paymentUrl, onPaymentSuccess, onPaymentError, onClose } = route.params;
  return (
    <BankPage
      address={paymentUrl}
      isPrivate
      read={readPayment3dResult}
      onLeft={(result) => {
        if (!result) onClose?.();
        else if ('fault' in result) onPaymentError(result.fault);
        else onPaymentSuccess(result.bankProcessId);
      }}
    />
  );
}
