import type { FormResult } from '@/core/records/envelope';
import type { CallMeRequest, NewsletterRequest } from '@/core/records/forms';

import { Failure } from './failures';
import { post } from './operation';

/** Sends a form whose answer may itself hold a refusal. Its failures are ready to show, without a prefix. */
function form<Body>(path: string, refusalText: string) {
  const send = post<Body, FormResult>(path);
  return async (body: Body) => {
    try {
      const answer = await send(body);
      // An envelope may come without any data.
      if (!answer?.isSuccess) throw new Error(answer?.resultMessage || refusalText);
      return answer;
    } catch (error) {
      throw new Error(
        error instanceof Failure ? error.texts.join('\n') : (error as Error).message || 'Bir hata oluştu',
      );
    }
  };
}

export const callMeService = {
  sendCallMeRequest: form<CallMeRequest>('/common/call-me', 'Form gönderimi başarısız oldu'),
  sendNewsletterRequest: form<NewsletterRequest>('/home/newsletter', 'Form Gönderilemedi'),
};
