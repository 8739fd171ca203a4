import type { RootState } from '@/app/state';
import {
  confirmGiftCartBonusAction,
  removeGiftAction,
  setGiftCartBonusAction,
  undoGiftCartBonusAction,
  wsActiveBonusWagerPercent,
  wsGiftExtraCashbackPresentAction,
} from './actions';
import type { ActiveBonus } from './active-bonuses/records';
import { getCartSlot } from './slots';
import type { Gift } from './types';

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ promoGifts, promoActiveBonuses }: RootState) => {
  const [gift, otherGift] = promoGifts.data as [Gift, Gift];
  const [bonus] = promoActiveBonuses.data as [ActiveBonus];
  return [
    setGiftCartBonusAction(gift.id, getCartSlot(gift)),
    undoGiftCartBonusAction(getCartSlot(gift)),
    confirmGiftCartBonusAction(gift.id, getCartSlot(gift)),
    removeGiftAction(otherGift.id),
    wsGiftExtraCashbackPresentAction({
      _id: gift.id,
      cashback_amount: 7,
      cashback_available: true,
      image_description: {},
    }),
    wsActiveBonusWagerPercent({ btr: bonus.bonustransaction, cb: 100, wb: 7, wt: 100 }),
  ];
};
