import { FormData, fetch, type RequestInit, WebSocket } from 'undici';

/** The address that a build without settings asks; the test's server has one of its own. */
const BUILT_IN = 'http://localhost:4100';

interface Part {
  fieldName: string;
  string?: string;
  uri?: string;
  name?: string;
  headers?: [string, string][];
}

/** Enough of a picture for the server. */
const PICTURE = Buffer.from('ffd8ffe0', 'hex');

export type Body = { string?: string; formData?: Part[] } | null;

/** The phone's network, with one set of cookies. */
export class Network {
  /** No answer comes from addresses with this part. */
  silent?: string;
  cookies = new Map<string, string>();
  sockets = new Map<number, WebSocket>();

  constructor(private server: string) {}

  async request(url: string, { headers, ...options }: RequestInit) {
    if (this.silent && url.includes(this.silent)) throw new Error('No answer');
    const response = await fetch(url.replace(BUILT_IN, this.server), {
      ...options,
      headers: { ...(headers as Record<string, string>), cookie: this.cookieHeader() },
    });
    for (const cookie of response.headers.getSetCookie()) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
      if (/max-age=0|expires=thu, 01 jan 1970/i.test(cookie)) this.cookies.delete(name);
      else this.cookies.set(name, value);
    }
    return response;
  }

  connect(id: number, url: string, tell: (event: string, value: object) => void) {
    const socket = new WebSocket(url, { headers: { cookie: this.cookieHeader() } });
    this.sockets.set(id, socket);
    socket.onopen = () => tell('websocketOpen', { id, protocol: '' });
    socket.onmessage = ({ data }) => tell('websocketMessage', { id, type: 'text', data: String(data) });
    socket.onclose = ({ code, reason }) => tell('websocketClosed', { id, code, reason });
    socket.onerror = () => tell('websocketFailed', { id, message: 'failed' });
  }

  close() {
    for (const socket of this.sockets.values()) socket.close();
  }

  private cookieHeader = () => [...this.cookies].map((pair) => pair.join('=')).join('; ');
}

/** What a request of React Native's own sends. A file's content makes no difference to the app. */
export function bodyOf(body: Body) {
  if (!body?.formData) return body?.string;
  const form = new FormData();
  for (const { fieldName, string = '', uri, name, headers } of body.formData) {
    if (!uri) form.append(fieldName, string);
    // Android can't send a file without its type.
    else form.append(fieldName, new Blob([PICTURE], { type: Object.fromEntries(headers ?? [])['content-type'] }), name);
  }
  return form;
}
