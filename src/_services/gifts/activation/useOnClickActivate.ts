import { useContext } from 'react';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { EPromoModalNames as names, usePromoModal } from '../modals';
import { needsDeposit } from '../slots';
import type { Gift } from '../types';
import { GiftSettingsContext } from './GiftSettingsContext';
import { useGiftRequests } from './useGiftRequests';

/** Returns the handler of the button that activates a gift or collects its cashback. */
export function useOnClickActivate(gift: Gift | undefined) {
  const { isChildWindow, additionalAction } = useContext(GiftSettingsContext);
  const showDetails = usePromoModal(names.giftDetails);
  const showTournaments = usePromoModal(names.giftDialogSelectTournament);
  const showCollect = usePromoModal(names.giftExtraCashBackCollect);
  const showAttention = usePromoModal(names.giftAttention);
  const showActivated = usePromoModal(names.giftExtraCashBackActivated);
  const { accept } = useGiftRequests();
  if (!gift) return undefined;

  const settings = { giftId: gift.id };
  return () => {
    // `additionalAction` closes a surrounding modal, `isChildWindow` opens the next modal on top of it.
    // The type of gift decides which of them are used.
    switch (gift.type) {
      case 'cash_bonus':
      case 'raw_cashbonus':
        additionalAction?.();
        return showDetails(settings);
      case 'tournament_booster':
        additionalAction?.();
        return showTournaments({ ...settings, showActivate: true }, isChildWindow);
      case 'extra_cashback':
        additionalAction?.();
        if (gift.cashback_available) return showCollect(settings, isChildWindow);
        return accept(gift, (outcome) => {
          if (outcome === ERequestStatus.FULFILLED) showActivated(undefined, isChildWindow);
        });
      default:
        return needsDeposit(gift) ? showAttention(settings, isChildWindow) : accept(gift);
    }
  };
}
