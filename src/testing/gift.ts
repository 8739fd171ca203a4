import { serverGift } from '@/_services/gifts/records';
import type { Gift } from '@/_services/gifts/types';

/** What a test names of a gift, as the server would send it; its games are parsed already. */
export type GiftParts = Partial<Record<keyof Gift, unknown>> & Partial<Pick<Gift, 'games'>>;

export const makeGift = (parts: GiftParts = {}): Gift => ({
  ...serverGift({ id: 'gift', type: 'cash_bonus', ...parts }),
  games: parts.games ?? [],
});
