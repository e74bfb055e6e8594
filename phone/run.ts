// npm run phone: travellers play the app's real Android bundle. README.md beside this file tells more.
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';

import { Services } from '../local-services/remote';
import { startServices } from '../local-services/server';
import { buildBundle } from './bundle';
import { readNativeBuild } from './native/build';
import { Phone } from './native/phone';
import { Camera } from './picture';
import { cache } from './places';
import { wander } from './random';
import { loadLayout } from './screen/layout';
import { Traveller, type Road, type Roads } from './traveller';

const { values: options, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    dev: { type: 'boolean' },
    pictures: { type: 'boolean' },
    random: { type: 'string' },
    seed: { type: 'string' },
  },
});

async function readRoads(): Promise<Roads> {
  const areas = readdirSync(path.join(__dirname, 'roads')).map((file) => path.basename(file, '.ts'));
  const all: Roads = {};
  for (const area of areas.filter((name) => !words.length || words.some((word) => name.includes(word)))) {
    const { roads } = (await import(`./roads/${area}`)) as { roads: Roads };
    for (const [name, road] of Object.entries(roads)) all[`${area}: ${name}`] = road;
  }
  return all;
}

function randomRoad(steps: number): Roads {
  const seed = Number(options.seed ?? Date.now() % 100_000);
  return { [`${steps} steps at random, seed ${seed}`]: (traveller) => wander(traveller, steps, seed) };
}

/** What went wrong on a road, and where the traveller stood then. */
async function failuresOf(road: Road, traveller: Traveller): Promise<string[]> {
  const failures: string[] = [];
  try {
    await road(traveller);
  } catch (error) {
    const { message, stack = '' } = error as Error;
    failures.push(`${message} (${/roads\/[\w-]+\.ts:\d+/.exec(stack)?.[0]})`);
  }
  failures.push(...traveller.phone.faults);
  if (!failures.length) return [];
  const ids = traveller.shown().flatMap(({ node }) => (node.props.testID as string | undefined) ?? []);
  return [
    ...failures,
    `after: ${traveller.steps.slice(-12).join(', ')}`,
    `on the screen: ${traveller.texts().join(' | ')}`,
    `identifiers: ${ids.join(' ')}`,
  ];
}

async function main() {
  mkdirSync(cache, { recursive: true });
  const [bundle, build, layOut] = await Promise.all([buildBundle(options.dev), readNativeBuild(), loadLayout()]);
  const { address, close } = await startServices();
  const services = new Services(address);
  const camera = options.pictures ? await Camera.open(address, path.join(cache, 'pictures')) : undefined;

  const roads = Object.entries(options.random ? randomRoad(Number(options.random)) : await readRoads());
  let failed = 0;
  for (const [name, road] of roads) {
    await services.reset();
    const start = performance.now();
    const traveller = new Traveller(new Phone(address, options.dev), { bundle, build, layOut }, services, () =>
      camera?.take(traveller, name),
    );
    const failures = await failuresOf(road, traveller);
    camera?.take(traveller, name);
    traveller.close();
    if (failures.length) failed += 1;
    console.log(`  ${failures.length ? '✗' : '✓'} ${name} (${Math.round(performance.now() - start)} ms)`);
    for (const failure of failures) console.log(`      ${failure.slice(0, 600)}`);
  }

  await camera?.close();
  await close();
  writeFileSync(path.join(cache, 'results.json'), JSON.stringify({ passed: roads.length - failed, failed }));
  // What the last run of the app still waits for must not hold this up.
  process.exit(failed ? 1 : 0);
}

void main();
