import { call, put, select } from 'typed-redux-saga';
import {
  getInitDataDefaultLangSelector,
  getInitDataLanguageSelector,
  getInitDataMediaUrlSelector,
} from '@/core/init-data/selectors';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import {
  getAchievementsByGameSlugs,
  getAllAchievements,
  setAchievementsByGameSlugs,
  setAchievementsStatusAction,
  setAllAchievements,
  updateAchievementsValue,
  updateWSAchievementsProgress,
} from './actions';
import { parseAchievementsByGame, parseAllAchievements } from './parsers';
import { getAllAchievementsByGameSlugSelect } from './selectors';

export function* achievementsSaga() {
  yield* takeNewest(getAllAchievements, getAllAchievementsSaga, {
    storeStatus: setAchievementsStatusAction,
    onError: errorNotice,
  });
  yield* takeNewest(getAchievementsByGameSlugs, getAchievementsByGameSlugsSaga, {
    key: ({ slugs }) => slugs.join(),
    onError: errorNotice,
  });
  yield* takeEach(updateWSAchievementsProgress, updateWSAchievementsProgressSaga);
}

function* getAllAchievementsSaga() {
  const { PromoAchievements } = yield* context('API');
  const { achievements, page_description } = yield* call(() => PromoAchievements.getAllAchievements());
  const options = yield* getParserOptions();
  yield* put(setAllAchievements(parseAllAchievements(achievements, page_description, options)));
}

function* getAchievementsByGameSlugsSaga({ slugs }: ReturnType<typeof getAchievementsByGameSlugs>) {
  const { PromoAchievements } = yield* context('API');
  const result = yield* call(() => PromoAchievements.getAchievementsByGameSlugs(slugs));
  if (!Object.keys(result).length) return; // The stored achievements stay.
  yield* put(setAchievementsByGameSlugs(slugs, parseAchievementsByGame(result, yield* getParserOptions())));
}

function* getParserOptions() {
  return {
    lang: yield* select(getInitDataLanguageSelector),
    defaultLang: yield* select(getInitDataDefaultLangSelector),
    mediaUrl: yield* select(getInitDataMediaUrlSelector),
  };
}

function* updateWSAchievementsProgressSaga({ data }: ReturnType<typeof updateWSAchievementsProgress>) {
  const achievements = yield* select(getAllAchievementsByGameSlugSelect(data.game_seo_slug));
  // The event contains a type instead of an id, so it updates all achievements of the game that have this type.
  const matching = (achievements ?? []).filter(({ type }) => type === data.type);
  if (matching.length)
    yield* put(updateAchievementsValue(matching.map(({ id }) => ({ id, currentValue: data.value }))));
}
