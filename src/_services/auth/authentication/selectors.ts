import type { RootState } from '@/app/state';

export const getLoginError = (state: RootState) => state.userAuthentication.error;
export const getShouldConfirmEmail = (state: RootState) => state.userAuthentication.shouldConfirmEmail;
export const getShouldTwoFactorAuthorization = (state: RootState) => state.userAuthentication.twoFactorAuthorization;
export const getLoginRequestStatus = (state: RootState) => state.userAuthentication.request;
