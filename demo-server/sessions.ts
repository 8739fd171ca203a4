import { randomUUID } from 'node:crypto';
import type { FastifyReply, FastifyRequest } from 'fastify';

/** A record as it travels to the app. */
// biome-ignore lint/suspicious/noExplicitAny: sample data has whatever form the platform gives it
export type Data = Record<string, any>;

/** What the platform can have against a password, though it is right. */
export type SignInError = 'recaptcha' | 'tooManyAttempts' | 'passwordForgotten';

/** How an address or a phone is still to be confirmed. */
export type Confirmation = 'emailCode' | 'emailLink' | 'phoneCode';

/** Someone with an account here. `record` is the user record that the app gets; changing it is all it takes. */
export interface Player {
  login: string;
  password: string;
  /** What the console says about this account. */
  title: string;
  record: Data;
  /** Paid in, and so played, before this server knew the account: what is invented of former days is theirs. */
  hasPast?: boolean;
  /** The `_id` of the player by whose link this one came. */
  partner?: string;
  signInError?: SignInError;
  /** Keeps the player out, as the second factor and an exclusion do, which stand in the record; see `account/signInPlayer.ts`. */
  unconfirmed?: Confirmation;
  /** A block stands in the record, and nowhere else: the app has to keep the player out. */
  isBlockNotEnforced?: boolean;
  /** What the player's authenticator app makes its codes from; see `profile/authenticator.ts`. */
  authenticatorKey?: string;
}

/** One visit: a phone or a browser, signed in or not. */
export interface Session {
  sid: string;
  xsrf: string;
  lang?: string;
  /** The design version that the console chose. */
  layout?: 'b2b_1' | 'b2b_2' | 'b2c_1';
  /** The currency in the player's record as this phone last got it. */
  currency?: string;
  player?: Player;
  /** Who has proven here to be themselves, by the second factor too, and gets in once nothing else is in the way. */
  pendingPlayer?: Player;
  /** The characters of the captcha picture that was shown last. */
  captcha?: string;
}

/** To whom an event goes: everyone, unless something is named. */
export interface Audience {
  room?: string;
  session?: Session;
  player?: Player;
}

export type Emit = (event: string, data?: Data, audience?: Audience) => void;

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
    if (readCookie(request.headers.cookie) !== session.sid) this.keep(session, reply);
    return session;
  }

  /** The cookie is no secret to scripts: in a browser the app drops it itself when a sign-out can't reach us. */
  keep(session: Session, reply: FastifyReply) {
    reply.header('Set-Cookie', `${cookieName}=${session.sid}; Path=/; SameSite=Lax`);
  }

  /** Whether the app has been in this browser. */
  isKnown({ headers }: FastifyRequest) {
    return Boolean(readCookie(headers.cookie));
  }

  find(sid: unknown) {
    return this.known.get(String(sid));
  }

  /** The visitor goes on in a new session; whoever still has the id of the old one is nobody. */
  end({ sid, lang, layout }: Session, reply: FastifyReply) {
    this.known.delete(sid);
    const session = Object.assign(this.open(), { lang, layout });
    this.latest = session;
    this.keep(session, reply);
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
