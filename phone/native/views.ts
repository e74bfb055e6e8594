import { insets, window } from '../device';
import type { View } from '../screen/screen';
import { realAddress } from './network';
import type { Phone } from './phone';
import type { Run } from './run';

type Event = [name: string, details?: object];

/** Events that native views send as soon as they are drawn. */
const greetings: Record<string, (view: View) => Event[]> = {
  RNCSafeAreaProvider: () => [['topInsetsChange', { insets, frame: { x: 0, y: 0, ...window } }]],
  RNSScreen: () => [['topWillAppear'], ['topAppear']],
  RCTModalHostView: () => [['topShow']],
  RNMapsMapView: () => [['topMapReady']],
};

export function greet(view: View, phone: Phone, run: Run) {
  for (const [event, details] of greetings[view.node.name]?.(view) ?? []) void run.screen.send(view, event, details);
  if (view.node.name === 'RNCWebView') void loadPage(view, phone, run);
}

/** Finds the address to which a page of the local services redirects. */
async function findRedirect(address: string, { services }: Phone) {
  const real = realAddress(address, services);
  if (real === address) return undefined;
  const answer = await fetch(real, { redirect: 'manual' }).catch(() => undefined);
  const next = answer?.headers.get('location');
  return next ? new URL(next, address).href : undefined;
}

/** Opens the page of a web view. Android asks about each redirect, and reports only the page that has answered. */
async function loadPage(view: View, phone: Phone, { screen }: Run) {
  const send = (event: string, url: string, loading: boolean) =>
    screen.send(view, event, { url, loading, title: '', canGoBack: false, canGoForward: false, lockIdentifier: 1 });
  let address: string = view.node.props.newSource?.uri ?? '';
  for (let next: string | undefined; (next = await findRedirect(address, phone)); address = next) {
    await send('topShouldStartLoadWithRequest', next, true);
  }
  await send('topLoadingStart', address, true);
  await send('topLoadingFinish', address, false);
}

export const pictureIn = (view?: View): string | undefined => [view?.node.props.source].flat()[0]?.uri;

/** Address at which development builds look for the app's own files. */
export const developersMachine = 'http://localhost:8081';

const found = new Map<string, Promise<boolean>>();

/** Loads a picture as a phone would; those in the app's own files are always there. */
export async function loadPicture(view: View, address: string, phone: Phone, run: Run) {
  const isOwn = !address.startsWith('http') || address.startsWith(developersMachine);
  if (!isOwn && !found.has(address)) {
    const answer = fetch(realAddress(address, phone.services));
    found.set(
      address,
      answer.then(
        ({ ok }) => ok,
        () => false,
      ),
    );
  }
  if (await (found.get(address) ?? true)) {
    await run.screen.send(view, 'topLoad', { source: { url: address, width: 800, height: 400 } });
  } else {
    run.fault(`The picture ${address} isn't there`);
    await run.screen.send(view, 'topError', { error: 'not found' });
  }
  await run.screen.send(view, 'topLoadEnd');
}
