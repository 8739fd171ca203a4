/*
 * Registers the console's page, its gallery and a small JSON API under one prefix. The state route
 * gathers everything the page shows, and the POST routes change the same sessions, players and
 * faults that the demo server itself works with, so a change takes effect without a restart. A
 * hook on the outer server records finished requests in a list that lives as long as the process.
 */
import { join } from 'node:path';
import files from '@fastify/static';
import type { FastifyRequest } from 'fastify';
import type { Fault } from '../faults';
import type { Demo, Situation } from '../feature';
import { isLockedOut } from '../features/account/signInPlayer';
import { languages } from '../languages';
import { serveGallery } from './gallery';

/**
 * The constant values also form the type of the layout that the session route accepts, so a new
 * entry here extends both.
 */
const layouts = [
  { value: 'b2b_1', label: 'Classic' },
  { value: 'b2b_2', label: 'Compact' },
  { value: 'b2c_1', label: 'Mixed' },
] as const;

/** Only this machine may use the console, because it shows e-mails and can sign in as any player. */
export const mayUseConsole = ({ ip, hostname }: FastifyRequest) =>
  /^(127\.|::1$|::ffff:127\.)/.test(ip) && /^(localhost|127\.0\.0\.1|\[::1\])$/.test(hostname);

/** Serves the console: a page that shows the app in a phone frame, and controls this server. */
export async function serveConsole(
  { http, sessions, players, mailbox, faults, emit }: Demo,
  situations: Situation[],
  gallery: string | undefined,
) {
  const log: { id: number; method: string; path: string; status: number; time: number }[] = [];
  http.addHook('onResponse', async ({ method, url }, reply) => {
    const path = url.split('?')[0] ?? '';
    // Without query and body, which may contain secrets.
    if (/^\/(jsapi|signature|login\/biometric)\b/.test(path)) {
      // Counts on from the last id, not from the length, which stops growing at 200. The page
      // compares the last id to notice new entries.
      log.push({
        id: (log.at(-1)?.id ?? 0) + 1,
        method,
        path,
        status: reply.statusCode,
        time: Math.round(reply.elapsedTime),
      });
      // Keeps the newest 200: with 201 entries one goes, and below 200 the negative count removes
      // nothing.
      log.splice(0, log.length - 200);
    }
  });

  await http.register(
    async (server) => {
      // Being added inside this plugin, the hook guards the console's routes and files but not the
      // rest of the server.
      server.addHook('onRequest', async (request, reply) => {
        const { origin } = request.headers;
        // Plain page loads send no origin and pass. Otherwise scheme, host and port must all
        // match, so a page on another port of this machine is refused.
        const isOwnPage = !origin || origin === `http://${request.host}`;
        if (!mayUseConsole(request) || !isOwnPage)
          return reply.code(403).send({ error: "The console is for this machine's own pages" });
      });

      await server.register(files, { root: join(__dirname, 'page'), cacheControl: false });
      // Uses the sendFile of the registration above. The gallery registers the same plugin without
      // decorating the reply, so the two don't collide.
      server.get('/', (_, reply) => reply.sendFile('index.html'));
      await serveGallery(server, gallery);

      server.get('/state', (request, reply) => {
        const session = sessions.of(request, reply);
        const { player, lang, layout = 'b2b_1' } = session;
        // JSON has no Infinity and would turn it into null, so an endless delay travels as
        // "never", and the faults route turns it back. A situation without isOn loses that key in
        // the JSON, which tells the page that it is no toggle.
        return {
          player: player?.login ?? '',
          language: lang ?? 'en',
          layout,
          players: players.map(({ login, password, title }) => ({ login, password, title })),
          languages: languages.map(({ slug, label }) => ({ value: slug, label })),
          layouts,
          mirrors: faults.mirrors,
          faults: faults.list
            .filter(({ times }) => times !== 0)
            .map(({ delay, ...fault }) => ({ ...fault, delay: delay === Infinity ? 'never' : delay })),
          letters: mailbox.letters,
          situations: situations.map(({ group, title, event, isOn }) => ({
            group,
            title,
            event,
            isOn: isOn?.(session),
          })),
          log,
        };
      });

      server.post<{ Body: { player?: string; language?: string; layout?: (typeof layouts)[number]['value'] } }>(
        '/session',
        (request, reply) => {
          // A field that is absent leaves its setting alone, while a login that matches no player
          // signs the session out. Switching players also writes the session's language into the
          // new player's record.
          const session = sessions.of(request, reply);
          const { player, language, layout } = request.body;
          if (player !== undefined) session.player = players.find(({ login }) => login === player);
          if (language) session.lang = language;
          if (layout) session.layout = layout;
          // The app stores the language in the player's record, too.
          if (session.player && session.lang) session.player.record.lang = session.lang;
          return {
            message:
              session.player && isLockedOut(session.player) && 'This account is blocked or closed: nobody gets in',
          };
        },
      );

      server.post<{ Body: { mirror: number; state: (typeof faults.mirrors)[number] } }>('/mirror', ({ body }) => {
        faults.mirrors[body.mirror] = body.state;
        return {};
      });

      server.post<{ Body: Omit<Fault, 'delay'> & { delay?: number | 'never' } }>('/faults', ({ body }) => {
        const { path, delay, ...kind } = body;
        // A path has one fault at most: the old one goes first, so a body with just a path removes
        // it.
        faults.list = faults.list.filter((fault) => fault.path !== path);
        // Status 0 is a fault of its own, hence the test against undefined, whereas a delay of 0
        // means none.
        if (kind.status !== undefined || delay) {
          faults.add({ ...kind, path, delay: delay === 'never' ? Infinity : delay });
        }
        return {};
      });

      server.post<{ Body: { index: number } }>('/situation', async (request, reply) => {
        const session = sessions.of(request, reply);
        // The index is the position in the full list, in the order in which the state route sends
        // it.
        const situation = situations[request.body.index];
        if (!situation) return reply.code(404).send({ error: 'No such situation' });
        // Runs before the audience is chosen, so a situation that changes the session's player
        // also changes who gets the event.
        await situation.run?.(session);
        // Events for a player go to all of their devices.
        const audience = session.player ? { player: session.player } : { session };
        if (situation.event && !situation.isSent) emit(situation.event, situation.data?.(session), audience);
        return { restart: situation.restart ?? false, path: situation.path?.(session) };
      });
    },
    { prefix: '/console' },
  );
}
