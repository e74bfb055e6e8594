import { AppState } from 'react-native';

let last: Promise<unknown> = Promise.resolve();

const isInFront = () => AppState.currentState === 'active';

/** A question of the system takes the front until it has gone. */
function comeToFront() {
  return new Promise<void>((resolve) => {
    if (isInFront()) return resolve();
    const subscription = AppState.addEventListener('change', () => {
      if (!isInFront()) return;
      subscription.remove();
      resolve();
    });
  });
}

/** Asks the system's questions one after the other: an iPhone may swallow one that comes while another stands. */
export function askInTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(comeToFront).then(ask);
  last = answer.catch(() => {});
  return answer;
}
