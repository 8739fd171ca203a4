import { defineAction } from '@/core/redux/defineAction';
import type { CasinoLimits } from './types';

export enum ELimitsActionTypes {
  SET_USER_LIMITS = '@limits/SET_USER_LIMITS',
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
}

/** What the server tells while the app runs. */
export enum EResponsibleGamingWebsocketActionType {
  WS_UPDATE_USER_LIMITS_REALITY_CHECK = '@ws_profile/WS_UPDATE_USER_LIMITS_REALITY_CHECK',
  WS_SET_USER_PAYMENT_DECLINED_DUE_PAUSE_MY_PLAY = '@ws_profile/WS_SET_USER_PAYMENT_DECLINED_DUE_PAUSE_MY_PLAY',
  WS_SET_USER_PAYMENT_DECLINED_DUE_LIMIT = '@ws_profile/WS_SET_USER_PAYMENT_DECLINED_DUE_LIMIT',
  WS_SET_USER_PAYMENT_DECLINED_DUE_ADMIN_LIMIT = '@ws_profile/WS_SET_USER_PAYMENT_DECLINED_DUE_ADMIN_LIMIT',
  WS_SET_USER_INCREASE_SPEND_LIMIT = '@ws_profile/WS_SET_USER_INCREASE_SPEND_LIMIT',
}

export const updateUserLimitsAction = defineAction(ELimitsActionTypes.UPDATE_USER_LIMITS, (limits: CasinoLimits) => ({
  limits,
}));

export const updateUserLimitsFieldsAction = defineAction(
  ELimitsActionTypes.UPDATE_USER_LIMITS_FIELDS,
  (fields: Partial<CasinoLimits>) => ({ fields }),
);

export const updateWSUserLimitsRealityCheck = defineAction(
  EResponsibleGamingWebsocketActionType.WS_UPDATE_USER_LIMITS_REALITY_CHECK,
  (data: { new_value: number }) => ({ data }),
);

export const setWSUserPaymentDeclinedPauseMyPlay = defineAction(
  EResponsibleGamingWebsocketActionType.WS_SET_USER_PAYMENT_DECLINED_DUE_PAUSE_MY_PLAY,
);

/** `name` begins with the limit's period: "daily…", "weekly…" or "monthly…". */
export const setWSUserPaymentDeclinedLimit = defineAction(
  EResponsibleGamingWebsocketActionType.WS_SET_USER_PAYMENT_DECLINED_DUE_LIMIT,
  (data: { name: string; limit: number }) => ({ data }),
);

export const setWSUserPaymentDeclinedAdminLimit = defineAction(
  EResponsibleGamingWebsocketActionType.WS_SET_USER_PAYMENT_DECLINED_DUE_ADMIN_LIMIT,
);

export const setWSUserIncreaseSpendLimit = defineAction(
  EResponsibleGamingWebsocketActionType.WS_SET_USER_INCREASE_SPEND_LIMIT,
);
