import type { Id } from '@/core/http/readers';
import type { FieldError } from '@/core/http/serverTexts';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { PopupRecord } from '@/system/modals/system';
import type {
  CurrentUserStatus,
  UserBalance,
  UserInfoStatus,
  UserNotification,
  UserRecord,
  UserStatuses,
} from './records';
import type { CustomColors, LoggedUser, TermsData } from './types';

export enum EUserActionTypes {
  GET_USER_INFO = '@user/GET_USER_INFO',
  VERIFY_SESSION = '@user/VERIFY_SESSION',
  RELOAD_USER_INFO = '@user/RELOAD_USER_INFO',
  GET_USER_INFO_PARTIAL = '@user/GET_USER_INFO_PARTIAL',
  SET_USER_LOGGED = '@user/SET_LOGGED_USER',
  SET_USER_LOGGED_COOKIE = '@user/SET_USER_LOGGED_COOKIE',
  SET_USER_UPDATE_DATA = '@user/SET_USER_UPDATE_DATA',
  WS_USER_BALANCE = '@user/WS_USER_BALANCE',
  SET_USER_UPDATE_NICK = '@user/SET_USER_UPDATE_NICK',
  SET_USER_PROFILE_INFO = '@user/SET_USER_PROFILE_INFO',
  CHECK_USER_PASSWORD = '@user/CHECK_USER_PASSWORD',
  SET_USER_PASSWORD_REQUEST_STATUS = '@user/SET_USER_PASSWORD_REQUEST_STATUS',
  ACCEPT_RG_REMINDER = '@user/ACCEPT_RG_REMINDER',
  GET_CONFIRM_SAFETY_USER_FUNDS = '@user/GET_CONFIRM_SAFETY_USER_FUNDS',
  GET_CONFIRM_USER_LIMITS_DEPOSIT = '@user/GET_CONFIRM_USER_LIMITS_DEPOSIT',

  GET_USER_STATUSES = '@user/GET_USER_STATUSES',
  SET_USER_STATUSES = '@user/SET_USER_STATUSES',
  SET_USER_STATUSES_STATUS = '@user/SET_USER_STATUSES_STATUS',
  UPDATE_USER_STATUS = '@user/UPDATE_USER_STATUS',
  GET_USER_INFO_STATUS = '@user/GET_USER_INFO_STATUS',
  SET_USER_INFO_STATUS = '@user/SET_USER_INFO_STATUS',
  SET_USER_INFO_STATUS_REQUEST_STATUS = '@user/SET_USER_INFO_STATUS_REQUEST_STATUS',

  GET_PASSWORD_RECOVERY_EMAIL = '@user/GET_PASSWORD_RECOVERY_EMAIL',
  SET_PASSWORD_RECOVERY_REQUEST_STATUS = '@user/SET_PASSWORD_RECOVERY_REQUEST_STATUS',
  SET_PASSWORD_RECOVERY_SEND_DELAY = '@user/SET_PASSWORD_RECOVERY_SEND_DELAY',
  SET_PASSWORD_RECOVERY_REQUEST_ERRORS = '@user/SET_PASSWORD_RECOVERY_REQUEST_ERRORS',
  CHECK_PASSWORD_TOKEN = '@user/CHECK_PASSWORD_TOKEN',
  SET_CHECK_PASSWORD_TOKEN_STATUS = '@user/SET_CHECK_PASSWORD_TOKEN_STATUS',
  CHANGE_USER_PASSWORD = '@user/CHANGE_USER_PASSWORD',
  SET_CHANGE_USER_PASSWORD_STATUS = '@user/SET_CHANGE_USER_PASSWORD_STATUS',
  SET_CHANGE_USER_PASSWORD_ERROR = '@user/SET_CHANGE_USER_PASSWORD_ERROR',

