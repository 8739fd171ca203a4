import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
} from '@/system/modals/creators';

export enum ECashierModalNames {
  cashierPayoutCommissionConfirmation = 'cashierPayoutCommissionConfirmation',
  cashierPayoutRequestCheckUser = 'cashierPayoutRequestCheckUser',
  cashierPayoutRequestCheckUserProfile = 'cashierPayoutRequestCheckUserProfile',
  cashierPayoutDeclinedDueToActiveFreespins = 'cashierPayoutDeclinedDueToActiveFreespins',
  cashierPayoutRequestPurseConfirmationRequired = 'cashierPayoutRequestPurseConfirmationRequired',
  cashierSelectBonus = 'cashierSelectBonus',
  onboardingCashierGift = 'onboardingCashierGift',
  cashierUserLimitsDepositConfirm = 'cashierUserLimitsDepositConfirm',
  userWalletsListModal = 'userWalletsListModal',
  cashierPayoutRequestCheckUserProfileOnThreshold = 'cashierPayoutRequestCheckUserProfileOnThreshold',
  cashierPayoutUnusedBonus = 'cashierPayoutUnusedBonus',
}

export const useCashierModal = creatorShowModalHook();
export const useCashierModalClose = creatorHideModalHook();
export const sagaCashierModal = creatorSagaModal();
export const sagaCashierModalClose = creatorSagaModalClose();
