import type { FormResult } from '@/core/records/envelope';
import type { CallMeRequest, NewsletterRequest } from '@/core/records/forms';

import { Failure } from './failures';
import { post } from './operation';

/** Sends a form whose answer may itself hold a refusal. */
function form<Body>(path: string, refusalText: string) {
  const send = post<Body, FormResult>(path);
  return async (body: Body) => {
    const answer = await send(body);
    // Some answers have no data at all.
    if (!answer?.isSuccess) throw new Failure('api', answer?.resultMessage || refusalText);
    return answer;
  };
}

export const callMeService = {
  sendCallMeRequest: form<CallMeRequest>('/common/call-me', 'Form gönderimi başarısız oldu'),
  sendNewsletterRequest: form<NewsletterRequest>('/home/newsletter', 'Form Gönderilemedi'),
};
