import { navigate } from '@/core/navigation/reference';

/** How the bank's page ended: with its result as JSON, with a refusal, or closed by the traveller. */
export type BankAnswer = { result: string } | 'failed' | 'closed';

/** Shows the bank's page. Resolves once, when the page has gone. */
export const askBank = (paymentUrl: string) =>
  new Promise<BankAnswer>((resolve) =>
    navigate('HotelModal', {
      screen: 'CheckoutPayment3d',
      params: {
        paymentUrl,
        onPaymentSuccess: (result) => resolve({ result }),
        onPaymentError: () => resolve('failed'),
        onClose: () => resolve('closed'),
      },
    }),
  );
