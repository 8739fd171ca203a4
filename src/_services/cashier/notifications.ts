import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum ECashierNotificationNames {
  payoutConfirmSuccessAlert = 'payoutConfirmSuccessAlert',
  payoutConfirmErrorAlert = 'payoutConfirmErrorAlert',
  payoutCancelErrorAlert = 'payoutCancelErrorAlert',
  payoutCancelSuccessAlert = 'payoutCancelSuccessAlert',
  payoutWithActiveBonusAlert = 'payoutWithActiveBonusAlert',
  cashierPaymentAlert = 'cashierPaymentAlert',
  cashierLowMoneyAlert = 'cashierLowMoneyAlert',
  cashierOpenCashAlert = 'cashierOpenCashAlert',
  cashierBonusWageredAlert = 'cashierBonusWageredAlert',
  cashierUkMobileCommercePaymentsError = 'cashierUkMobileCommercePaymentsError',
  cashierPopupErrorAlert = 'cashierPopupErrorAlert',
  cashierShowDepositRequiredAmount = 'cashierShowDepositRequiredAmount',
  cryptoTokensNotEnoughAlert = 'cryptoTokensNotEnoughAlert',
  cryptoPaymentWithWalletErrorAlert = 'cryptoPaymentWithWalletErrorAlert',
}

export const useCashierNotification = creatorShowNotificationHook();
export const useCashierNotificationClose = creatorHideNotificationHook();
export const sagaCashierNotification = creatorSagaNotification();
export const sagaCashierNotificationClose = creatorSagaNotificationClose();
