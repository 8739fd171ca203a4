import { serverGift } from '@/_services/gifts/records';
import type { Gift } from '@/_services/gifts/types';

/** Fields of a gift as the server sends them, except for `games`, which are already parsed. */
export type GiftParts = Partial<Record<keyof Gift, unknown>> & Partial<Pick<Gift, 'games'>>;

export const makeGift = (parts: GiftParts = {}): Gift => ({
  ...serverGift({ id: 'gift', type: 'cash_bonus', ...parts }),
  games: parts.games ?? [],
});
