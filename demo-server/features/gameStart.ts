/*
 * Starts games in two steps. The main origin answers with a session and the address of a game
 * page, for real play or as a demo; the outside origin then serves that page, filled with the
 * game's name, cover and drawings. Both steps look the slug up in the same way, first in the
 * catalogue, then among the live tables.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import files from '@fastify/static';
import type { Feature, Handler } from '../feature';
import { emblemBody } from '../pictures/emblems';
import type { Game } from './games/catalogue';
import { rememberPlay } from './games/history';
import { type Table, tables } from './games/tables';

/**
 * Read once when the module loads, so a changed page needs a restart.
 */
const page = readFileSync(join(__dirname, '..', 'outside', 'game.html'), 'utf8');
const symbols = ['cherry', 'clover', 'ringing-bell', 'cut-diamond', 'crown', 'round-star'];

/** Starting a game, and the page of its provider on the second origin. */
export const gameStart: Feature = async ({ get, outside, catalogue }) => {
  const find = (slug: string) => catalogue.find(slug) ?? tables.find((one) => one.slug === slug);

  const start =
    (isDemo: boolean): Handler =>
    ({ params, outsideAddress, player }) => {
      const { slug } = params;
      const game = find(slug);
      if (!game) return { error: 'game_not_found' };
      if (!isDemo && !player) return { error: 'user_not_logged' };
      // A logged-in player's demo games are remembered too; visitors get this far only in demo
      // mode.
      if (player) rememberPlay(player, slug);
      return {
        game_url: `${outsideAddress}/game/${slug}?mode=${isDemo ? 'demo' : 'real'}`,
        game_session: `session-${slug}`,
        game: {
          gid: slug,
          seo_slug: slug,
          name: game.name,
          section: 'style' in game ? 'casino' : 'livedealers',
          operator: game.provider,
          game_vertical_image: `${coverOf(game)}.webp`,
          is_iframe_allowed: true,
        },
      };
    };
  get('/jsapi/mobile_iframe_url/:slug', start(false));
  get('/jsapi/mobile_demo_iframe_url/:slug', start(true));

  await outside.register(files, { root: join(__dirname, '..', 'art', 'pictures'), prefix: '/pictures/' });

  outside.get<{ Params: { slug: string } }>('/game/:slug', async ({ params: { slug } }, reply) => {
    const game = find(slug);
    if (!game) return reply.callNotFound();
    const emblem = 'emblem' in game ? game.emblem : 'cartwheel';
    const drawings = await Promise.all([emblem, ...symbols].map(emblemBody));
    // Escaping "<" keeps a name from closing a script element early; JSON parsing turns the escape
    // back into "<".
    const data = JSON.stringify({ slug: coverOf(game), name: game.name, drawings }).replaceAll('<', '\\u003c');
    // The replacement is a function because a plain string would have patterns such as "$&"
    // expanded.
    return reply.type('text/html').send(page.replace('"{{game}}"', () => data));
  });
};

/**
 * Renamed editions of a game keep the cover of the original, so their slug wouldn't lead to a
 * picture.
 */
const coverOf = (game: Game | Table) => ('cover' in game ? game.cover : game.slug);
