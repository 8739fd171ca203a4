import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ServerGift } from './records';

/** The deposit cart holds one gift of each. */
export type GiftCartSlot = 'cash_bonus' | 'additional_bonus';

export interface Gift extends Omit<ServerGift, 'games'> {
  /** Where the gift is played; on a booster an empty list means everywhere. */
  games: (CasinoGame | LiveDealersGame)[];
}

export interface PromoGiftsState {
  requestStatus: ERequestStatus;
  giftsCount: number;
  data: Gift[];
  cartDepositGiftStatus: ERequestStatus;
  /** What the server last said of the cart, while `is_choosen` shows the player's choice already. */
  cart: Partial<Record<GiftCartSlot, string>>;
  allowPresents: boolean;
}

export const promoGiftsState: PromoGiftsState = {
  requestStatus: ERequestStatus.INIT,
  giftsCount: 0,
  data: [],
  cartDepositGiftStatus: ERequestStatus.INIT,
  cart: {},
  allowPresents: true,
};
