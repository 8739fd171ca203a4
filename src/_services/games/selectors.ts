import { createSelector } from 'reselect';
import type { RootState } from '@/app/state';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { type CasinoGame, EGameSections, type LiveDealersGame } from './types';

export const getGamesLanguage = (state: RootState) => state.games.lang;
export const getCasinoGamesSelector = (state: RootState) => state.games.casino;
export const getLiveDealersGamesSelector = (state: RootState) => state.games.livedealers;

export const getGamesIdsForMain = (state: RootState) => state.games.gamesForMain;
export const getCasinoGamesIdsForMain = (state: RootState) => state.games.gamesForMain.casino;
const getLiveDealersIdsForMain = (state: RootState) => state.games.gamesForMain.livedealers;
const getGamesForMainStatus = (section: EGameSections) => (state: RootState) =>
  state.games.gamesForMain[`${section}Status`];
export const getCasinoGamesForMainStatusSelector = getGamesForMainStatus(EGameSections.CASINO);
export const getLiveDealersGamesForMainStatusSelector = getGamesForMainStatus(EGameSections.LIVEDEALERS);

export const getCasinoTopGamesStatus = (state: RootState) => state.games.casinoTopGamesStatus;
export const getLiveDealersTopGamesStatus = (state: RootState) => state.games.liveDealersTopGamesStatus;
export const getLiveDealersPromoSelector = (state: RootState) => state.games.liveDealersPromo;

/**
 * What follows makes selectors. A screen makes its own once (`useSelector(useMemo(makeIt, [arguments]))`) and gets the
 * same lists until their games change, whatever else the catalogue learns meanwhile.
 */

/** The lobby's rows by category. */
export const getCasinoGamesForMainBySelector = () => joinRows(getCasinoGamesIdsForMain, getCasinoGamesSelector);
export const getLiveDealersGamesForMainBySelector = () =>
  joinRows(getLiveDealersIdsForMain, getLiveDealersGamesSelector);

/** The games loaded so far of a category, and how many the server has. */
export const getCasinoGamesBySectionSelector = (category: string) =>
  selectCategory(EGameSections.CASINO, category, getCasinoGamesSelector);
export const getLiveDealersGamesBySectionSelector = (category: string) =>
  selectCategory(EGameSections.LIVEDEALERS, category, getLiveDealersGamesSelector);
export const getFilterGamesBySectionSelector = ({ section, category }: { section: EGameSections; category: string }) =>
  section === EGameSections.CASINO
    ? getCasinoGamesBySectionSelector(category)
    : getLiveDealersGamesBySectionSelector(category);

export const getCasinoTopGamesSelector = () => joinList((state) => state.games.casinoTopGames, getCasinoGamesSelector);
export const getLiveDealersTopGamesSelector = () =>
  joinList((state) => state.games.liveDealersTopGames, getLiveDealersGamesSelector);
export const getTopGamesStatus = (section: EGameSections) =>
  section === EGameSections.CASINO ? getCasinoTopGamesStatus : getLiveDealersTopGamesStatus;
export const getTopGamesSelector = (section: EGameSections): Select<(CasinoGame | LiveDealersGame)[]> =>
  section === EGameSections.CASINO ? getCasinoTopGamesSelector() : getLiveDealersTopGamesSelector();

/** What a search group found in a section. */
export const searchSelector = (searchGroupName = 'default', section: EGameSections = EGameSections.CASINO) => {
  const getGroup = (state: RootState) => state.games.gamesSearch[searchGroupName];
  const getFound = joinList<CasinoGame | LiveDealersGame>(
    (state) => getGroup(state)?.gamesFromSearch,
    section === EGameSections.CASINO ? getCasinoGamesSelector : getLiveDealersGamesSelector,
  );
  return createSelector([getGroup, getFound], (group, games) => ({
    count: group?.count,
    error: group?.error,
    games,
    searchWord: group?.searchWord,
    request: group?.request,
    status: group?.status,
  }));
};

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

function selectCategory<Game extends object>(
  section: EGameSections,
  category: string,
  getRecords: Select<Records<Game>>,
) {
  const getEntry = (state: RootState) => state.games.gamesBySections[section][category];
  const getCount = (state: RootState) => getEntry(state)?.count;
  const getStatus = (state: RootState) => getEntry(state)?.status ?? ERequestStatus.INIT;
  const getLoaded = joinList((state) => getEntry(state)?.games, getRecords);
  return createSelector([getCount, getStatus, getLoaded], (count, status, games) => ({ count, status, games }));
}

export function joinList<Game extends object>(getIds: Select<string[] | undefined>, getRecords: Select<Records<Game>>) {
  return createSelector([getIds, getRecords], (ids = [], records) => joinGames(ids, records), keepSame);
}

export function joinRows<Game extends object>(
  getRows: Select<Record<string, string[]>>,
  getRecords: Select<Records<Game>>,
) {
  let last: Record<string, Game[]> = {};
  return createSelector(
    [getRows, getRecords],
    (rows, records) => {
      last = Object.fromEntries(
        Object.entries(rows).map(([category, ids]) => {
          const games = joinGames(ids, records);
          const known = last[category];
          return [category, known && isSameList(known, games) ? known : games];
        }),
      );
      return last;
    },
    keepSame,
  );
}

/** An id without a record is skipped. */
function joinGames<Game>(ids: string[], records: Records<Game>) {
  return ids.flatMap((id) => records[id] ?? []);
}

/** A new result that holds the same members gives way to the former one. */
const keepSame = { memoizeOptions: { resultEqualityCheck: isSameList } };

function isSameList(a: object, b: object) {
  const members = Object.entries(a);
  return (
    members.length === Object.keys(b).length &&
    members.every(([key, member]) => member === (b as Record<string, unknown>)[key])
  );
}
