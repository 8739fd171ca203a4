import type { IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join, resolve } from 'node:path';
import fastify, { type FastifyReply, type FastifyRequest } from 'fastify';
import { serveApp } from './appFiles';
import { serveConsole } from './console';
import { Faults } from './faults';
import type { Call, Data, Demo, Feature, Handler, Player, Situation } from './feature';
import { features } from './features';
import { isLockedOut } from './features/account/signInPlayer';
import { Payments } from './features/cashier/payments';
import { Catalogue } from './features/games/catalogue';
import { Rounds } from './features/play/rounds';
import { baseCurrency } from './features/site/currencies';
import { type JsonStyle, jsonStyles } from './jsonStyle';
import { languageOf } from './languages';
import { Mailbox } from './mailbox';
import { memoize } from './memoize';
import { merge } from './merge';
import { Realtime } from './realtime';
import { envelope } from './response';
import { type Emit, type Session, Sessions } from './sessions';

export type { Data } from './feature';

export interface DemoServer {
  /** Origin of the app, the API and the console. */
  address: string;
  /** Origin of the simulated third-party pages, such as the cashier and the games. */
  outsideAddress: string;
  /** Simulated failures: `faults.add({ path: '/jsapi/user/logout', status: 500 })`, `faults.mirrors[1] = 'silent'`. */
  faults: Faults;
  /** Sends an event over the realtime channel. */
  emit: Emit;
  /** Rooms of the realtime channel that have at least one member. */
  rooms(): string[];
  players: Player[];
  /** Simulated e-mails and SMS: `server.mailbox.codeOf(email)`. */
  mailbox: Mailbox;
  /** All games. `server.catalogue.isLarge = true` extends them to 5,000. */
  catalogue: Catalogue;
  /** Stops the server and drops open connections. */
  close(): Promise<void>;
}

interface Options {
  /** 0 picks a free port. */
  port?: number;
  host?: string;
  outsidePort?: number;
  /** Folder of the app's browser build, or the URL of a running bundler. */
  build?: string;
  /** Folder of the gallery's build. Unused with a bundler, which also serves the gallery. */
  gallery?: string;
  /** Additional features, such as a test's own routes. */
  extra?: Feature[];
  /** Disables periodic work, such as the simulated wins of other players. */
  isStill?: boolean;
  jsonStyle?: JsonStyle;
}

/** Paths that belong to the platform and can therefore fail per mirror, unlike the app's files and the console. */
const platformPaths =
  /^\/(ping|signature|jsapi|static|media|svg|api\/mirrors|login\/(?:biometric|metamask|wallet_connect))(\/|\?|$)/;

