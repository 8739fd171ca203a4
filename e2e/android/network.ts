import { FormData, fetch, type RequestInit, WebSocket } from 'undici';

/** API address of a build without settings. Requests to it go to the test's server instead. */
const DEFAULT_ADDRESS = 'http://localhost:4100';

/** A part of React Native's native form data. */
interface Part {
  fieldName: string;
  string?: string;
  uri?: string;
  name?: string;
  headers?: [string, string][];
}

/** The first bytes of a JPEG file, which is all that the server checks. */
const PICTURE = Buffer.from('ffd8ffe0', 'hex');

export type Body = { string?: string; formData?: Part[] } | null;

/** The phone's network with its cookies. */
export class Network {
  /** Requests to URLs that contain this text fail. */
  unreachable?: string;
  cookies = new Map<string, string>();
  sockets = new Map<number, WebSocket>();

  constructor(private server: string) {}

  async request(url: string, { headers, ...options }: RequestInit) {
    if (this.unreachable && url.includes(this.unreachable)) throw new Error('Network request failed');
    const response = await fetch(url.replace(DEFAULT_ADDRESS, this.server), {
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

  connect(id: number, url: string, emit: (event: string, value: object) => void) {
    const socket = new WebSocket(url, { headers: { cookie: this.cookieHeader() } });
    this.sockets.set(id, socket);
    socket.onopen = () => emit('websocketOpen', { id, protocol: '' });
    socket.onmessage = ({ data }) => emit('websocketMessage', { id, type: 'text', data: String(data) });
    socket.onclose = ({ code, reason }) => emit('websocketClosed', { id, code, reason });
    socket.onerror = () => emit('websocketFailed', { id, message: 'failed' });
  }

  close() {
    for (const socket of this.sockets.values()) socket.close();
  }

  private cookieHeader = () => [...this.cookies].map((pair) => pair.join('=')).join('; ');
}

/** Converts the body of a native request for `fetch`. Every file gets the same content. */
export function createBody(body: Body) {
  if (!body?.formData) return body?.string;
  const form = new FormData();
  for (const { fieldName, string = '', uri, name, headers } of body.formData) {
    if (!uri) form.append(fieldName, string);
    // Android rejects files without a content type.
    else form.append(fieldName, new Blob([PICTURE], { type: Object.fromEntries(headers ?? [])['content-type'] }), name);
  }
  return form;
}