  SET_USER_CURRENCIES_REQUEST_STATUS = '@user/SET_USER_CURRENCIES_REQUEST_STATUS',
  SET_USER_CURRENCIES = '@user/SET_USER_CURRENCIES',
  SET_USER_ACTIVE_CURRENCY_REQUEST_STATUS = '@user/SET_USER_ACTIVE_CURRENCY_REQUEST_STATUS',
  SET_USER_ACTIVE_CURRENCY = '@user/SET_USER_ACTIVE_CURRENCY',
  SET_USER_GAME_CURRENCY = '@user/SET_USER_GAME_CURRENCY',

  SEND_OLINE_CUSTOMIZER = '@user/SEND_OLINE_CUSTOMIZER',

  GET_TERMS_DATA = '@userTerms/GET_TERMS_DATA',
  SET_TERMS_STATUS = '@userTerms/SET_TERMS_STATUS',
  SET_TERMS_DATA = '@userTerms/SET_TERMS_DATA',
  CLEAR_TERMS_DATA = '@userTerms/CLEAR_TERMS_DATA',
  ACCEPT_TERMS_DATA = '@userTerms/ACCEPT_TERMS_DATA',

  GET_NOTIFICATIONS_LIST = '@notifications/GET_NOTIFICATIONS_LIST',
  SET_NOTIFICATIONS_LIST = '@notifications/SET_NOTIFICATIONS_LIST',
  PUT_NOTIFICATION_ITEM = '@notifications/PUT_NOTIFICATION_ITEM',
  REMOVE_NOTIFICATION_ITEM = '@notifications/REMOVE_NOTIFICATION_ITEM',
  SET_NOTIFICATIONS_VIEWED = '@notifications/SET_NOTIFICATIONS_VIEWED',
  SET_NOTIFICATIONS_REQUEST_STATUS = '@notifications/SET_NOTIFICATIONS_REQUEST_STATUS',
  SHOW_NOTIFICATIONS_ALERT = '@notifications/SHOW_NOTIFICATIONS_ALERT',
  WS_NOTIFICATION_ADD = '@notifications/WS_NOTIFICATION_ADD',
  WS_NOTIFICATION_DELETE = '@notifications/WS_NOTIFICATION_DELETE',

  WS_UPDATE_USER_STATUSES = '@ws_user/WS_UPDATE_USER_STATUSES',
  WS_USER_FROZEN = '@ws_user/WS_USER_FROZEN',
  WS_USER_UNFROZEN = '@ws_user/WS_USER_UNFROZEN',
  WS_USER_BLOCKED = '@ws_user/WS_USER_BLOCKED',
  WS_USER_LAST_GAMES_TRIGGER = '@ws_user/WS_USER_LAST_GAMES_TRIGGER',
  WS_USER_CHANGE_CP_LEVEL = '@ws_user/WS_USER_CHANGE_CP_LEVEL',
  WS_USER_LOGOUT = '@ws_user/WS_USER_LOGOUT',
  WS_USER_GAMSTOP_LOGOUT = '@ws_user/WS_USER_GAMSTOP_LOGOUT',
  WS_USER_AML_AV_SUCCESS = '@ws_user/WS_USER_AML_AV_SUCCESS',
  WS_USER_LOGOUT_FROM_SESSIONS = '@ws_user/WS_USER_LOGOUT_FROM_SESSIONS',
  WS_USER_FROZEN_MULTI_CHECK = '@ws_user/WS_USER_FROZEN_MULTI_CHECK',
  WS_USER_TERMS_HAS_BEEN_CHANGED = '@ws_user/WS_USER_TERMS_HAS_BEEN_CHANGED',
  WS_USER_PAYOUT_STATUS_UPDATE = '@ws_user/USER_PAYOUT_STATUS_UPDATE',
  WS_USER_GO_TO_VERIFICATION = '@ws_user/WS_USER_GO_TO_VERIFICATION',
  WS_USER_DOCUMENTS_REQUIRED = '@ws_user/WS_USER_DOCUMENTS_REQUIRED',
  WS_USER_CUSTOM_MODAL = '@ws_user/WS_USER_CUSTOM_MODAL',
}

