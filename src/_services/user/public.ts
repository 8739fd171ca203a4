import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { fieldOrFalse, getUserAllowPresentsSelector } from './selectors';

// Selectors that the platform specifies and no screen uses yet. They are in a separate file to keep them out of the
// first bundle.

export const getUserNickSelector = fieldOrFalse('t_nick');
/** How the player registered, for example "trustly": through their bank. */
export const getUserRegistrationState = createSelector(fieldOrFalse('registration_form'), (form) => ({ form }));
export const getUserIsShopAvailable = (state: RootState) =>
  Boolean(getUserAllowPresentsSelector(state) && getIsServiceEnabledSelector(EInitDataServices.SHOP)(state));

// Requests
export const getCheckUserPasswordRequestStatus = (state: RootState) => state.user.checkPasswordRequestStatus;
export const getCheckPasswordTokenStatus = (state: RootState) => state.user.checkPasswordTokenStatus;
/** Seconds until another e-mail can be requested. */
export const getPasswordRecoverySendDelaySelector = (state: RootState) => state.user.passwordRecoverySendDelay;
export const getSetNewUserPasswordRequestStatus = (state: RootState) => state.user.setNewPasswordRequestStatus;
export const getNewUserPasswordErrorSelector = (state: RootState) => state.user.newPasswordError;
export const getNewUserPasswordState = createSelector(
  getSetNewUserPasswordRequestStatus,
  getNewUserPasswordErrorSelector,
  (requestStatus, errors) => ({ requestStatus, errors }),
);
