/*
 * Connects the server's realtime events about limits to Redux actions. An event whose data is
 * needed goes through `event`, which pairs a reader for the data with the action that receives it.
 * The other events map straight to an action without a payload.
 */
import { type EventActionMap, event } from '@/core/realtime/types';
import {
  setWSUserIncreaseSpendLimit,
  setWSUserPaymentDeclinedAdminLimit,
  setWSUserPaymentDeclinedLimit,
  setWSUserPaymentDeclinedPauseMyPlay,
  updateWSUserLimitsRealityCheck,
} from './actions';
import { reachedLimit, realityCheckChange } from './records';

/**
 * The values are the names that the server sends, so they can't be changed in the app alone.
 */
export enum EResponsibleGamingWebsocketEvent {
  LIMIT_CASINO_LIMITS_REALITY_CHECK_CHANGED = 'casino_limits_reality_check_changed',
  LIMIT_PAYMENT_DECLINED_DUE_TO_PAUSE_MY_PLAY = 'payment_declined_due_to_pause_my_play',
  LIMIT_PAYMENT_DECLINED_DUE_TO_LIMIT = 'payment_declined_due_to_limit',
  LIMIT_PAYMENT_DECLINED_DUE_TO_ADMIN_LIMIT = 'payment_declined_due_to_admin_limit',
  /** A pending increase of the spending limit can now be confirmed. */
  LIMIT_CASINO_LIMITS_NEED_CONFIRM = 'casino_limits_need_confirm',
}

/**
 * The type of the data in an action is derived from the reader given here, so the two must name
 * the same record.
 */
export const responsibleGamingEventActionMap: EventActionMap = {
  [EResponsibleGamingWebsocketEvent.LIMIT_CASINO_LIMITS_REALITY_CHECK_CHANGED]: event(
    realityCheckChange,
    updateWSUserLimitsRealityCheck,
  ),
  [EResponsibleGamingWebsocketEvent.LIMIT_PAYMENT_DECLINED_DUE_TO_PAUSE_MY_PLAY]: setWSUserPaymentDeclinedPauseMyPlay,
  [EResponsibleGamingWebsocketEvent.LIMIT_PAYMENT_DECLINED_DUE_TO_LIMIT]: event(
    reachedLimit,
    setWSUserPaymentDeclinedLimit,
  ),
  [EResponsibleGamingWebsocketEvent.LIMIT_PAYMENT_DECLINED_DUE_TO_ADMIN_LIMIT]: setWSUserPaymentDeclinedAdminLimit,
  [EResponsibleGamingWebsocketEvent.LIMIT_CASINO_LIMITS_NEED_CONFIRM]: setWSUserIncreaseSpendLimit,
};
