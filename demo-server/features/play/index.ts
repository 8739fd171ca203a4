/*
 * Starts games for the app and plays their rounds on the server. A start request passes a series
 * of checks, opens a session in `rounds`, and answers with the URL of the game's page, which
 * carries the session's id. That page is built from one HTML frame, a slot or table script, and
 * the game's data as JSON. The page then reads its credit and posts its bets under the session's
 * id, and each accepted bet is drawn, settled and answered in one request.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import files from '@fastify/static';
import type { Call, Data, Feature } from '../../feature';
import { emblemBody } from '../../pictures/emblems';
import type { Game } from '../games/catalogue';
import { recordPlay } from '../games/history';
import { allowsFrame, takesBonus } from '../games/records';
import { type Table, tables } from '../games/tables';
import { freeRoundsOf } from '../gifts/playerGifts';
import { realityCheckOf } from '../limits/realityCheck';
import { decimalsOf, inCurrency, toCoins } from '../site/currencies';
import { achievements } from './achievements';
import { deal, sidesOf, tableKindOf } from './deal';
import { pageTexts } from './pageTexts';
import { spin } from './reels';
import type { GameSession } from './rounds';
import { creditOf, settle } from './settle';
import { errorWithCashBonus, startErrors } from './startErrors';
import { playTexts } from './texts';

const read = (file: string) => readFileSync(join(__dirname, file), 'utf8');
const page = read('frame.html');
/**
 * Read once when the module loads, so an edit to these files shows only after a restart.
 */
const stages = { slot: read('slot.js'), table: read('table.js') };
/**
 * The order matters: the game's own emblem is put before these six, which gives indexes 0 to 6,
 * the same as the seven symbols in reels.ts, the rarest first.
 */
const symbols = ['crown', 'cut-diamond', 'ringing-bell', 'clover', 'cherry', 'round-star'];

