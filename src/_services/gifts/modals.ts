import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';
import type { ActiveBonus } from './active-bonuses/records';
import type { BonusHistoryItem } from './bonus-history/records';
import type { Gift } from './types';

/** Windows about a gift name it, and show it as it is now (`windowAbout`). */
export interface GiftWindow {
  giftId: string;
}

/** Of a gift that is chosen for a deposit. */
export interface DepositGiftWindow extends GiftWindow {
  /** Takes the place of the activation. */
  customActivate?: () => void;
  /** The activation doesn't lead to the cashier. */
  stayOnPage?: boolean;
}

export interface GiftTournamentsWindow extends GiftWindow {
  /** Offers the activation as well, until the gift is activated. */
  showActivate: boolean;
}

export interface GiftDetailsWindow extends DepositGiftWindow {
  /** What the gift has become. It is no longer listed, so this stays as the server told it. */
  activated?: { gift: Gift; bonus?: ActiveBonus };
}

export interface BonusWindow {
  bonusId: string;
}

export const EPromoModalNames = {
  giftsDepositFulfilled: modalName('giftsDepositFulfilled'),
  giftAttention: modalName<GiftWindow>('giftAttention'),
  giftInfo: modalName<DepositGiftWindow>('giftInfo'),
  giftDetails: modalName<GiftDetailsWindow>('giftDetails'),
  giftSelectGame: modalName<GiftWindow>('giftSelectGame'),
  giftDialogSelectTournament: modalName<GiftTournamentsWindow>('giftDialogSelectTournament'),
  giftFreebetConditions: modalName<GiftWindow>('giftFreebetConditions'),
  giftExtraCashBackCollect: modalName<GiftWindow>('giftExtraCashBackCollect'),
  giftExtraCashBackActivated: modalName('giftExtraCashBackActivated'),
  giftExtraCashBackDetails: modalName<GiftWindow>('giftExtraCashBackDetails'),
  giftAntiLooserPresent: modalName<{ giftIds: string[] }>('giftAntiLooserPresent'),
  activeBonusRemove: modalName<BonusWindow & { hasActiveSportBets?: boolean }>('activeBonusRemove'),
  activeBonusSportWagering: modalName<BonusWindow>('activeBonusSportWagering'),
  activeBonusHistoryDetails: modalName<{ bonus: BonusHistoryItem }>('activeBonusHistoryDetails'),
};

export const usePromoModal = creatorShowModalHook();
export const usePromoModalClose = creatorHideModalHook();
export const sagaPromoModal = creatorSagaModal();
export const sagaPromoModalClose = creatorSagaModalClose();
