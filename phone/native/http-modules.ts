// Modules behind `fetch` in React Native: calls, and the blobs that their answers arrive in.
import { sendCall, type NetworkCall } from './network';
import type { Answers, Phone } from './phone';
import type { Run } from './run';

interface Body {
  string?: string;
  base64?: string;
}

export function httpModules(phone: Phone, run: Run): Answers {
  const calls = new Map<number, () => void>();
  const blobs = new Map<string, Buffer>();

  function answerAs(kind: string, id: number, body: Buffer) {
    if (kind !== 'blob') return body.toString(kind === 'text' ? 'utf8' : 'base64');
    blobs.set(String(id), body);
    return { blobId: String(id), offset: 0, size: body.length };
  }

  return {
    Networking: {
      sendRequest(
        method: string,
        address: string,
        id: number,
        headers: NetworkCall['headers'],
        { string, base64 }: Body,
        kind: string,
        _: boolean,
        timeLimit: number,
      ) {
        const send = (event: string, ...details: unknown[]) => run.emit(event, [id, ...details]);
        const end = (...outcome: [failure: string | null, isTimeout?: boolean]) => {
          calls.delete(id);
          void send('didCompleteNetworkResponse', ...outcome);
        };
        if (!phone.isOnline) return end(`Unable to resolve host "${new URL(address).hostname}"`, false);
        const body = base64 === undefined ? string : Buffer.from(base64, 'base64');
        const stop = sendCall({ method, address, headers, body, timeLimit }, phone.services, {
          onHead: (status, answered) => void send('didReceiveNetworkResponse', status, answered, address),
          onEnd(answer) {
            void send('didReceiveNetworkData', answerAs(kind, id, answer));
            end(null);
          },
          onFailure: end,
        });
        calls.set(id, stop);
      },
      abortRequest: (id: number) => calls.get(id)?.(),
    },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }),
      release: (id: string) => void blobs.delete(id),
    },
    FileReaderModule: {
      async readAsText({ blobId }: { blobId: string }) {
        const text = blobs.get(blobId)?.toString('utf8') ?? '';
        // Each answer is read once, and the engine releases blobs late.
        blobs.delete(blobId);
        return text;
      },
    },
  };
}
