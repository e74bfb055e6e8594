import { navigate } from '@/core/navigation/reference';

/** What the traveller brings back from the bank's page: its result as JSON, a no, or nothing since the page was closed. */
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
