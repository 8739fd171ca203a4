/*
 * Keeps the games of both sections and the lists that show them. The records are in `casino` and
 * `livedealers`, while rows, sections, top games and search results contain only ids; the promo
 * lists are the exception and hold records of their own. A response is therefore usually handled
 * in two steps: its ids go into a list and its records into the section's map through
 * `storeGames`. The statuses next to the lists follow the requests that the sagas run.
 */
import { createReducer, current, isAnyOf } from '@reduxjs/toolkit';
import { setSystemLang } from '@/core/language/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { currencyChanged } from '@/core/session/actions';
import { beginsSession } from '@/core/session/playerSession';
import {
  clearGamesForMain,
  getGamesBySearch,
  removeGamesBySearch,
  removeGamesBySection,
  setCasinoTopGames,
  setGamesBySearch,
  setGamesBySearchFailed,
  setGamesBySection,
  setGamesBySectionStatus,
  setGamesForMain,
  setGamesForMainStatus,
  setLiveDealers,
  setLiveDealersBySection,
  setLiveDealersPromo,
  setLiveDealersPromoStatus,
  setLiveDealersTopGames,
  setTopGamesStatus,
  updateGamesBySearch,
  updateLiveDealers,
} from './actions';
import {
  setContributionCasinoAction,
  setContributionCasinoSearch,
  setContributionLiveDealersAction,
  setContributionLivedealersSearch,
} from './contributions/actions';
import { getGamesGids, mergeFields, mergeGames, mergeIds } from './mergeGames';
import { type CasinoGame, EGameSections, type GamesState, type LiveDealersGame } from './types';

// The slice is kept when the session changes, which is why the matcher at the end has to reset the
// lists that depend on the player.
keepState('games', 'onAnySessionChange');

const { INIT, PENDING, FULFILLED, REJECTED } = ERequestStatus;

/**
 * Several cases assign parts of this object to the state again. That is harmless, because Immer
 * copies a part before changing it.
 */
const initialState: GamesState = {
  casino: {},
  casinoTopGames: [],
  gamesBySections: { casino: {}, livedealers: {} },
  gamesForMain: { casino: {}, casinoStatus: INIT, livedealers: {}, livedealersStatus: INIT },
  gamesSearch: {},
  liveDealersBySections: {},
  liveDealersPromo: { games: [], promo: [], status: INIT },
  liveDealersTopGames: [],
  livedealers: {},
  casinoTopGamesStatus: INIT,
  liveDealersTopGamesStatus: INIT,
};

/**
 * This category appears both among the lobby's rows and among the categories of a section, and
 * both cases have to replace it instead of merging.
 */
const LAST_PLAYED = 'last-played';
const PERSONAL_ROWS = [LAST_PLAYED, 'my-top-wins-multiplier', 'my-top-wins-win-amount'];
const NOTHING_FOUND = 'there is no games';

