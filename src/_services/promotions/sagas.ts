import { call, put, select } from 'typed-redux-saga';
import { getMediaSettings } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import {
  getPromotionsSportQuest,
  getPromotionsWidgetsList,
  setPromotionsSportQuest,
  setPromotionsWidgetsList,
  wsUserSportQuestPresentActivated,
} from './actions';
import { storeWhetherFailed } from './failures';
import { parsePromotionsSportQuests, parsePromotionsWidgets } from './parsers';

function* getPromotionsAllPromoSaga() {
  yield* takeNewest(getPromotionsWidgetsList, loadWidgets, { storeStatus: storeWhetherFailed });
  yield* takeNewest(getPromotionsSportQuest, loadSportQuests, { storeStatus: storeWhetherFailed });
}

function* wsPromotionsSaga() {
  yield* takeEach(wsUserSportQuestPresentActivated, function* refetchSportQuests() {
    yield* put(getPromotionsSportQuest());
  });
}

export const promotionsSaga = [getPromotionsAllPromoSaga, wsPromotionsSaga];

function* loadWidgets() {
  const { Promotions } = yield* context('API');
  const widgets = yield* call(() => Promotions.getPromotionsAllPromo());
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(setPromotionsWidgetsList(parsePromotionsWidgets(widgets, mediaUrl, layoutVersion)));
}

function* loadSportQuests() {
  const { Promotions } = yield* context('API');
  const quests = yield* call(() => Promotions.getPromotionsSportQuests());
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(setPromotionsSportQuest(parsePromotionsSportQuests(quests, mediaUrl, layoutVersion)));
}
