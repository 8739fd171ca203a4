import type { RootState } from '@/app/state';

export const getFriendBonusLinkSelector = (state: RootState) => state.friendBonus.link;
export const getFriendBonusIsActiveSelector = (state: RootState) => state.friendBonus.active;
export const getFriendBonusRefereesSelector = (state: RootState) => state.friendBonus.referees;
export const getFriendBonusRequestSelector = (state: RootState) => state.friendBonus.requestStatus;
export const getFriendBonusBannerSelector = (state: RootState) => state.friendBonus.banner;
