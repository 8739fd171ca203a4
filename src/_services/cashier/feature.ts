/*
 * Gathers the cashier's API, reducers, saga and realtime events into one object, and registers its
 * modals and notifications by name. The two registrations are top-level calls, so they run when
 * this module is first imported, not when `cashier` is used. A notification is either text, built
 * from `t` and the notification's parameters, or a component.
 */
import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { notShownYet, RegisterNotification } from '@/system/notifications/registry';
import {
  BonusWageredAlert,
  CashierShowDepositRequiredAmount,
  LowMoneyAlert,
  OpenCashAlert,
  UkMobileCommercePaymentsErrorAlert,
} from './alerts';
import { CashierAPI } from './api';
import { cashierEventActionMap } from './events';
import { ECashierModalNames } from './modals';
import { ECashierNotificationNames } from './notifications';
import { cashierReducers } from './reducer';
import { cashierSaga } from './sagas';
import { CashierSelectBonus } from './screens/bonuses/CashierSelectBonus';
import { CashierPayoutCommissionConfirmation } from './screens/modals/CashierPayoutCommissionConfirmation';
import { CashierPayoutDeclinedDueToActiveFreespins } from './screens/modals/CashierPayoutDeclinedDueToActiveFreespins';
import { CashierPayoutRequestCheckUser } from './screens/modals/CashierPayoutRequestCheckUser';
import { CashierPayoutRequestCheckUserProfileOnThreshold } from './screens/modals/CashierPayoutRequestCheckUserProfileOnThreshold';
import { CashierPayoutUnusedBonus } from './screens/modals/CashierPayoutUnusedBonus';
import { CashierUserLimitsDepositConfirm } from './screens/modals/CashierUserLimitsDepositConfirm';
import {
  CashierPayoutRequestCheckUserProfile,
  CashierPayoutRequestPurseConfirmationRequired,
} from './screens/modals/payoutRequirements';
import { UserWalletsListModal } from './screens/wallets/UserWalletsListModal';

/**
 * `satisfies` checks the object against `Feature` but keeps its exact type, so importers still see
 * the precise keys, such as `Cashier` under `api`.
 */
export const cashier = {
  api: { Cashier: CashierAPI },
  reducers: { cashier: cashierReducers },
  sagas: cashierSaga,
  signedInOnlyEvents: cashierEventActionMap,
} satisfies Feature;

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
  // Every name needs an entry, but nothing opens this modal.
  onboardingCashierGift: null,
});

RegisterNotification(ECashierNotificationNames, {
  messages: {
    // `isConfirmed` is compared with the string '1', so '0', a missing value and even the number 1
    // give the cancelled text. One notification name thus covers both outcomes, and callers must
    // pass `isConfirmed` to get the right one.
    payoutConfirmSuccessAlert: (t, { isConfirmed }) =>
      isConfirmed === '1' ? t('Payout request has been created') : t('Payout has been canceled'),
    // An invoice error outweighs the player's choice: with `invoice` set and `isConfirmed` '0',
    // the text is still 'Payout confirm error'. The cancel text needs no invoice error and a value
    // other than '1'.
    payoutConfirmErrorAlert: (t, { invoice: hasInvoiceError, isConfirmed }) =>
      hasInvoiceError || isConfirmed === '1' ? t('Payout confirm error') : t('Payout cancel error'),
    // `invoice_id` is used as an error text here, not as an ID: it goes to `t` as it is. If it is
    // missing or empty, the general message is shown.
    payoutCancelErrorAlert: (t, { invoice_id: error }) => t(error || 'Uh oh! Something went wrong'),
    payoutCancelSuccessAlert: (t) => t('Payout has been canceled'),
    payoutWithActiveBonusAlert: (t) =>
      t(
        'Adventurer! You currently have a bonus active on your account. To continue with the withdrawal, please cancel the active bonus in the Promo section of the website first. Please note, if you cancel a bonus then the bonus and all remaining bonus funds will be forfeited.',
      ),
    // Without tickets (0 or missing) the second part is empty, and `join` leaves a space at the
    // end that `trim` removes. With 3 tickets, '3' is put into the second sentence, one space
    // after the first.
    cashierPaymentAlert: (t, { depositAmount, tickets }) =>
      [
        t('Adventurer! Your cash balance has been topped up by {{depositAmount}}', { depositAmount }),
        tickets ? t('Lottery tickets purchased {{tickets}}', { tickets: String(tickets) }) : '',
      ]
        .join(' ')
        .trim(),
    cashierPopupErrorAlert: (t) =>
      t('Before you can make your 1st deposit you need to acknowledge the information contained within the pop-up'),
    // The app doesn't support crypto payments.
    cryptoTokensNotEnoughAlert: notShownYet,
    cryptoPaymentWithWalletErrorAlert: notShownYet,
  },
  components: {
    cashierLowMoneyAlert: LowMoneyAlert,
    cashierOpenCashAlert: OpenCashAlert,
    cashierBonusWageredAlert: BonusWageredAlert,
    cashierUkMobileCommercePaymentsError: UkMobileCommercePaymentsErrorAlert,
    cashierShowDepositRequiredAmount: CashierShowDepositRequiredAmount,
  },
});
