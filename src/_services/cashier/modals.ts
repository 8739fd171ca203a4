import type { CasinoGame } from '@/_services/games/types';
import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';
import type { Invoice, MissingVerifications, PayoutWarnings } from './records';

/** A payout that waits until the player accepts its commission, in hundredths of the currency's unit. */
export type PayoutWithCommission = Pick<Invoice, '_id' | 'currency' | 'payout_commission_amount'>;

/** The free spins that stand in the way of a payout. */
export interface DeclinedPayout {
  success?: boolean;
  games: CasinoGame[];
}

/** What a payout would take with it. */
export interface LostGifts {
  giftsToCancel: { title: string }[];
}

/** What the server tells or asks of a payout comes once, and is in the payout's own currency. */
const inAnyCurrency = { inAnyCurrency: true };

export const ECashierModalNames = {
  cashierPayoutCommissionConfirmation: modalName<PayoutWithCommission>(
    'cashierPayoutCommissionConfirmation',
    inAnyCurrency,
  ),
  cashierPayoutRequestCheckUser: modalName<PayoutWarnings>('cashierPayoutRequestCheckUser', inAnyCurrency),
  cashierPayoutRequestCheckUserProfile: modalName('cashierPayoutRequestCheckUserProfile', inAnyCurrency),
  cashierPayoutDeclinedDueToActiveFreespins: modalName<DeclinedPayout>(
    'cashierPayoutDeclinedDueToActiveFreespins',
    inAnyCurrency,
  ),
  cashierPayoutRequestPurseConfirmationRequired: modalName(
    'cashierPayoutRequestPurseConfirmationRequired',
    inAnyCurrency,
  ),
  cashierSelectBonus: modalName('cashierSelectBonus'),
  cashierUserLimitsDepositConfirm: modalName('cashierUserLimitsDepositConfirm', inAnyCurrency),
  userWalletsListModal: modalName('userWalletsListModal', inAnyCurrency),
  cashierPayoutRequestCheckUserProfileOnThreshold: modalName<MissingVerifications>(
    'cashierPayoutRequestCheckUserProfileOnThreshold',
    inAnyCurrency,
  ),
  cashierPayoutUnusedBonus: modalName<LostGifts>('cashierPayoutUnusedBonus'),
  onboardingCashierGift: modalName('onboardingCashierGift'),
};

export const useCashierModal = creatorShowModalHook();
export const useCashierModalClose = creatorHideModalHook();
export const sagaCashierModal = creatorSagaModal();
export const sagaCashierModalClose = creatorSagaModalClose();
