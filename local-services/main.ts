import { parseArgs } from 'node:util';

import { startServices } from './server';

const { values } = parseArgs({
  options: { port: { type: 'string' }, latency: { type: 'string' }, network: { type: 'boolean' } },
});

function numberOf(name: 'port' | 'latency', standard: number) {
  const value = Number(values[name] ?? standard);
  if (!Number.isInteger(value) || value < 0) throw new Error(`--${name} takes a number`);
  return value;
}

async function main() {
  const { address, close } = await startServices({
    port: numberOf('port', 4010),
    latency: numberOf('latency', 0),
    isOpen: values.network,
  });
  console.log(`The agency's services are at ${address}`);
  const stop = () => close().then(() => process.exit(0));
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
}

main().catch((error: Error) => {
  console.error(`The services could not start: ${error.message}`);
  process.exit(1);
});
