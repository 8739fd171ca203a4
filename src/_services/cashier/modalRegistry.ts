import { placeholder } from '@/system/modals/placeholder';
import { RegisterModal } from '@/system/modals/registry';
import { ECashierModalNames } from './modals';

RegisterModal(ECashierModalNames, {
  cashierPayoutCommissionConfirmation: placeholder('Payout'),
  cashierPayoutRequestCheckUser: placeholder('Payout'),
  cashierPayoutRequestCheckUserProfile: placeholder('Payout'),
  cashierPayoutDeclinedDueToActiveFreespins: placeholder('Payout'),
  cashierPayoutRequestPurseConfirmationRequired: placeholder('Payout'),
  cashierSelectBonus: placeholder('Bonus'),
  cashierUserLimitsDepositConfirm: placeholder('Limits'),
  userWalletsListModal: placeholder('Wallets'),
  cashierPayoutRequestCheckUserProfileOnThreshold: placeholder('Payout'),
  cashierPayoutUnusedBonus: placeholder('Bonus'),
});
