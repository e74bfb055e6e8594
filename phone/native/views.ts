import { insets, window } from '../device';
import type { View } from '../screen/screen';
import { realAddress } from './network';
import type { Phone, Run } from './phone';

type Event = [name: string, details?: object];

/** What native views tell by themselves as soon as they are there. */
const greetings: Record<string, (view: View) => Event[]> = {
  RNCSafeAreaProvider: () => [['topInsetsChange', { insets, frame: { x: 0, y: 0, ...window } }]],
  RNSScreen: () => [['topWillAppear'], ['topAppear']],
  RCTModalHostView: () => [['topShow']],
  RNMapsMapView: () => [['topMapReady']],
  RNCWebView: ({ node }) => {
    const page = { url: node.props.newSource?.uri ?? '', title: '', canGoBack: false, canGoForward: false };
    return [
      ['topLoadingStart', { ...page, loading: true }],
      ['topLoadingFinish', { ...page, loading: false }],
    ];
  },
};

export function greet(view: View, { screen }: Run) {
  for (const [event, details] of greetings[view.node.name]?.(view) ?? []) void screen.send(view, event, details);
}

export const pictureIn = (view?: View): string | undefined => [view?.node.props.source].flat()[0]?.uri;

/** Where development builds look for the app's own files. */
export const developersMachine = 'http://localhost:8081';

const found = new Map<string, Promise<boolean>>();

/** Asks for a picture as a phone would; those in the app's own files are always there. */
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
