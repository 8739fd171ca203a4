import { takeEach, takeNewest } from '@/core/saga/watchers';
import { tellError } from '@/system/notifications/system';
import {
  getContestsByGameSlugs,
  getGameDataByGameSlug,
  getTournamentsByGamesSlugs,
  playGame,
  removeGameData,
  setGameDataRequestStatus,
} from '../actions';
import { getContestsByGameSlugsSaga, getTournamentsByGamesSlugsSaga } from './competitions';
import { playGameSaga } from './openGame';
import { explainRefusal } from './refusals';
import { getGameDataByGameSlugSaga } from './startGame';

export function* gameSaga() {
  yield* takeNewest(playGame, playGameSaga);
  yield* takeNewest(getGameDataByGameSlug, getGameDataByGameSlugSaga, {
    key: ({ slug }) => slug,
    until: [removeGameData],
    status: (status, { slug }) => setGameDataRequestStatus(slug, status),
    tell: explainRefusal,
  });
  yield* takeEach(getTournamentsByGamesSlugs, getTournamentsByGamesSlugsSaga, { tell: tellError });
  yield* takeEach(getContestsByGameSlugs, getContestsByGameSlugsSaga, { tell: tellError });
}
