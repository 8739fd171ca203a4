import { randomUUID } from 'node:crypto';
import type { FastifyReply, FastifyRequest } from 'fastify';

/** A record as it travels to the app. */
// biome-ignore lint/suspicious/noExplicitAny: sample data has whatever form the platform gives it
export type Data = Record<string, any>;

/** Someone with an account here. `record` is the user record that the app gets; changing it is all it takes. */
export interface Player {
  login: string;
  password: string;
  /** What the console says about this account. */
  title: string;
  record: Data;
}

/** One visit: a phone or a browser, signed in or not. */
export interface Session {
  sid: string;
  xsrf: string;
  lang?: string;
  /** The design version that the console chose. */
  layout?: 'b2b_1' | 'b2b_2' | 'b2c_1';
  player?: Player;
}

const cookieName = 'velmora_sid';

export class Sessions {
  private known = new Map<string, Session>();
  /** The session that spoke last: what a socket without a cookie belongs to. */
  latest?: Session;

  /** The visit that a request belongs to; a new one where it names none. */
  of(request: FastifyRequest, reply: FastifyReply) {
    const sid = this.sidOf(request.headers);
    const session = this.open(sid);
    this.latest = session;
    if (readCookie(request.headers.cookie) !== session.sid) {
      reply.header('Set-Cookie', `${cookieName}=${session.sid}; Path=/; HttpOnly; SameSite=Lax`);
    }
    return session;
  }

  /** An id from before a restart is taken up again, as a visitor's. */
  open(sid: string = randomUUID()) {
    const session = this.known.get(sid) ?? { sid, xsrf: randomUUID() };
    this.known.set(sid, session);
    return session;
  }

  ofSocket(headers: { cookie?: string | undefined }) {
    const sid = this.sidOf(headers);
    return sid ? this.open(sid) : (this.latest ?? this.open());
  }

  all() {
    return [...this.known.values()];
  }

  private sidOf(headers: { 'x-sid'?: string | string[]; cookie?: string | undefined }) {
    const sid = headers['x-sid'] ?? readCookie(headers.cookie);
    return typeof sid === 'string' && /^[\w-]{16,64}$/.test(sid) ? sid : undefined;
  }
}

function readCookie(cookies = '') {
  return cookies
    .split('; ')
    .find((cookie) => cookie.startsWith(`${cookieName}=`))
    ?.slice(cookieName.length + 1);
}
