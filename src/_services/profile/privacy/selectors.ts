/*
 * Gives sagas and screens the privacy part of the state.
 */
import type { RootState } from '@/app/state';

export const getPrivacySettingsSelector = (state: RootState) => state.profilePrivacy;
