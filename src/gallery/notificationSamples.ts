/*
 * Lists sample notifications by group, as plain data that shows nothing by itself. Each key of the
 * record is a group's title, and its array holds tuples of an ID, a status and the settings that
 * fill in the message. The IDs come from the features' own enums, renamed to short names here, so
 * removing a member from an enum breaks the build instead of leaving a dead sample. An ID may
 * occur more than once with different settings: `bonusCodeServerError` comes with a plain message
 * and with a button, and `gameRealityCheckAlert` with and without data. An ID alone is therefore
 * no unique key, even within its group.
 */
import { EAuthNotificationNames as auth } from '@/_services/auth/notifications';
import { EBonusCodeNotificationNames as bonusCode } from '@/_services/bonus-code/notifications';
import { ECashierNotificationNames as cashier } from '@/_services/cashier/notifications';
import { EContestsNotificationNames as contests } from '@/_services/contests/notifications';
import { EPlayGamesNotificationNames as game } from '@/_services/game/notifications';
import { EPromoNotificationNames as promo } from '@/_services/gifts/notifications';
import { EProfileNotificationNames as profile } from '@/_services/profile/notifications';
import { ERebateNotificationNames as rebate } from '@/_services/rebate/notifications';
import { EResponsibleGamingNotificationNames as limits } from '@/_services/responsible-gaming/notifications';
import { EShopNotificationNames as shop } from '@/_services/shop/notifications';
import { ESystemNotificationNames as system } from '@/system/notifications/system';
import type { NotificationStatus } from '@/system/notifications/types';

/**
 * The order of the parts matters: settings can only be given after a status, as in
 * `[cashier.cashierBonusWageredAlert, 'warning', { amount: 2_500, currency: 'EUR' }]`, while
 * `[system.userBlocked, 'error']` needs none. `settings` is typed as a bare `object`, so the
 * compiler doesn't compare its fields with what a notification reads; when a feature renames a
 * field, the sample must be changed by hand. Keep the type of each value too: some amounts are
 * finished text, such as "€50.00", others are numbers, such as 10_000, and `isConfirmed` is the
 * string "1".
 */
export type Sample = [id: string, status?: NotificationStatus, settings?: object];

/**
 * Shared by a sample in "System" and one in "Limits". Both pass it with the shorthand `{ support
 * }`, which makes the name of this constant the key in the settings. Renaming the constant
 * everywhere would rename that key as well, and the compiler wouldn't report it, because
 * `settings` accepts any object.
 */
const support = 'support@velmora.example';

