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
  /** Where the app, the platform and the console answer. */
  address: string;
  /** Where the pages of other companies answer. */
  outsideAddress: string;
  /** What goes wrong on purpose: `faults.add({ path: '/jsapi/user/logout', status: 500 })`, `faults.mirrors[1] = 'silent'`. */
  faults: Faults;
  /** Sends an event of the realtime channel. */
  emit: Emit;
  /** The rooms of the realtime channel that someone is in. */
  rooms(): string[];
  players: Player[];
  /** The codes that would go out by e-mail or SMS: `server.mailbox.codeOf(email)`. */
  mailbox: Mailbox;
  /** The games on offer: `server.catalogue.isLarge = true` makes them 5,000. */
  catalogue: Catalogue;
  /** Ends every connection at once. */
  close(): Promise<void>;
}

interface Options {
  /** 0 takes a free one. */
  port?: number;
  host?: string;
  outsidePort?: number;
  /** The folder of the app's browser build, or the address of the bundler that makes one as it goes. */
  build?: string;
  /** The folder of the gallery's build; with a bundler, that makes the gallery too. */
  gallery?: string;
  /** More features, such as a test's own routes. */
  extra?: Feature[];
  /** Nothing happens by itself: nobody else plays, bets or wins. */
  isStill?: boolean;
  jsonStyle?: JsonStyle;
}

/** What a mirror stands for; the app's files, the console and the realtime channel are reached without one. */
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
  const write = jsonStyles[jsonStyle];
  const sessions = new Sessions();
  const faults = new Faults();
  const situations: Situation[] = [];
  const players: Player[] = [];
  const mailbox = new Mailbox();
  const catalogue = new Catalogue();
  const rounds = new Rounds();
  const initDataParts: ((call: Call) => Data)[] = [];
  const translations: Record<string, Record<string, string>> = {};
  const timers: NodeJS.Timeout[] = [];
  const mirrors = new WeakMap<IncomingMessage, number>();

  const http = fastify({
    forceCloseConnections: true,
    bodyLimit: 32 * 1024 * 1024,
    routerOptions: { ignoreTrailingSlash: true },
    // Four of the five mirrors are this very server under another address.
    rewriteUrl(request) {
      const url = request.url ?? '/';
      const [prefix, mirror] = /^\/mirror-([2-5])(?=\/|$)/.exec(url) ?? ['', '1'];
      mirrors.set(request, Number(mirror));
      return url.slice(prefix.length) || '/';
    },
  });
  const outside = fastify({ forceCloseConnections: true });

  for (const each of [http, outside]) {
    // The app names JSON in every request, also where it sends none; files come as they are.
    each.removeContentTypeParser('application/json');
    each.addContentTypeParser('application/json', { parseAs: 'string' }, (_, body, done) => {
      try {
        done(null, body ? JSON.parse(body.toString()) : {});
      } catch {
        done(Object.assign(new Error('The body is no JSON'), { statusCode: 400 }));
      }
    });
    each.addContentTypeParser('*', { parseAs: 'buffer' }, (_, body, done) => done(null, body));
  }

  const realtime = new Realtime(http.server, sessions, faults, write);

  http.addHook('onRequest', async (request, reply) => {
    if (platformPaths.test(request.url)) {
      return faults.onRequest(request.url, mirrors.get(request.raw) ?? 1, request, reply);
    }
  });
  http.addHook('onSend', (request, reply, answer) => faults.onSend(request, reply, answer));

  // What other companies serve has no mirrors.
  outside.addHook('onRequest', async (request, reply) => faults.onRequest(request.url, undefined, request, reply));
  outside.addHook('onSend', (request, reply, answer) => faults.onSend(request, reply, answer));

  function callOf(request: FastifyRequest, reply: FastifyReply): Call {
    const session = sessions.of(request, reply);
    const mirror = mirrors.get(request.raw) ?? 1;
    const lang = languageOf(request.headers['x-jsapi-lang'], session);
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
      address: `http://${request.host}${mirror === 1 ? '' : `/mirror-${mirror}`}`,
      outsideAddress: `http://${request.hostname}:${portOf(outside.server.address())}`,
      request,
      reply,
    };
  }

  const route = (method: 'GET' | 'POST') => (path: string, handler: Handler) => {
    http.route({
      method,
      url: path,
      async handler(request, reply) {
        const call = callOf(request, reply);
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
    translate: (texts) => void Object.assign(translations, texts),
    translationsOf: (language) =>
      Object.fromEntries(
        Object.entries(translations).flatMap(([text, { [language]: own }]) => (own ? [[text, keepTogether(own)]] : [])),
      ),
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
    situations: (group, list) => void situations.push(...list.map((one) => ({ group, ...one }))),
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

/** The currency that a request names, or else the one that its phone knows of. */
function walletOf({ query, body }: FastifyRequest, { player, currency }: Session): string {
  const named = [(query as Data).chosen_currency, (body as Data | undefined)?.chosen_currency, currency];
  if (!player) return named.find(Boolean) ?? baseCurrency;
  return named.find((code) => Object.hasOwn(player.record.currencies, code)) ?? player.record.currency;
}

/** A line doesn't end within an amount, nor within "E-Mail". */
const keepTogether = (text: string) => text.replace(/(\d) €/g, '$1\u00a0€').replace(/\bE-Mail/g, 'E\u2011Mail');

const portOf = (address: AddressInfo | string | null) => (address as AddressInfo).port;
