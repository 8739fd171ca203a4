/*
 * Reads the games slice for screens and effects. Apart from the promo, the lists in the slice hold
 * ids, so list selectors join them with the `casino` or `livedealers` records, and an updated
 * record shows up in each list that names it. Plain selectors return a value straight from the
 * state. The factories build a selector with a cache of its own, which is lost if the selector
 * isn't kept between renders. Both kinds of join, for a single list and for rows by category,
 * reuse earlier arrays while the games in them are the same objects.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { getInitDataLanguageSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { type CasinoGame, EGameSections, type LiveDealersGame } from './types';

export const getGamesLanguage = (state: RootState) => state.games.lang;
/**
 * The language of the data in the store, for effects that load data: it changes together with the reset of the slices.
 * The language of init data changes earlier after a sign-in, before the texts have loaded.
 */
export const getDataLanguage = (state: RootState) => getGamesLanguage(state) ?? getInitDataLanguageSelector(state);
/**
 * A map by id, with no order to rely on: the id lists decide which games are shown and in what
 * order.
 */
export const getCasinoGamesSelector = (state: RootState) => state.games.casino;
export const getLiveDealersGamesSelector = (state: RootState) => state.games.livedealers;

export const getGamesIdsForMain = (state: RootState) => state.games.gamesForMain;
export const getCasinoGamesIdsForMain = (state: RootState) => state.games.gamesForMain.casino;
const getLiveDealersIdsForMain = (state: RootState) => state.games.gamesForMain.livedealers;
/**
 * The key is built from the enum's value: 'casino' gives `casinoStatus`, 'livedealers' gives
 * `livedealersStatus`. Renaming a value or a status field breaks this match.
 */
const getGamesForMainStatus = (section: EGameSections) => (state: RootState) =>
  state.games.gamesForMain[`${section}Status`];
export const getCasinoGamesForMainStatusSelector = getGamesForMainStatus(EGameSections.CASINO);
export const getLiveDealersGamesForMainStatusSelector = getGamesForMainStatus(EGameSections.LIVEDEALERS);

export const getCasinoTopGamesStatus = (state: RootState) => state.games.casinoTopGamesStatus;
export const getLiveDealersTopGamesStatus = (state: RootState) => state.games.liveDealersTopGamesStatus;
export const getLiveDealersPromoSelector = (state: RootState) => state.games.liveDealersPromo;

// Factories of memoized selectors. Call them once per component:
// `useSelector(useMemo(() => getCasinoGamesBySectionSelector(category), [category]))`
// The returned lists keep their identity until one of their games changes.

export const getCasinoGamesForMainBySelector = () =>
  createGamesByCategorySelector(getCasinoGamesIdsForMain, getCasinoGamesSelector);
export const getLiveDealersGamesForMainBySelector = () =>
  createGamesByCategorySelector(getLiveDealersIdsForMain, getLiveDealersGamesSelector);

export const getCasinoGamesBySectionSelector = (category: string) =>
  createCategorySelector(EGameSections.CASINO, category, getCasinoGamesSelector);
export const getLiveDealersGamesBySectionSelector = (category: string) =>
  createCategorySelector(EGameSections.LIVEDEALERS, category, getLiveDealersGamesSelector);
/**
 * Section and category are fixed when the selector is made, so a change of either needs a new
 * selector.
 */
export const getFilterGamesBySectionSelector = ({ section, category }: { section: EGameSections; category: string }) =>
  section === EGameSections.CASINO
    ? getCasinoGamesBySectionSelector(category)
    : getLiveDealersGamesBySectionSelector(category);

export const getCasinoTopGamesSelector = () =>
  createGamesSelector((state) => state.games.casinoTopGames, getCasinoGamesSelector);
export const getLiveDealersTopGamesSelector = () =>
  createGamesSelector((state) => state.games.liveDealersTopGames, getLiveDealersGamesSelector);
/**
 * Picks one of two existing functions, so unlike `getTopGamesSelector` it can be called on every
 * render without losing a cache.
 */
export const getTopGamesStatus = (section: EGameSections) =>
  section === EGameSections.CASINO ? getCasinoTopGamesStatus : getLiveDealersTopGamesStatus;
export const getTopGamesSelector = (section: EGameSections): Select<(CasinoGame | LiveDealersGame)[]> =>
  section === EGameSections.CASINO ? getCasinoTopGamesSelector() : getLiveDealersTopGamesSelector();

/**
 * The section only chooses the records to join with; it isn't checked against the request that
 * filled the group. Ids that aren't in those records drop out of `games`.
 */
