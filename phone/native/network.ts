import http from 'node:http';

export interface NetworkCall {
  method: string;
  address: string;
  headers: [name: string, value: string][];
  body?: string | Buffer;
  /** Milliseconds without any data; 0 waits for ever. */
  timeLimit?: number;
}

interface Listener {
  onHead(status: number, headers: Record<string, string>): void;
  onEnd(body: Buffer): void;
  onFailure(message: string, isTimeout: boolean): void;
}

/** The emulator's name for this machine, where the app looks for the local services. */
const emulatorHost = '10.0.2.2:4010';

/** Sends a call of the app to the services of this run. Returns how to cancel it. */
export function sendCall(
  { method, address, headers, body, timeLimit }: NetworkCall,
  services: string,
  listener: Listener,
) {
  const host = new URL(address).host;
  const request = http.request(
    realAddress(address, services),
    { method, headers: { ...Object.fromEntries(headers), host }, timeout: timeLimit },
    (response) => {
      const parts: Buffer[] = [];
      listener.onHead(response.statusCode ?? 0, response.headers as Record<string, string>);
      response.on('data', (part: Buffer) => parts.push(part));
      response.on('end', () => listener.onEnd(Buffer.concat(parts)));
      response.on('error', ({ message }) => listener.onFailure(message, false));
    },
  );
  request.on('timeout', () => {
    listener.onFailure('timeout', true);
    request.destroy();
  });
  request.on('error', ({ message }) => listener.onFailure(message, false));
  request.end(body);
  return () => void request.destroy();
}

export const realAddress = (address: string, services: string) => address.replace(emulatorHost, new URL(services).host);
