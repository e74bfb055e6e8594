import { render, screen } from '@testing-library/react-native';

import { useForm } from '@/components/fields/use-form';
import { typeable } from '@/core/helpers/patterns';
import { type } from '@/testing/render-screen';

import { IdentityInput, type IdentityInputProps } from './identity-input';

type Filters = Pick<IdentityInputProps<object>, 'isCitizen' | 'cleanCitizen' | 'cleanPassport'>;

function Field(filters: Filters) {
  const form = useForm({ number: '' }, () => ({}));
  return <IdentityInput form={form} field="number" testID="number" {...filters} />;
}

test.each<[string, Filters, string, string]>([
  ['an identity number', { isCitizen: true }, '100 000 001 46', '10000000146'],
  ['a passport', { isCitizen: false, cleanPassport: (text) => text.slice(0, 9) }, 'U 123 456 78', 'U12345678'],
  ['a passport, too early', { isCitizen: true, cleanCitizen: typeable.eitherNo }, 'C01 X00 T47', 'C01X00T47'],
])('pasted in groups, %s stays whole', async (_, filters, pasted, kept) => {
  render(<Field {...filters} />);
  await type('number', pasted);
  expect(screen.getByTestId('number')).toHaveProp('value', kept);
});
