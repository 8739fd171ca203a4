/*
 * Keeps the state of the player: the record, VIP status, terms, notifications and the progress of
 * account requests. A full record enters at sign-in, and later updates, balance events and limit
 * changes are merged into it. While nobody is signed in, `user` is false, and these later changes
 * must not create a player. Request statuses are stored in fields of their own, mostly apart from
 * the data that they belong to.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { isSameId } from '@/core/http/readers';
import { languageChanged } from '@/core/language/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { currencyChanged } from '@/core/session/actions';
import {
  clearTermsData,
  putNotificationItem,
  removeNotificationItem,
  setCheckPasswordTokenRequestStatusAction,
  setNewUserPasswordErrorAction,
  setNewUserPasswordRequestStatusAction,
  setNotificationsList,
  setNotificationsRequestStatus,
  setNotificationsViewed,
  setPasswordRecoveryRequestErrorsAction,
  setPasswordRecoveryRequestStatusAction,
  setPasswordRecoverySendDelay,
  setTermsData,
  setTermsStatus,
  setUserActiveCurrencyRequestStatusAction,
  setUserCurrenciesRequestStatus,
  setUserInfoStatusAction,
  setUserInfoStatusRequestStatusAction,
  setUserLogged,
  setUserPasswordRequestStatusAction,
  setUserStatusesAction,
  setUserStatusesStatusAction,
  setUserUpdateData,
  updateUserStatusAction,
  wsUserBalance,
} from './actions';
import { updateUserLimitsAction, updateUserLimitsFieldsAction } from './limits';
import { parseUser, parseUserBalance, partialUpdate } from './parsers';
import type { UserState } from './types';

// `userStatus` is listed for a change of currency or language because the matcher at the end of
// the reducer still reads its `current` value and clears the rest itself.
keepState('user', {
  // Saving required data counts as another sign-in. The old record stays until `setUserLogged` replaces it.
  onSignIn: ['user'],
  onCurrencyOrLanguageChange: [
    'checkPasswordRequestStatus',
    'notifications',
    'setUserActiveCurrencyRequestStatus',
    'setUserCurrenciesRequestStatus',
    'user',
    'userStatus',
  ],
});

/** In seconds. */
const RECOVERY_DELAY = 60;

/**
 * Also supplies the values to which the terms and the VIP status are set back below.
 */
const initialState: UserState = {
  user: false,
  userStatus: { status: ERequestStatus.INIT, statuses: undefined, current: undefined },
  terms: { message: '', showAgreeWithTerms: false, showDataPolicy: false, status: ERequestStatus.INIT },
  notifications: { notifications: [], requestStatus: ERequestStatus.INIT },
  checkPasswordRequestStatus: ERequestStatus.INIT,
  checkPasswordTokenStatus: ERequestStatus.INIT,
  passwordRecoverySendDelay: 0,
  passwordRecoveryRequestStatus: ERequestStatus.INIT,
  passwordRecoveryRequestErrors: undefined,
  setNewPasswordRequestStatus: ERequestStatus.INIT,
  newPasswordError: undefined,
  setUserCurrenciesRequestStatus: ERequestStatus.INIT,
  setUserActiveCurrencyRequestStatus: ERequestStatus.INIT,
  userInfoStatus: null,
  userInfoStatusRequestStatus: ERequestStatus.INIT,
};

/**
 * The handlers change Immer drafts. A nested object taken out of the state by destructuring is a
 * draft too, so setting its properties works, but replacing a whole part such as `user` must go
 * through `state`.
 */
