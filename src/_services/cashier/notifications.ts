import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

/** What the player answered to a payout's commission, and what the server had against the invoice. */
interface PayoutAnswer {
  isConfirmed?: boolean | number;
  invoice?: unknown;
}

/** Amounts are in hundredths of the currency's unit. */
export interface WageredBonus {
  amount: number;
  currency: string;
  lang?: string;
}

export const ECashierNotificationNames = {
  payoutConfirmSuccessAlert: notificationName<PayoutAnswer>('payoutConfirmSuccessAlert'),
  payoutConfirmErrorAlert: notificationName<PayoutAnswer>('payoutConfirmErrorAlert'),
  payoutCancelErrorAlert: notificationName<{ invoice_id?: string | string[] }>('payoutCancelErrorAlert'),
  payoutCancelSuccessAlert: notificationName('payoutCancelSuccessAlert'),
  payoutWithActiveBonusAlert: notificationName('payoutWithActiveBonusAlert'),
  cashierPaymentAlert: notificationName<{ depositAmount: string; tickets?: number }>('cashierPaymentAlert'),
  cashierLowMoneyAlert: notificationName('cashierLowMoneyAlert'),
  cashierOpenCashAlert: notificationName('cashierOpenCashAlert'),
  cashierBonusWageredAlert: notificationName<WageredBonus>('cashierBonusWageredAlert'),
  cashierUkMobileCommercePaymentsError: notificationName('cashierUkMobileCommercePaymentsError'),
  cashierPopupErrorAlert: notificationName('cashierPopupErrorAlert'),
  cashierShowDepositRequiredAmount: notificationName('cashierShowDepositRequiredAmount'),
  cryptoTokensNotEnoughAlert: 'cryptoTokensNotEnoughAlert',
  cryptoPaymentWithWalletErrorAlert: 'cryptoPaymentWithWalletErrorAlert',
};

export const useCashierNotification = creatorShowNotificationHook();
export const useCashierNotificationClose = creatorHideNotificationHook();
export const sagaCashierNotification = creatorSagaNotification();
export const sagaCashierNotificationClose = creatorSagaNotificationClose();
