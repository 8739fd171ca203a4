/*
 * Connects the game actions to the sagas that handle them, and sets for each what happens to
 * overlapping requests and to errors.
 */
import { getContestsByGameSlugs } from '@/_services/contests/actions';
import { playGame, removeGameData } from '@/_services/games/play';
import { getTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { getGameDataByGameSlug, setGameDataRequestStatus } from '../actions';
import { getContestsByGameSlugsSaga, getTournamentsByGamesSlugsSaga } from './competitions';
import { handleGameError } from './gameErrors';
import { playGameSaga } from './openGame';
import { getGameDataByGameSlugSaga } from './startGame';

export function* gameSaga() {
  // `playGameSaga` may itself change the game currency before it navigates, so it has to outlive
  // that change.
  yield* takeNewest(playGame, playGameSaga, { survivesCurrencyChange: true });
  yield* takeNewest(getGameDataByGameSlug, getGameDataByGameSlugSaga, {
    // Games on the same screen start independently, since a new request competes just with an
    // earlier one for the same slug.
    key: ({ slug }) => slug,
    until: [removeGameData],
    // The status is stored under the slug too, so each game shows its own progress.
    storeStatus: (status, { slug }) => setGameDataRequestStatus(slug, status),
    onError: handleGameError,
  });
  // No `key`: each response replaces the lists of all games.
  yield* takeNewest(getTournamentsByGamesSlugs, getTournamentsByGamesSlugsSaga, { onError: errorNotice });
  yield* takeNewest(getContestsByGameSlugs, getContestsByGameSlugsSaga, { onError: errorNotice });
}
