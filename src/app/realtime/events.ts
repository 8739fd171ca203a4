/*
 * Connects the names of realtime events with the creators of the actions that they trigger. Where
 * the app uses an event's data, `event` passes it through a reader before the creator gets it; the
 * other entries name their creator directly. The two maps split the events by audience: the first
 * also applies while nobody is signed in, the second only to a signed-in player. Each name of the
 * enum is a key in exactly one of them, so a new one needs an entry, and the choice of the map
 * decides whether guests are affected.
 */
import { wsCompleteRegistrationByTrustlyAction } from '@/_services/auth/registration/actions';
import { wsLiveDealersUpdate } from '@/_services/games/actions';
import { wsJackpotChanges } from '@/_services/jackpots/actions';
import {
  setUserUpdateData,
  wsNotificationAdd,
  wsNotificationDelete,
  wsUpdateUserStatusAction,
  wsUserAmlAvSuccessAction,
  wsUserBalance,
  wsUserBlocked,
  wsUserChangeCpLevelAction,
  wsUserCustomModalAction,
  wsUserDocumentsRequiredAction,
  wsUserFrozen,
  wsUserFrozenMultiCheckAction,
  wsUserGameStopLogOutAction,
  wsUserGoToVerificationAction,
  wsUserLastGamesTriggerAction,
  wsUserLogOutAction,
  wsUserLogOutFromSessionsAction,
  wsUserPayoutStatusUpdateAction,
  wsUserTermsHasBeenChangedAction,
  wsUserUnfrozen,
} from '@/_services/user/actions';
import { parseUserFields } from '@/_services/user/parsers';
import { currentUserStatus, userBalance, userChange, userNotification, userPopup } from '@/_services/user/records';
import { wsUpdateExchangeRatesAction } from '@/core/exchange-rates/actions';
import { exchangeRates } from '@/core/exchange-rates/records';
import { optional, record, text, unchecked } from '@/core/http/readers';
import { type EventActionMap, event } from '@/core/realtime/types';

/** Names of realtime events, except those that features declare themselves. */
export enum WebsocketEvent {
  /**
   * The values are the names that arrive over the socket. The members can be renamed freely, but
   * an event whose value differs from the server's name finds no creator.
   */
  GAME_RESULTS_HAS_BEEN_CHANGED = 'game_results_has_been_changed',
  JACKPOTS_CHANGED = 'rt_jackpots_changed',
  USER_BALANCE = 'balance',
  USER_FROZEN_MULTI_CHECK = 'user_frozen_multi_check',
  USER_FROZEN = 'user_frozen',
  USER_UNFROZEN = 'user_unfrozen',
  USER_BLOCKED = 'user_blocked',
  USER_LAST_GAMES_TRIGGER = 'user_last_games_trigger',
  USER_CHANGE_CP_LEVEL = 'change_cp_level',
  /**
   * Belongs to the map for everyone, so it gives an action even if no player is signed in.
   */
  USER_LOGOUT = 'user_logout',
  USER_TERMS_HAS_BEEN_CHANGED = 'terms_has_been_changed',
  /**
   * Its data is passed on `unchecked`, so code that reads it can't rely on any field or type.
   */
  USER_PAYOUT_STATUS_UPDATE = 'user_payout_status_update',
  /**
   * `sid` is optional in the reader, so the action may arrive without one.
   */
  USER_LOGOUT_FROM_SESSIONS = 'logout_from_sessions',
  /**
   * Has no action of its own. The data is read as a change of the user, goes through
   * `parseUserFields` and is dispatched as `setUserUpdateData`, like other updates of the player's
   * record.
   */
  USER_VIP_LEVEL = 'vip_level',
  /**
   * Found in `signedInOnlyEventMap`, because it asks the player to act. In the other map it would
   * also reach guests.
   */
  USER_GO_TO_VERIFICATION = 'go_to_verification',
  USER_AML_AV_SUCCESS = 'aml_av_success',
  USER_GAMSTOP_LOGOUT = 'gamstop_logout',
  /**
   * The second event for signed-in players only. Without a player it gives no action.
   */
  USER_DOCUMENTS_REQUIRED = 'users_documents_required',
  USER_VIP_PROGRAM_STATUS_PROGRESS = 'vip_program_status_progress',
  /**
   * Its reader tolerates loose types: an `image_id` of 7 becomes "7", and "false" as text becomes
   * the boolean.
   */
  USER_CUSTOM_MODAL = 'show_user_popup',
  CUSTOM_NOTIFICATION = 'custom_notification',
  CUSTOM_NOTIFICATION_DELETE = 'custom_notification_delete',
  /**
   * The name sounds like any sign-in, but its creator comes from the registration and completes
   * one.
   */
  REGISTRATION_TRUSTLY_SUCCESS = 'user_logged_in',
  /**
   * The rates are optional in the reader, so the creator also has to cope with an event that
   * brings none.
   */
  EXCHANGE_RATES_UPDATED = 'exchange_rates_updated',
}

