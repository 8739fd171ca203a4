import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';

export const ECashierModalNames = {
  cashierPayoutCommissionConfirmation: 'cashierPayoutCommissionConfirmation',
  cashierPayoutRequestCheckUser: 'cashierPayoutRequestCheckUser',
  cashierPayoutRequestCheckUserProfile: 'cashierPayoutRequestCheckUserProfile',
  cashierPayoutDeclinedDueToActiveFreespins: 'cashierPayoutDeclinedDueToActiveFreespins',
  cashierPayoutRequestPurseConfirmationRequired: 'cashierPayoutRequestPurseConfirmationRequired',
  cashierSelectBonus: 'cashierSelectBonus',
  onboardingCashierGift: 'onboardingCashierGift',
  cashierUserLimitsDepositConfirm: 'cashierUserLimitsDepositConfirm',
  userWalletsListModal: modalName('userWalletsListModal'),
  cashierPayoutRequestCheckUserProfileOnThreshold: 'cashierPayoutRequestCheckUserProfileOnThreshold',
  cashierPayoutUnusedBonus: 'cashierPayoutUnusedBonus',
};

export const useCashierModal = creatorShowModalHook();
export const useCashierModalClose = creatorHideModalHook();
export const sagaCashierModal = creatorSagaModal();
export const sagaCashierModalClose = creatorSagaModalClose();
