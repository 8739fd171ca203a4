import { randomUUID } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';
import type { FastifyReply, FastifyRequest } from 'fastify';

/** JSON data as exchanged with the app. */
// biome-ignore lint/suspicious/noExplicitAny: sample data has whatever form the platform gives it
export type Data = Record<string, any>;

/** Errors that a sign-in can return although the password is correct. */
export type SignInError = 'recaptcha' | 'tooManyAttempts' | 'passwordForgotten';

/** A confirmation that the player has to complete before signing in. */
export type Confirmation = 'emailCode' | 'emailLink' | 'phoneCode';

/** An account. `record` is the user record sent to the app. */
export interface Player {
  login: string;
  password: string;
  /** Description shown in the console. */
  title: string;
  record: Data;
  /** Whether the account has sample data from before the server started, such as past bets and payments. */
  hasPast?: boolean;
  /** The `_id` of the player who referred this one. */
  partner?: string;
  signInError?: SignInError;
  /** Prevents sign-in until it is completed. The second factor and exclusions are in `record` instead. */
  unconfirmed?: Confirmation;
  /** Blocked in `record` only: the server accepts the sign-in, and the app has to reject the player. */
  isBlockNotEnforced?: boolean;
  /** Secret of the player's authenticator app; see `profile/authenticator.ts`. */
  authenticatorKey?: string;
}

/** The session of one phone or browser, signed in or not. */
export interface Session {
  sid: string;
  xsrf: string;
  lang?: string;
  /** The layout selected in the console. */
  layout?: 'b2b_1' | 'b2b_2' | 'b2c_1';
  /** The player's currency as last sent to this device. */
  currency?: string;
  player?: Player;
  /** The player who has authenticated here, but still has to complete a confirmation. */
  pendingPlayer?: Player;
  /** The solution of the last captcha. */
  captcha?: string;
}

/** Returns the signed-in player. For the console, which shows the error. */
export function playerOf({ player }: Session) {
  if (!player) throw new Error('Sign someone in first');
  return player;
}

/** The recipients of an event. Without any field: everyone. */
export interface Audience {
  room?: string;
  session?: Session;
  player?: Player;
}

export type Emit = (event: string, data?: Data, audience?: Audience) => void;

type SessionHeaders = Pick<IncomingHttpHeaders, 'cookie'> & { 'x-sid'?: string | string[] };

const cookieName = 'velmora_sid';

export class Sessions {
  private sessions = new Map<string, Session>();
  /** The session of the last request. */
  private latest?: Session;

  /** Returns the session of a request. If it has none, or an expired one, a new session starts. */
  of(request: FastifyRequest, reply: FastifyReply) {
    const session = this.findFor(request.headers) ?? this.open();
    this.latest = session;
    if (readCookie(request.headers.cookie) !== session.sid) this.setCookie(session, reply);
    return session;
  }

  /** Not `HttpOnly`: the browser build deletes the cookie itself when a sign-out request fails. */
  setCookie(session: Session, reply: FastifyReply) {
    reply.header('Set-Cookie', `${cookieName}=${session.sid}; Path=/; SameSite=Lax`);
  }

  find(sid: unknown) {
    return this.sessions.get(String(sid));
  }

  /** Replaces the session with a new, signed-out one. The old id becomes invalid. */
  end({ sid, lang, layout }: Session, reply: FastifyReply) {
    this.sessions.delete(sid);
    const session = Object.assign(this.open(), { lang, layout });
    this.latest = session;
    this.setCookie(session, reply);
    return session;
  }

  /** Starts a signed-out session. */
  open() {
    const session: Session = { sid: randomUUID(), xsrf: randomUUID() };
    this.sessions.set(session.sid, session);
    return session;
  }

  /** All sessions expire. */
  clear() {
    this.sessions.clear();
  }

  ofSocket(headers: SessionHeaders & { origin?: string }) {
    // In unit tests, the app's sockets have neither a cookie nor an origin.
    const assumed = headers.origin ? undefined : this.latest;
    return this.findFor(headers) ?? assumed ?? this.open();
  }

  all() {
    return [...this.sessions.values()];
  }

  /** The header comes first: the cookie may still be that of an older session. */
  private findFor(headers: SessionHeaders) {
    return this.find(headers['x-sid']) ?? this.find(readCookie(headers.cookie));
  }
}

function readCookie(cookies = '') {
  return cookies
    .split('; ')
    .find((cookie) => cookie.startsWith(`${cookieName}=`))
    ?.slice(cookieName.length + 1);
}
