import type { NewsletterRequest } from '@/core/records/forms';

import { appApiClient } from './app-api-client';
import { callMeService } from './call-me-service';
import { Failure } from './failures';

const post = jest.spyOn(appApiClient, 'post');
const send = () => callMeService.sendNewsletterRequest({} as NewsletterRequest);

test('hands over the answer of an accepted form', async () => {
  post.mockResolvedValueOnce({ isSuccess: true, resultMessage: 'Kaydedildi' });
  await expect(send()).resolves.toEqual({ isSuccess: true, resultMessage: 'Kaydedildi' });
});

test.each([
  ['a refusal', () => Promise.resolve({ isSuccess: false, resultMessage: 'Zaten kayıtlı' }), 'Zaten kayıtlı'],
  ['a refusal without a text', () => Promise.resolve({ isSuccess: false, resultMessage: '' }), 'Form Gönderilemedi'],
  ['an answer without data', () => Promise.resolve(null), 'Form Gönderilemedi'],
  ['a failure of the server', () => Promise.reject(new Failure('api', 'Bakımdayız.')), 'Bakımdayız.'],
  ['several', () => Promise.reject(new Failure('apiList', 'a', 'b')), 'a\nb'],
  ['a failure without a text', () => Promise.reject(new Error()), 'Bir hata oluştu'],
])('%s is ready to show', async (_, answer, text) => {
  post.mockImplementationOnce(answer as never);
  await expect(send()).rejects.toThrow(new Error(text));
});
