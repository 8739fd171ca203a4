/*
 * Connects the names of the gift and bonus modals to the components that draw them. It exports
 * nothing: the registration happens when the module is imported, so that import has to run before
 * one of these modals can be drawn. The names live in a module that imports no screens, which lets
 * the screens themselves open modals without an import cycle.
 */
import { RegisterModal } from '@/system/modals/registry';
import { Remove } from './active-bonuses/screens/Remove';
import { SportWagering } from './active-bonuses/screens/SportWagering';
import { HistoryDetails } from './bonus-history/screens/HistoryDetails';
import { EPromoModalNames } from './modals';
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

// The keys are those of `EPromoModalNames`, not the component names, so a modal added there needs
// an entry here.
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
  activeBonusRemove: Remove,
  activeBonusSportWagering: SportWagering,
  activeBonusHistoryDetails: HistoryDetails,
});
