/*
 * Defines the names of the cashier's notifications, the data they show, and the functions that
 * show and close them. It follows the same pattern as the modals: the type argument of
 * `notificationName` fixes the data, components use the hooks, and sagas `put` what the saga
 * functions return.
 */
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';
import type { WageredBonus } from './records';
import type { CommissionDecision } from './types';

/**
 * Both confirmation alerts take it, so each can tell an accepted commission from a cancelled
 * payout.
 */
interface CommissionResult {
  /** "1" if the player accepted the payout's commission, "0" if the player cancelled the payout. */
  isConfirmed: CommissionDecision;
  /** Whether the server refused the field `invoice`. */
  invoice?: boolean;
}

/**
 * `depositAmount` is text ready for display: a deposit of 10,000 hundredths of a euro arrives as
 * "€100.00".
 */
export const ECashierNotificationNames = {
  payoutConfirmSuccessAlert: notificationName<CommissionResult>('payoutConfirmSuccessAlert'),
  payoutConfirmErrorAlert: notificationName<CommissionResult>('payoutConfirmErrorAlert'),
  /** `invoice_id` contains the server's error text. */
  payoutCancelErrorAlert: notificationName<{ invoice_id?: string }>('payoutCancelErrorAlert'),
  payoutCancelSuccessAlert: notificationName('payoutCancelSuccessAlert'),
  payoutWithActiveBonusAlert: notificationName('payoutWithActiveBonusAlert'),
  cashierPaymentAlert: notificationName<{ depositAmount: string; tickets?: number }>('cashierPaymentAlert'),
  cashierLowMoneyAlert: notificationName('cashierLowMoneyAlert'),
  cashierOpenCashAlert: notificationName('cashierOpenCashAlert'),
  cashierBonusWageredAlert: notificationName<WageredBonus>('cashierBonusWageredAlert'),
  cashierUkMobileCommercePaymentsError: notificationName('cashierUkMobileCommercePaymentsError'),
  cashierPopupErrorAlert: notificationName('cashierPopupErrorAlert'),
  cashierShowDepositRequiredAmount: notificationName('cashierShowDepositRequiredAmount'),
  cryptoTokensNotEnoughAlert: notificationName('cryptoTokensNotEnoughAlert'),
  cryptoPaymentWithWalletErrorAlert: notificationName('cryptoPaymentWithWalletErrorAlert'),
};

/** @public Not used yet. */
export const useCashierNotification = creatorShowNotificationHook();
export const useCashierNotificationClose = creatorHideNotificationHook();
export const sagaCashierNotification = creatorSagaNotification();
/**
 * Needed for a notification shown with an infinite delay, such as
 * `cashierShowDepositRequiredAmount`, which would not go away by itself.
 */
export const sagaCashierNotificationClose = creatorSagaNotificationClose();
