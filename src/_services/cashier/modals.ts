import type { CasinoGame } from '@/_services/games/types';
import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';
import type { Invoice, MissingVerifications, PayoutWarnings } from './types';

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

export const ECashierModalNames = {
  cashierPayoutCommissionConfirmation: modalName<PayoutWithCommission>('cashierPayoutCommissionConfirmation'),
  cashierPayoutRequestCheckUser: modalName<PayoutWarnings>('cashierPayoutRequestCheckUser'),
  cashierPayoutRequestCheckUserProfile: modalName('cashierPayoutRequestCheckUserProfile'),
  cashierPayoutDeclinedDueToActiveFreespins: modalName<DeclinedPayout>('cashierPayoutDeclinedDueToActiveFreespins'),
  cashierPayoutRequestPurseConfirmationRequired: modalName('cashierPayoutRequestPurseConfirmationRequired'),
  cashierSelectBonus: modalName('cashierSelectBonus'),
  cashierUserLimitsDepositConfirm: modalName('cashierUserLimitsDepositConfirm'),
  userWalletsListModal: modalName('userWalletsListModal', { inAnyCurrency: true }),
  cashierPayoutRequestCheckUserProfileOnThreshold: modalName<MissingVerifications>(
    'cashierPayoutRequestCheckUserProfileOnThreshold',
  ),
  cashierPayoutUnusedBonus: modalName<LostGifts>('cashierPayoutUnusedBonus'),
};

export const useCashierModal = creatorShowModalHook();
export const useCashierModalClose = creatorHideModalHook();
export const sagaCashierModal = creatorSagaModal();
export const sagaCashierModalClose = creatorSagaModalClose();
