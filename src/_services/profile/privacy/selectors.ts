import type { RootState } from '@/app/reducers';

export const getPrivacySettingsSelector = (state: RootState) => state.profilePrivacy;
