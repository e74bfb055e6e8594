// Plays the roads that run.ts hands it, in a process of its own: the services' sample data belongs to the process.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';

import { Services } from '../local-services/remote';
import { startServices } from '../local-services/server';
import type { NativeBuild } from './native/build';
import { Phone } from './native/phone';
import { Camera } from './picture';
import { wander } from './random';
import { loadLayout } from './screen/layout';
import { Traveller, type Road, type Roads } from './traveller';

export interface Stage {
  bundle: string;
  build: NativeBuild;
  isDevelopment?: boolean;
  /** Folder for pictures of each step. */
  pictures?: string;
}

/** A road by its area and name, or steps at random. */
export type Task = { area: string; name: string } | { steps: number; seed: number };

export interface Result {
  failures: string[];
  notes?: string[];
  ms: number;
}

async function findRoad(task: Task): Promise<Road> {
  if ('steps' in task) return (traveller) => wander(traveller, task.steps, task.seed);
  const { roads } = (await import(`./roads/${task.area}`)) as { roads: Roads };
  return roads[task.name]!;
}

/** Failures on a road, with the position of the traveller. */
async function failuresOf(road: Road, traveller: Traveller): Promise<string[]> {
  const failures: string[] = [];
  try {
    await road(traveller);
  } catch (error) {
    const { message, stack = '' } = error as Error;
    failures.push(`${message} (${/roads[\\/][\w-]+\.ts:\d+/.exec(stack)?.[0]})`);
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

async function prepare({ bundle, build, isDevelopment, pictures }: Stage) {
  const prepared = {
    bundle: new vm.Script(readFileSync(bundle, 'utf8'), { filename: 'app.js' }),
    build,
    openLayout: await loadLayout(),
  };
  const { address } = await startServices();
  const services = new Services(address);
  const camera = pictures ? await Camera.open(address, pictures) : undefined;

  // Ends when run.ts has no more roads, or has ended itself.
  process.once('disconnect', async () => {
    await camera?.close();
    process.exit();
  });

  return async (task: Task): Promise<Result> => {
    await services.reset();
    const name = 'steps' in task ? 'random' : `${task.area} ${task.name}`;
    const start = performance.now();
    const traveller = new Traveller(new Phone(address, isDevelopment), prepared, services, () =>
      camera?.take(traveller, name),
    );
    const failures = await failuresOf(await findRoad(task), traveller);
    camera?.take(traveller, name);
    traveller.close();
    const ms = Math.round(performance.now() - start);
    return { failures, notes: traveller.notes, ms };
  };
}

process.once('message', (stage: Stage) => {
  const ready = prepare(stage);
  process.on('message', async (task: Task) => process.send?.(await (await ready)(task)));
});
