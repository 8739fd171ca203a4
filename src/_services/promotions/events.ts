/*
 * Connects the names of realtime events to promotion actions. A progress event has its data read
 * by `questProgressEvent` for the action, while an activation event maps directly to an action
 * that takes no data.
 */
import { type EventActionMap, event } from '@/core/realtime/types';
import { wsSportQuestsUpdateProgressBar, wsUserSportQuestPresentActivated } from './actions';
import { questProgressEvent } from './records';

export enum SportQuestsWebsocketEvent {
  USER_SPORT_QUEST_PRESENT_ACTIVATED = 'user_sport_quest_present_activated',
  SPORT_QUESTS_UPDATE_PROGRESS_BAR = 'sport_quest_update_progress_bar',
}

export const promotionsEventActionMap: EventActionMap = {
  [SportQuestsWebsocketEvent.USER_SPORT_QUEST_PRESENT_ACTIVATED]: wsUserSportQuestPresentActivated,
  [SportQuestsWebsocketEvent.SPORT_QUESTS_UPDATE_PROGRESS_BAR]: event(
    questProgressEvent,
    wsSportQuestsUpdateProgressBar,
  ),
};
