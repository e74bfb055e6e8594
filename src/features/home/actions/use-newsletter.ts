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

  return function subscribe(email: string, hasConsent: boolean, onAccepted: () => void) {
    if (!email) return void store.dispatch(showErrorAlert('Lütfen e-posta adresinizi giriniz'));
    if (!hasConsent) return void store.dispatch(showErrorAlert('Kampanyalardan haberdar olmak için onay vermelisiniz'));
    // Each press sends: the address may have been corrected meanwhile.
    callMeService.sendNewsletterRequest({ email, ip, os: 'ANDROID' }).then(({ resultMessage }) => {
      void logEvent('newsletter');
      showSuccessMessage(resultMessage ?? '');
      onAccepted();
    }, showErrorMessage);
  };
}
