/*
 * Bundles the gifts feature for the app: the `gifts` object gathers its APIs, reducers, saga and
 * event map, while two top-level calls register its modals and notifications as a side effect of
 * importing the module. Many of the modals get only the id of a gift or bonus in their settings; a
 * wrapper built with `modalForRecord` looks the record up in the store, and a lookup that yields
 * undefined closes the modal. The wrappers are constants, so they have to stand above the
 * registration that uses them.
 */
import type { Feature } from '@/core/feature';
import type { Id } from '@/core/http/readers';
import { modalForRecord } from '@/system/modals/modalForRecord';
import { RegisterModal } from '@/system/modals/registry';
import { RegisterNotification } from '@/system/notifications/registry';
import { ActiveBonusesAPI } from './active-bonuses/api';
import { activeBonusesReducers } from './active-bonuses/reducer';
import { Remove } from './active-bonuses/screens/Remove';
import { SportWagering } from './active-bonuses/screens/SportWagering';
import { getActiveBonusByIdSelector } from './active-bonuses/selectors';
import { PromoCashbonusConditionSportsError, PromoConfirmEmailForPresent } from './alerts';
import { GiftsAPI } from './api';
import { BonusHistoryAPI } from './bonus-history/api';
import { bonusHistoryReducers } from './bonus-history/reducer';
import { HistoryDetails } from './bonus-history/screens/HistoryDetails';
import { promoEventActionMap } from './events';
import {
  type BonusModalSettings,
  EPromoModalNames,
  type GamesModalSettings,
  type GiftDetailsModalSettings,
  type GiftModalSettings,
} from './modals';
import { EPromoNotificationNames } from './notifications';
import { onboardingReducers } from './onboarding/reducer';
import { giftsReducers } from './reducer';
import { giftsSaga } from './sagas';
import { DepositFulfilled } from './screens/DepositFulfilled';
import { GiftDetails } from './screens/details/GiftDetails';
import {
  GiftExtraCashBackActivated,
  GiftExtraCashBackCollect,
  GiftExtraCashBackDetails,
} from './screens/ExtraCashback';
import { GiftAntiLooserPresent } from './screens/GiftAntiLooserPresent';
import { GiftAttention } from './screens/GiftAttention';
import { GiftFreebetConditions } from './screens/GiftFreebetConditions';
import { GiftInfo } from './screens/GiftInfo';
import { GiftSelectGame } from './screens/GiftSelectGame';
import { GiftSelectTournament } from './screens/GiftSelectTournament';
import { getGiftsByIdSelector, getGiftsDepositFulfilledSelector } from './selectors';

/**
 * The reducer keys are the names of the state slices, and the tests build their stores under the
 * same names, so a renamed key has to change there too. `satisfies` checks the object against
 * `Feature` but keeps its exact type, so the types of the single reducers aren't widened.
 */
export const gifts = {
  api: { PromoGifts: GiftsAPI, PromoBonusHistory: BonusHistoryAPI, PromoActiveBonuses: ActiveBonusesAPI },
  reducers: {
    promoGifts: giftsReducers,
    promoActiveBonuses: activeBonusesReducers,
    bonusHistory: bonusHistoryReducers,
    onboarding: onboardingReducers,
  },
  sagas: giftsSaga,
  signedInOnlyEvents: promoEventActionMap,
} satisfies Feature;

// Wrappers that pass the current record from the store to a modal, and close the modal when the record is gone.
const withGift = modalForRecord((state, { giftId }: GiftModalSettings) => getGiftsByIdSelector(giftId)(state));
/** Also closes the modal once the gift is activated. */
const withInactiveGift = modalForRecord((state, { giftId }: GiftModalSettings) => {
  // A missing gift and an activated one both end as undefined: without a gift,
  // `gift?.is_activated` is undefined too, and the missing gift itself is returned.
  const gift = getGiftsByIdSelector(giftId)(state);
  return gift?.is_activated ? undefined : gift;
});
/**
 * Looks among the active bonuses rather than the gifts, so these modals close once the selector no
 * longer finds the bonus there.
 */
const withBonus = modalForRecord((state, { bonusId }: BonusModalSettings) =>
  getActiveBonusByIdSelector(bonusId)(state),
);
/** Undefined closes the modal. */
const emptyToUndefined = <Item>(list: Item[]) => (list.length ? list : undefined);

