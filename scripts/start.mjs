// npm start: the local services and the app in a browser, until Ctrl-C.
import { spawn } from 'node:child_process';
import { connect } from 'node:net';

import { ensureInstalled, root } from './installed.mjs';

// "set APP_PORT=8082 && npm start" leaves a blank behind the number on Windows.
const servicesPort = (process.env.SERVICES_PORT ?? '4010').trim();
const appPort = (process.env.APP_PORT ?? '8081').trim();
const services = `http://localhost:${servicesPort}`;
const app = `http://localhost:${appPort}`;

const isTaken = (port) =>
  new Promise((resolve) => {
    const call = connect(port, 'localhost');
    call.on('error', () => resolve(false));
    call.on('connect', () => {
      call.destroy();
      resolve(true);
    });
  });

for (const [name, port] of Object.entries({ APP_PORT: appPort, SERVICES_PORT: servicesPort })) {
  if (!(await isTaken(port))) continue;
  console.error(`Port ${port} is taken. Set another one: ${name}=${Number(port) + 1}`);
  process.exit(1);
}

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
    // The app takes Ctrl-C from the terminal itself, and ends well.
    if (!stopping && code !== 0) console.error(`The ${name} stopped by itself.`);
    stop(code ?? 1);
  });
  children.push(child);
}

process.on('SIGINT', () => stop());
process.on('SIGTERM', () => stop());

// npm doesn't always pass on that it was stopped from outside.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(), 1000).unref();

run('local services', ['node_modules/tsx/dist/cli.mjs', 'local-services/main.ts', '--port', servicesPort]);
run('app', ['node_modules/expo/bin/cli', 'start', '--port', appPort], {
  EXPO_PUBLIC_BROWSER_SERVICES: services,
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
