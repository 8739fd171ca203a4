/*
 * Decides what the main button of a gift's details does: run the caller's own action, put the gift
 * in the deposit cart or accept it.
 */
import { EPromoModalNames, usePromoModalClose } from '../modals';
import { needsDeposit } from '../slots';
import type { Gift } from '../types';
import { useGiftRequests } from './useGiftRequests';
import { useLeaveGiftDetails } from './useGoToCashier';

/** Handlers for a cash bonus. `customActivate` is called instead of activating the bonus. */
export function useActivateGift(gift: Gift | undefined, stayOnPage = false, customActivate?: () => void) {
  const closeModal = usePromoModalClose(EPromoModalNames.giftDetails);
  const leaveDetails = useLeaveGiftDetails(closeModal, stayOnPage);
  const { accept, addToDepositCart } = useGiftRequests();

  const onActivate = () => {
    if (customActivate) {
      customActivate();
      closeModal();
      return;
    }
    if (!gift) return;
    // The modal isn't closed here, since `leaveDetails` does that: at once for a chosen gift,
    // otherwise through the callback passed with the request.
    if (needsDeposit(gift)) return addToDepositCart(gift, leaveDetails);
    // The modal closes without waiting for the response. The promise is still returned, so that
    // the button can stay busy.
    const isAccepted = accept(gift);
    closeModal();
    return isAccepted;
  };
  return { closeModal, onActivate };
}
