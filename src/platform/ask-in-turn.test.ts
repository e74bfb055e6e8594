import { AppState } from 'react-native';

import { askInTurn } from './ask-in-turn';

const pause = () => new Promise((resolve) => setImmediate(resolve));

test('a question waits until the one before is answered and the app is in front again', async () => {
  let front = (_state: 'active') => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    front = listener;
    return { remove() {} };
  });
  AppState.currentState = 'active';
  let refuse = (_reason: Error) => {};
  const first = askInTurn(() => new Promise((_resolve, reject) => (refuse = reject)));
  const ask = jest.fn(async () => 'yes');
  const second = askInTurn(ask);
  await pause();

  AppState.currentState = 'inactive';
  refuse(new Error('closed'));
  await expect(first).rejects.toThrow('closed');
  await pause();
  expect(ask).not.toHaveBeenCalled();

  AppState.currentState = 'active';
  front('active');
  expect(await second).toBe('yes');
});