// The lookups differ in what keeps a modal open. `giftSelectGame` falls back to the accepted gift
// from its settings, so it survives the removal of the gift from the store.
// `giftAntiLooserPresent` skips ids without a gift: `['new', 'unknown']` with only `new` in the
// store gives a list of one, and no match at all gives undefined. `giftExtraCashBackActivated` and
// `activeBonusHistoryDetails` have no wrapper, so no missing record closes them here.
RegisterModal(EPromoModalNames, {
  giftsDepositFulfilled: modalForRecord((state) => emptyToUndefined(getGiftsDepositFulfilledSelector(state)))(
    DepositFulfilled,
  ),
  giftAttention: withInactiveGift(GiftAttention),
  giftInfo: withInactiveGift(GiftInfo),
  // The event's gift comes first, since the stored one may not be marked as activated yet.
  giftDetails: modalForRecord(
    (state, { activationEvent, giftId }: GiftDetailsModalSettings) =>
      activationEvent?.gift ?? getGiftsByIdSelector(giftId)(state),
  )(GiftDetails),
  giftSelectGame: modalForRecord(
    (state, { acceptedGift, giftId }: GamesModalSettings) => getGiftsByIdSelector(giftId)(state) ?? acceptedGift,
  )(GiftSelectGame),
  giftDialogSelectTournament: withGift(GiftSelectTournament),
  giftFreebetConditions: withGift(GiftFreebetConditions),
  giftExtraCashBackCollect: withGift(GiftExtraCashBackCollect),
  giftExtraCashBackActivated: GiftExtraCashBackActivated,
  giftExtraCashBackDetails: withGift(GiftExtraCashBackDetails),
  giftAntiLooserPresent: modalForRecord((state, { giftIds }: { giftIds: Id[] }) =>
    emptyToUndefined(giftIds.flatMap((id) => getGiftsByIdSelector(id)(state) ?? [])),
  )(GiftAntiLooserPresent),
  activeBonusRemove: withBonus(Remove),
  activeBonusSportWagering: withBonus(SportWagering),
  activeBonusHistoryDetails: HistoryDetails,
});

// Each message is a function of `t` and, where needed, of the notice's settings, so nothing is
// translated at the time of registration. Notices that are more than a text are registered as
// components instead.
RegisterNotification(EPromoNotificationNames, {
  messages: {
    // The same `GiftPresentAreActiveException` leads to this message for an `extra_cashback` and
    // to the next one for a `sport_quest`.
    giftAreActive: (t) => t('Only one extra cashback can be activated at the same time'),
    giftSportQuestAreActive: (t) => t('Only one Sport Quest can be activated at the same time'),
    promoPresentIsNotAvailable: (t) => t('The Present is not available.'),
    promoMakeMinDeposit: (t) => t('Please make the minimum deposit to receive the Present.'),
    // Nothing here formats the amount or adds a currency, so the sender of the notice has to pass
    // it ready to show.
    promoMakeDepositAmount: (t, { amount }) =>
      t('Please make a deposit of {{amount}} to receive the Present.', { amount }),
    promoCashbonusWithoutSportsSettingError: (t) => t("Your current bonus doesn't allow to place bets on Sports."),
    // Differs from `promoCashbonusConditionSportsError` below, which has a component and not a
    // text with a limit.
    promoCashbonusConditionSportsAmountError: (t, { betAmount }) =>
      t('According to the paragraph 30.1.5 of terms and conditions your bet can not be bigger than {{betAmount}}', {
        betAmount,
      }),
    promoCashbonusConditionWageringSnrError: (t) =>
      t('Attention! A risk free bet is not available with an active bonus on your balance.'),
    promoInsufficientFundsSnrError: (t) =>
      t('Not enough funds! Please make a deposit in order to have a risk-free bet available.'),
    // From here on, each combination of confirmations has a whole sentence of its own; they aren't
    // joined from parts, so a further combination needs a further entry.
    promoGiftConditionPersonalityPhone: (t) => t('Please confirm your phone number to receive the Present.'),
    promoGiftConditionPersonalityPersonality: (t) => t('Please confirm your personality to receive the Present.'),
    promoGiftConditionPersonalityPhonePersonality: (t) =>
      t('Please confirm your personality and phone number to receive the Present.'),
    // Asks for the email and the phone number only, despite the end of its key. The entry that
    // asks for all three has one more `And` in its key.
    promoGiftConditionPersonalityEmailAndPhonePersonality: (t) =>
      t('Please confirm your email and phone number activate your present.'),
    promoGiftConditionPersonalityEmailPersonality: (t) => t('Please confirm your email to activate your present.'),
    // Either confirmation is enough here, while the entry with `EmailAndPhone` asks for both.
    promoGiftConditionPersonalityEmailOrPhonePersonality: (t) =>
      t('Please confirm your email or phone number to activate your present.'),
    promoGiftConditionPersonalityEmailAndPhoneAndPersonality: (t) =>
      t('Please confirm your email, phone number and personality to activate your present.'),
    // The hours are translated first, by a nested call, and then inserted as a finished text. With
    // a multiplier of 2 and 24 hours, and no translation for `hourValue`, the sentence ends in "x2
    // for 24 h."
    giftTournamentBoosterActivated: (t, { multiplier, hours }) =>
      t('Booster is activated! All points multiplied x{{multiplier}} for {{hours}}.', {
        multiplier: String(multiplier),
        hours: t('hourValue', { count: hours, defaultValue: '{{count}} h' }),
      }),
    bonusHistoryNoBonuses: (t) => t('No bonuses have been found'),
    bonusHistoryTooSoon: (t) => t('Please try again later'),
    bonusHistoryRangeError: (t) => t('The start date can not be later than the end date'),
    userBlockedPromoActive: (t) => t('You are opted out from promo activities, please contact customer support'),
  },
  components: {
    giftEmailRequireConfirm: PromoConfirmEmailForPresent,
    promoCashbonusConditionSportsError: PromoCashbonusConditionSportsError,
  },
});
