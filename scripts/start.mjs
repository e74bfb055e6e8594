// npm start: the local services and the app in a browser, until Ctrl-C.
import { spawn } from 'node:child_process';

import { ensureInstalled, root } from './installed.mjs';

const servicesPort = process.env.SERVICES_PORT ?? '4010';
const appPort = process.env.APP_PORT ?? '8081';
const services = `http://localhost:${servicesPort}`;
const app = `http://localhost:${appPort}`;

ensureInstalled();

const children = [];
let stopping = false;

function stop(code = 0) {
  if (stopping) return;
  stopping = true;
  for (const child of children) child.kill('SIGTERM');
  setTimeout(() => process.exit(code), 300);
}

function run(name, args, env = {}) {
  const child = spawn(process.execPath, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } });
  child.on('exit', (code) => {
    if (!stopping) console.error(`The ${name} stopped by itself.`);
    stop(code ?? 1);
  });
  children.push(child);
}

process.on('SIGINT', () => stop());
process.on('SIGTERM', () => stop());

// npm doesn't always pass on that it was stopped from outside.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(), 1000).unref();

const local = {
  EXPO_PUBLIC_APP_API_URL: `${services}/api/v2/mobile`,
  EXPO_PUBLIC_GTC_API_URL: `${services}/gtc`,
  EXPO_PUBLIC_RUVUR_BACKREF: services,
  EXPO_PUBLIC_ASSET_URL: `${services}/images/airlines/s/`,
  EXPO_PUBLIC_HOTEL_IMAGE_HOST: `${services}/images`,
  EXPO_PUBLIC_HARDAL_ENDPOINT: `${services}/push/hardal`,
};
const unset = Object.fromEntries(Object.entries(local).filter(([name]) => !process.env[name]));

run('local services', ['node_modules/tsx/dist/cli.mjs', 'local-services/main.ts', '--port', servicesPort]);
run('app', ['node_modules/expo/bin/cli', 'start', '--port', appPort], {
  ...unset,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
});

// Fetches the first bundle, which takes a while, so that the page opens at once when the address is printed.
async function warmUp() {
  const page = await fetch(app).then((answer) => answer.text());
  const script = /<script src="([^"]+)"/.exec(page)?.[1];
  if (script) await fetch(new URL(script.replaceAll('&amp;', '&'), app)).then((answer) => answer.arrayBuffer());
}

for (let tries = 0; !stopping; tries++) {
  try {
    await warmUp();
    console.log(`\n  Zentravoya is at ${app}\n  its local services at ${services}\n  Ctrl-C stops both.\n`);
    break;
  } catch {
    if (tries === 60) console.error(`No answer from ${app} yet; its own messages above tell why.`);
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
}
