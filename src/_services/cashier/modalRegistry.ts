/*
 * Ties the names of the cashier's modals to the components that draw them. The names come from
 * `./modals`, which imports no screen itself, so code can refer to a modal without importing its
 * component. Nothing is exported: the work is the call below, which runs once when the module is
 * first imported, so something must import the module for its effect before one of these modals
 * opens.
 */
import { RegisterModal } from '@/system/modals/registry';
import { ECashierModalNames } from './modals';
import { CashierSelectBonus } from './screens/bonuses/CashierSelectBonus';
import { UserWalletsListModal } from './screens/wallets/UserWalletsListModal';
import { CashierPayoutCommissionConfirmation } from './screens/windows/CashierPayoutCommissionConfirmation';
import { CashierPayoutDeclinedDueToActiveFreespins } from './screens/windows/CashierPayoutDeclinedDueToActiveFreespins';
import { CashierPayoutRequestCheckUser } from './screens/windows/CashierPayoutRequestCheckUser';
import { CashierPayoutRequestCheckUserProfileOnThreshold } from './screens/windows/CashierPayoutRequestCheckUserProfileOnThreshold';
import { CashierPayoutUnusedBonus } from './screens/windows/CashierPayoutUnusedBonus';
import { CashierUserLimitsDepositConfirm } from './screens/windows/CashierUserLimitsDepositConfirm';
import {
  CashierPayoutRequestCheckUserProfile,
  CashierPayoutRequestPurseConfirmationRequired,
} from './screens/windows/payoutNotices';

// Each key is also a key of `ECashierModalNames`, so a new modal needs an entry in both objects.
RegisterModal(ECashierModalNames, {
  cashierPayoutCommissionConfirmation: CashierPayoutCommissionConfirmation,
  cashierPayoutRequestCheckUser: CashierPayoutRequestCheckUser,
  cashierPayoutRequestCheckUserProfile: CashierPayoutRequestCheckUserProfile,
  cashierPayoutDeclinedDueToActiveFreespins: CashierPayoutDeclinedDueToActiveFreespins,
  cashierPayoutRequestPurseConfirmationRequired: CashierPayoutRequestPurseConfirmationRequired,
  cashierSelectBonus: CashierSelectBonus,
  cashierUserLimitsDepositConfirm: CashierUserLimitsDepositConfirm,
  userWalletsListModal: UserWalletsListModal,
  cashierPayoutRequestCheckUserProfileOnThreshold: CashierPayoutRequestCheckUserProfileOnThreshold,
  cashierPayoutUnusedBonus: CashierPayoutUnusedBonus,
});
