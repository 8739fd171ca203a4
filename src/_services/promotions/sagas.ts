/*
 * Loads widgets and sport quests when their actions are dispatched, parses the answers with the
 * current media settings and puts them in the store. The watchers record through
 * `storeWhetherFailed` whether a load failed. A realtime event about an activated quest starts the
 * same quest load, and schedules another if that one fails.
 */
import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';
import { getMediaSettings } from '@/core/media/selectors';
import { refetchLater } from '@/core/queries/activeQueries';
import { context } from '@/core/saga/context';
import { actionFailed } from '@/core/saga/failures';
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
  yield* takeEach(wsUserSportQuestPresentActivated, refetchSportQuests);
}

export const promotionsSaga = [getPromotionsAllPromoSaga, wsPromotionsSaga];

function* loadWidgets() {
  const { Promotions } = yield* context('API');
  const widgets = yield* call(() => Promotions.getPromotionsAllPromo());
  // The settings are read after the answer arrives, so the images are built with the values that
  // hold at that moment.
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(setPromotionsWidgetsList(parsePromotionsWidgets(widgets, mediaUrl, layoutVersion)));
}

/**
 * `actionFailed` carries the action that failed. Checking it keeps a failed widgets load from
 * triggering a repeat of the quests.
 */
const isQuestsLoadFailed = (action: Action) =>
  actionFailed.match(action) && getPromotionsSportQuest.match(action.failed);

/** Repeats a failed request, since the list lacks the quest that the player has just activated. */
function* refetchSportQuests() {
  // Goes through the ordinary action, so the load gets the same pending status and failure record
  // as any other.
  yield* put(getPromotionsSportQuest());
  // Whichever comes first ends the wait. Without the success branch, the saga would linger after a
  // good load and react to some later, unrelated failure.
  const { hasFailed } = yield* race({ hasFailed: take(isQuestsLoadFailed), isLoaded: take(setPromotionsSportQuest) });
  if (hasFailed) yield* put(refetchLater(getPromotionsSportQuest()));
}

function* loadSportQuests() {
  const { Promotions } = yield* context('API');
  const quests = yield* call(() => Promotions.getPromotionsSportQuests());
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(setPromotionsSportQuest(parsePromotionsSportQuests(quests, mediaUrl, layoutVersion)));
}