export const userReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setUserLogged, (state, { user }) => {
      // Blocked players are never signed in.
      if (!user.blocked) state.user = parseUser(user);
    })
    .addCase(setUserUpdateData, ({ user }, { fields }) => {
      // `user` can be false here, when an update arrives after the sign-out. The state must then
      // stay as it is.
      partialUpdate(user, fields);
    })
    .addCase(wsUserBalance, ({ user }, { data }) => {
      // The parser needs the current player, because the main balance follows only events in the
      // player's own currency. For a EUR player, a USD event with 700 changes just
      // `currencies.USD`.
      if (user) partialUpdate(user, parseUserBalance(data, user));
    })
    .addCase(updateUserLimitsAction, ({ user }, { limits }) => {
      partialUpdate(user, { casino_limits: limits });
    })
    .addCase(updateUserLimitsFieldsAction, ({ user }, { fields }) => {
      // Keeps the limits that the action doesn't mention. Spreading undefined adds nothing, so
      // this also works if the player has no limits yet: a `reality_check_period` of 30 then
      // becomes the only entry.
      if (user) user.casino_limits = { ...user.casino_limits, ...fields };
    })

    .addCase(setUserStatusesStatusAction, ({ userStatus }, { status }) => {
      // Leaves the loaded levels in place, so they remain readable while a new request runs or
      // after it fails.
      userStatus.status = status;
    })
    .addCase(setUserStatusesAction, (state, { userStatuses: { statuses, current } }) => {
      // Sets data and status in one step, so the new levels never appear with an unfinished
      // status.
      state.userStatus = { status: ERequestStatus.FULFILLED, statuses, current };
    })
    .addCase(updateUserStatusAction, ({ userStatus }, { userCurrentStatus }) => {
      // Replaces the player's own level without touching the list of levels or the request status.
      userStatus.current = userCurrentStatus.current;
    })
    .addCase(setUserInfoStatusAction, (state, { userInfoStatus }) => {
      state.userInfoStatus = userInfoStatus;
    })
    .addCase(setUserInfoStatusRequestStatusAction, (state, { status }) => {
      state.userInfoStatusRequestStatus = status;
    })

    .addCase(setUserPasswordRequestStatusAction, (state, { status }) => {
      state.checkPasswordRequestStatus = status;
    })
    .addCase(setPasswordRecoverySendDelay, (state, { delay = RECOVERY_DELAY }) => {
      // The default applies only if `delay` is undefined. An explicit 0 is stored as 0 and doesn't
      // restart the 60 seconds.
      state.passwordRecoverySendDelay = delay;
    })
    .addCase(setPasswordRecoveryRequestStatusAction, (state, { status }) => {
      state.passwordRecoveryRequestStatus = status;
    })
    .addCase(setPasswordRecoveryRequestErrorsAction, (state, { errors }) => {
      state.passwordRecoveryRequestErrors = errors;
    })
    .addCase(setCheckPasswordTokenRequestStatusAction, (state, { status }) => {
      state.checkPasswordTokenStatus = status;
    })
    .addCase(setNewUserPasswordRequestStatusAction, (state, { status }) => {
      state.setNewPasswordRequestStatus = status;
    })
    .addCase(setNewUserPasswordErrorAction, (state, { errors }) => {
      state.newPasswordError = errors;
    })

    .addCase(setUserCurrenciesRequestStatus, (state, { status }) => {
      state.setUserCurrenciesRequestStatus = status;
    })
    .addCase(setUserActiveCurrencyRequestStatusAction, (state, { status }) => {
      state.setUserActiveCurrencyRequestStatus = status;
    })

    .addCase(setTermsData, (state, { data }) => {
      // Replaces the old terms as a whole and marks the request as fulfilled at the same time.
      state.terms = { ...data, status: ERequestStatus.FULFILLED };
    })
    .addCase(setTermsStatus, (state, { status }) => {
      state.terms.status = status;
    })
    .addCase(clearTermsData, (state) => {
      state.terms = initialState.terms;
    })

    .addCase(setNotificationsRequestStatus, (state, { status }) => {
      state.notifications.requestStatus = status;
    })
    .addCase(setNotificationsList, (state, { notifications }) => {
      // Replaces the list, including entries that events have added before. The order is kept as
      // sent, and sorting is left to the selector.
      state.notifications.notifications = notifications;
    })
    .addCase(putNotificationItem, ({ notifications: { notifications } }, { notification }) => {
      // Entries with an empty id can't be recognised as duplicates, so they are always added. For
      // a known id, the listed entry stays and the new one is dropped, even if its content
      // differs.
      const hasId = notification._id !== '';
      const isListed = hasId && notifications.some(({ _id }) => isSameId(_id, notification._id));
      if (!isListed) notifications.push(notification);
    })
    .addCase(removeNotificationItem, ({ notifications }, { notificationName }) => {
      // Removes every entry with this name, not just the first. `filter` returns a new array even
      // if nothing matches, hence the comparison of lengths.
      const others = notifications.notifications.filter(({ name }) => name !== notificationName);
      // Without a match the old array stays, so that nothing renders again.
      if (others.length < notifications.notifications.length) notifications.notifications = others;
    })
    .addCase(setNotificationsViewed, ({ notifications: { notifications } }, { ids }) => {
      for (const notification of notifications) {
        // Ids that aren't listed are ignored. Setting `viewed` to true again is no change for
        // Immer, so the state keeps its reference.
        if (ids.some((id) => isSameId(id, notification._id))) notification.viewed = true;
      }
    })

    // Keeps the player's VIP status, so that its next change is noticed.
    .addMatcher(isAnyOf(currencyChanged, languageChanged), (state) => {
      const { current } = state.userStatus;
      // Only `status` of the current level is carried over. The amounts and their currency are
      // dropped along with the list of levels, and the request status returns to INIT. Without a
      // current level, `current` stays undefined.
      state.userStatus = { ...initialState.userStatus, current: current && { status: current.status } };
    }),
);
