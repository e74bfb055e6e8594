import { html, type Reply } from '../reply';
import { escape, layOut } from './layout';

/** The bank sends this code by SMS; any other fails the payment. */
const CODE = '123456';

const askForCode = (back: string) => `<p>Ödemenizi onaylamak için bankanızın telefonunuza gönderdiği kodu girin.</p>
<form method="post" action="/bank/3d-secure"><input type="hidden" name="back" value="${escape(back)}">
<label for="code">Doğrulama kodu</label><input id="code" name="code" inputmode="numeric" maxlength="6" autocomplete="one-time-code" autofocus>
<button>Onayla</button><button class="quiet" name="cancel" value="1">Vazgeç</button></form>
<p class="note">Bu bir örnek banka sayfasıdır; kod ${CODE}.</p>`;

/**
 * The page on which a traveller confirms a card payment: "/bank/3d-secure?back=/app-3d-result?order=7".
 * It goes back there with `status` "success" or "fail".
 */
export function answerBank(method: string, url: URL, body: string): Reply {
  const sent = method === 'POST' ? new URLSearchParams(body) : url.searchParams;
  const back = new URL(sent.get('back') ?? '/app-3d-result', url);
  // A payment only ever returns to the agency.
  if (back.origin !== url.origin) return { status: 400 };
  if (method !== 'POST') return html(200, layOut('3-D Secure', askForCode(back.pathname + back.search), true));

  const isPaid = sent.get('code') === CODE && !sent.has('cancel');
  back.searchParams.set('status', isPaid ? 'success' : 'fail');
  return { status: 303, headers: { Location: back.pathname + back.search } };
}
