import type { CasinoGame } from '@/_services/games/types';
import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';
import type { Invoice, MissingVerifications, PayoutWarnings } from './records';

/** A payout whose commission the player has to accept. The amount is in hundredths. */
export type PayoutWithCommission = Pick<Invoice, '_id' | 'currency' | 'payout_commission_amount'>;

/** The games whose free spins block a payout. */
export interface DeclinedPayout {
  /** Whether the modal lists the games. */
  success?: boolean;
  games: CasinoGame[];
}

/** The gifts that a payout would cancel. */
export interface LostGifts {
  giftsToCancel: { title: string }[];
}

// For all modals but those about bonuses, which depend on the player's currency.
const survivesCurrencyChange = { survivesCurrencyChange: true };

export const ECashierModalNames = {
  cashierPayoutCommissionConfirmation: modalName<PayoutWithCommission>(
    'cashierPayoutCommissionConfirmation',
    survivesCurrencyChange,
  ),
  cashierPayoutRequestCheckUser: modalName<PayoutWarnings>('cashierPayoutRequestCheckUser', survivesCurrencyChange),
  cashierPayoutRequestCheckUserProfile: modalName('cashierPayoutRequestCheckUserProfile', survivesCurrencyChange),
  cashierPayoutDeclinedDueToActiveFreespins: modalName<DeclinedPayout>(
    'cashierPayoutDeclinedDueToActiveFreespins',
    survivesCurrencyChange,
  ),
  cashierPayoutRequestPurseConfirmationRequired: modalName(
    'cashierPayoutRequestPurseConfirmationRequired',
    survivesCurrencyChange,
  ),
  cashierSelectBonus: modalName('cashierSelectBonus'),
  cashierUserLimitsDepositConfirm: modalName('cashierUserLimitsDepositConfirm', survivesCurrencyChange),
  userWalletsListModal: modalName('userWalletsListModal', survivesCurrencyChange),
  cashierPayoutRequestCheckUserProfileOnThreshold: modalName<MissingVerifications>(
    'cashierPayoutRequestCheckUserProfileOnThreshold',
    survivesCurrencyChange,
  ),
  cashierPayoutUnusedBonus: modalName<LostGifts>('cashierPayoutUnusedBonus'),
  onboardingCashierGift: modalName('onboardingCashierGift'),
};

export const useCashierModal = creatorShowModalHook();
export const useCashierModalClose = creatorHideModalHook();
export const sagaCashierModal = creatorSagaModal();
export const sagaCashierModalClose = creatorSagaModalClose();
