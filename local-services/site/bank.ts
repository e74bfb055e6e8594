import { answerFlightPayment } from '../flights/payment';
import { html, type Reply } from '../reply';
import { SIGNATURE } from '../reservation/pay';
import { escape, layOut } from './layout';

const LATE_SECONDS = 10;

const question = (payment: string) => `<p>Kartınızla Zentravoya’ya ödeme yapmak üzeresiniz.</p>
<form method="post" action="/bank/3d-secure"><input type="hidden" name="md" value="${escape(payment)}">
<button name="answer" value="success">Onayla</button>
<button name="answer" value="fail" class="quiet">Reddet</button>
<button name="answer" value="late" class="quiet">Geç onayla</button></form>
<p class="note">Bu bir örnek banka sayfasıdır. “Geç onayla” ${LATE_SECONDS} saniye bekletir.</p>`;

/**
 * Address with the result. Its signature ends in "=", which some banks don't encode; others add a fragment for their
 * own page.
 */
const resultAddress = (payment: string, hasAgreed: boolean) =>
  answerFlightPayment(payment, hasAgreed) ??
  `/odeme/app-3d-result?status=${hasAgreed ? 'success' : 'fail'}&hash=${SIGNATURE}&md=${encodeURIComponent(payment)}#s`;

/** Page on which a traveller confirms a payment. It returns to the agency's site with the answer. */
export function answerBank(method: string, url: URL, body: string): Reply {
  const sent = method === 'POST' ? new URLSearchParams(body) : url.searchParams;
  const payment = sent.get('md') ?? '';
  const answer = sent.get('answer');
  const isLate = method === 'GET' && answer === 'success';
  if (!isLate && (method !== 'POST' || !answer)) return html(200, layOut('3-D Secure', question(payment), true));

  if (answer === 'late') {
    const back = escape(`${url.pathname}?md=${encodeURIComponent(payment)}&answer=success`);
    const waiting = `<meta http-equiv="refresh" content="${LATE_SECONDS};url=${back}"><p>Bankanızın onayı bekleniyor…</p>`;
    return html(200, layOut('3-D Secure', waiting, true));
  }
  return { status: 303, headers: { Location: resultAddress(payment, answer === 'success') } };
}
