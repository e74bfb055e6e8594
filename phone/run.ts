// npm run phone: travellers play the app's real Android bundle. README.md beside this file tells more.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { parseArgs } from 'node:util';

import '../scripts/no-settings.js';
import { chromiumPath, howToGetChromium } from '../scripts/chromium.mjs';
import { buildBundle } from './bundle';
import { readNativeBuild } from './native/build';
import { cache } from './places';
import type { Result, Stage, Task } from './player';
import type { Roads } from './traveller';

const { values: options, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    dev: { type: 'boolean' },
    pictures: { type: 'boolean' },
    random: { type: 'string' },
    seed: { type: 'string' },
  },
});

async function findTasks(): Promise<Task[]> {
  // A random walk takes the place of all roads. Without a seed the clock gives one below 100000;
  // the title prints it, so that the walk can be repeated.
  if (options.random) return [{ steps: Number(options.random), seed: Number(options.seed ?? Date.now() % 100_000) }];
  const areas = readdirSync(path.join(__dirname, 'roads')).map((file) => path.basename(file, '.ts'));
  // One matching word is enough, and part of a name will do: "tour" picks tours, but not start.
  // Without words, every area is played.
  const picked = areas.filter((area) => !words.length || words.some((word) => area.includes(word)));
  const tasks = picked.map(async (area) => {
    const { roads } = (await import(`./roads/${area}`)) as { roads: Roads };
    // Only names go into a task: it is sent to another process, and functions can't be cloned on
    // the way.
    return Object.keys(roads).map((name) => ({ area, name }));
  });
  return (await Promise.all(tasks)).flat();
}

const titleOf = (task: Task) =>
  'steps' in task ? `${task.steps} steps at random, seed ${task.seed}` : `${task.area}: ${task.name}`;

/** Plays road after road until none is left. Returns how many went well. */
async function play(tasks: Task[], stage: Stage) {
  const player = fork(path.join(__dirname, 'player.ts'), { serialization: 'advanced' });
  // Listens from the beginning, so that an early end isn't missed. The result is wrapped in an
  // array because a message arrives as one, too.
  const hasDied = once(player, 'exit').then(([code]): [Result] => [
    { failures: [`the player ended by itself (${code})`], ms: 0 },
  ]);
  player.send(stage);
  let passed = 0;
  // All players take from the same array, so a road is played once, and a quick player gets more
  // of them.
  for (let task = tasks.shift(); task && player.exitCode === null; task = tasks.shift()) {
    player.send(task);
    // A player that ends during a road sends no more messages; its end then counts as the failed
    // result, and the wait is over.
    const [{ failures, notes = [], ms }] = (await Promise.race([once(player, 'message'), hasDied])) as [Result];
    if (!failures.length) passed += 1;
    console.log(`  ${failures.length ? '✗' : '✓'} ${titleOf(task)} (${ms} ms)`);
    for (const note of notes) console.log(`      ${note}`);
    for (const failure of failures) console.log(`      ${failure.slice(0, 600)}`);
  }
  // An open channel can keep the player waiting for another task, and this process with it.
  if (player.connected) player.disconnect();
  return passed;
}

async function main() {
  if (options.pictures && !chromiumPath()) {
    console.error(howToGetChromium);
    process.exitCode = 1;
    return;
  }
  const pictures = options.pictures ? path.join(cache, 'pictures') : undefined;
  // Pictures of an earlier run would otherwise lie among the new ones. With force, a missing
  // folder is no error.
  if (pictures) rmSync(pictures, { recursive: true, force: true });
  mkdirSync(cache, { recursive: true });
  const [bundle, build, tasks] = await Promise.all([buildBundle(options.dev), readNativeBuild(), findTasks()]);

  // Counted now, because the players empty the array.
  const count = tasks.length;
  // One player for two processors, but no more than there are tasks: with 8 processors, 20 tasks
  // get 4 players and 3 tasks get 3.
  const players = Math.min(count, Math.ceil(availableParallelism() / 2));
  const stage: Stage = { bundle, build, isDevelopment: options.dev, pictures };
  const results = await Promise.all(Array.from({ length: players }, () => play(tasks, stage)));
  const passed = results.reduce((sum, each) => sum + each, 0);
  // Roads that no player was left to take have failed, too.
  writeFileSync(path.join(cache, 'results.json'), JSON.stringify({ passed, failed: count - passed }));
  process.exitCode = passed === count ? 0 : 1;
}

void main();
