/*
 * Looks up the texts of the gift and bonus screens in the current language and returns them as one
 * object, grouped by where they are shown. Nearly all entries are finished strings. The two texts
 * with placeholders are functions instead, which the caller completes with its values. Some
 * entries differ only in capitals or punctuation, such as `attention` and `ATTENTION` or `expires`
 * and `expires2`, but they are separate keys with separate translations, so one can't replace the
 * other.
 */
import { useTranslation } from '@/core/language/useTranslation';

/**
 * Texts about gifts and bonuses. Each text is also the key of its translations, so even spelling mistakes and
 * unfinished sentences must stay.
 */
export function useGiftMessages() {
  // As a hook, this may only be called while a component or another hook renders, at its top
  // level. Each call translates all the plain texts again and returns a new object, so the object
  // as a whole is a poor dependency for an effect or a memo: it differs after every render, even
  // in the same language. Depend on a single text instead.
  const { t } = useTranslation();
  return {
    // Buttons and labels of the gift modals and tiles
    activate: t('Activate'),
    play: t('Play'),
    collect: t('Collect'),
    back: t('Back'),
    cancel: t('Cancel'),
    ok: t('Ok'),
    continue: t('Continue'),
    expires: t('Expires'),
    from: t('from'),
    activationCondition: t('Activation condition'),
    forFullTermsPlease: t('For full terms please'),
    clickHere: t('click here'),

    // Activation and deposit notices
    attention: t('Attention!'),
    // The parameter has the same name as the placeholder, because the shorthand property passes it
    // on under that name. Renaming only the parameter would leave the placeholder unfilled.
    // Nothing is formatted here, so the caller passes the amount with its currency: '20 EUR' gives
    // “Please make a deposit of 20 EUR to receive the Present.” where the text isn't translated.
    makeDeposit: (necessary_deposit_amount: string) =>
      t('Please make a deposit of {{necessary_deposit_amount}} to receive the Present.', { necessary_deposit_amount }),
    requiredDeposit: t(
      'If you can not make a required deposit in one single payment when activating your present you still can make several payments only if no bets placed and/or payouts made between the payments.',
    ),
    // The same text as `requiredDeposit`. Each is shown under its own condition.
    cantMakeRequiredDeposit: t(
      'If you can not make a required deposit in one single payment when activating your present you still can make several payments only if no bets placed and/or payouts made between the payments.',
    ),
    bonusAvailable: t('A free bonus is available.'),
    activateIt: t('Activate it before making a bet!'),
    ifYouDontActivate: t(
      "If you don't activate the bonus and start playing a new deposit will be required to claim bonuses.",
    ),
    congratulations: t('Congratulations! You have activated the bonus'),
    extraCashbackActivated: t('Extra cashback has been activated.'),
    nextHours: t('The next 24 hours you have a guaranteed cashback for all loses in included games.'),
    youCanCollectCashback: t(
      'You can collect cashback anytime after activation. After the first collection the cashback',
    ),
    collectCashbackOnce: t(
      'You can collect cashback only one time. If you activate it now, the remaining time will be purged and cashback will be destructed.',
    ),

    // Gift details, freebet conditions, game and tournament choice
    Deposit: t('Deposit'),
    // Not to be confused with `maxBonus`, the maximum withdrawal
    MaxBonus: t('Max bonus'),
    wager: t('Wager'),
    bonusExpiry: t('Bonus expiry, hours'),
    bonusOffer: t('Bonus Offer will be forfeited'),
    gameContribution: t('Game Contribution'),
    freebetConditions: t('Freebet conditions'),
    chooseYourGame: t('Choose your game'),
    Tournaments: t('Tournaments'),
    Games: t('Games'),
    Any: t('Any'),

    // Bonus conditions shared by gift details and active bonus cards
    bonus: t('Bonus'),
    bonusDeposit: t('Bonus + Deposit'),
    maxBet: t('Max bet'),
    maxBonus: t('Max bonus withdrawal'),
    penalty: t('Penalty'),
    bonusFund: t('Removal of bonus funds'),
    noPenalty: t('No penalty'),
    maxCash: t('Maximum cash bet'),
    maxCashBonus: t('Max bet (Cash or Bonus)'),

    // Sport wagering conditions
    sportsWagering: t('Sports Wagering'),
    sportWagering: t('Sport Wagering'),
    sportWageringDescription: t(
      'The indicated sports wagering requirement is calculated with sports bonus wagering multiplier taken into account. You can find more information about wagering multiplier by clicking “Sports wagering” below.',
    ),
    oddCount: t('Odd count in the coupon'),
    oddFrom: t('Odd from'),
    oddTo: t('Odd to'),
    wagerMulti: t('Wager multiply'),
    WagerMuliply: t('Wager Muliply'),
    eventCount: t('Event count'),
    minOdd: t('Min odd'),
    maxOdd: t('Max odd'),
    sportType: t('sport type'),
    sportLeagues: t('sport leagues'),
    sportEvents: t('sport events'),

    // Gifts page, active bonuses page and active bonus card
    gifts: t('Gifts'),
    visitShop: t('Visit Shop'),
    noAnyGiftsAvailable: t('There are no any gifts available at the moment.'),
    giftsDisabled: t(
      'Your have gifts disabled. Please contact customer support if you want to receive the hottest offers.',
    ),
    findGiftsInShop: t("You don't have any gifts available. You may find some awesome offers in our shop."),
    noBonuses: t(
      "You don't have any active bonuses right now. You can activate bonuses and other nice things from your Promotions page.",
    ),
    termsAndConditions: t('Promotion Terms and Conditions'),
    promotion: t('Promotion'),
    bonusAmount: t('Bonus amount'),
    expiresIn: t('Expires in'),
    wageredFar: t('Wagered so far'),
    pending: t('Pending'),
    wagering: t('Wagering'),
    removeBonus: t('Remove this bonus'),
    d: t('d'),
    h: t('h'),
    m: t('m'),
    s: t('s'),

    // Bonus history
    bonusHistory: t('Bonuses History'),
    status: t('Status'),
    amount: t('Amount'),
    of: t('of'),
    bonusReceived: t('Bonuses Received in Total'),
    more: t('More'),
    datePickerPlaceholder: t('Enter date'),
    amountWagered: t('Amount Wagered:'),
    na: t('N/A'),
    maximumBet: t('Maximum Bet'),
    awarded: t('Awarded:'),
    wagerRequirement: t('Wager Requirement:'),
    expires2: t('Expires:'),
    maxBonusWithdrawal: t('Max Bonus Withdrawal:'),
    Active: t('Active'),
    Cancelled: t('Cancelled'),
    Wagered: t('Wagered'),
    Nulled: t('Nulled'),

    // Promo notices
    PleaseConfirmYourMail: t('Please confirm your e-mail'),
    ATTENTION: t('ATTENTION!'),
    // All four values are inserted as texts, with the currency in front of the amount. For
    // example, 'EUR', '5', '1.5' and '3' give “… can not bet more than EUR 5 and have a ratio from
    // 1.5 to 3.” An amount in hundredths has to be converted before the call, or the limit would
    // read a hundred times too high. As above, the parameter names must match the placeholders.
    AccordingToTheBonus: (currency: string, maxbet: string, minCoeff: string, maxCoeff: string) =>
      t(
        'According to the bonus wagering rules you can not bet more than {{currency}} {{maxbet}} and have a ratio from {{minCoeff}} to {{maxCoeff}}.',
        { currency, maxbet, minCoeff, maxCoeff },
      ),
  };
}
