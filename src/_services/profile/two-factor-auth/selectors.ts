import type { RootState } from '@/app/reducers';

export const getUserTwoFactorAuthQrCode = (state: RootState) => state.twoFactorAuth.qrCode;
export const getAuthCodeState = (state: RootState) => state.twoFactorAuth.authCode;
