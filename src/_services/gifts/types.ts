import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import type { Id } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ServerGift } from './records';

/** Each slot of the deposit cart holds one gift. */
export type GiftCartSlot = 'cash_bonus' | 'additional_bonus';

export interface Gift extends Omit<ServerGift, 'games'> {
  /** Empty for a booster that applies to all games. */
  games: (CasinoGame | LiveDealersGame)[];
}

export interface PromoGiftsState {
  requestStatus: ERequestStatus;
  giftsCount: number;
  data: Gift[];
  cartDepositGiftStatus: ERequestStatus;
  /** Ids of the gifts in the cart, as confirmed by the server. `Gift.is_choosen` also marks unconfirmed selections. */
  cart: Partial<Record<GiftCartSlot, Id>>;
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
