import { fillInTwo, payByCard } from './checkout-steps';
import { buy } from './roads/flights';
import { signIn } from './roads/member-area';
import type { Traveller } from './traveller';

const links = [
  'zentravoya://antalya-otelleri',
  'zentravoya://hotel/detailid/1001',
  'zentravoya://kampanyalar',
  'zentravoya://search?type=otel&url=',
  '%',
];
const words = ['anta', '0', 'x', '5321234567', 'elif@example.com', ''];
const nonsense = /(^|[^\p{L}])(undefined|NaN|null)(?!\p{L})|\[object|Invalid Date/u;

/** What chance alone would hardly get done. Each begins with a start of the app, in whatever state it is. */
const errands: Record<string, (traveller: Traveller) => Promise<unknown>> = {
  'signed in': (traveller) => signIn('elif@example.com', traveller),
  'booked a room': async (traveller) => {
    await traveller.open({ link: 'zentravoya://hotel/detailid/1143' });
    await traveller.press('room-card-0-reserve');
    await fillInTwo(traveller);
    await payByCard(traveller);
    await traveller.until('reservation-confirm-number');
  },
  'bought a flight': async (traveller) => {
    await buy(traveller);
    await traveller.until('flight-success-pnr');
  },
};

/** Numbers from 0 to 1, the same for the same seed. */
function numbersFrom(seed: number) {
  let state = seed + 1;
  return () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647;
}

/**
 * Presses, writes, goes back, loses the line and leaves the app at random, with an errand now and then, until something
 * is wrong.
 */
export async function wander(traveller: Traveller, steps: number, seed: number) {
  const { open, press, type, back, phone, shown, texts } = traveller;
  const next = numbersFrom(seed);
  const oneOf = <Value>(values: Value[]) => values[Math.floor(next() * values.length)]!;

  async function touch() {
    const targets = shown().filter(({ node }) => node.props.testID && (node.props.onClick || isField(node.name)));
    if (!targets.length) return back();
    const { name, props } = oneOf(targets).node;
    // Covered and disabled views just don't answer.
    await (isField(name) ? type(props.testID, oneOf(words), 0) : press(props.testID, 0)).catch(() => {});
  }

  const rarely: [share: number, act: () => Promise<unknown>][] = [
    [0.08, back],
    [0.1, () => traveller.openLink(oneOf(links))],
    [0.12, () => traveller.toBackground().then(traveller.toForeground)],
    [0.13, traveller.loseLine],
  ];
  const waiting = Object.entries(errands);
  const pause = Math.ceil(steps / (waiting.length + 1));

  async function runErrand() {
    const [name, errand] = waiting.shift()!;
    await errand(traveller).then(
      () => traveller.notes.push(name),
      (error: Error) => traveller.notes.push(`not ${name}: ${error.message}`),
    );
  }

  await open();
  for (let step = 0; step < steps && !phone.faults.size; step++) {
    const roll = next();
    if (step % pause === pause - 1 && waiting.length) await runErrand();
    else if (!phone.isOnline && roll > 0.8) await traveller.findLine();
    else await (rarely.find(([share]) => roll < share)?.[1] ?? touch)();
    const found = texts().find((text) => nonsense.test(text));
    if (found) throw new Error(`"${found}" stands on the screen`);
    if (!phone.isForeground) await traveller.toForeground();
  }
}

const isField = (name: string) => name === 'AndroidTextInput';
