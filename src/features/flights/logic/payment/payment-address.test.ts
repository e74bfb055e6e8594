/*
 * Checks the way to the bank's page and back: the address that opens it, the result read from the
 * address at which it ends, and the rule on which addresses may carry a card. The masking of card
 * numbers is tested last.
 */
import { emptyCard } from '@/components/card/card-form';
import { PAYMENT_BASE_URL } from '@/core/services/flight-payment-api';

import { CLIENT_URL, getPaymentAddress, isPaymentSecure, maskCard, readPayment3dResult } from './payment-address';

/**
 * The name has quotes and brackets, which encodeURIComponent leaves as they are. The cvv starts
 * with 0, so it has to stay a text, and the year is sent by its label 31, not its value 2031.
 */
const card = {
  ...emptyCard,
  cardHolder: "Ayşe (O'Neil) Kaya",
  cardNumber: '4111 1111 1111 1234',
  expireMonth: { label: '03', value: 3 },
  expireYear: { label: '31', value: 2031 },
  cvv: '0737',
};

test('the bank’s page is opened with all that it needs', () => {
  // No planId is passed, so the default one must appear as InstallmentId.
  const address = getPaymentAddress({ card, bankId: 'bank', processId: 'process', authId: 'session' });
  expect(address).toBe(
    `${PAYMENT_BASE_URL}/StartPayment?BankId=bank&InstallmentId=00000000-0000-0000-0000-000000000000` +
      '&CardOwner=Ay%C5%9Fe+%28O%27Neil%29+Kaya&CardNumber=4111111111111234&Cvc=0737&Year=31&Month=03' +
      `&DataProcessId=process&AuthId=session&ClientUrl=${encodeURIComponent(CLIENT_URL)}`,
  );
  // It names the page of the result itself.
  expect(readPayment3dResult(address)).toBeUndefined();
});

const agreed = { bankProcessId: 'b-1' };
/**
 * Stands in when the page gives no reason, and also when it reports success without an id.
 */
const failed = { fault: 'Payment failed. Please try again.' };
test.each([
  ['agreed', `${CLIENT_URL}?BankProcessId=b-1&IsSuccess=True&Notes=`, agreed],
  ['an id with signs of its own', `${CLIENT_URL}?BankProcessId=YW==&IsSuccess=true#top`, { bankProcessId: 'YW==' }],
  ['a yes to nothing', `${CLIENT_URL}?BankProcessId=&IsSuccess=True`, failed],
  ['refused for a reason', `${CLIENT_URL}?BankProcessId=&IsSuccess=False&Notes=Limit%20yok`, { fault: 'Limit yok' }],
  ['refused without one', `${CLIENT_URL}?BankProcessId=b-1&IsSuccess=False`, failed],
  ['on the way', `${CLIENT_URL}?step=2`, undefined],
  ['led on by the site', 'https://www.x.example/tr/mobileapp-3d-result/?BankProcessId=b-1&IsSuccess=True', agreed],
  ['another page', `https://x.example/3d?BankProcessId=b-1&IsSuccess=True&next=/mobileapp-3d-result`, undefined],
])('%s', (_, address, result) => expect(readPayment3dResult(address)).toEqual(result));

// One plain address is enough to fail the whole list. A host that merely begins with localhost
// fails too, because a colon or slash must follow the name.
test.each([
  [['https://site.example/a', 'HTTPS://bank.example/b'], true],
  [['http://localhost:4010/a', 'http://10.0.2.2:4010/b'], true],
  [['https://site.example/a', 'http://bank.example/b'], false],
  [['http://localhost.evil.example/a'], false],
])('%j may see a card: %s', (addresses, isSecure) => expect(isPaymentSecure(addresses)).toBe(isSecure));

// A digit is hidden if at least four more follow, and spaces aren't counted. Of the 13 digits in
// the second number, 012 and 3 stay although a space parts them.
test.each([
  ['4111 1111 1111 1234', '**** **** **** 1234'],
  ['1234 5678 9012 3', '**** **** *012 3'],
])('of %s only the end is kept', (number, masked) => expect(maskCard(number)).toBe(masked));
