import type { ThumbImage } from '@/core/media/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface Referee {
  nick: string;
  date?: string;
  /** The bonus for this friend, in hundredths. */
  total: number;
}

export interface FriendBonusInfo {
  /** The player may share the link. */
  active?: boolean;
  link?: string;
  total?: number;
  banner: ThumbImage | null;
  referees?: Referee[];
}

export type ServerFriendBonus = Omit<FriendBonusInfo, 'banner'> & { banner?: string };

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
