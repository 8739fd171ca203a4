import type { UserRecord } from '@/_services/user/records';
import type { Id } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';

/** Sign-in, sign-out and currency affect all features, so these actions are defined here. */
export enum ESessionActionTypes {
  AUTH_LOGIN_SUCCESS = '@authentication/AUTH_LOGIN_SUCCESS',
  POST_LOGOUT = '@authentication/POST_LOGOUT',
  SET_USER_LOGOUT = '@user/SET_USER_LOGOUT',
  PLAYER_CHANGED_ELSEWHERE = '@user/PLAYER_CHANGED_ELSEWHERE',
  CURRENCY_CHANGED = '@user/CURRENCY_CHANGED',
}

export interface LogoutOptions {
  callback?: () => void;
  disableNavigate?: boolean;
  goToUrl?: string;
}

/** `keepsSession` is true if a signed-in player has only confirmed the e-mail address. */
export const userLoginSuccess = defineAction(
  ESessionActionTypes.AUTH_LOGIN_SUCCESS,
  (user: UserRecord, nextPathName?: string, keepsSession = false) => ({ user, nextPathName, keepsSession }),
);

/** `setUserLogout` follows when the sign-out is done. */
export const userAuthLogout = defineAction(
  ESessionActionTypes.POST_LOGOUT,
  ({ callback, disableNavigate, goToUrl }: LogoutOptions = {}) => ({
    callback,
    disableNavigate: disableNavigate || false,
    goToUrl: goToUrl || '/',
  }),
);

export const setUserLogout = defineAction(ESessionActionTypes.SET_USER_LOGOUT);

/** Dispatched when the player or the currency was changed elsewhere, such as in another tab. `player` can be empty. */
export const playerChangedElsewhere = defineAction(ESessionActionTypes.PLAYER_CHANGED_ELSEWHERE, (player: Id) => ({
  player,
}));

/** Stored amounts are still in the old currency, so slices are reset and loads restart. */
export const currencyChanged = defineAction(ESessionActionTypes.CURRENCY_CHANGED);
