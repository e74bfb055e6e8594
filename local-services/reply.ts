export interface Reply {
  status: number;
  type?: string;
  body?: string | Buffer;
  headers?: Record<string, string>;
  /** Cuts the connection in the middle of the body. */
  breaksOff?: boolean;
}

export const json = (status: number, data: unknown): Reply => ({
  status,
  type: 'application/json; charset=utf-8',
  body: JSON.stringify(data),
});

export const html = (status: number, body: string): Reply => ({ status, type: 'text/html; charset=utf-8', body });