export async function startServer({
  port = 0,
  host = '127.0.0.1',
  outsidePort = 0,
  build = join(__dirname, '..', 'dist'),
  gallery = join(__dirname, '..', '.local', 'gallery'),
  extra = [],
  isStill = false,
  jsonStyle = 'plain',
}: Options = {}): Promise<DemoServer> {
  const { write, read = unchanged, readText = unchanged } = jsonStyles[jsonStyle]();
  const sessions = new Sessions();
  const faults = new Faults();
  const situations: Situation[] = [];
  const players: Player[] = [];
  const mailbox = new Mailbox();
  const catalogue = new Catalogue();
  const rounds = new Rounds();
  const initDataParts: ((call: Call) => Data)[] = [];
  const translations: Record<string, Record<string, string>> = {};
  /** The texts of each language, once they have been needed. */
  const dictionaries = new Map<string, Record<string, string>>();
  const timers: NodeJS.Timeout[] = [];
  const mirrors = new WeakMap<IncomingMessage, number>();

  const http = fastify({
    forceCloseConnections: true,
    bodyLimit: 32 * 1024 * 1024,
    routerOptions: { ignoreTrailingSlash: true },
    // Mirrors 2 to 5 are this server behind a path prefix.
    rewriteUrl(request) {
      const url = request.url ?? '/';
      const [prefix, mirror] = /^\/mirror-([2-5])(?=\/|$)/.exec(url) ?? ['', '1'];
      mirrors.set(request, Number(mirror));
      return readText(url.slice(prefix.length)) || '/';
    },
  });
  const outside = fastify({ forceCloseConnections: true, rewriteUrl: ({ url = '/' }) => readText(url) });

  for (const instance of [http, outside]) {
    // The app sends a JSON content type even without a body. Other types, such as uploads, stay buffers.
    instance.removeContentTypeParser('application/json');
    instance.addContentTypeParser('application/json', { parseAs: 'string' }, (_, body, done) => {
      try {
        done(null, body ? read(JSON.parse(body.toString())) : {});
      } catch {
        done(Object.assign(new Error('The body is not valid JSON'), { statusCode: 400 }));
      }
    });
    instance.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_, body, done) =>
      done(null, readText(body.toString())),
    );
    instance.addContentTypeParser('*', { parseAs: 'buffer' }, (_, body, done) => done(null, body));
  }

  const realtime = new Realtime(http.server, sessions, faults, { write, read });

  http.addHook('onRequest', async (request, reply) => {
    if (platformPaths.test(request.url)) {
      return faults.onRequest(request.url, mirrors.get(request.raw) ?? 1, request, reply);
    }
  });
  http.addHook('onSend', (request, reply, payload) => faults.onSend(request, reply, payload));

  // Third-party pages have no mirrors.
  outside.addHook('onRequest', async (request, reply) => faults.onRequest(request.url, undefined, request, reply));
  outside.addHook('onSend', (request, reply, payload) => faults.onSend(request, reply, payload));

  function callOf(request: FastifyRequest, reply: FastifyReply): Call {
    const session = sessions.of(request, reply);
    const mirror = mirrors.get(request.raw) ?? 1;
    const lang = languageOf(request.headers['x-jsapi-lang'], session);
    // The scheme at which a web server in front of this one offers it.
    const scheme = request.headers['x-forwarded-proto'] ?? 'http';
    return {
      params: request.params as Call['params'],
      query: request.query as Call['query'],
      body: (request.body ?? {}) as Data,
      lang,
      t: (text) => translations[text]?.[lang] ?? text,
      session,
      player: session.player && !isLockedOut(session.player) ? session.player : undefined,
      currency: walletOf(request, session),
      mirror,
      address: `${scheme}://${request.host}${mirror === 1 ? '' : `/mirror-${mirror}`}`,
      outsideAddress: `${scheme}://${request.hostname}:${portOf(outside.server.address())}`,
      request,
      reply,
    };
  }

  const createDictionary = (language: string): Record<string, string> =>
    Object.fromEntries(
      Object.entries(translations).flatMap(([text, { [language]: translation }]) =>
        translation ? [[text, preventLineBreaks(translation)]] : [],
      ),
    );

  const route = (method: 'GET' | 'POST') => (path: string, handler: Handler) => {
    http.route({
      method,
      url: path,
      async handler(request, reply) {
        const call = callOf(request, reply);
        // Requests of the app need the session's CSRF token. Those of tests and of the e-mails' pages don't.
        const isFromApp = request.headers['x-requested-with'] === 'XMLHttpRequest';
        if (method === 'POST' && isFromApp && request.headers['x-xsrftoken'] !== call.session.xsrf) {
          return reply.code(403).type('text/html').send('The CSRF token is wrong');
        }
        const result = await handler(call);
        const { init_data, user = init_data?.user } = (result ?? {}) as Data;
        if (user?.currency) call.session.currency = user.currency;
        if (reply.sent) return reply;
        const parts = Object.entries(envelope(result, call.session));
        return Object.fromEntries(parts.map(([name, part]) => [name, write(part)]));
      },
    });
  };

  const demo: Demo = {
    get: route('GET'),
    post: route('POST'),
    initData: (part) => void initDataParts.push(part),
    buildInitData: (call) => merge(...initDataParts.map((part) => part(call))),
    translate(texts) {
      Object.assign(translations, texts);
      dictionaries.clear();
    },
    translationsOf(language) {
      const dictionary = dictionaries.get(language) ?? createDictionary(language);
      dictionaries.set(language, dictionary);
      return dictionary;
    },
    command: realtime.command,
    emit: (event, data, audience) => realtime.emit(event, data, audience),
    every(milliseconds, work) {
      if (!isStill) timers.push(setInterval(work, milliseconds).unref());
    },
    account(player) {
      player.hasPast = player.record.has_payin_invoices;
      players.push(player);
      return player;
    },
    players,
    mailbox,
    catalogue,
    rounds,
    payments: new Payments((...event) => realtime.emit(...event)),
    stateOf: memoize,
    situations: (group, list) => void situations.push(...list.map((situation) => ({ group, ...situation }))),
    http,
    outside,
    sessions,
    faults,
  };

  for (const feature of [...features, ...extra]) {
    await feature(demo);
  }
  await serveConsole(demo, situations, build.startsWith('http') ? undefined : resolve(gallery));
  await serveApp(http, build.startsWith('http') ? build : resolve(build));

  await Promise.all([http.listen({ port, host }), outside.listen({ port: outsidePort, host })]);

  return {
    address: `http://${host}:${portOf(http.server.address())}`,
    outsideAddress: `http://${host}:${portOf(outside.server.address())}`,
    faults,
    emit: demo.emit,
    rooms: () => realtime.rooms(),
    players,
    mailbox,
    catalogue,
    async close() {
      for (const timer of timers) clearInterval(timer);
      realtime.close();
      await Promise.all([http.close(), outside.close()]);
    },
  };
}

/** Returns the currency that the request names, or the one that this device last received. */
function walletOf({ query, body }: FastifyRequest, { player, currency }: Session): string {
  const candidates = [(query as Data).chosen_currency, (body as Data | undefined)?.chosen_currency, currency];
  if (!player) return candidates.find(Boolean) ?? baseCurrency;
  return candidates.find((code) => Object.hasOwn(player.record.currencies, code)) ?? player.record.currency;
}

const unchanged = <Value>(value: Value) => value;

/** Keeps amounts and "E-Mail" on one line. */
const preventLineBreaks = (text: string) => text.replace(/(\d) €/g, '$1\u00a0€').replace(/\bE-Mail/g, 'E\u2011Mail');

const portOf = (address: AddressInfo | string | null) => (address as AddressInfo).port;
