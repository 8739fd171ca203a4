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
import { loadContests, loadTournaments } from './competitions';
import { openGame } from './openGame';
import { explainRefusal } from './refusals';
import { startGame } from './startGame';

export function* gameSaga() {
  yield* takeNewest(playGame, openGame);
  yield* takeNewest(getGameDataByGameSlug, startGame, {
    key: ({ slug }) => slug,
    until: [removeGameData],
    status: (status, { slug }) => setGameDataRequestStatus(slug, status),
    tell: explainRefusal,
  });
  yield* takeEach(getTournamentsByGamesSlugs, loadTournaments, { tell: tellError });
  yield* takeEach(getContestsByGameSlugs, loadContests, { tell: tellError });
}
