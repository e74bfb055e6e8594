import { act, renderHook } from '@testing-library/react-native';

import { usePressRequest, useRequest } from './use-request';

/** A service that answers when the test says so. */
function hold() {
  const calls: { give: (answer: string) => void; fail: (error: Error) => void }[] = [];
  const ask = () => new Promise<string>((give, fail) => calls.push({ give, fail }));
  return { calls, ask };
}

const settle = (change: () => void) => act(async () => change());

test('only the newest question is answered, whichever answer comes last', async () => {
  const { calls, ask } = hold();
  const heard: unknown[] = [];
  const { result, unmount } = renderHook(() => useRequest());
  const send = () =>
    result.current.send(
      ask,
      (answer) => heard.push(answer),
      () => heard.push('failure'),
    );

  await settle(send);
  await settle(send);
  await settle(() => calls[0]?.fail(new Error()));
  expect(result.current.isBusy).toBe(true);
  await settle(() => calls[1]?.give('second'));
  expect(result.current.isBusy).toBe(false);

  await settle(send);
  unmount();
  await settle(() => calls[2]?.give('too late'));
  expect(heard).toEqual(['second']);
});

test.each([useRequest, usePressRequest])('an answer that can not be used is a failure', async (useIt) => {
  const onFailure = jest.fn();
  const { result } = renderHook(() => useIt());
  await settle(() =>
    result.current.send(
      async () => undefined as unknown as string,
      (text) => text.trim(),
      onFailure,
    ),
  );
  expect(onFailure).toHaveBeenCalledWith(expect.any(TypeError));
  expect(result.current.isBusy).toBe(false);
});

test('a second press waits for the first, then counts again', async () => {
  const { calls, ask } = hold();
  const heard: unknown[] = [];
  const { result } = renderHook(usePressRequest);
  const press = () =>
    result.current.send(
      ask,
      (answer) => heard.push(answer),
      () => heard.push('failure'),
    );

  await settle(() => {
    press();
    press();
  });
  expect(calls).toHaveLength(1);
  await settle(() => calls[0]?.fail(new Error()));
  expect(result.current.isBusy).toBe(false);
  await settle(press);
  await settle(() => calls[1]?.give('second'));
  expect(heard).toEqual(['failure', 'second']);
});
