import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';
import type { ActiveBonus } from './active-bonuses/types';
import type { BonusHistoryItem } from './bonus-history/types';
import type { Gift } from './types';

export interface GiftWindow {
  gift: Gift;
}

/** Of a gift that is chosen for a deposit. */
export interface DepositGiftWindow extends GiftWindow {
  /** Takes the place of the activation. */
  customActivate?: () => void;
  /** The activation doesn't lead to the cashier. */
  stayOnPage?: boolean;
}

export interface GiftDetailsWindow extends DepositGiftWindow {
  /** What the gift has become. */
  bonus?: ActiveBonus;
}

export interface GiftGamesWindow {
  games?: Gift['games'];
  game_currency?: string;
}

export const EPromoModalNames = {
  giftsDepositFulfilled: modalName('giftsDepositFulfilled'),
  giftAttention: modalName<GiftWindow>('giftAttention'),
  giftInfo: modalName<DepositGiftWindow>('giftInfo'),
  giftDetails: modalName<GiftDetailsWindow>('giftDetails'),
  giftSelectGame: modalName<GiftGamesWindow>('giftSelectGame'),
  giftDialogSelectTournament: modalName<GiftWindow & { showActivate: boolean }>('giftDialogSelectTournament'),
  giftFreebetConditions: modalName<GiftWindow>('giftFreebetConditions'),
  giftExtraCashBackCollect: modalName<{ giftId: string; title?: string }>('giftExtraCashBackCollect'),
  giftExtraCashBackActivated: modalName('giftExtraCashBackActivated'),
  giftExtraCashBackDetails: modalName<GiftWindow>('giftExtraCashBackDetails'),
  giftAntiLooserPresent: modalName<{ giftIds: string[] }>('giftAntiLooserPresent'),
  activeBonusRemove: modalName<{ bonus: ActiveBonus; hasActiveSportBets?: boolean }>('activeBonusRemove'),
  activeBonusSportWagering: modalName<{ bonus: ActiveBonus }>('activeBonusSportWagering'),
  activeBonusHistoryDetails: modalName<{ bonus: BonusHistoryItem }>('activeBonusHistoryDetails'),
};

export const usePromoModal = creatorShowModalHook();
export const usePromoModalClose = creatorHideModalHook();
export const sagaPromoModal = creatorSagaModal();
export const sagaPromoModalClose = creatorSagaModalClose();
