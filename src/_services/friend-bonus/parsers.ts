/*
 * Prepares the bonus data for the store: the banner becomes an image, or null if empty.
 */
import { parseImage } from '@/core/media/mediaParseHelpers';
import type { ServerFriendBonus } from './records';
import type { FriendBonusInfo } from './types';

export const parseRefer = (data: ServerFriendBonus, mediaUrl: string): FriendBonusInfo => ({
  ...data,
  banner: data.banner ? parseImage(data.banner, '1200x400', mediaUrl) : null,
});
