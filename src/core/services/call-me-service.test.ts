import type { NewsletterRequest } from '@/core/records/forms';

import { appApiClient } from './app-api-client';
import { callMeService } from './call-me-service';
import { Failure } from './failures';
import { getErrorMessage } from './messages';

const post = jest.spyOn(appApiClient, 'post');
const send = () => callMeService.sendNewsletterRequest({} as NewsletterRequest);

test('hands over the answer of an accepted form', async () => {
  post.mockResolvedValueOnce({ isSuccess: true, resultMessage: 'Kaydedildi' });
  await expect(send()).resolves.toEqual({ isSuccess: true, resultMessage: 'Kaydedildi' });
});

test.each([
  ['a refusal', () => Promise.resolve({ isSuccess: false, resultMessage: 'Zaten kayıtlı' }), 'Zaten kayıtlı'],
  ['a refusal without a text', () => Promise.resolve({ isSuccess: false, resultMessage: '' }), 'Form Gönderilemedi'],
  ['an answer without data', () => Promise.resolve(undefined), 'Form Gönderilemedi'],
  ['several texts of the server', () => Promise.reject(new Failure('apiList', 'a', 'b')), 'a, b'],
  [
    'a lost connection',
    () => Promise.reject(new Error('Network request failed')),
    'İnternet bağlantınızı kontrol ediniz.',
  ],
])('%s is told like every other failure', async (_, answer, text) => {
  post.mockImplementationOnce(answer as never);
  expect(await send().catch(getErrorMessage)).toBe(text);
});
