import { createReducer } from '@reduxjs/toolkit';
import { profilePrivacyState } from './types';

export const profilePrivacy = createReducer(profilePrivacyState, () => {});
