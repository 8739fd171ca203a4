import { useEffect } from 'react';
import { RegisterModal } from '@/system/modals/registry';
import { EPromoModalNames, usePromoModalClose } from './modals';

/** Stands for a window that is still being built. */
function ComingWindow({ id }: { id: string }) {
  const close = usePromoModalClose(id);
  useEffect(close, [close]);
  return null;
}

RegisterModal(EPromoModalNames, {
  giftsDepositFulfilled: ComingWindow,
  giftAttention: ComingWindow,
  giftInfo: ComingWindow,
  giftDetails: ComingWindow,
  giftSelectGame: ComingWindow,
  giftDialogSelectTournament: ComingWindow,
  giftFreebetConditions: ComingWindow,
  giftExtraCashBackCollect: ComingWindow,
  giftExtraCashBackActivated: ComingWindow,
  giftExtraCashBackDetails: ComingWindow,
  giftAntiLooserPresent: ComingWindow,
  activeBonusRemove: ComingWindow,
  activeBonusSportWagering: ComingWindow,
  activeBonusHistoryDetails: ComingWindow,
});
