import { useContext } from 'react';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { EPromoModalNames as names, usePromoModal } from '../modals';
import { needsDeposit } from '../slots';
import type { Gift } from '../types';
import { GiftSettingsContext } from './GiftSettingsContext';
import { useGiftRequests } from './useGiftRequests';

/** What the activate button of a gift's tile does. */
export function useOnClickActivate(gift: Gift | undefined) {
  const { isChildWindow, additionalAction } = useContext(GiftSettingsContext);
  const showDetails = usePromoModal(names.giftDetails);
  const showTournaments = usePromoModal(names.giftDialogSelectTournament);
  const showCollect = usePromoModal(names.giftExtraCashBackCollect);
  const showAttention = usePromoModal(names.giftAttention);
  const showActivated = usePromoModal(names.giftExtraCashBackActivated);
  const { accept } = useGiftRequests();
  if (!gift) return undefined;

  const named = { giftId: gift.id };
  return () => {
    switch (gift.type) {
      case 'cash_bonus':
      case 'raw_cashbonus':
        additionalAction?.();
        return showDetails(named);
      case 'tournament_booster':
        additionalAction?.();
        return showTournaments({ ...named, showActivate: true }, isChildWindow);
      case 'extra_cashback':
        additionalAction?.();
        if (gift.cashback_available) return showCollect(named, isChildWindow);
        return accept(gift, (outcome) => {
          if (outcome === ERequestStatus.FULFILLED) showActivated(undefined, isChildWindow);
        });
      default:
        return needsDeposit(gift) ? showAttention(named, isChildWindow) : accept(gift);
    }
  };
}
