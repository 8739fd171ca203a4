import { createReducer } from '@reduxjs/toolkit';
import { twoFactorAuthState } from './types';

export const twoFactorAuthReducer = createReducer(twoFactorAuthState, () => {});
