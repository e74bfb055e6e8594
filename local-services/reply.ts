/** What goes back over the wire. */
export interface Reply {
  status: number;
  type?: string;
  body?: string | Buffer;
  headers?: Record<string, string>;
}

export const json = (status: number, data: unknown): Reply => ({
  status,
  type: 'application/json; charset=utf-8',
  body: JSON.stringify(data),
});

export const html = (status: number, body: string): Reply => ({ status, type: 'text/html; charset=utf-8', body });
