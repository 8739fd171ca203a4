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

export const ECashierModalNames = {
  cashierPayoutCommissionConfirmation: modalName<PayoutWithCommission>('cashierPayoutCommissionConfirmation'),
  cashierPayoutRequestCheckUser: modalName<PayoutWarnings>('cashierPayoutRequestCheckUser'),
  cashierPayoutRequestCheckUserProfile: modalName('cashierPayoutRequestCheckUserProfile'),
  cashierPayoutDeclinedDueToActiveFreespins: modalName<{ success?: boolean; games: CasinoGame[] }>(
    'cashierPayoutDeclinedDueToActiveFreespins',
  ),
  cashierPayoutRequestPurseConfirmationRequired: modalName('cashierPayoutRequestPurseConfirmationRequired'),
  cashierSelectBonus: modalName('cashierSelectBonus'),
  onboardingCashierGift: 'onboardingCashierGift',
  cashierUserLimitsDepositConfirm: modalName('cashierUserLimitsDepositConfirm'),
  userWalletsListModal: modalName('userWalletsListModal'),
  cashierPayoutRequestCheckUserProfileOnThreshold: modalName<MissingVerifications>(
    'cashierPayoutRequestCheckUserProfileOnThreshold',
  ),
  cashierPayoutUnusedBonus: modalName<{ giftsToCancel: { title: string }[] }>('cashierPayoutUnusedBonus'),
};

export const useCashierModal = creatorShowModalHook();
export const useCashierModalClose = creatorHideModalHook();
export const sagaCashierModal = creatorSagaModal();
export const sagaCashierModalClose = creatorSagaModalClose();
