/*
 * Checks which phone number the Hepsipay form reports for local, international and deleted input.
 */
import { render } from '@testing-library/react-native';

import { press, type } from '@/testing/render-screen';

import { PayWithHepsi } from './pay-with-hepsi';

test('another wallet is told with the country that its number came with', async () => {
  const onPhone = jest.fn();
  render(<PayWithHepsi alertText="Cüzdan" onPhoneChange={onPhone} />);
  await press('pay-with-hepsi-other-account-button');
  const field = 'pay-with-hepsi-phone-input';
  // Opening the field must not report a number by itself.
  expect(onPhone).not.toHaveBeenCalled();
  // Neighbouring rows expect different numbers. If one edit weren't reported, the last call would
  // still hold the previous number and the check would fail.
  for (const [text, phone] of [
    ['05321234567', '+905321234567'],
    ['+4915112345678', '+4915112345678'],
    ['+905321234567', '+905321234567'],
    ['', ''],
  ] as const) {
    await type(field, text);
    expect(onPhone).toHaveBeenLastCalledWith(phone);
  }
});
