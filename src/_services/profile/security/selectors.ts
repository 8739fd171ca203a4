import type { RootState } from '@/app/state';

export const getUserPasswordErrors = (state: RootState) => state.profileSecurity.password.errors;
export const getUserPasswordRequestStatus = (state: RootState) => state.profileSecurity.password.requestStatus;
export const getAuthHistorySelector = (state: RootState) => state.profileSecurity.authHistory;
export const getPaymentConfirmRequestSelector = (state: RootState) =>
  state.profileSecurity.paymentConfirm.requestStatus;
