import type { HomepageData } from '@/core/records/home';

import { appApiClient } from './app-api-client';

const load = (judgedAfter?: Promise<void>) =>
  appApiClient.request<HomepageData>('/home/index', { method: 'GET', judgedAfter });

let take: (() => Promise<HomepageData>) | undefined;

/** Asks for the home page while its screen is still on its way; the first `getHomepage` takes the answer. */
export function askHomepageAhead() {
  let begin = () => {};
  // Until then nobody is there to be told of a failure, or of a session that has ended.
  const answer = load(new Promise((resolve) => (begin = resolve)));
  answer.catch(() => {});
  take = () => {
    begin();
    return answer;
  };
}

export function getHomepage(): Promise<HomepageData> {
  const answer = take?.() ?? load();
  take = undefined;
  return answer;
}
