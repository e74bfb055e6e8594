import { html, type Reply } from '../reply';
import { answerBank } from './bank';
import { showCameras } from './cameras';
import { escape, layOut } from './layout';
import { accountPages, legalPages, type SitePage } from './texts';

const draw = ({ title, text }: SitePage, isInApp: boolean) => {
  const lines = text.map((line) =>
    line.startsWith('# ') ? `<h2>${escape(line.slice(2))}</h2>` : `<p>${escape(line)}</p>`,
  );
  return html(200, layOut(title, lines.join('\n'), isInApp));
};

/**
 * Message that returns the frame's address to an app of another origin, as `npm start` serves it, which can't see it.
 */
const backToApp = `<p>Uygulamaya dönülüyor…</p>
<script>try { parent.location.href } catch { parent.postMessage({ pageAddress: location.href }, '*') }</script>`;

/** A page of the agency's web site, or undefined when the address is the app's own. */
export function findPage(method: string, url: URL, body: string): Reply | undefined {
  const { pathname } = url;
  if (pathname === '/bank/3d-secure') return answerBank(method, url, body);

  const cameras = showCameras(url);
  if (cameras) return cameras;

  const isInApp = url.searchParams.get('requestMode') === 'zentravoyaApp';
  const own = Object.entries(accountPages).find(([start]) => pathname === start || pathname.startsWith(`${start}/`));
  const page = legalPages[pathname.slice(1)] ?? own?.[1];
  if (page) return draw(page, isInApp);
  if (pathname.includes('app-3d-result')) return html(200, layOut('Ödeme Sonucu', backToApp, true));
  // Without this the app would open inside its own web-view sheet.
  return isInApp ? draw({ title: 'Zentravoya', text: ['Bu sayfa örnek sitede bulunmuyor.'] }, true) : undefined;
}
