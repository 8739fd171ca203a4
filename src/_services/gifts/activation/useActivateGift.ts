import { EPromoModalNames, usePromoModalClose } from '../modals';
import { needsDeposit } from '../slots';
import type { Gift } from '../types';
import { useGiftRequests } from './useGiftRequests';
import { useReturnToCashier } from './useGoToCashier';

/** Activates a cash bonus from its details modal. The modal closes before a gift without a deposit is accepted. */
export function useActivateGift(gift: Gift | undefined, stayOnPage = false, customActivate?: () => void) {
  const closeModal = usePromoModalClose(EPromoModalNames.giftDetails);
  const goToCashier = useReturnToCashier(closeModal, stayOnPage);
  const { accept, addToCart } = useGiftRequests();

  const onActivate = () => {
    if (customActivate) {
      customActivate();
      closeModal();
      return;
    }
    if (!gift) return;
    if (needsDeposit(gift)) return addToCart(gift, goToCashier);
    accept(gift);
    closeModal();
  };
  return { closeModal, onActivate };
}
