import { toBankCard } from './bank-card';

test('the agency gets plain digits', () => {
  const card = {
    cardHolder: 'Ada',
    cardNumber: '4111 1111 1111 1111',
    expireMonth: { label: '3', value: '03' },
    expireYear: { label: '2031', value: '2031' },
    cvv: '123',
  };
  const sent = { cardNumber: '4111111111111111', expireMonth: '03', expireYear: '2031', cvv: '123' };
  expect(toBankCard(card)).toEqual({ cardHolder: 'Ada', ...sent });
});
