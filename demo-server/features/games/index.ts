/*
 * Connects the games and live tables to the server: lobby rows, categories, filters, search, and
 * the events of the live lobby. Two sections, built by the same factory, differ only in where
 * their items come from, what is searched and how a record looks; most routes pick one of them
 * from the request and pass the call on. The live tables are one list of objects shared by the
 * routes, the timer and the situations, so a new round or a closed table shows in the next answer.
 */
import type { Call, Feature } from '../../feature';
import { playerOf } from '../../sessions';
import { simulateWin } from '../play/settle';
import type { Game } from './catalogue';
import { casinoCategories, liveCategories } from './categories';
import { casinoFilters, liveFilters } from './filters';
import { filtersTexts } from './filtersTexts';
import { historyOf, type Win } from './history';
import { type LiveTable, openTables, playRound } from './liveTables';
import { providerName, providers } from './providers';
import { betLimits, gameRecord, serverId, tableRecord } from './records';
import { createSection, rotate } from './section';
import { gamesTexts } from './texts';

/** Games and live tables: lobby rows, categories, filters and search. */
export const games: Feature = (demo) => {
  const { post, get, initData, translate, every, emit, situations, catalogue, rounds } = demo;
  translate(gamesTexts);
  translate(filtersTexts);

  const live = openTables();
  // Returns an empty array instead of undefined, so that `flatMap` drops slugs the catalogue
  // doesn't know, such as those of editions after a return to the usual catalogue.
  const find = (slug: string) => catalogue.find(slug) ?? [];
  // The check reads `isOnline` at the time of the call, so a table closed by the situation below
  // is refused from then on, and accepted once it opens again. Slugs of other games pass.
  rounds.guardGame((slug) =>
    live.some(({ table, isOnline }) => table.slug === slug && !isOnline) ? 'provider_unavailable' : undefined,
  );

  const sections = {
    casino: createSection<Game>({
      name: 'casino',
      categories: casinoCategories,
      filters: casinoFilters,
      // "Last played" isn't a category of the games themselves. It keeps the order of the history,
      // most recent first, and is empty for visitors.
      itemsOf({ player }, category) {
        if (category !== 'last-played') return inCategory(catalogue.games, category);
        return player ? historyOf(player).played.flatMap(find) : [];
      },
      searchTexts: ({ name, provider }) => [name, providerName(provider)],
      record: (game, { t }) => gameRecord(game, t),
    }),
    livedealers: createSection<LiveTable>({
      name: 'livedealers',
      categories: liveCategories,
      filters: liveFilters,
      itemsOf: (_, category) => inCategory(live, category),
      searchTexts: ({ table }) => [table.name, providerName(table.provider), table.dealer],
      record: (table, { t }) => tableRecord(table, t),
    }),
  };
  // Any value other than "livedealers", including none, means the casino.
  const sectionOf = ({ body }: Call) => sections[body.section === 'livedealers' ? 'livedealers' : 'casino'];

  /** The player's best wins: one row by multiple of the bet, one by amount. */
  function topWins({ player, t }: Call) {
    if (!player) return {};
    // The wins are copied because `sort` works in place and would reorder the player's history.
    // The cut to 16 comes before the lookup, so a row gets shorter when a game is no longer in the
    // catalogue.
    const row = (getValue: (win: Win) => number) =>
      [...historyOf(player).wins]
        .sort((a, b) => getValue(b) - getValue(a))
        .slice(0, 16)
        .flatMap((win) => [find(win.slug)].flat().map((game) => gameRecord(game, t, win, player.record.game_currency)));
    return {
      'my-top-wins-multiplier': row(({ multiplier }) => multiplier),
      'my-top-wins-win-amount': row(({ amount }) => amount),
    };
  }

  const lobbyRows = (call: Call, section: unknown) =>
    section === 'livedealers'
      ? { livedealers: sections.livedealers.rows(call) }
      : { casino: { ...sections.casino.rows(call), ...topWins(call) } };

  initData((call) => ({
    services: {
      casino: { url: '/casino', is_main_section: true, categories: casinoCategories(call) },
      livedealers: { url: '/live-casino', categories: liveCategories(call) },
    },
    provider_icons: providers.map(({ code, name }) => ({ name, icon: `provider-${code}.svg` })),
  }));

  post('/jsapi/games/main', (call) => lobbyRows(call, call.body.section));
  post('/jsapi/games/get_by_section', (call) => sectionOf(call).page(call));
  post('/jsapi/games/filters', (call) => sectionOf(call).menu(call));
  post('/jsapi/games/search', (call) => sectionOf(call).search(call));

  get('/jsapi/games/get_live_dealers', ({ t }) => ({ games: live.map((table) => tableRecord(table, t)) }));

  get('/jsapi/games/get_live_dealers_games_extended_data', () => ({
    games: live.map(({ table, results, players, freeSeats, isOnline }) => ({
      gid: serverId(table.slug, table.provider),
      results,
      players,
      freeSeats,
      online: isOnline,
      betLimits: betLimits(table.limits),
    })),
  }));

  // Without a limit in the request, `slice` keeps the whole list.
  post('/jsapi/games/get_live_dealers_promo', ({ body, t }) => ({
    games: rotate(live, 1)
      .slice(0, body.limit)
      .map((table) => tableRecord(table, t)),
    promo: inCategory(live, 'top')
      .slice(0, 8)
      .map((table, order) => ({ ...tableRecord(table, t), ...previewOf(table), order })),
  }));

  const playRounds = () => live.forEach(playRound);
  // The rounds are played before the event goes out, so that a client that reloads in response
  // gets the new results.
  every(20_000, () => {
    playRounds();
    emit('game_results_has_been_changed', {}, { room: 'live_dealers_section' });
  });

  situations('Games', [
    { title: 'New rounds at the live tables', event: 'game_results_has_been_changed', run: playRounds },
    {
      title: 'The first live table closes, or opens again',
      isOn: () => live[0]?.isOnline === false,
      event: 'game_results_has_been_changed',
      // Taking a slice instead of the first element makes this do nothing when there are no
      // tables.
      run() {
        for (const table of live.slice(0, 1)) table.isOnline = !table.isOnline;
      },
    },
    {
      title: 'The player has a record win',
      restart: true,
      run(session) {
        const player = playerOf(session);
        const { played, wins } = historyOf(player);
        // The history may start with an edition that the usual catalogue lacks, so the first game
        // that still exists is taken.
        const slug = played.find((one) => catalogue.find(one)) ?? 'dragons-tithe';
        const amount = Math.round(500_000 + Math.random() * 500_000);
        simulateWin(demo, player, slug, amount);
        // The amount is in hundredths, so dividing by 100 stands for a bet of one euro. The
        // multiplier is at least 5,000, above the 4,041 that an initial history can reach, so the
        // win leads the row by multiplier unless an earlier simulated one was larger.
        wins.push({ slug, multiplier: amount / 100, amount });
      },
    },
    {
      title: 'A catalogue of 5,000 games, or the usual one again',
      isOn: () => catalogue.isLarge,
      restart: true,
      // The switch applies to the whole server, not just to the session that triggers it.
      run() {
        catalogue.isLarge = !catalogue.isLarge;
      },
    },
  ]);
};

/**
 * For "all", this is the original array and not a copy, so callers must not sort or change it.
 */
const inCategory = <Item extends { categories: string[] }>(items: Item[], category: string) =>
  category === 'all' ? items : items.filter(({ categories }) => categories.includes(category));

/** The video of a promoted table, one for each kind of game. */
const previewOf = ({ table: { kind } }: LiveTable) => {
  // Kinds without a video of their own share the one for cards: a blackjack table gets
  // `table-cards`.
  const name = kind === 'roulette' || kind === 'tvshows' ? kind : 'cards';
  return { video_webm: `/media/videos/table-${name}.webm`, video_mp4: `/media/videos/table-${name}.mp4` };
};
