import { EPromoModalNames, usePromoModalClose } from '../modals';
import { needsDeposit } from '../slots';
import type { Gift } from '../types';
import { useGiftRequests } from './useGiftRequests';
import { useGoOnToCashier } from './useGoToCashier';

/** The activation of a cash bonus. One without a deposit is accepted while its window already closes. */
export function useActivateGift(gift: Gift | undefined, stayOnPage = false, customActivate?: () => void) {
  const closeModal = usePromoModalClose(EPromoModalNames.giftDetails);
  const goToCashier = useGoOnToCashier(closeModal, stayOnPage);
  const { accept, putIntoCart } = useGiftRequests();

  const onActivate = () => {
    if (customActivate) customActivate();
    else if (!gift) return;
    else if (needsDeposit(gift)) return putIntoCart(gift, goToCashier);
    else accept(gift);
    closeModal();
  };
  return { closeModal, onActivate };
}
