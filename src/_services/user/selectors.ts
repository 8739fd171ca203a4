import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { EFeatureFlags, EInitDataServices } from '@/core/init-data/enums';
import {
  getInitDataCurrencySelector,
  getInitDataDefaultLangSelector,
  getIsFeatureFlagEnableSelector,
  getIsServiceEnabledSelector,
} from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { LoggedUser } from './types';

/** The player's record, or false for visitors. */
export const getLoggedUser = (state: RootState) => state.user.user;
export const getUserIsLogged = (state: RootState) => Boolean(state.user.user);

/** For callers that expect false for visitors. New selectors use `getUserField`. */
export const fieldOrFalse =
  <Name extends keyof LoggedUser>(name: Name) =>
  ({ user: { user } }: RootState) =>
    user ? user[name] : false;

export const getUserField =
  <Name extends keyof LoggedUser>(name: Name) =>
  ({ user: { user } }: RootState) =>
    user ? user[name] : undefined;

/** Create the selector only once, because it caches its own result. */
export const getUserFields = <Name extends keyof LoggedUser>(names: readonly Name[]) =>
  createSelector(getLoggedUser, (user) =>
    user ? (Object.fromEntries(names.map((name) => [name, user[name]])) as Pick<LoggedUser, Name>) : undefined,
  );

// Identity and settings
export const getUserId = fieldOrFalse('_id');
export const getUserEmail = (state: RootState) => getUserField('email')(state) || '';
export const getLoggedLang = (state: RootState) => getUserField('lang')(state) || getInitDataDefaultLangSelector(state);
/** Offset from UTC. From -16 to 16 it is in hours, else in minutes. */
export const getLoggedUserTimezone = (state: RootState) =>
  Number(getUserField('tz')(state)) ||
  getUserField('last_geo_ip')(state)?.tz_offset ||
  // Subtracts, because a minus sign would turn 0 into -0.
  0 - new Date().getTimezoneOffset();
/** Undefined if all countries are allowed. */
export const getOnlyProfileCountryPhones = createSelector(
  getUserField('phone_country_only'),
  getIsFeatureFlagEnableSelector(EFeatureFlags.T9121_ONLY_PROFILE_COUNTRY_PHONE),
  (country, isLimited) => (isLimited && country ? [country] : undefined),
);

// Currencies and money
export const getLoggedUserCurrency = (state: RootState) =>
  getUserField('currency')(state) || getInitDataCurrencySelector(state);
export const getUserGameCurrencySelector = (state: RootState) =>
  getUserField('game_currency')(state) || getInitDataCurrencySelector(state);
export const getUserGameCurrencyChosenSelector = getUserField('game_currency_chosen');
export const getUserVisibleCurrenciesSelector = fieldOrFalse('visible_currencies');
export const getUserCurrencyState = createSelector(
  fieldOrFalse('currencies'),
  getLoggedUserCurrency,
  (currencies, currency) => ({ currencies, currency }),
);
export const getUserActiveBalance = (state: RootState) => getUserField('balance')(state) || 0;
export const getUserBonusBalance = (state: RootState) => getUserField('bonusbalance')(state) || 0;
export const getUserBalanceState = createSelector(
  getUserField('holdbalance'),
  getUserBonusBalance,
  getUserActiveBalance,
  (holdBalance, bonusBalance, balance) => ({ holdBalance, bonusBalance, balance }),
);
export const getUserCashbackState = createSelector(
  getUserField('bet_cashback'),
  getUserField('cashback_amount'),
  (betCashback, cashbackAmount) => ({ betCashback: betCashback || 0, cashbackAmount: cashbackAmount || 0 }),
);
export const getUserActiveCurrentBonusAmount = fieldOrFalse('current_bonus_amount');
export const getCasinoLimits = fieldOrFalse('casino_limits');
export const getUserAllowPresentsSelector = fieldOrFalse('allow_presents');

// Required confirmations, and what the account allows
/** `showConfirmAlert`: whether the app reminds of an optional confirmation. */
export const getConfirmEmailState = createSelector(getLoggedUser, (user) => ({
  shouldConfirmEmail: user ? user.should_confirm_email : true,
  showConfirmAlert: user ? Boolean(user.confirm_alert) : undefined,
  email: user ? user.email : '',
}));
export const getUserTermsAcceptedSelector = getUserField('terms_accepted');
export const getUserPrivacyPolicyAcceptedSelector = getUserField('privacypolicy_accepted');
/** Whether the player has yet to accept changed terms or a changed privacy policy. */
export const isAcceptanceMissingSelector = (state: RootState) =>
  getUserTermsAcceptedSelector(state) === false || getUserPrivacyPolicyAcceptedSelector(state) === false;
