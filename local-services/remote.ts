import type { Behaviour, ReceivedRequest } from './control';

interface TestedRequest extends ReceivedRequest {
  headers: Record<string, string>;
  body: Record<string, unknown> | null;
}

/** The agency's services as a test uses them: it reads what reached them, and sets their answers. */
export class Services {
  constructor(readonly address: string) {}

  async requests(path: string): Promise<TestedRequest[]> {
    return (await fetch(`${this.address}/__requests?path=${encodeURIComponent(path)}`)).json();
  }

  async behave(behaviour: Behaviour) {
    await this.post('/__behaviour', behaviour);
  }

  /** Releases the answers of a path that `isHeld` holds back. */
  async letGo(path: string) {
    const { ok } = await this.post('/__go', { path });
    if (!ok) throw new Error(`No call of ${path} waits`);
  }

  async behaveAgain() {
    await fetch(`${this.address}/__behaviour`, { method: 'DELETE' });
  }

  async reset() {
    await this.behaveAgain();
    await fetch(`${this.address}/__requests`, { method: 'DELETE' });
    await this.post('/__reset', {});
  }

  private post(path: string, body: unknown) {
    return fetch(this.address + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
  }
}
