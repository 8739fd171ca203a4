import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { Faults } from './faults';
import type { Payments } from './features/cashier/payments';
import type { Catalogue } from './features/games/catalogue';
import type { Rounds } from './features/play/rounds';
import type { Mailbox } from './mailbox';
import type { Data, Emit, Player, Session, Sessions } from './sessions';

export type { Data, Player, Session } from './sessions';

/** One request, as a feature sees it. */
export interface Call {
  params: Data;
  query: Data;
  body: Data;
  /** The language that the app shows, a slug of `languages`. */
  lang: string;
  /** An English text in that language. */
  t(text: string): string;
  /** The answer names it: a route that begins another sets it. */
  session: Session;
  /** Who is signed in. */
  player: Player | undefined;
  /** The wallet that the phone shows. On another phone the player may have chosen a different one since. */
  currency: string;
  /** Through which of the five mirrors the request came. */
  mirror: number;
  /** Where the app reaches this server: the origin, with the mirror's prefix. */
  address: string;
  /** The origin of the outside pages. */
  outsideAddress: string;
  request: FastifyRequest;
  reply: FastifyReply;
}

/** What a route gives becomes the answer's `data`. */
export type Handler = (call: Call) => unknown;

/** Where events with that `room` reach this connection. */
export interface Rooms {
  join(room: string): unknown;
  leave(room: string): unknown;
}

/** A button of the console: does its work, and then sends its event, where it has them. */
export interface Situation {
  group: string;
  title: string;
  event?: string;
  data?: (session: Session) => Data | undefined;
  run?: (session: Session) => unknown;
  /** The work sends the event by itself, as it does in the course of things. */
  isSent?: boolean;
  /** Of a switch: whether its first half holds now. */
  isOn?: () => boolean;
  /** The app starts anew afterwards, since only its start record tells of the change. */
  restart?: boolean;
  /** Where the app starts anew. */
  path?: (session: Session) => string;
}

/** Texts by their English wording; one with a plural has a key, and English forms too. `translations/check.ts` names what is missing. */
export type Translations = Record<string, { en?: string; de: string; es: string; 'pt-br'?: string; ja?: string }>;

/** What the pages of other companies say: their own, so the app's translations know nothing of it. */
export type OutsideTexts = Record<string, Record<'de' | 'es' | 'pt-br' | 'ja', string>>;

/** What a feature builds on. One belongs to one started server: keep state in variables of the feature function. */
export interface Demo {
  get(path: string, handler: Handler): void;
  post(path: string, handler: Handler): void;

  /** Adds to the start record, and to the shorter one that a sign-in or another language brings. */
  initData(part: (call: Call) => Data): void;
  /** The record of all features: `init_data` of the start, `init_data_change` later. */
  buildInitData(call: Call): Data;

  /** Adds the translations of the texts that the app's feature shows. */
  translate(texts: Translations): void;
  translationsOf(language: string): Record<string, string>;

  /** Answers a command of the realtime channel. The rooms that a connection joins end with it. */
  command(name: string, handler: (data: Data, session: Session, rooms: Rooms) => void): void;
  /** Sends an event of the realtime channel. */
  emit: Emit;
  /** Runs again and again until the server closes. */
  every(milliseconds: number, work: () => void): void;

  /** An account to sign in with, listed at the console. */
  account(player: Player): Player;
  players: Player[];
  /** For codes and letters: `mailbox.sendCode(email, 'Your code', 6)`, later `mailbox.accept(email, code)`. */
  mailbox: Mailbox;
  catalogue: Catalogue;
  /** The open games and what is played there: `rounds.subscribe(({ player, euros }) => …)`. */
  rounds: Rounds;
  /** Deposits and withdrawals: `payments.subscribe(({ player, kind, euros }) => …)`. */
  payments: Payments;
  /** State of one's own for each player or session. */
  stateOf<Owner extends object, State>(create: (owner: Owner) => State): (owner: Owner) => State;

  /** Buttons of the console. */
  situations(group: string, list: Omit<Situation, 'group'>[]): void;

  /** For what isn't an answer of the JSON interface: pictures, files, pages. */
  http: FastifyInstance;
  /** The second origin, where the pages of other companies live. */
  outside: FastifyInstance;
  sessions: Sessions;
  faults: Faults;
}

export type Feature = (demo: Demo) => void | Promise<void>;
