import type { UserRecord } from '@/_services/user/records';
import { defineAction } from '@/core/redux/defineAction';

/** Who plays concerns everybody, so these stand beneath the features. */
export enum ESessionActionTypes {
  AUTH_LOGIN_SUCCESS = '@authentication/AUTH_LOGIN_SUCCESS',
  POST_LOGOUT = '@authentication/POST_LOGOUT',
  SET_USER_LOGOUT = '@user/SET_USER_LOGOUT',
  PLAYER_OF_OTHER_TAB = '@user/PLAYER_OF_OTHER_TAB',
  CURRENCY_CHANGED = '@user/CURRENCY_CHANGED',
}

export interface LogoutOptions {
  callback?: () => void;
  disableNavigate?: boolean;
  goToUrl?: string;
}

export const userLoginSuccess = defineAction(
  ESessionActionTypes.AUTH_LOGIN_SUCCESS,
  (user: UserRecord, nextPathName?: string) => ({ user, nextPathName }),
);

/** Asks for a sign-out; `setUserLogout` tells that the player is gone. */
export const userAuthLogout = defineAction(
  ESessionActionTypes.POST_LOGOUT,
  ({ callback, disableNavigate, goToUrl }: LogoutOptions = {}) => ({
    callback,
    disableNavigate: disableNavigate || false,
    goToUrl: goToUrl || '/',
  }),
);

export const setUserLogout = defineAction(ESessionActionTypes.SET_USER_LOGOUT);

/** Somebody has signed in or out, or chosen other currencies, in another tab of the browser. */
export const playerOfOtherTab = defineAction(ESessionActionTypes.PLAYER_OF_OTHER_TAB, (player: string) => ({ player }));

/** Follows whatever has changed the player's currencies: amounts that came before are no longer theirs. */
export const currencyChanged = defineAction(ESessionActionTypes.CURRENCY_CHANGED);
