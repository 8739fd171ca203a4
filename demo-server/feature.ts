import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { Faults } from './faults';
import type { Payments } from './features/cashier/payments';
import type { Catalogue } from './features/games/catalogue';
import type { Rounds } from './features/play/rounds';
import type { Mailbox } from './mailbox';
import type { Data, Emit, Player, Session, Sessions } from './sessions';

export type { Data, Player, Session } from './sessions';

/** The request that a route handles, with its session and player. */
export interface Call {
  params: Data;
  query: Data;
  body: Data;
  /** The app's language, a slug of `languages`. */
  lang: string;
  /** Translates an English text into that language. */
  t(text: string): string;
  /** Its id is part of the response. Routes that start another session assign it here. */
  session: Session;
  /** The signed-in player. */
  player: Player | undefined;
  /** Currency of the wallet that this device shows. Other devices of the player may show another. */
  currency: string;
  /** The mirror that received the request, from 1 to 5. */
  mirror: number;
  /** This server's origin with the mirror's prefix. */
  address: string;
  /** Origin of the simulated third-party pages. */
  outsideAddress: string;
  request: FastifyRequest;
  reply: FastifyReply;
}

/** The return value becomes the response's `data`. */
export type Handler = (call: Call) => unknown;

/** The rooms of one realtime connection. Events can be sent to a room. */
export interface Rooms {
  join(room: string): unknown;
  leave(room: string): unknown;
}

/** A button in the console that simulates something. It calls `run`, then sends `event` with the result of `data`. */
export interface Situation {
  group: string;
  title: string;
  event?: string;
  data?: (session: Session) => Data | undefined;
  run?: (session: Session) => unknown;
  /** `run` already sends the event. */
  isSent?: boolean;
  /** For toggles: whether it is on. */
  isOn?: (session: Session) => boolean;
  /** Reloads the app afterwards, for changes that are only part of `init_data`. */
  restart?: boolean;
  /** Path that the app opens afterwards. */
  path?: (session: Session) => string;
}

/**
 * Translations by English text. Texts with plural forms have a key instead. `translations/check.ts` lists missing ones.
 */
export type Translations = Record<string, { en?: string; de: string; es: string; 'pt-br'?: string; ja?: string }>;

/** Translations for third-party pages, which don't use those of the app. */
export type OutsideTexts = Record<string, Record<'de' | 'es' | 'pt-br' | 'ja', string>>;

/** The API for features. Each server has its own, so keep state inside the feature function, not in the module. */
export interface Demo {
  get(path: string, handler: Handler): void;
  post(path: string, handler: Handler): void;

  /** Adds fields to `init_data`. */
  initData(part: (call: Call) => Data): void;
  /** Collects the fields of all features: `init_data` when the app starts, `init_data_change` after a sign-in. */
  buildInitData(call: Call): Data;

  /** Adds translations for the app. */
  translate(texts: Translations): void;
  translationsOf(language: string): Record<string, string>;

  /** Handles a command of the realtime channel. Connections leave their rooms when they close. */
  command(name: string, handler: (data: Data, session: Session, rooms: Rooms) => void): void;
  /** Sends an event over the realtime channel. */
  emit: Emit;
  /** Like `setInterval`, until the server closes. */
  every(milliseconds: number, work: () => void): void;

  /** Adds an account, which the console lists. */
  account(player: Player): Player;
  players: Player[];
  /** Simulates e-mail and SMS: `mailbox.sendCode(email, 'Your code', 6)`, later `mailbox.accept(email, code)`. */
  mailbox: Mailbox;
  catalogue: Catalogue;
  /** Open games and their rounds: `rounds.subscribe(({ player, euros }) => …)`. */
  rounds: Rounds;
  /** Deposits and withdrawals: `payments.subscribe(({ player, kind, euros }) => …)`. */
  payments: Payments;
  /** Creates state per player or session: `const betsOf = stateOf((_: Player) => ({ count: 0 }))`. */
  stateOf<Owner extends object, State>(create: (owner: Owner) => State): (owner: Owner) => State;

  /** Adds buttons to the console. */
  situations(group: string, list: Omit<Situation, 'group'>[]): void;

  /** For responses outside the JSON API, such as images and pages. */
  http: FastifyInstance;
  /** The second origin, with the simulated third-party pages. */
  outside: FastifyInstance;
  sessions: Sessions;
  faults: Faults;
}

export type Feature = (demo: Demo) => void | Promise<void>;