// The player's record

/** `isGPS` also checks the player's position. */
export const getUserInfo = defineAction(EUserActionTypes.GET_USER_INFO, (isGPS = false) => ({ isGPS }));

export const verifySessionAction = defineAction(EUserActionTypes.VERIFY_SESSION);

/** Reloads the player's record, because its currency may have changed on the server. */
export const reloadUserInfoAction = defineAction(EUserActionTypes.RELOAD_USER_INFO);

export const getUserInfoPartialAction = defineAction(
  EUserActionTypes.GET_USER_INFO_PARTIAL,
  (fields: (keyof UserRecord)[]) => ({ fields }),
);

/** Stores the player's whole record. */
export const setUserLogged = defineAction(EUserActionTypes.SET_USER_LOGGED, (user: UserRecord) => ({ user }), {
  reapplyAfterOlderResponses: true,
});

/** Remembers that somebody has signed in on this device. */
export const setUserLoggedCookie = defineAction(EUserActionTypes.SET_USER_LOGGED_COOKIE);

export const setUserUpdateData = defineAction(
  EUserActionTypes.SET_USER_UPDATE_DATA,
  (fields: Partial<LoggedUser>) => ({ fields }),
  { reapplyAfterOlderResponses: true },
);

export const wsUserBalance = defineAction(EUserActionTypes.WS_USER_BALANCE, (data: UserBalance) => ({ data }), {
  reapplyAfterOlderResponses: true,
});

/** Saves the nickname on the server. */
export const setUserUpdateNick = defineAction(
  EUserActionTypes.SET_USER_UPDATE_NICK,
  (t_nick: string, callback: () => void) => ({ t_nick, callback }),
);

/** Saves personal data on the server. */
export const setUserProfileInfo = defineAction(
  EUserActionTypes.SET_USER_PROFILE_INFO,
  (info: Partial<UserRecord>, callback?: (errorMessage?: string) => void) => ({ info, callback }),
);

export const checkUserPasswordAction = defineAction(
  EUserActionTypes.CHECK_USER_PASSWORD,
  (password: string, callback: (matches: boolean) => void) => ({ password, callback }),
);

