import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { useCloseScreen } from '@/components/use-close-screen';
import { navigationRef } from '@/core/navigation/reference';

const Root = createNativeStackNavigator();
const Inner = createNativeStackNavigator();

const forms: ReturnType<typeof useCloseScreen>[] = [];

const Page = () => null;
function Form() {
  const form = useCloseScreen();
  useEffect(() => void forms.unshift(form));
  return null;
}

const Modal = () => (
  <Inner.Navigator>
    <Inner.Screen name="Form" component={Form} />
    <Inner.Screen name="Picker" component={Page} />
  </Inner.Navigator>
);

beforeEach(() => {
  render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ index: 1, routes: [{ name: 'Below' }, { name: 'Modal' }] }}
    >
      <Root.Navigator>
        <Root.Screen name="Below" component={Page} />
        <Root.Screen name="Modal" component={Modal} />
        <Root.Screen name="Link" component={Page} />
      </Root.Navigator>
    </NavigationContainer>,
  );
});

const go = (name: string) => act(async () => (navigationRef.navigate as (name: string) => void)(name));
const pages = () =>
  navigationRef.getRootState()?.routes.flatMap(({ name, state }) => state?.routes.map((inner) => inner.name) ?? name);

test('a press closes the page in front, and with the only one its window', async () => {
  const first = jest.fn();
  await act(async () => {
    expect(forms[0]?.closeByPress(first)).toBe(true);
    expect(forms[0]?.closeByPress(first)).toBe(false);
  });
  expect(pages()).toEqual(['Below']);
  expect(first).toHaveBeenCalledTimes(1);
});

test.each([
  ['in front', [], ['Below']],
  ['under a page of its own window', ['Picker'], ['Below', 'Picker']],
  ['under another window', ['Link'], ['Below', 'Link']],
])('a late answer closes its page, %s', async (_, above, left) => {
  for (const name of above) await go(name);
  const [late] = forms;
  await act(async () => late?.close());
  expect(pages()).toEqual(left);
  await act(async () => late?.close());
  expect(pages()).toEqual(left);
});