/** Notifications as their features show them. Some successes have the status "warning". */
export const notificationSamples: Record<string, Sample[]> = {
  System: [
    [system.serverMessage500, 'error'],
    [system.copyClipBoardSuccessAlert, 'success'],
    [system.userStatusUnlockSuccessAlert, 'success', { statusName: 'Gold' }],
    [system.userBlocked, 'error'],
    [system.notAgreedLicenseTerms, 'error', { document: 'Privacy Policy' }],
    [system.userFrozenMultiCheck, 'error', { support }],
    [system.userWillBeFrozenIn, 'error', { time: '2031-03-05 13:05:00' }],
    [system.purseConfirmed, 'info'],
    [system.locationQueryEmailConfirmAlert, 'success'],
    [system.documentsRequiredAlert, 'error'],
    [system.infoGreatBritan, 'info'],
    [
      system.wsAlert,
      'warning',
      {
        event: { type: 'casino' },
        text: { en: 'Happy hour: double points until 21:00', de: 'Happy Hour: doppelte Punkte bis 21 Uhr' },
        button_text: { en: 'Play now', de: 'Jetzt spielen' },
        m_button_url: '/casino',
      },
    ],
  ],
  Account: [
    [auth.userConfirmPasswordSuccessAlert, 'success'],
    [auth.recaptchaErrorAlert, 'warning', { error: 'The security check did not answer. Please try again.' }],
    [auth.loginAlertError, 'error', { error: 'Wrong login or password' }],
    [auth.sendEmailConfirmLinkErrorAlert, 'error'],
    [
      auth.loginWrongMultipleAttempts,
      'warning',
      { error: 'You have entered a wrong password several times. You can set a new one here' },
    ],
    [auth.sendEmailConfirmLinkSuccessAlert, 'success'],
    [auth.unexpectedError, 'error'],
    [auth.goToSupportAlert, 'error'],
    [auth.showConfirmEmailNotification, 'warning'],
    [auth.showPasswordChangeSuccess, 'success'],
    [auth.showPasswordChangeError, 'error'],
  ],
  Cashier: [
    [cashier.payoutConfirmSuccessAlert, 'warning', { isConfirmed: '1' }],
    [cashier.payoutConfirmErrorAlert, 'error', { isConfirmed: '1' }],
    [cashier.payoutCancelErrorAlert, 'error'],
    [cashier.payoutCancelSuccessAlert, 'warning'],
    [cashier.payoutWithActiveBonusAlert, 'error'],
    [cashier.cashierPaymentAlert, 'warning', { depositAmount: '€50.00', tickets: 3 }],
    [cashier.cashierPopupErrorAlert, 'error'],
    [cashier.cashierLowMoneyAlert, 'warning'],
    [cashier.cashierOpenCashAlert, 'warning'],
    [cashier.cashierBonusWageredAlert, 'warning', { amount: 2_500, currency: 'EUR' }],
    [cashier.cashierUkMobileCommercePaymentsError, 'error'],
    [cashier.cashierShowDepositRequiredAmount, 'warning'],
  ],
  'Bonuses and gifts': [
    [bonusCode.bonusCodeActivated, 'warning'],
    [bonusCode.bonusCodeServerError, 'error', { message: 'This code has expired' }],
    [
      bonusCode.bonusCodeServerError,
      'error',
      { message: 'Please confirm your phone first', reason_cta: { button: 'Confirm', url: '/account/profile' } },
    ],
    [promo.giftAreActive, 'warning'],
    [promo.giftSportQuestAreActive, 'warning'],
    [promo.promoPresentIsNotAvailable, 'warning'],
    [promo.promoMakeMinDeposit, 'warning'],
    [promo.promoMakeDepositAmount, 'warning', { amount: '€20.00' }],
    [promo.promoCashbonusWithoutSportsSettingError, 'error'],
    [promo.promoCashbonusConditionSportsAmountError, 'error', { betAmount: '€10.00' }],
    [promo.promoCashbonusConditionWageringSnrError, 'error'],
    [promo.promoInsufficientFundsSnrError, 'error'],
    [promo.promoGiftConditionPersonalityPhone, 'warning'],
    [promo.promoGiftConditionPersonalityPersonality, 'warning'],
    [promo.promoGiftConditionPersonalityPhonePersonality, 'warning'],
    [promo.promoGiftConditionPersonalityEmailAndPhonePersonality, 'warning'],
    [promo.promoGiftConditionPersonalityEmailPersonality, 'warning'],
    [promo.promoGiftConditionPersonalityEmailOrPhonePersonality, 'warning'],
    [promo.promoGiftConditionPersonalityEmailAndPhoneAndPersonality, 'warning'],
    [promo.giftTournamentBoosterActivated, 'success', { multiplier: 2, hours: 24 }],
    [promo.bonusHistoryNoBonuses, 'error'],
    [promo.bonusHistoryTooSoon, 'error'],
    [promo.bonusHistoryRangeError, 'error'],
    [promo.userBlockedPromoActive, 'error'],
    [promo.giftEmailRequireConfirm, 'warning'],
    [promo.promoCashbonusConditionSportsError, 'error', { maxbetRaw: 10_000, minCoeff: 1.5, maxCoeff: '∞' }],
    [rebate.acceptRebateAlert, 'success'],
    // The server sends names HTML-escaped.
    [contests.userContestQualifiedAlert, 'info', { name: 'Ten in a Row &amp; More', slug: 'ten-in-a-row' }],
  ],
  Games: [
    [game.gameNotPlayableWithBonusAlert, 'error'],
    [game.gameNotPlayable, 'warning'],
    [game.gameNotPlayableWithGameCurrencyAlert, 'warning', { gameCurrency: 'USDT' }],
  ],
  Profile: [
    [profile.userVerificationFailedAlert, 'error'],
    [profile.profileInformationChangeSuccessful, 'success'],
    [profile.profileWealthDeclarationRequiredToFill, 'error'],
    [profile.profileWealthDeclarationRecommendedToFill, 'warning'],
    [profile.userChangePasswordSuccessAlert, 'success'],
    [profile.verificationPhoneAddedSuccess, 'success'],
    [profile.historyGameSuccessCopyBetId, 'success'],
    [profile.uploadFileSuccess, 'success'],
    [profile.uploadFileError, 'error', { error: 'The file is too large' }],
    [profile.profileSuccessfulWealthDeclaration, 'success'],
  ],
  Limits: [
    [limits.userUpdateLimitSuccess, 'success'],
    [limits.userUpdateLimitError, 'error', { error: 'The limit is too high' }],
    [limits.userConfirmLimitSuccess, 'success'],
    [limits.userRemoveLimitSuccess, 'success'],
    [limits.userLimitTakeBreakMaxWeeks, 'error'],
    [limits.userNetDepositError, 'error', { error: 'Choose a shorter period' }],
    [limits.userLimitsPaymentDeclinedDuePauseMyPlay, 'warning'],
    [limits.userLimitsPaymentDeclinedDueLimit, 'warning', { timePeriod: 'daily', limitType: 'deposit' }],
    [limits.userLimitsPaymentDeclinedDueAdminLimit, 'warning', { support }],
    [limits.userLimitsIncreaseSpendLimit, 'warning'],
    [limits.gameRealityCheckAlert, 'warning'],
    [limits.gameRealityCheckAlert, 'warning', { realityCheckData: { play_time: 15, wins_sum: 12.5, bets_sum: 20 } }],
  ],
  Shop: [
    [shop.shopMaxPurchaseExceed, 'error'],
    [shop.shopAlreadyActivated, 'error'],
    [shop.shopNotFound, 'error'],
    [shop.shopUnexpectedError, 'error'],
    [shop.shopSuccessPurchased, 'warning'],
    [shop.shopNotEnoughFund, 'error'],
  ],
};