export const getUserWealthDeclarationSelector = getUserField('wealth_declaration');
export const getUserReminderPopupSelector = getUserField('rg_reminder_popup');
export const getRequiredUserFields = createSelector(
  getUserField('required_fields'),
  getUserField('fill_required_fields'),
  (required, missing) => ({ requiredFields: required || [], fillRequiredFields: missing || [] }),
);
export const getFreezed = fieldOrFalse('freezed');
export const getUserDocumentsRequiredState = createSelector(
  fieldOrFalse('alert_documents_required'),
  fieldOrFalse('freezed_after'),
  (documentsRequired, freezed_after) => ({ documentsRequired, freezed_after }),
);

// VIP programme
export const getUserStatusSelector = (state: RootState) => state.user.userStatus.current;
export const getUserStatusesSelector = (state: RootState) => state.user.userStatus.statuses;
export const getUserStatusesStatusSelector = (state: RootState) => state.user.userStatus.status;
export const getUserInfoStatusState = createSelector(
  (state: RootState) => state.user.userInfoStatus,
  (state: RootState) => state.user.userInfoStatusRequestStatus,
  (status, requestStatus) => ({ status, requestStatus }),
);

// Requests
export const getPasswordRecoveryRequestStatusSelector = (state: RootState) => state.user.passwordRecoveryRequestStatus;
export const getPasswordRecoveryRequestErrorsSelector = ({ user: { passwordRecoveryRequestErrors } }: RootState) =>
  passwordRecoveryRequestErrors?.length ? passwordRecoveryRequestErrors : false;
/** True while a change of currency is pending: the server may already use the new currency. */
export const getIsWalletChanging = ({ user }: RootState) =>
  user.setUserActiveCurrencyRequestStatus === ERequestStatus.PENDING;
export const getSetUserCurrenciesRequestStatusSelector = (state: RootState) =>
  state.user.setUserCurrenciesRequestStatus;

// Terms and notifications
export const getUserTerms = (state: RootState) => state.user.terms;
export const getUserNotifications = (state: RootState) => state.user.notifications.notifications;
/** Notifications without a date come last: the text "now" is greater than any date. */
export const getNotificationsByTime = createSelector(getUserNotifications, (notifications) =>
  [...notifications].sort(({ created: one = 'now' }, { created: other = 'now' }) =>
    one < other ? -1 : Number(one > other),
  ),
);
export const getUserNotificationsRequestStatus = (state: RootState) => state.user.notifications.requestStatus;
export const getNotificationsState = createSelector(getUserNotifications, (notifications) => ({
  notifications,
  unseenNotifications: notifications.filter(({ viewed }) => !viewed),
}));

/** @public Not used yet. */
export const getUserNickSelector = fieldOrFalse('t_nick');
/** @public How the player registered, for example "trustly". */
export const getUserRegistrationState = createSelector(fieldOrFalse('registration_form'), (form) => ({ form }));
/** @public Not used yet. */
export const getUserIsShopAvailable = (state: RootState) =>
  Boolean(getUserAllowPresentsSelector(state) && getIsServiceEnabledSelector(EInitDataServices.SHOP)(state));
/** @public Not used yet. */
export const getCheckUserPasswordRequestStatus = (state: RootState) => state.user.checkPasswordRequestStatus;
/** @public Not used yet. */
export const getCheckPasswordTokenStatus = (state: RootState) => state.user.checkPasswordTokenStatus;
/** @public Seconds until another e-mail can be requested. */
export const getPasswordRecoverySendDelaySelector = (state: RootState) => state.user.passwordRecoverySendDelay;
/** @public Not used yet. */
export const getSetNewUserPasswordRequestStatus = (state: RootState) => state.user.setNewPasswordRequestStatus;
/** @public Not used yet. */
export const getNewUserPasswordErrorSelector = (state: RootState) => state.user.newPasswordError;
/** @public Not used yet. */
export const getNewUserPasswordState = createSelector(
  getSetNewUserPasswordRequestStatus,
  getNewUserPasswordErrorSelector,
  (requestStatus, errors) => ({ requestStatus, errors }),
);
