/*
 * Both selectors return stored objects, so unrelated updates cause no rerender.
 */
import type { RootState } from '@/app/state';

export const getUserTwoFactorAuthQrCode = (state: RootState) => state.twoFactorAuth.qrCode;
export const getAuthCodeState = (state: RootState) => state.twoFactorAuth.authCode;