export const gamesReducers = createReducer(initialState, (builder) =>
  builder
    .addCase(setGamesBySection, (state, { category, games, section, offset }) => {
      // `games` may lack the section, because the saga passes an empty object for a response
      // without it. Each requested category then counts as an empty page.
      const lists: Record<string, Game[]> = games[section] ?? {};
      const categories = state.gamesBySections[section];
      // Loops over the requested categories instead of the returned ones, so that a category
      // missing from the response also leaves its pending status.
      for (const slug of category) {
        const stored = categories[slug];
        // The first page of last played games replaces the stored list, because merging would keep the previous order.
        const isReplaced = slug === LAST_PLAYED && !offset;
        // An offset of 0 or undefined means the first page. Later pages of the last played games
        // are merged like those of other categories.
        const ids = mergeIds(isReplaced ? [] : stored?.games, lists[slug]);
        // A page without new games is the last one, even if the server's count is higher.
        const isEnd = !lists[slug]?.length || (Boolean(offset) && ids.length === stored?.games.length);
        // With 40 stored ids, a page at offset 40 that brings only known games leaves 40, so the
        // count becomes 40 even if the server says 45. The offset is required for this, because
        // reloading the first page adds nothing either, though more pages may follow.
        const count = isEnd ? ids.length : (games.count?.[slug] ?? ids.length);
        categories[slug] = { count, games: ids, status: FULFILLED };
      }
      storeGames(state, section, Object.values(lists).flat());
    })
    .addCase(setGamesBySectionStatus, ({ gamesBySections }, { section, category, status }) => {
      // A stored category keeps its games and count while its status changes, so loading another
      // page does not empty the list. An unknown category gets an empty entry to hold the status.
      for (const slug of category) {
        const stored = gamesBySections[section][slug];
        if (stored) stored.status = status;
        else gamesBySections[section][slug] = { games: [], status };
      }
    })
    .addCase(removeGamesBySection, (state) => {
      state.gamesBySections = initialState.gamesBySections;
    })

    .addCase(setGamesForMain, (state, { gamesForMain: rows }) => {
      // The parser returns one section only, so the presence of casino rows is enough to tell
      // which lobby this is.
      const section = rows.casino ? EGameSections.CASINO : EGameSections.LIVEDEALERS;
      const lists = rows.casino ?? rows.livedealers;
      // Removes the player's own lists first, because merging would keep their previous order.
      for (const category of PERSONAL_ROWS) if (lists[category]) delete state.gamesForMain[section][category];
      // Rows that the response does not mention keep their ids.
      mergeLists(state.gamesForMain[section], lists);
      state.gamesForMain[`${section}Status`] = FULFILLED;
      storeGames(state, section, Object.values(lists).flat());
    })
    .addCase(setGamesForMainStatus, ({ gamesForMain }, { section, status }) => {
      gamesForMain[`${section}Status`] = status;
    })
    .addCase(clearGamesForMain, (state) => {
      // Resets the rows and the statuses of both lobbies, so neither counts as loaded any more.
      state.gamesForMain = initialState.gamesForMain;
    })

    .addCase(setLiveDealers, (state, { liveDealers }) => {
      // Stores the records without any list of ids, since these tables belong to no category.
      storeGames(state, EGameSections.LIVEDEALERS, liveDealers);
    })
    .addCase(setLiveDealersBySection, (state, { liveDealersSection }) => {
      mergeLists(state.liveDealersBySections, liveDealersSection);
      storeGames(state, EGameSections.LIVEDEALERS, Object.values(liveDealersSection).flat());
    })
    .addCase(updateLiveDealers, (state, { liveDealers }) => {
      // Takes a plain snapshot before anything changes. The promo lists below are computed from
      // it, and reading all tables this way creates no drafts.
      const { livedealers, liveDealersPromo } = current(state);
      // Updates may contain the server's id of a table that is stored by its slug.
      const tables = [...Object.values(livedealers), ...liveDealersPromo.games, ...liveDealersPromo.promo];
      // Tables without a `server_gid` all land under the key undefined, which the id of an update,
      // a string, does not match.
      const slugs = new Map(tables.map(({ server_gid, gid }) => [server_gid, gid]));
      // If a table is stored as `salon` with the `server_gid` 17, an update for 17 becomes one for
      // `salon`. An update that already has the slug keeps it.
      const updates = liveDealers.map((update) => ({ ...update, gid: slugs.get(update.gid) ?? update.gid }));
      // The updates are partial records, hence the cast. They rely on `storeGames` merging instead
      // of replacing.
      storeGames(state, EGameSections.LIVEDEALERS, updates as LiveDealersGame[]);

      const updatesById = new Map(updates.map((update) => [update.gid, update]));
      // The promo lists have their own copies of the tables, so each update must be applied there
      // too. A table without an update is merged with an empty object.
      const applyUpdate = <Table extends { gid: string }>(table: Table) =>
        mergeFields(table, updatesById.get(table.gid) ?? {});
      state.liveDealersPromo.games = liveDealersPromo.games.map(applyUpdate);
      state.liveDealersPromo.promo = liveDealersPromo.promo.map(applyUpdate);
    })
    .addCase(setLiveDealersPromo, (state, { liveDealersPromo: { games, promo } }) => {
      // Replaces both lists and leaves the `livedealers` map alone, so these records are found
      // only here.
      state.liveDealersPromo = { games, promo, status: FULFILLED };
    })
    .addCase(setLiveDealersPromoStatus, ({ liveDealersPromo }, { status }) => {
      liveDealersPromo.status = status;
    })

    .addCase(getGamesBySearch, ({ gamesSearch }, { dataForSearch, searchGroupName }) => {
      // The previous results and count stay visible while the new search runs, but an earlier
      // error is dropped.
      const { gamesFromSearch = [], count } = gamesSearch[searchGroupName] ?? {};
      const searchWord = dataForSearch.value || '';
      gamesSearch[searchGroupName] = {
        gamesFromSearch,
        count,
        searchWord,
        request: dataForSearch,
        status: PENDING,
      };
    })
    .addCase(setGamesBySearchFailed, ({ gamesSearch }, { searchGroupName }) => {
      // The group can be gone by now, since a change of language empties `gamesSearch`.
      const group = gamesSearch[searchGroupName];
      if (group) group.status = REJECTED;
    })
    .addCase(setGamesBySearch, (state, { gamesBySearch, count, searchGroupName, section, searchWord }) => {
      // A response without a search word, such as one for filters alone, skips the comparison
      // below and is accepted.
      const group = state.gamesSearch[searchGroupName];
      // Ignores the response if the player has changed the search word meanwhile.
      if (searchWord && searchWord !== group?.searchWord) return;

      const found = getGamesGids(gamesBySearch);
      // An empty result stores an error text in place of the count.
      const result = found.length ? { count } : { error: NOTHING_FOUND };
      state.gamesSearch[searchGroupName] = {
        ...result,
        gamesFromSearch: found,
        searchWord: group?.searchWord,
        status: FULFILLED,
      };
      storeSearchResults(state, section, gamesBySearch);
    })
    .addCase(updateGamesBySearch, (state, { gamesBySearch, count, searchGroupName, section }) => {
      const group = state.gamesSearch[searchGroupName];
      // Appends the next page to the ids already found. If 24 are stored and the page adds 10, the
      // server's count is kept; if it adds none, the count becomes 24, which ends the paging.
      const gamesFromSearch = mergeIds(group?.gamesFromSearch, gamesBySearch);
      state.gamesSearch[searchGroupName] = {
        gamesFromSearch,
        // A page without new games is the last one.
        count: gamesFromSearch.length > (group?.gamesFromSearch.length ?? 0) ? count : gamesFromSearch.length,
        searchWord: group?.searchWord,
        status: FULFILLED,
      };
      storeSearchResults(state, section, gamesBySearch);
    })
    .addCase(removeGamesBySearch, ({ gamesSearch }, { searchGroupName }) => {
      // Dropping the search word also means that a late response with a word no longer matches and
      // is ignored by `setGamesBySearch`.
      gamesSearch[searchGroupName] = { gamesFromSearch: [] };
    })

    .addCase(setCasinoTopGames, (state, { games }) => {
      // Merges into the ids that are already there, so a repeated load does not empty the list
      // first.
      state.casinoTopGames = mergeIds(state.casinoTopGames, games);
      state.casinoTopGamesStatus = FULFILLED;
      storeGames(state, EGameSections.CASINO, games);
    })
    .addCase(setLiveDealersTopGames, (state, { games }) => {
      state.liveDealersTopGames = mergeIds(state.liveDealersTopGames, games);
      state.liveDealersTopGamesStatus = FULFILLED;
      storeGames(state, EGameSections.LIVEDEALERS, games);
    })

    .addCase(setTopGamesStatus, (state, { section, status }) => {
      state[section === EGameSections.CASINO ? 'casinoTopGamesStatus' : 'liveDealersTopGamesStatus'] = status;
    })

    // The contributions slice contains only ids of these games
    .addCase(setContributionCasinoAction, (state, { contributions }) => {
      storeGames(state, EGameSections.CASINO, Object.values(contributions.games).flat());
    })
    .addCase(setContributionCasinoSearch, (state, { casino }) => {
      storeGames(state, EGameSections.CASINO, casino.games);
    })
    .addCase(setContributionLiveDealersAction, (state, { contributions }) => {
      storeGames(state, EGameSections.LIVEDEALERS, Object.values(contributions.games).flat());
    })
    .addCase(setContributionLivedealersSearch, (state, { livedealers }) => {
      storeGames(state, EGameSections.LIVEDEALERS, livedealers.games);
    })

    // Games contain translated texts, so a change of language removes them all.
    .addCase(setSystemLang, (state, { lang }) => ({
      ...(state.lang && state.lang !== lang ? initialState : state),
      lang,
    }))
    // Only these lists depend on the player and the currency.
    .addMatcher(isAnyOf(beginsSession, currencyChanged), (state) => {
      // Clears ids and statuses only. The records in `casino` and `livedealers` stay and can be
      // used again by the next lists.
      state.gamesForMain = initialState.gamesForMain;
      state.gamesBySections = initialState.gamesBySections;
    }),
);

type Game = CasinoGame | LiveDealersGame;

/**
 * Merges records into the map of their section. `current` accepts drafts only, and the assignment
 * puts a plain object in place of the draft, so a second call for the same section within one
 * action can throw. Collect all games first and call this once.
 */
function storeGames(state: GamesState, section: EGameSections, games: Game[]) {
  const records: Record<string, Game> = current(state[section]);
  Object.assign(state, { [section]: mergeGames(records, games) });
}

/** The response may also contain games of the other section. */
function storeSearchResults(state: GamesState, section: EGameSections, games: Game[]) {
  const found = games.filter((game) => game.section === section);
  storeGames(state, section, found);
}

/**
 * Adds games to the id lists of their categories. A new category starts from undefined, which
 * `mergeIds` accepts, and categories absent from `lists` are untouched.
 */
function mergeLists(idsByCategory: Record<string, string[]>, lists: Record<string, Game[]>) {
  for (const [category, games] of Object.entries(lists)) {
    idsByCategory[category] = mergeIds(idsByCategory[category], games);
  }
}
