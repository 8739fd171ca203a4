import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { setSystemLang } from '@/core/language/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { clearGamesForMain, removeGamesBySection, setGamesForMain, setGamesForMainStatus } from './actions';
import type { GamesState } from './types';

const initialState: GamesState = {
  casino: {},
  casinoTopGames: [],
  gamesBySections: { casino: {}, livedealers: {} },
  gamesForMain: {
    casino: {},
    casinoStatus: ERequestStatus.INIT,
    livedealers: {},
    livedealersStatus: ERequestStatus.INIT,
  },
  gamesSearch: {},
  liveDealersBySections: {},
  liveDealersPromo: { games: [], promo: [], status: ERequestStatus.INIT },
  liveDealersTopGames: [],
  livedealers: {},
  casinoTopGamesStatus: ERequestStatus.INIT,
  liveDealersTopGamesStatus: ERequestStatus.INIT,
};

/** The lists that the server makes for one player. */
const PERSONAL_CATEGORIES = ['last-played', 'my-top-wins-multiplier', 'my-top-wins-win-amount'];

export const gamesReducers = createReducer(initialState, (builder) =>
  builder
    .addCase(setGamesForMain, ({ gamesForMain, casino, livedealers }, { gamesForMain: rows }) => {
      if (rows.casino) {
        storeRows(gamesForMain.casino, casino, rows.casino);
        gamesForMain.casinoStatus = ERequestStatus.FULFILLED;
      } else {
        storeRows(gamesForMain.livedealers, livedealers, rows.livedealers);
        gamesForMain.livedealersStatus = ERequestStatus.FULFILLED;
      }
    })
    .addCase(setGamesForMainStatus, ({ gamesForMain }, { section, status }) => {
      gamesForMain[`${section}Status`] = status;
    })
    .addCase(clearGamesForMain, (state) => {
      state.gamesForMain = initialState.gamesForMain;
    })
    .addCase(removeGamesBySection, (state) => {
      state.gamesBySections = initialState.gamesBySections;
    })
    // The records hold texts of the former language.
    .addCase(setSystemLang, () => initialState)
    .addMatcher(isAnyOf(userLoginSuccess, setUserLogout), ({ gamesForMain, gamesBySections }) => {
      for (const category of PERSONAL_CATEGORIES) {
        for (const lists of [gamesForMain.casino, gamesForMain.livedealers]) delete lists[category];
        for (const lists of [gamesBySections.casino, gamesBySections.livedealers]) delete lists[category];
      }
      // What is still loading belongs to the former player: the lobby has to ask anew.
      for (const status of ['casinoStatus', 'livedealersStatus'] as const) {
        if (gamesForMain[status] === ERequestStatus.PENDING) gamesForMain[status] = ERequestStatus.INIT;
      }
    }),
);

function storeRows<Game extends { gid: string }>(
  idsByCategory: Record<string, string[]>,
  records: Record<string, Game>,
  rows: Record<string, Game[]>,
) {
  for (const [category, games] of Object.entries(rows)) {
    idsByCategory[category] = mergeIds(idsByCategory[category], games);
    for (const game of games) mergeGame(records, game);
  }
}

/** The newer record's fields win; what it lacks stays. */
export function mergeGame<Game extends { gid: string }>(records: Record<string, Game>, game: Game) {
  records[game.gid] = { ...records[game.gid], ...game };
}

/** New ids are added at the end, known ones keep their places. */
export function mergeIds(ids: string[] = [], games: { gid: string }[]) {
  return [...new Set([...ids, ...games.map(({ gid }) => gid)])];
}
