import { useEffect } from 'react';
import { RegisterModal } from '@/system/modals/registry';
import { EPromoModalNames, usePromoModalClose } from './modals';
import { DepositFulfilled } from './screens/DepositFulfilled';
import { GiftDetails } from './screens/details/GiftDetails';
import {
  GiftExtraCashBackActivated,
  GiftExtraCashBackCollect,
  GiftExtraCashBackDetails,
} from './screens/ExtraCashback';
import { GiftAntiLooserPresent } from './screens/GiftAntiLooserPresent';
import { GiftAttention } from './screens/GiftAttention';
import { GiftFreebetConditions } from './screens/GiftFreebetConditions';
import { GiftInfo } from './screens/GiftInfo';
import { GiftSelectGame } from './screens/GiftSelectGame';
import { GiftSelectTournament } from './screens/GiftSelectTournament';

/** Stands for a window that is still being built. */
function ComingWindow({ id }: { id: string }) {
  const close = usePromoModalClose(id);
  useEffect(close, [close]);
  return null;
}

RegisterModal(EPromoModalNames, {
  giftsDepositFulfilled: DepositFulfilled,
  giftAttention: GiftAttention,
  giftInfo: GiftInfo,
  giftDetails: GiftDetails,
  giftSelectGame: GiftSelectGame,
  giftDialogSelectTournament: GiftSelectTournament,
  giftFreebetConditions: GiftFreebetConditions,
  giftExtraCashBackCollect: GiftExtraCashBackCollect,
  giftExtraCashBackActivated: GiftExtraCashBackActivated,
  giftExtraCashBackDetails: GiftExtraCashBackDetails,
  giftAntiLooserPresent: GiftAntiLooserPresent,
  activeBonusRemove: ComingWindow,
  activeBonusSportWagering: ComingWindow,
  activeBonusHistoryDetails: ComingWindow,
});
