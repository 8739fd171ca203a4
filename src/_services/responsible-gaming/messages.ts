/*
 * Supplies the translated texts of the responsible gaming pages and modals as plain objects, one
 * hook per screen or shared form. The English text doubles as the translation key, so a changed
 * letter makes a new key that existing translations no longer match. Being hooks, they have to be
 * called unconditionally while a component or another hook renders. Texts that depend on a value
 * known only to the caller are returned as functions, and the net deposit hook also reads the
 * brand from the Redux store.
 */
import { useSelector } from 'react-redux';
import { getInitDataProjectLabelSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';

/**
 * The object is built anew on each call, so it shouldn't serve as a dependency of an effect or a
 * memo; its single strings can.
 */
export function usePasswordCheckModalMessages() {
  const { t } = useTranslation();
  return {
    password: t('Password'),
    confirmYourPassword: t('Confirm your password'),
    incorrectPassword: t('Incorrect password'),
    ok: t('OK'),
    cancel: t('Cancel'),
  };
}

/**
 * `title` uses the same key as the menu entry for the reality check page, so one translation
 * serves both.
 */
export function useRealityCheckMessages() {
  const { t } = useTranslation();
  return { title: t('Reality Check'), keepPlaying: t('Keep playing'), takeBreak: t('Take a break') };
}

/**
 * The apostrophe in the title is the typographic one. It is part of the key, so a straight one
 * would look up a different text.
 */
export function useReminderMessages() {
  const { t } = useTranslation();
  return {
    title: t('Welcome back Adventurer, you’re looking great!'),
    responsibleGaming: t('Responsible Gaming'),
    clickHere: t('Click here'),
    understood: t('OK, understood'),
  };
}

/**
 * The 24 hours and the first hour are fixed words in the description, without placeholders. If the
 * rule for pausing changes, both this text and its translations need new wording.
 */
export function usePauseMyPlayTranslationMessages() {
  const { t } = useTranslation();
  return {
    subtitle: t('Sometimes you need to take a moment to cool-off, we get it.'),
    description: t(
      'Pause My Play is a feature designed to prevent you from accessing the cashier or our games for up to 24 hours. After the first hour, you can manually remove this limit if you wish. After 24 hours the limit will be removed automatically.',
    ),
    warning: t('Your account is paused for'),
    buttonTextPause: t('Pause My Play'),
    buttonTextUnpause: t('Unpause'),
  };
}

/** Texts of the form shared by the deposit and spending limits. */
export function useLimitsAmountTranslationMessages() {
  // Keys are matched exactly, including case: 'limit' and 'remove limit' are separate entries from
  // any capitalised versions.
  const { t } = useTranslation();
  return {
    saveButtonText: t('Save'),
    cancelButtonText: t('Cancel'),
    noLimitMessage: t('no limit set'),
    removeLimit: t('remove limit'),
    limit: t('limit'),
    limitsLabel: t('Current limit'),
    confirmText: t('Confirm new limit in'),
    inputPlaceholder: t('Type amount'),
    unreadableAmount: t('Please enter a valid value'),
    daily: t('Daily'),
    weekly: t('Weekly'),
    monthly: t('Monthly'),
  };
}

/**
 * The text on cooling off describes what the server reports as `is_pending_limit`: a reduced limit
 * applies at once, while a raised or removed one waits. The wording has to stay in step with that
 * behaviour.
 */
export function useDepositsLimitMessages() {
  const { t } = useTranslation();
  return {
    depositLimits: t('Deposit Limits'),
    settingDeposit: t(
      'Getting a deposit limit allows you to limit the amount of funds you can deposit over a certain period. Once you’ve set the limit you can only deposit up to that value throughout the chosen time period.',
    ),
    youCanSetDeposit: t('You can set a deposit limit on a daily, weekly or monthly basis.'),
    // A function, because the caller knows the amount and has to format it as text first. The one
    // value fills both placeholders: '€20' gives "a daily deposit limit of €20 then you can only
    // deposit up to €20 per day".
    forExample: (amount: string) =>
      t(
        'For example, if you set a daily deposit limit of {{amount}} then you can only deposit up to {{amount}} per day.',
        { amount },
      ),
    settingDepositLimit: t(
      'Setting a deposit limit and reducing it will always be applied immediately. Increasing your limit or removing it altogether will be subject to a 24-hour cooling-off period.',
    ),
    whenYouReachLimit: t(
      'When you reach your set limit you will be notified and unable to deposit any further until the limit resets. Your ability to withdraw will not be affected.',
    ),
    remember: t(
      'Remember, your deposit limit works on a ‘per calendar’ basis. So when you set a limit, any deposits that occurred earlier in the day, week or month (depending on which timeframe you select) will be taken into consideration when working out your deposit limit.',
    ),
  };
}

/**
 * Some property names also occur in the deposit hook, but the texts differ. `whenYouReachLimit`
 * here adds that a withdrawal makes room for new deposits, so the two hooks can't share one entry.
 */
export function useSpendingLimitsMessages() {
  const { t } = useTranslation();
  // The worked example is fixed text in euros, unlike the deposit example with its placeholder. A
  // net position of -60 and a limit of 40 leave 60 + 40 = 100 to deposit; translations have to
  // keep these numbers consistent.
  return {
    spendingLimits: t('Spending Limits'),
    spendingLimitsIsfFeature: t(
      'Spending limits is a feature enabling you to keep control of your betting. This feature allows you to limit the amount of funds you can deposit when logged into your account over a certain time period.',
    ),
    importantToRemember: t(
      "It's important to remember that any withdrawals processed during this time are also factored into the calculation. That means you can deposit an amount equal to the value of the withdrawals in the time period made and then up to the set spending limit. For example, if you withdraw €60 (without depositing) then your net position will be -€60. If you then set a spending limit of €40 you would then be able to deposit up to €100 (€60 + €40) before your spending limit will be reached.",
    ),
    youCanSetSpendingLimit: t(
      'You can set a spending limit on a daily, weekly or monthly calendar basis, so if you set a limit after the time period has started, then any deposits and withdrawals that happened earlier in the day/week/month will be taken into consideration when applying your spending Limit.',
    ),
    requestsToDecrease: t(
      'Requests to decrease a limit will be applied immediately, but requests to increase a limit will be subject to a 24-hour cool-off period.',
    ),
    whenYouReachLimit: t(
      'When you reach your set limit you will be notified and unable to deposit any further until the limit resets or a withdrawal is made.',
    ),
  };
}

/**
 * The text before the durations ends in a colon, so it belongs directly above the list of choices,
 * of which `off` and `minutes` are the labels.
 */
export function useLimitsCheckRealityMessages() {
  const { t } = useTranslation();
  return {
    enablingRealityCheckFeature: t(
      "Enabling a reality check feature will notify you when you've been playing on our site for a certain period of time.",
    ),
    itStartFromTheMoment: t(
      'It starts from the moment you log in and will run continuously from that point, regardless of which games you play on.',
    ),
    whenYoyRecieveReality: t(
      "When you receive a reality check notification you won't be able to continue your activity until you acknowledge it.",
    ),
    enableRealityCheckBySelecting: t(
      'Enable a reality check by selecting one of the durations below (you can edit this at any time):',
    ),
    off: t('Off'),
    // `count` is the name by which i18next picks a plural form, so renaming it would lose the
    // plurals of other languages. `minutes(30)` gives '30 minutes'. The argument is in minutes,
    // whereas the timer's period is in milliseconds.
    minutes: (count: number) => t('{{count}} minutes', { count }),
    save: t('Save'),
  };
}

/**
 * The 6 weeks and the 42 days in these texts are the same span, and match the 6 * 7 days that
 * `setUserLimitTakeBreak` accepts outside Ontario. `forExclusionsLong` is `forExclusionShort` plus
 * the way to reduce an exclusion, so a page needs just one of them. `afterClicking` quotes the
 * label in `confirm`, and a translation has to use the same word in both.
 */
export function useLimitsSelfExclusionMessages() {
  const { t } = useTranslation();
  return {
    takeBreak: t('Take a Break'),
    ourTakeBreak: t(
      'Our take a break feature allows you to temporarily close your account for up to 6 weeks. Once your take a break has been confirmed you will be unable to access your account until the set time elapses.',
    ),
    afterClicking: t(
      "After clicking 'Confirm' you will need to enter your password before your exclusion will take effect.",
    ),
    selfExclusion: t('Self-Exclusion'),
    weOfferSelfExclusion: t(
      'We offer a self-exclusion feature that closes your account for a minimum of 6 months. Once your self-exclusion has been confirmed you will be unable to log into your account under any circumstances.',
    ),
    forExclusionsLong: t(
      'For exclusions up to 5 years, your account will remain closed for the duration of your self-exclusion. Permanent exclusions will close your account indefinitely. To reduce (or remove) this exclusion, you may contact our customer support team, subject to a 24-hour cool-off period.',
    ),
    forExclusionShort: t(
      'For exclusions up to 5 years, your account will remain closed for the duration of your self-exclusion. Permanent exclusions will close your account indefinitely.',
    ),
    forMoreInfo: t('For more information please contact our customer support team at'),
    confirm: t('Confirm'),
    customPeriod: t('Custom period (up to 42 days)'),
    days: t('days'),
  };
}

/** The translation key of the first text contains a brand name, which is replaced by the current brand's. */
export function useLimitNetDepositMessages() {
  // The replacement runs on the translated text, not on the key, so the lookup is the same for
  // each brand. A translation has to spell the name exactly as the key does, otherwise it stays as
  // it is. Only the first occurrence is replaced, because the search value is a string.
  const { t } = useTranslation();
  const brand = useSelector(getInitDataProjectLabelSelector);
  return {
    netDeposit: t(
      'Net deposit shows you the running total of all deposits minus the sum of all withdrawals for the lifetime of your account with Wendaril. If you would like to look at the net deposit figure over a different time frame then use the options provided.',
    ).replace('Wendaril', brand),
    entireNet: t('Entire net deposit history'),
    thisMonth: t('This month'),
    lastMonth: t('Last month'),
    customPeriod: t('Custom period (select dates below)'),
    show: t('Show'),
  };
}
