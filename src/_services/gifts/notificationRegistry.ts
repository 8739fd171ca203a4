/*
 * Defines what each promo notification shows: a translated text, or a component where a text isn't
 * enough. The texts are functions that get `t` and the parameters of the notification, so nothing
 * is translated when this module is imported. Importing it is what registers them. Each name
 * belongs to one of the two groups, and the parameter types repeat those declared with the names.
 */
import { later } from '@/app/later';
import { RegisterNotification } from '@/system/notifications/registry';
import { EPromoNotificationNames as names } from './notifications';

// The amounts come as texts, with their currency.
RegisterNotification({
  messages: {
    [names.giftAreActive]: (t) => t('Only one extra cashback can be activated at the same time'),
    [names.giftSportQuestAreActive]: (t) => t('Only one Sport Quest can be activated at the same time'),
    [names.promoPresentIsNotAvailable]: (t) => t('The Present is not available.'),
    [names.promoMakeMinDeposit]: (t) => t('Please make the minimum deposit to receive the Present.'),
    // The property names must match the placeholders of the text. An amount of '20 EUR' gives
    // “Please make a deposit of 20 EUR to receive the Present.”
    [names.promoMakeDepositAmount]: (t, { amount }: { amount: string }) =>
      t('Please make a deposit of {{amount}} to receive the Present.', { amount }),
    [names.promoCashbonusWithoutSportsSettingError]: (t) =>
      t("Your current bonus doesn't allow to place bets on Sports."),
    [names.promoCashbonusConditionSportsAmountError]: (t, { betAmount }: { betAmount: string }) =>
      t('According to the paragraph 30.1.5 of terms and conditions your bet can not be bigger than {{betAmount}}', {
        betAmount,
      }),
    [names.promoCashbonusConditionWageringSnrError]: (t) =>
      t('Attention! A risk free bet is not available with an active bonus on your balance.'),
    [names.promoInsufficientFundsSnrError]: (t) =>
      t('Not enough funds! Please make a deposit in order to have a risk-free bet available.'),
    [names.promoGiftConditionPersonalityPhone]: (t) => t('Please confirm your phone number to receive the Present.'),
    [names.promoGiftConditionPersonalityPersonality]: (t) =>
      t('Please confirm your personality to receive the Present.'),
    [names.promoGiftConditionPersonalityPhonePersonality]: (t) =>
      t('Please confirm your personality and phone number to receive the Present.'),
    // Despite the end of its name, this one asks for the email and phone number only. The name
    // that ends in `AndPersonality` asks for all three.
    [names.promoGiftConditionPersonalityEmailAndPhonePersonality]: (t) =>
      t('Please confirm your email and phone number activate your present.'),
    [names.promoGiftConditionPersonalityEmailPersonality]: (t) =>
      t('Please confirm your email to activate your present.'),
    [names.promoGiftConditionPersonalityEmailOrPhonePersonality]: (t) =>
      t('Please confirm your email or phone number to activate your present.'),
    [names.promoGiftConditionPersonalityEmailAndPhoneAndPersonality]: (t) =>
      t('Please confirm your email, phone number and personality to activate your present.'),
    // The hours are translated first, as a text of their own whose plural form depends on `count`,
    // and then inserted into the sentence. That is why `count` has to be a number while the
    // multiplier is passed as a text. With a multiplier of 2 and 24 hours, the sentence has “x2”
    // and the text for 24 hours.
    [names.giftTournamentBoosterActivated]: (t, { multiplier, hours }: { multiplier: number; hours: number }) =>
      t('Booster is activated! All points multiplied x{{multiplier}} for {{hours}}.', {
        multiplier: String(multiplier),
        hours: t('hourValue', { count: Number(hours) }),
      }),
    [names.bonusHistoryNoBonuses]: (t) => t('No bonuses have been found'),
    [names.bonusHistoryTooSoon]: (t) => t('Please try again later'),
    [names.bonusHistoryRangeError]: (t) => t('The start date can not be later than the end date'),
    [names.userBlockedPromoActive]: (t) =>
      t('You are opted out from promo activities, please contact customer support'),
  },
  components: {
    [names.giftEmailRequireConfirm]: later('PromoConfirmEmailForPresent'),
    [names.promoCashbonusConditionSportsError]: later('PromoCashbonusConditionSportsError'),
  },
});
