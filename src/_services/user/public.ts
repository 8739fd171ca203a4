import { createSelector } from 'reselect';
import type { RootState } from '@/app/state';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { fieldOrFalse, getUserAllowPresentsSelector } from './selectors';

// What the platform names and no screen uses yet. The first page loads the other selectors, so these stand apart.

export const getUserNickSelector = fieldOrFalse('t_nick');
/** The way by which the player has registered: some have other fields to fill. */
export const getUserRegistrationState = createSelector(fieldOrFalse('registration_form'), (form) => ({ form }));
export const getUserIsShopAvailable = (state: RootState) =>
  Boolean(getUserAllowPresentsSelector(state) && getIsServiceEnabledSelector(EInitDataServices.SHOP)(state));

// Requests
export const getCheckUserPasswordRequestStatus = (state: RootState) => state.user.checkPasswordRequestStatus;
export const getCheckPasswordTokenStatus = (state: RootState) => state.user.checkPasswordTokenStatus;
/** Seconds until the player may ask for another e-mail. */
export const getPasswordRecoverySendDelaySelector = (state: RootState) => state.user.passwordRecoverySendDelay;
export const getSetNewUserPasswordRequestStatus = (state: RootState) => state.user.setNewPasswordRequestStatus;
export const getNewUserPasswordErrorSelector = (state: RootState) => state.user.newPasswordError;
export const getNewUserPasswordState = createSelector(
  getSetNewUserPasswordRequestStatus,
  getNewUserPasswordErrorSelector,
  (requestStatus, errors) => ({ requestStatus, errors }),
);
