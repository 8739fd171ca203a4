/*
 * Defines the names of the gift and bonus modals, each with the type of the settings it is opened
 * with, and the hooks and saga helpers that show and close them. Most settings carry only an ID. A
 * whole record is passed where the state may no longer have it, or where the modal shows an item
 * of the history.
 */
import type { Id } from '@/core/http/readers';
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

export interface GiftModalSettings {
  giftId: Id;
}

export interface DepositGiftModalSettings extends GiftModalSettings {
  /** Called instead of activating the gift. */
  customActivate?: () => void;
  /** Activating the gift doesn't open the cashier. */
  stayOnPage?: boolean;
}

/**
 * Also says whether the modal offers to activate the gift, which the ID alone doesn't tell.
 */
export interface TournamentsModalSettings extends GiftModalSettings {
  showActivate: boolean;
}

export interface GamesModalSettings extends GiftModalSettings {
  /** Once the gift is accepted, a refetch may remove it from the state. */
  acceptedGift?: Gift;
}

export interface GiftDetailsModalSettings extends DepositGiftModalSettings {
  /** Contains the gift, because the next refetch removes it from the state. */
  activationEvent?: { gift: Gift; bonus?: ActiveBonus };
}

/**
 * For modals about an active bonus. Its ID is not that of a gift, although both have the same
 * type, so the compiler won't notice a mix-up.
 */
export interface BonusModalSettings {
  bonusId: Id;
}

/**
 * A name without a type argument belongs to a modal without settings of its own. Each key is
 * repeated as the text of its name, so rename both together.
 */
export const EPromoModalNames = {
  giftsDepositFulfilled: modalName('giftsDepositFulfilled'),
  giftAttention: modalName<GiftModalSettings>('giftAttention'),
  giftInfo: modalName<DepositGiftModalSettings>('giftInfo'),
  giftDetails: modalName<GiftDetailsModalSettings>('giftDetails'),
  giftSelectGame: modalName<GamesModalSettings>('giftSelectGame'),
  giftDialogSelectTournament: modalName<TournamentsModalSettings>('giftDialogSelectTournament'),
  giftFreebetConditions: modalName<GiftModalSettings>('giftFreebetConditions'),
  giftExtraCashBackCollect: modalName<GiftModalSettings>('giftExtraCashBackCollect'),
  giftExtraCashBackActivated: modalName('giftExtraCashBackActivated'),
  giftExtraCashBackDetails: modalName<GiftModalSettings>('giftExtraCashBackDetails'),
  giftAntiLooserPresent: modalName<{ giftIds: Id[] }>('giftAntiLooserPresent'),
  activeBonusRemove: modalName<BonusModalSettings & { hasActiveSportBets?: boolean }>('activeBonusRemove'),
  activeBonusSportWagering: modalName<BonusModalSettings>('activeBonusSportWagering'),
  activeBonusHistoryDetails: modalName<{ bonus: BonusHistoryItem }>('activeBonusHistoryDetails'),
};

/**
 * Components use the two hooks, sagas the two helpers below them.
 */
export const usePromoModal = creatorShowModalHook();
export const usePromoModalClose = creatorHideModalHook();
export const sagaPromoModal = creatorSagaModal();
export const sagaPromoModalClose = creatorSagaModalClose();
