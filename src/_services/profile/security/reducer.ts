import { createReducer } from '@reduxjs/toolkit';
import { profileSecurityState } from './types';

export const profileSecurity = createReducer(profileSecurityState, () => {});
