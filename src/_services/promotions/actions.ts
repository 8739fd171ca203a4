import { defineAction } from '@/core/redux/defineAction';
import type { SportQuestProgressEvent } from './records';
import type { PromotionsWidget, SportQuest } from './types';

export enum EPromotionsActionTypes {
  // The types for widgets begin with "@all_promo", like those for the lists of tournaments and contests.
  SET_PROMOTIONS_WIDGETS = '@all_promo/SET_PROMOTIONS_WIDGETS',
  SET_PROMOTIONS_WIDGETS_LIST = '@all_promo/SET_PROMOTIONS_WIDGETS_LIST',
  GET_PROMOTIONS_WIDGETS_LIST = '@all_promo/GET_PROMOTIONS_WIDGETS_LIST',
  GET_PROMOTIONS_SPORT_QUEST = '@promotions/GET_PROMOTIONS_SPORT_QUEST',
  SET_PROMOTIONS_SPORT_QUEST = '@promotions/SET_PROMOTIONS_SPORT_QUEST',
  SET_REQUEST_FAILED = '@promotions/SET_REQUEST_FAILED',
  WS_SPORT_QUESTS_UPDATE_PROGRESS_BAR = '@ws_promotions/SPORT_QUESTS_UPDATE_PROGRESS_BAR',
  WS_USER_SPORT_QUEST_PRESENT_ACTIVATED = '@ws_promotions/USER_SPORT_QUEST_PRESENT_ACTIVATED',
}

export const getPromotionsWidgetsList = defineAction(EPromotionsActionTypes.GET_PROMOTIONS_WIDGETS_LIST);

export const setPromotionsWidgetsList = defineAction(
  EPromotionsActionTypes.SET_PROMOTIONS_WIDGETS_LIST,
  (promotionsWidgets: PromotionsWidget[]) => ({ promotionsWidgets }),
);

/** Stores the widgets of a lobby, without adding them to the promotions page. */
export const setPromotionsWidgets = defineAction(
  EPromotionsActionTypes.SET_PROMOTIONS_WIDGETS,
  (promotionsWidgets: PromotionsWidget[]) => ({ promotionsWidgets }),
);

export const getPromotionsSportQuest = defineAction(EPromotionsActionTypes.GET_PROMOTIONS_SPORT_QUEST);

export const setPromotionsSportQuest = defineAction(
  EPromotionsActionTypes.SET_PROMOTIONS_SPORT_QUEST,
  (promotionsSportQuests: SportQuest[]) => ({ promotionsSportQuests }),
);

export const setPromotionsRequestFailed = defineAction(
  EPromotionsActionTypes.SET_REQUEST_FAILED,
  (queryKey: string, hasFailed: boolean) => ({ queryKey, hasFailed }),
);

export const wsSportQuestsUpdateProgressBar = defineAction(
  EPromotionsActionTypes.WS_SPORT_QUESTS_UPDATE_PROGRESS_BAR,
  (data: SportQuestProgressEvent) => ({ data }),
  // Quests that were requested before the event may arrive after it. The progress is then stored again.
  { reapplyAfterOlderResponses: true },
);

export const wsUserSportQuestPresentActivated = defineAction(
  EPromotionsActionTypes.WS_USER_SPORT_QUEST_PRESENT_ACTIVATED,
);
