import { act, renderHook } from '@testing-library/react-native';

import { followRules, required } from './rules';
import { useForm } from './use-form';

const start = { name: '', email: '' };
const findErrors = followRules<typeof start>({ name: [required], email: [required] });
const message = 'Bu alan zorunludur';

const ignore = () => {};

type Options = NonNullable<Parameters<typeof useForm>[2]>;

function open(errorsShow?: Options['errorsShow']) {
  const { result } = renderHook(() => useForm(start, findErrors, { errorsShow }));
  const errors = () => [result.current.errorOf('name'), result.current.errorOf('email')];
  return { form: () => result.current, errors };
}

const blur = (form: ReturnType<ReturnType<typeof open>['form']>) => form.typing('name').onBlur?.(null!);

test.each([
  ['onceLeft', [undefined, undefined], [message, undefined]],
  ['onceChanged', [message, undefined], [message, undefined]],
  ['onceSent', [undefined, undefined], [undefined, undefined]],
  ['early', [message, message], [message, message]],
] as const)('errors that show %s', (errorsShow, changed, left) => {
  const { form, errors } = open(errorsShow);
  expect(errors()).toEqual([undefined, undefined]);
  act(() => form().change({ name: '' }));
  expect(errors()).toEqual(changed);
  act(() => blur(form()));
  expect(errors()).toEqual(left);
  expect(form().isWrong('email')).toBe(false);
  const [onValid, onError] = [jest.fn(), jest.fn()];
  act(() => form().check(onValid, onError));
  expect([onValid.mock.calls, onError.mock.calls]).toEqual([[], [[null]]]);
  expect(errors()).toEqual([message, message]);
  expect(form().isWrong('email')).toBe(true);
});

test('errors that show as checked begin with the check, and stay as it found them', () => {
  const { form, errors } = open('asChecked');
  act(() => form().change({ name: 'Ada' }));
  act(() => form().leave('name'));
  act(() => form().leave('email'));
  expect(errors()).toEqual([undefined, undefined]);
  act(() => form().check(ignore, ignore));
  act(() => form().change({ name: '', email: 'x' }));
  expect(errors()).toEqual([undefined, message]);
});

test.each(['onceLeft', 'early'] as const)('emptied, a form is as it began (%s)', (errorsShow) => {
  const { form, errors } = open(errorsShow);
  act(() => form().change({ name: 'Ada' }));
  act(() => form().check(ignore, ignore));
  act(() => form().reset());
  expect(form().values).toEqual(start);
  expect(errors()).toEqual([undefined, undefined]);
});

test('a single field can begin afresh', () => {
  const { form, errors } = open();
  act(() => form().change({ name: 'Ada', email: 'x' }));
  act(() => form().check(ignore, ignore));
  act(() => form().change({ name: '' }));
  act(() => form().reset(['email']));
  expect(form().values).toEqual(start);
  expect(errors()).toEqual([message, undefined]);
});
