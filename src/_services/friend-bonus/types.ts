import type { ThumbImage } from '@/core/media/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ServerFriendBonus } from './records';

export interface FriendBonusInfo extends Omit<ServerFriendBonus, 'banner'> {
  banner: ThumbImage | null;
}

export interface FriendBonusState extends FriendBonusInfo {
  requestStatus: ERequestStatus;
}

export const friendBonusState: FriendBonusState = {
  requestStatus: ERequestStatus.INIT,
  active: false,
  link: '',
  total: 0,
  banner: null,
  referees: [],
};