/** The action creator for each event. `event` adds a reader for its data, `unchecked` if the app only stores it. */
export const applicationEventActionMap: EventActionMap = {
  [WebsocketEvent.GAME_RESULTS_HAS_BEEN_CHANGED]: wsLiveDealersUpdate,
  [WebsocketEvent.JACKPOTS_CHANGED]: wsJackpotChanges,
  [WebsocketEvent.USER_BALANCE]: event(userBalance, wsUserBalance),
  [WebsocketEvent.USER_FROZEN_MULTI_CHECK]: wsUserFrozenMultiCheckAction,
  [WebsocketEvent.USER_FROZEN]: wsUserFrozen,
  [WebsocketEvent.USER_UNFROZEN]: wsUserUnfrozen,
  [WebsocketEvent.USER_BLOCKED]: wsUserBlocked,
  [WebsocketEvent.USER_LAST_GAMES_TRIGGER]: wsUserLastGamesTriggerAction,
  [WebsocketEvent.USER_CHANGE_CP_LEVEL]: wsUserChangeCpLevelAction,
  [WebsocketEvent.USER_LOGOUT]: wsUserLogOutAction,
  [WebsocketEvent.USER_TERMS_HAS_BEEN_CHANGED]: wsUserTermsHasBeenChangedAction,
  [WebsocketEvent.USER_PAYOUT_STATUS_UPDATE]: event(unchecked(), wsUserPayoutStatusUpdateAction),
  [WebsocketEvent.USER_LOGOUT_FROM_SESSIONS]: event(record({ sid: optional(text()) }), wsUserLogOutFromSessionsAction),
  [WebsocketEvent.USER_VIP_LEVEL]: event(userChange, (change) => setUserUpdateData(parseUserFields(change))),
  [WebsocketEvent.USER_AML_AV_SUCCESS]: wsUserAmlAvSuccessAction,
  [WebsocketEvent.USER_GAMSTOP_LOGOUT]: wsUserGameStopLogOutAction,
  [WebsocketEvent.USER_VIP_PROGRAM_STATUS_PROGRESS]: event(currentUserStatus, wsUpdateUserStatusAction),
  [WebsocketEvent.USER_CUSTOM_MODAL]: event(userPopup, wsUserCustomModalAction),
  [WebsocketEvent.CUSTOM_NOTIFICATION]: event(userNotification, wsNotificationAdd),
  [WebsocketEvent.CUSTOM_NOTIFICATION_DELETE]: event(record({ name: text('') }), wsNotificationDelete),
  [WebsocketEvent.REGISTRATION_TRUSTLY_SUCCESS]: wsCompleteRegistrationByTrustlyAction,
  [WebsocketEvent.EXCHANGE_RATES_UPDATED]: event(
    record({ exchange_rates: optional(exchangeRates) }),
    wsUpdateExchangeRatesAction,
  ),
};

/** Events that ask the player to do something. They are ignored while nobody is signed in. */
export const signedInOnlyEventMap: EventActionMap = {
  [WebsocketEvent.USER_GO_TO_VERIFICATION]: wsUserGoToVerificationAction,
  [WebsocketEvent.USER_DOCUMENTS_REQUIRED]: wsUserDocumentsRequiredAction,
};
