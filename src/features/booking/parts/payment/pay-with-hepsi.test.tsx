import { render, screen } from '@testing-library/react-native';

import { press, type } from '@/testing/render-screen';

import { PayWithHepsi } from './pay-with-hepsi';

test('the wallet’s number never begins with 0, which would cost it its last digit', async () => {
  const onPhone = jest.fn();
  render(<PayWithHepsi alertText="Cüzdan" onPhoneChange={onPhone} />);
  await press('pay-with-hepsi-other-account-button');
  const field = 'pay-with-hepsi-phone-input';
  await type(field, '0');
  await type(field, '05321234567');
  expect(screen.getByTestId(field)).toHaveProp('value', '');
  await type(field, '5321234567');
  expect(onPhone.mock.calls.flat().filter(Boolean)).toEqual(['+905321234567']);
});
