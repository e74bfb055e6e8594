import { useRef } from 'react';

import { useAnalytics } from '@/core/analytics/use-analytics';
import { callMeService } from '@/core/services/call-me-service';
import { showErrorMessage, showSuccessMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { showErrorAlert } from '@/core/store/alert';
import { selectIpAddress } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';

/** Subscribes to the newsletter. The server checks the address; a refusal leaves the form as it is. */
export function useNewsletter() {
  const { logEvent } = useAnalytics();
  const ip = useAppSelector(selectIpAddress) || undefined;
  const sending = useRef('');

  return function subscribe(email: string, hasConsent: boolean, onAccepted: () => void) {
    if (!email) return void store.dispatch(showErrorAlert('Lütfen e-posta adresinizi giriniz'));
    if (!hasConsent) return void store.dispatch(showErrorAlert('Kampanyalardan haberdar olmak için onay vermelisiniz'));
    // A second tap sends nothing, but an address that has been corrected meanwhile is sent, too.
    if (email === sending.current) return;
    sending.current = email;
    callMeService
      .sendNewsletterRequest({ email, ip, os: 'ANDROID' })
      .finally(() => {
        if (sending.current === email) sending.current = '';
      })
      .then(({ resultMessage }) => {
        void logEvent('newsletter');
        showSuccessMessage(resultMessage ?? '');
        onAccepted();
      }, showErrorMessage);
  };
}
