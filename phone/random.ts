import type { Traveller } from './traveller';

const links = [
  'zentravoya://antalya-otelleri',
  'zentravoya://hotel/detailid/1001',
  'zentravoya://kampanyalar',
  'zentravoya://search?type=otel&url=',
  '%',
];
const words = ['anta', '0', 'x', '5321234567', ''];
const nonsense = /(^|[^\p{L}])(undefined|NaN|null)(?!\p{L})|\[object|Invalid Date/u;

/** Numbers from 0 to 1, the same for the same seed. */
function numbersFrom(seed: number) {
  let state = seed + 1;
  return () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647;
}

/** Presses, writes, goes back, loses the line and leaves the app at random, until something is wrong. */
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
    [0.13, () => (phone.isOnline ? traveller.loseLine() : traveller.findLine())],
  ];

  await open();
  for (let step = 0; step < steps && !phone.faults.size; step++) {
    const roll = next();
    await (rarely.find(([share]) => roll < share)?.[1] ?? touch)();
    const found = texts().find((text) => nonsense.test(text));
    if (found) throw new Error(`"${found}" stands on the screen`);
    if (!phone.isForeground) await traveller.toForeground();
  }
}

const isField = (name: string) => name === 'AndroidTextInput';