/** Starts games, and simulates their providers' pages, which change the player's balance with every round. */
export const play: Feature = async (demo) => {
  const { get, http, outside, catalogue, rounds, translate } = demo;
  translate(playTexts);
  achievements(demo);
  const find = (slug: string) => catalogue.find(slug) ?? tables.find((one) => one.slug === slug);

  // Returns the handler for real or demo play. A refusal is returned as data with an `error`,
  // before a session exists. Demo starts skip the login, `startErrors` and the game guards.
  const start =
    (isDemo: boolean) =>
    ({ params, query, address, outsideAddress, player, lang, currency: wallet }: Call): Data => {
      const { slug } = params;
      const game = find(slug);
      if (!game) return { error: 'game_not_found' };
      const isSlot = 'style' in game;
      const hasDemo = isSlot && !game.categories.includes('jackpots');
      if (isDemo && !hasDemo) return { error: 'Game not allowed for demo' };
      if (!isDemo && !player) return { error: 'user_not_logged' };
      // An entry can also let the game start: 'salamander-seven' returns an error for EUR, but
      // undefined for USD.
      const startError = !isDemo && startErrors[slug]?.(query);
      if (startError) return startError;
      const reason = !isDemo && rounds.rejectionReason(slug, player);
      if (reason) return { error: reason };

      // Runs for demo games too if the player is logged in, although the demo session below has no
      // player.
      if (player) recordPlay(player, slug);
      const currency = query.game_currency ?? wallet;
      // Without a player, the session is settled against its own `credit` instead of a wallet. A
      // table's limits are in whole units, so a lowest limit of 5 becomes 500 hundredths before
      // the conversion.
      const session = rounds.start({
        slug,
        address,
        player: isDemo ? undefined : player,
        currency,
        wallet,
        minBet: inCurrency(isSlot ? game.minBet : game.limits[0] * 100, currency),
        credit: inCurrency(100_000, currency),
      });
      // Not encoded, as in the URLs of many providers.
      const exits = `lobby=${address}/jsapi/mobileiframe/close&cashier=${address}/jsapi/mobileiframe/account/cashier`;
      return {
        game_url: `${outsideAddress}/game/${slug}?${new URLSearchParams({ session: session.id, lang })}&${exits}`,
        game_session: session.id,
        ...(!isDemo && player && realityCheckOf(player)),
        error_code: !isDemo && slug === errorWithCashBonus ? 'GAME_NOT_ALLOWED_WITH_CASH_BONUS' : undefined,
        game: {
          gid: slug,
          seo_slug: slug,
          name: game.name,
          section: isSlot ? 'casino' : 'livedealers',
          category: isSlot ? game.categories[0] : game.kind,
          subcategory: isSlot ? undefined : game.kind,
          operator: game.provider,
          icon: `provider-${game.provider}.svg`,
          demo: hasDemo,
          allowed_with_bonus: takesBonus(game),
          game_vertical_image: `${coverOf(game)}.webp`,
          is_iframe_allowed: allowsFrame(slug),
        },
      };
    };
  for (const path of ['/jsapi/mobile_iframe_url/:slug', '/jsapi/game/start/:slug']) get(path, start(false));
  for (const path of ['/jsapi/mobile_demo_iframe_url/:slug', '/jsapi/game/start/demo/:slug']) get(path, start(true));

  // For games that can't be embedded: they open in the browser, and return to `returnUrl`. A banner starts a demo game.
  get('/jsapi/game/start_mobile/:slug', (call) => {
    const { game_url, error } = start(Boolean(call.query.demo))(call);
    const back = String(call.query.returnUrl ?? '/');
    // Keeps only paths on this server: "/lobby" stays, while "//host" and "/\host", which browsers
    // read as another host, become "/".
    const leave = new URLSearchParams({ back: call.address + (/^\/(?![/\\])/.test(back) ? back : '/') });
    return call.reply.redirect(game_url ? `${game_url}&${leave}` : `/?${new URLSearchParams({ error })}`);
  });

  // The app detects these URLs in the game's frame, and closes the game.
  for (const path of ['/jsapi/mobileiframe/close', '/jsapi/mobileiframe/account/cashier']) {
    http.get(path, (_, reply) => reply.type('text/html').send('<!doctype html><title>Back to the casino</title>'));
  }

  await outside.register(files, { root: join(__dirname, '..', '..', 'art', 'pictures'), prefix: '/pictures/' });

  outside.get<{ Params: { slug: string } }>('/game/:slug', async ({ params: { slug } }, reply) => {
    const game = find(slug);
    if (!game) return reply.callNotFound();
    const kind = tableKindOf(game);
    const content = {
      cover: coverOf(game),
      name: game.name,
      texts: pageTexts,
      drawings: 'emblem' in game && (await Promise.all([game.emblem, ...symbols].map(emblemBody))),
      felt: 'felt' in game ? game.felt : '#0d5c3f',
      sides: kind && sidesOf(kind),
    };
    // Keeps a "</script>" in a text from ending the script element early. JavaScript reads the
    // escape as "<" again.
    const data = JSON.stringify(content).replaceAll('<', '\\u003c');
    // Follows the same rule as `is_iframe_allowed` in the start response, so the app's information
    // and the browser's behavior agree.
    if (!allowsFrame(slug)) reply.header('X-Frame-Options', 'DENY');
    // The replacements are functions because `replace` gives patterns such as "$&" a special
    // meaning in a replacement string, and the scripts contain many dollar signs.
    return reply
      .type('text/html')
      .send(page.replace('"{{game}}"', () => data).replace('/*{{stage}}*/', () => stages[kind ? 'table' : 'slot']));
  });

  /** The bet and the number of the player's free rounds. */
  const freeRounds = (session: GameSession) => ({
    free: rounds.freeBet(session),
    left: session.player && freeRoundsOf(demo, session.player, session.slug)?.spins,
  });

  outside.get<{ Params: { id: string } }>('/play/:id', ({ params }, reply) => {
    const session = rounds.find(params.id);
    // Closed and unknown sessions get the same answer, since `rounds` keeps only open ones.
    if (!session) return reply.code(410).send({});
    const { currency, minBet } = session;
    return {
      credit: creditOf(demo, session),
      currency,
      minBet,
      decimals: decimalsOf(currency),
      ...freeRounds(session),
    };
  });

  // Plays one round. The checks run before the draw, so a rejected bet changes no balance. They
  // are repeated for each bet because a pause or a guard can take effect after the start.
  outside.post<{ Params: { id: string }; Body: { bet: number; side?: string } }>(
    '/play/:id',
    ({ params, body }, reply) => {
      const session = rounds.find(params.id);
      if (!session) return reply.code(410).send({});
      const bet = toCoins(Number(body.bet), session.currency);
      if (rounds.isPaused(session)) return reply.code(409).send({ error: 'stopped' });
      const reason = rounds.rejectionReason(session.slug, session.player);
      if (reason) return reply.code(409).send({ error: reason });
      // The limit covers only the part that the player pays, so free money comes on top: a limit
      // of 500 and a free bet of 20 allow 520. Without a player or limits it is Infinity.
      const highest = rounds.maxBet(session) + rounds.freeBet(session);
      if (bet > highest) return reply.code(409).send({ error: 'bonus', highest });
      // Written as a negation so that NaN, from a bet that isn't a number, is rejected too. With a
      // credit of 50 and a free bet of 20, 70 passes and 71 fails.
      if (!(bet > 0) || bet > creditOf(demo, session) + rounds.freeBet(session))
        return reply.code(409).send({ error: 'credit' });
      const game = find(session.slug);
      const kind = game && tableKindOf(game);
      // An unknown or missing `side` isn't an error; it matches no result, so the bet loses.
      const result = kind ? deal(kind, bet, body.side) : spin(bet);
      // Rounded before settling, so that the amount paid and the amount shown are the same.
      const win = toCoins(result.win, session.currency);
      // Must come before the response is built, which reads the credit and the free rounds as they
      // are after this round.
      settle(demo, session, bet, win);
      return { ...result, win, credit: creditOf(demo, session), ...freeRounds(session) };
    },
  );
};

/**
 * A game without a cover of its own uses the picture named after its slug.
 */
const coverOf = (game: Game | Table) => ('cover' in game ? game.cover : game.slug);
