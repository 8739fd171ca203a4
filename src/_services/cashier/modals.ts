/*
 * Defines the names of the cashier's modals, the data they take, and the functions that open and
 * close them. A name carries its data type as the type argument of `modalName`, and an option
 * tells whether the modal stays when the player's currency changes. Components use the two hooks,
 * and sagas the other two functions; `modalRegistry` ties the names to the screens.
 */
import type { CasinoGame } from '@/_services/games/types';
import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';
import type { Invoice, MissingVerifications, PayoutWarnings } from './records';

/** `payout_commission_amount` is in hundredths. */
export type PayoutWithCommission = Pick<Invoice, '_id' | 'currency' | 'payout_commission_amount'>;

/** The games whose free spins block a payout. */
export interface DeclinedPayout {
  /** Whether the modal lists the games. */
  success?: boolean;
  games: CasinoGame[];
}

/**
 * Same shape as the entries of `gifts_to_cancel` in the payout hint.
 */
export interface LostGifts {
  giftsToCancel: { title: string }[];
}

// Modals about bonuses depend on the player's currency, so they don't get this option.
const survivesCurrencyChange = { survivesCurrencyChange: true };

/**
 * The string given to `modalName` repeats the key, so renaming a modal means changing both.
 * Without a type argument the modal declares no data of its own.
 */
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

/**
 * This and the next are hooks, so they have to be called while a component renders; sagas need the
 * pair after them.
 */
export const useCashierModal = creatorShowModalHook();
export const useCashierModalClose = creatorHideModalHook();
export const sagaCashierModal = creatorSagaModal();
export const sagaCashierModalClose = creatorSagaModalClose();
