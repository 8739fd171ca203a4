import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setUserLogged, setUserLogout, setUserUpdateData, wsUserBalance } from './actions';
import { parseUser, parseUserBalance } from './parsers';
import type { UserState } from './types';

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

export const userReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setUserLogged, (state, { user }) => {
      state.user = parseUser(user);
    })
    .addCase(setUserUpdateData, (state, { fields }) => {
      if (state.user) Object.assign(state.user, fields);
    })
    .addCase(wsUserBalance, (state, { data }) => {
      if (state.user) Object.assign(state.user, parseUserBalance(data, state.user));
    })
    .addCase(setUserLogout, () => initialState),
);