export const searchSelector = (searchGroupName = 'default', section: EGameSections = EGameSections.CASINO) => {
  const getGroup = (state: RootState) => state.games.gamesSearch[searchGroupName];
  const getFound = createGamesSelector<CasinoGame | LiveDealersGame>(
    (state) => getGroup(state)?.gamesFromSearch,
    section === EGameSections.CASINO ? getCasinoGamesSelector : getLiveDealersGamesSelector,
  );
  // A group that doesn't exist yet gives undefined fields, empty `games` and a `loadedCount` of 0.
  // With five ids in the group and three of them in this section's records, `games` has three
  // entries while `loadedCount` is 5.
  return createSelector([getGroup, getFound], (group, games) => ({
    count: group?.count,
    error: group?.error,
    games,
    /** Number of loaded results. Some may be missing in `games`, since they belong to the other section. */
    loadedCount: group?.gamesFromSearch.length ?? 0,
    searchWord: group?.searchWord,
    request: group?.request,
    status: group?.status,
  }));
};

/**
 * The result is a number or undefined, which compares by value, so no memoizing is needed.
 */
export const searchCountSelector =
  (searchGroupName = 'default') =>
  (state: RootState) =>
    state.games.gamesSearch[searchGroupName]?.count;

export const searchWordSelector =
  (searchGroupName = 'default') =>
  (state: RootState) =>
    state.games.gamesSearch[searchGroupName]?.searchWord;

type Select<Value> = (state: RootState) => Value;
type Records<Game> = Record<string, Game>;

/**
 * For a category that has no entry yet, the result is an undefined count, the status INIT and an
 * empty list.
 */
function createCategorySelector<Game extends object>(
  section: EGameSections,
  category: string,
  getRecords: Select<Records<Game>>,
) {
  const getCategory = (state: RootState) => state.games.gamesBySections[section][category];
  // Count and status are picked out one by one, so a replaced category object with the same
  // contents doesn't produce a new result.
  const getCount = (state: RootState) => getCategory(state)?.count;
  const getStatus = (state: RootState) => getCategory(state)?.status ?? ERequestStatus.INIT;
  const getLoaded = createGamesSelector((state) => getCategory(state)?.games, getRecords);
  return createSelector([getCount, getStatus, getLoaded], (count, status, games) => ({ count, status, games }));
}

export function createGamesSelector<Game extends object>(
  getIds: Select<string[] | undefined>,
  getRecords: Select<Records<Game>>,
) {
  // The default covers a list that doesn't exist yet. The join runs again after any change of the
  // record map, but if this list's games are the same objects, the previous array is returned.
  return createSelector([getIds, getRecords], (ids = [], records) => joinGames(ids, records), keepUnchanged);
}

export function createGamesByCategorySelector<Game extends object>(
  getRows: Select<Record<string, string[]>>,
  getRecords: Select<Records<Game>>,
) {
  // Belongs to this one selector and holds the arrays it made last, by category.
  let last: Record<string, Game[]> = {};
  return createSelector(
    [getRows, getRecords],
    (rows, records) => {
      // Reuse is decided per row. With rows `top: [a, b]` and `new: [c]`, a change of game c gives
      // `new` another array, while `top` keeps its old one and its list needn't render again.
      last = Object.fromEntries(
        Object.entries(rows).map(([category, ids]) => {
          const games = joinGames(ids, records);
          const previous = last[category];
          return [category, previous && hasSameMembers(previous, games) ? previous : games];
        }),
      );
      return last;
    },
    keepUnchanged,
  );
}

function joinGames<Game>(ids: string[], records: Records<Game>) {
  // Keeps the order of the ids. An id without a record adds nothing: ids [a, b] with only a in the
  // records give one game, not a gap.
  return ids.flatMap((id) => records[id] ?? []);
}

/**
 * Set only once the whole module has run, so the factories that use it must not be called at the
 * top level above this line.
 */
const keepUnchanged = { memoizeOptions: { resultEqualityCheck: hasSameMembers } };

/**
 * Compares one level deep and by identity, for arrays as well as objects. Array indexes count as
 * keys, so [a, b] and [b, a] differ, and two empty lists are the same.
 */
function hasSameMembers(a: object, b: object) {
  const members = Object.entries(a);
  return (
    members.length === Object.keys(b).length &&
    members.every(([key, member]) => member === (b as Record<string, unknown>)[key])
  );
}

/** @public Not used yet. */
export const getGames = (state: RootState) => state.games;
/** @public Not used yet. */
export const getLiveDealersSelector = (state: RootState) => getLiveDealersGamesSelector(state);

/** @public Not used yet: screens get the live tables of a category from `gamesBySections`. */
export const getLiveDealersByCategoryFactory = (state: RootState) => state.games.liveDealersBySections;
/** @public Creates a memoized selector of a category's live tables. */
export const getLiveDealersByCategory = (category: string) =>
  createGamesSelector((state) => getLiveDealersByCategoryFactory(state)[category], getLiveDealersGamesSelector);
