/*
 * Defines the Redux actions that change limits, ask for the net deposit and move a reality check
 * from state to state. `defineAction` pairs an action type with a function that builds the
 * payload, if there is one. A reality check goes from start to stop, and then to resume, exit or
 * end; all but start carry the new state, and the `undefined` of end clears it. The actions for
 * realtime events are dispatched through the map in `events.ts`.
 */
import type { Read } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { reachedLimit, realityCheckChange } from './records';
import { ERealityCheckState, type LimitData, type NetDepositPeriod } from './types';

/**
 * Redux tells actions apart by these strings alone, so a value must stay unique in the whole
 * store.
 */
export enum ELimitsActionTypes {
  SET_USER_LIMITS = '@limits/SET_USER_LIMITS',
  // The actions of these two types are in `user/limits`.
  UPDATE_USER_LIMITS = '@limits/UPDATE_USER_LIMITS',
  UPDATE_USER_LIMITS_FIELDS = '@limits/UPDATE_USER_LIMITS_FIELDS',
  REMOVE_USER_PENDING_LIMIT = '@limits/REMOVE_USER_PENDING_LIMIT',
  SET_USER_LIMIT_TAKE_BREAK = '@limits/SET_USER_LIMIT_TAKE_BREAK',
  SET_USER_LIMITS_REQUEST_STATUS = '@limits/SET_USER_LIMITS_REQUEST_STATUS',
  GET_USER_NET_DEPOSIT = '@limits/GET_USER_NET_DEPOSIT',
  SET_USER_NET_DEPOSIT = '@limits/SET_USER_NET_DEPOSIT',
  SET_USER_NET_DEPOSIT_ERROR = '@limits/SET_USER_NET_DEPOSIT_ERROR',
  START_REALITY_CHECK_TIMER = '@limits/START_REALITY_CHECK_TIMER',
  RESUME_REALITY_CHECK_TIMER = '@limits/RESUME_REALITY_CHECK_TIMER',
  STOP_REALITY_CHECK_TIMER = '@limits/STOP_REALITY_CHECK_TIMER',
  EXIT_REALITY_CHECK_TIMER = '@limits/EXIT_REALITY_CHECK_TIMER',
  END_REALITY_CHECK = '@limits/END_REALITY_CHECK',
}

/**
 * Types of the actions that follow from server events. These strings are the app's own; the names
 * that the server sends are in `events.ts`.
 */
export enum EResponsibleGamingWebsocketActionType {
  WS_UPDATE_USER_LIMITS_REALITY_CHECK = '@ws_profile/WS_UPDATE_USER_LIMITS_REALITY_CHECK',
  WS_SET_USER_PAYMENT_DECLINED_DUE_PAUSE_MY_PLAY = '@ws_profile/WS_SET_USER_PAYMENT_DECLINED_DUE_PAUSE_MY_PLAY',
  WS_SET_USER_PAYMENT_DECLINED_DUE_LIMIT = '@ws_profile/WS_SET_USER_PAYMENT_DECLINED_DUE_LIMIT',
  WS_SET_USER_PAYMENT_DECLINED_DUE_ADMIN_LIMIT = '@ws_profile/WS_SET_USER_PAYMENT_DECLINED_DUE_ADMIN_LIMIT',
  WS_SET_USER_INCREASE_SPEND_LIMIT = '@ws_profile/WS_SET_USER_INCREASE_SPEND_LIMIT',
}

/** Changes a limit on the server. */
export const setUserLimitsAction = defineAction(ELimitsActionTypes.SET_USER_LIMITS, (limitData: LimitData) => ({
  limitData,
}));

/**
 * `key` is the name of the limit whose change is waiting, such as `spend_limit`.
 */
export const removeUserPendingLimitAction = defineAction(
  ELimitsActionTypes.REMOVE_USER_PENDING_LIMIT,
  (key: string) => ({ key }),
);

/**
 * The break is in minutes, and `regulation` decides the longest one: 129,600 minutes (90 days)
 * under "ontario", 60,480 (6 weeks) under "mga". A longer break shows a notice and isn't
 * requested.
 */
export const setUserLimitTakeBreakAction = defineAction(
  ELimitsActionTypes.SET_USER_LIMIT_TAKE_BREAK,
  (minutes: number, regulation?: string) => ({ regulation, minutes }),
);

export const setUserLimitsRequestStatusAction = defineAction(
  ELimitsActionTypes.SET_USER_LIMITS_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/**
 * If this is dispatched again before the response arrives, the earlier response is ignored, so the
 * amount belongs to the last requested period.
 */
export const getUserNetDepositAction = defineAction(
  ELimitsActionTypes.GET_USER_NET_DEPOSIT,
  (period: NetDepositPeriod) => ({ period }),
);

/**
 * The amount stays in hundredths of the currency, as the server sends it.
 */
export const setUserNetDepositAction = defineAction(ELimitsActionTypes.SET_USER_NET_DEPOSIT, (amount: number) => ({
  amount,
}));

export const setUserNetDepositErrorAction = defineAction(
  ELimitsActionTypes.SET_USER_NET_DEPOSIT_ERROR,
  (error: string) => ({ error }),
);

// Reality check

/** Starts the timer until the next reality check; `time` is in ms. */
export const startRealityCheckTimer = defineAction(ELimitsActionTypes.START_REALITY_CHECK_TIMER, (time: number) => ({
  time,
}));

/** The timer has run out: pauses the games until the player answers. */
export const stopRealityCheckTimer = defineAction(ELimitsActionTypes.STOP_REALITY_CHECK_TIMER, () => ({
  state: ERealityCheckState.STOP,
}));

/**
 * The player goes on playing. The request to the server is repeated if it fails, because the games
 * are paused there too.
 */
export const resumeRealityCheckTimer = defineAction(ELimitsActionTypes.RESUME_REALITY_CHECK_TIMER, () => ({
  state: ERealityCheckState.RESUME,
}));

/** The player stops playing, and is signed out. */
export const exitRealityCheckTimer = defineAction(ELimitsActionTypes.EXIT_REALITY_CHECK_TIMER, () => ({
  state: ERealityCheckState.EXIT,
}));

/** The player leaves the paused games without resuming them. The next game mustn't open paused. */
export const endRealityCheck = defineAction(ELimitsActionTypes.END_REALITY_CHECK, () => ({ state: undefined }));

// Realtime events

export const updateWSUserLimitsRealityCheck = defineAction(
  EResponsibleGamingWebsocketActionType.WS_UPDATE_USER_LIMITS_REALITY_CHECK,
  (data: Read<typeof realityCheckChange>) => ({ data }),
);

export const setWSUserPaymentDeclinedPauseMyPlay = defineAction(
  EResponsibleGamingWebsocketActionType.WS_SET_USER_PAYMENT_DECLINED_DUE_PAUSE_MY_PLAY,
);

/**
 * `data` has the name and the amount of the limit, for example `weekly_cash` and 5000. The period
 * and the kind of limit in the notice are derived from them.
 */
export const setWSUserPaymentDeclinedLimit = defineAction(
  EResponsibleGamingWebsocketActionType.WS_SET_USER_PAYMENT_DECLINED_DUE_LIMIT,
  (data: Read<typeof reachedLimit>) => ({ data }),
);

export const setWSUserPaymentDeclinedAdminLimit = defineAction(
  EResponsibleGamingWebsocketActionType.WS_SET_USER_PAYMENT_DECLINED_DUE_ADMIN_LIMIT,
);

export const setWSUserIncreaseSpendLimit = defineAction(
  EResponsibleGamingWebsocketActionType.WS_SET_USER_INCREASE_SPEND_LIMIT,
);
