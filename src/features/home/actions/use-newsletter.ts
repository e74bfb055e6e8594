import { useAnalytics } from '@/core/analytics/use-analytics';
import { callMeService } from '@/core/services/call-me-service';
import { showSuccessMessage } from '@/core/services/messages';
import { usePressRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { showErrorAlert } from '@/core/store/alert';
import { selectIpAddress } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';

/** Subscribes to the newsletter. The server checks the address; a refusal leaves the form as it is. */
export function useNewsletter() {
  const { logEvent } = useAnalytics();
  const ip = useAppSelector(selectIpAddress) || undefined;
  const { send } = usePressRequest();

  return function subscribe(email: string, hasConsent: boolean, onAccepted: () => void) {
    if (!email) return void store.dispatch(showErrorAlert('Lütfen e-posta adresinizi giriniz'));
    if (!hasConsent) return void store.dispatch(showErrorAlert('Kampanyalardan haberdar olmak için onay vermelisiniz'));
    send(
      () => callMeService.sendNewsletterRequest({ email, ip, os: 'ANDROID' }),
      ({ resultMessage }) => {
        void logEvent('newsletter');
        showSuccessMessage(resultMessage ?? '');
        onAccepted();
      },
    );
  };
}