export const setUserPasswordRequestStatusAction = defineAction(
  EUserActionTypes.SET_USER_PASSWORD_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** Confirms the reminder about responsible gaming. */
export const acceptRGReminderAction = defineAction(EUserActionTypes.ACCEPT_RG_REMINDER);

/** @public Confirms the notice about the safety of players' funds. */
export const getConfirmSafetyUserFunds = defineAction(EUserActionTypes.GET_CONFIRM_SAFETY_USER_FUNDS);

/** Confirms the notice about deposit limits. */
export const getConfirmUserLimitsDeposit = defineAction(EUserActionTypes.GET_CONFIRM_USER_LIMITS_DEPOSIT);

// VIP statuses

/** Loads all levels of the VIP programme, and the player's own. */
export const getUserStatusesAction = defineAction(EUserActionTypes.GET_USER_STATUSES);

export const setUserStatusesAction = defineAction(EUserActionTypes.SET_USER_STATUSES, (userStatuses: UserStatuses) => ({
  userStatuses,
}));

export const setUserStatusesStatusAction = defineAction(
  EUserActionTypes.SET_USER_STATUSES_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const updateUserStatusAction = defineAction(
  EUserActionTypes.UPDATE_USER_STATUS,
  (userCurrentStatus: CurrentUserStatus) => ({ userCurrentStatus }),
  { reapplyAfterOlderResponses: true },
);

/** Loads how the player's level is calculated: bets per month, and the history of levels. */
export const getUserInfoStatusAction = defineAction(EUserActionTypes.GET_USER_INFO_STATUS);

export const setUserInfoStatusAction = defineAction(
  EUserActionTypes.SET_USER_INFO_STATUS,
  (userInfoStatus: UserInfoStatus) => ({ userInfoStatus }),
);

export const setUserInfoStatusRequestStatusAction = defineAction(
  EUserActionTypes.SET_USER_INFO_STATUS_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

// Password recovery and change

export const getPasswordRecoveryEmailAction = defineAction(
  EUserActionTypes.GET_PASSWORD_RECOVERY_EMAIL,
  (data: { email: string; captcha?: string; captcha_type?: string }) => ({ ...data }),
);

export const setPasswordRecoveryRequestStatusAction = defineAction(
  EUserActionTypes.SET_PASSWORD_RECOVERY_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const setPasswordRecoverySendDelay = defineAction(
  EUserActionTypes.SET_PASSWORD_RECOVERY_SEND_DELAY,
  (delay?: number) => ({ delay }),
);

export const setPasswordRecoveryRequestErrorsAction = defineAction(
  EUserActionTypes.SET_PASSWORD_RECOVERY_REQUEST_ERRORS,
  (errors: FieldError[]) => ({ errors }),
);

/** @public Checks the code from the recovery message. */
export const checkPasswordTokenAction = defineAction(
  EUserActionTypes.CHECK_PASSWORD_TOKEN,
  ({ token, phone }: { token: string; phone?: string }) => ({ token, phone }),
);

export const setCheckPasswordTokenRequestStatusAction = defineAction(
  EUserActionTypes.SET_CHECK_PASSWORD_TOKEN_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** @public Not used yet. */
export const setNewUserPasswordAction = defineAction(
  EUserActionTypes.CHANGE_USER_PASSWORD,
  ({ token, password, phone }: { token: string; password: string; phone?: string }) => ({ password, token, phone }),
);

export const setNewUserPasswordRequestStatusAction = defineAction(
  EUserActionTypes.SET_CHANGE_USER_PASSWORD_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const setNewUserPasswordErrorAction = defineAction(
  EUserActionTypes.SET_CHANGE_USER_PASSWORD_ERROR,
  (errors: FieldError[]) => ({ errors }),
);

// Currencies

export const setUserCurrenciesRequestStatus = defineAction(
  EUserActionTypes.SET_USER_CURRENCIES_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const setUserCurrenciesAction = defineAction(EUserActionTypes.SET_USER_CURRENCIES, (currencies: string[]) => ({
  currencies,
}));

export const setUserActiveCurrencyRequestStatusAction = defineAction(
  EUserActionTypes.SET_USER_ACTIVE_CURRENCY_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const setUserActiveCurrencyAction = defineAction(
  EUserActionTypes.SET_USER_ACTIVE_CURRENCY,
  (currency: string) => ({ currency }),
);

/** `changeStatus`: whether screens show this change as pending. */
export const setUserGameCurrencyAction = defineAction(
  EUserActionTypes.SET_USER_GAME_CURRENCY,
  (currency: string, changeStatus = true) => ({ currency, changeStatus }),
);

// The brand's colours

/** @public Sends colours that a visitor proposes. */
export const sendCustomizerData = defineAction(
  EUserActionTypes.SEND_OLINE_CUSTOMIZER,
  (data: CustomColors & { callback?: (isSent: boolean) => void }) => ({ data }),
);

// Changed terms

export const getTermsData = defineAction(EUserActionTypes.GET_TERMS_DATA);

export const setTermsData = defineAction(EUserActionTypes.SET_TERMS_DATA, (data: TermsData) => ({ data }));

export const setTermsStatus = defineAction(EUserActionTypes.SET_TERMS_STATUS, (status: ERequestStatus) => ({ status }));

export const clearTermsData = defineAction(EUserActionTypes.CLEAR_TERMS_DATA);

export const acceptTerms = defineAction(
  EUserActionTypes.ACCEPT_TERMS_DATA,
  (body: { privacypolicy_accepted: true } | { terms_accepted: true; data_protection_policy_accepted: true }) => ({
    body,
  }),
);

// The player's notifications

export const getNotificationsList = defineAction(EUserActionTypes.GET_NOTIFICATIONS_LIST);

export const setNotificationsList = defineAction(
  EUserActionTypes.SET_NOTIFICATIONS_LIST,
  (notifications: UserNotification[]) => ({ notifications }),
);

export const putNotificationItem = defineAction(
  EUserActionTypes.PUT_NOTIFICATION_ITEM,
  (notification: UserNotification) => ({ notification }),
  { reapplyAfterOlderResponses: true },
);

export const removeNotificationItem = defineAction(
  EUserActionTypes.REMOVE_NOTIFICATION_ITEM,
  (notificationName: string) => ({ notificationName }),
  { reapplyAfterOlderResponses: true },
);

export const setNotificationsViewed = defineAction(
  EUserActionTypes.SET_NOTIFICATIONS_VIEWED,
  (ids: Id[]) => ({ ids }),
  { reapplyAfterOlderResponses: true },
);

export const setNotificationsRequestStatus = defineAction(
  EUserActionTypes.SET_NOTIFICATIONS_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const wsNotificationAdd = defineAction(EUserActionTypes.WS_NOTIFICATION_ADD, (data: UserNotification) => ({
  data,
}));

export const wsNotificationDelete = defineAction(
  EUserActionTypes.WS_NOTIFICATION_DELETE,
  (data: Pick<UserNotification, 'name'>) => ({ data }),
);

// Server events

export const wsUpdateUserStatusAction = defineAction(
  EUserActionTypes.WS_UPDATE_USER_STATUSES,
  (userCurrentStatus: CurrentUserStatus) => ({ userCurrentStatus }),
);

export const wsUserFrozen = defineAction(EUserActionTypes.WS_USER_FROZEN);

export const wsUserUnfrozen = defineAction(EUserActionTypes.WS_USER_UNFROZEN);

export const wsUserBlocked = defineAction(EUserActionTypes.WS_USER_BLOCKED);

export const wsUserLastGamesTriggerAction = defineAction(EUserActionTypes.WS_USER_LAST_GAMES_TRIGGER);

export const wsUserChangeCpLevelAction = defineAction(EUserActionTypes.WS_USER_CHANGE_CP_LEVEL);

export const wsUserLogOutAction = defineAction(EUserActionTypes.WS_USER_LOGOUT);

export const wsUserGameStopLogOutAction = defineAction(EUserActionTypes.WS_USER_GAMSTOP_LOGOUT);

/** The player has passed a check, and may deposit and play. */
export const wsUserAmlAvSuccessAction = defineAction(EUserActionTypes.WS_USER_AML_AV_SUCCESS);

export const wsUserLogOutFromSessionsAction = defineAction(
  EUserActionTypes.WS_USER_LOGOUT_FROM_SESSIONS,
  (data?: { sid?: string }) => ({ sid: data?.sid }),
);

/** The account was frozen because its details match another account. */
export const wsUserFrozenMultiCheckAction = defineAction(EUserActionTypes.WS_USER_FROZEN_MULTI_CHECK);

export const wsUserTermsHasBeenChangedAction = defineAction(EUserActionTypes.WS_USER_TERMS_HAS_BEEN_CHANGED);

export const wsUserPayoutStatusUpdateAction = defineAction(
  EUserActionTypes.WS_USER_PAYOUT_STATUS_UPDATE,
  (limits: unknown) => ({ limits }),
);

export const wsUserGoToVerificationAction = defineAction(EUserActionTypes.WS_USER_GO_TO_VERIFICATION);

export const wsUserDocumentsRequiredAction = defineAction(EUserActionTypes.WS_USER_DOCUMENTS_REQUIRED);

export const wsUserCustomModalAction = defineAction(EUserActionTypes.WS_USER_CUSTOM_MODAL, (data: PopupRecord) => ({
  data,
}));
