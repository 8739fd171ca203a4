/*
 * Maps the names of realtime events to contest actions. Both payloads are described by
 * `contestEvent`, and `wsContestsSaga` handles the resulting actions.
 */
import { type EventActionMap, event } from '@/core/realtime/types';
import { updateWSContestProgress, updateWSContestQualified } from './actions';
import { contestEvent } from './records';

export enum ContestsWebsocketEvent {
  CONTEST_CHANGE_CONTEST_PROGRESS = 'change_contest_progress',
  CONTEST_USER_CONTEST_QUALIFIED = 'user_contest_qualified',
}

export const contestsEventActionMap: EventActionMap = {
  [ContestsWebsocketEvent.CONTEST_CHANGE_CONTEST_PROGRESS]: event(contestEvent, updateWSContestProgress),
  [ContestsWebsocketEvent.CONTEST_USER_CONTEST_QUALIFIED]: event(contestEvent, updateWSContestQualified),
};
