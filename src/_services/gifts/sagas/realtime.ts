/*
 * Answers realtime events about gifts and bonuses with notices, modals, navigation and fresh data.
 * `userPromoWs` connects the events to their handlers, and those that need only a fixed notice
 * come from a table. Many handlers treat an event as a signal and request the gifts or active
 * bonuses again instead of changing them in the store. Where a modal depends on loaded gifts or on
 * other modals, the handler waits for those first. Some events give amounts in hundredths and
 * others in whole units, so a handler has to know the unit before it formats one.
 */
import { delay, put, select, take } from 'typed-redux-saga';
import { wsGiftTournamentBoosterPresentActivatedAction } from '@/_services/tournaments/actions';
import { getUserInfo, setUserUpdateData } from '@/_services/user/actions';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { getLoggedUser, getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getExchangeRates } from '@/core/exchange-rates/selectors';
import { type Id, isSameId } from '@/core/http/readers';
import {
  getCurrencySettingsSelector,
  getInitDataBaseCurrencySelector,
  getInitDataLanguageSelector,
} from '@/core/init-data/selectors';
import { AmountManager } from '@/core/language/AmountManager';
import { toUserCurrency } from '@/core/media/mediaParseHelpers';
import { getMediaSettings } from '@/core/media/selectors';
import { go, history } from '@/core/routing/history';
import { takeEach } from '@/core/saga/watchers';
import { currencyChanged } from '@/core/session/actions';
import { ignoreAllPresses } from '@/platform/repeatedPress';
import { changeModal, hideModal, removeAllModal, setPushSystemModal, showModal } from '@/system/modals/actions';
import { getModals } from '@/system/modals/selectors';
import type { ModalName, ModalRecord } from '@/system/modals/types';
import type { NotificationName } from '@/system/notifications/types';
import {
  refreshGiftsAction,
  wsActiveBonusCanceledMinBonus,
  wsActiveBonusWagerPercent,
  wsPromoBannedMessage,
  wsPromoCashbonusConditionSportsAmountError,
  wsPromoCashbonusConditionSportsError,
  wsPromoCashbonusConditionWageringSnrError,
  wsPromoCashbonusWithoutSportsSettingError,
  wsPromoGiftConditionError,
  wsPromoInsufficientFundsSnrError,
  wsPromoNavigateToPromo,
  wsPromoNotBannedMessage,
  wsPromoUserAcceptFreespinError,
  wsPromoUserConfirmRequired,
  wsPromoUserCshBonusPresentActivated,
  wsPromoUserFreespinPresentActivated,
  wsPromoUserGiftsUpdated,
  wsPromoUserPresentUnavailable,
} from '../actions';
import { getActiveBonusesAction } from '../active-bonuses/actions';
import { EPromoModalNames, type GiftDetailsModalSettings, sagaPromoModalClose } from '../modals';
import { formatLimit } from '../noLimit';
import { EPromoNotificationNames as names, sagaPromoNotification, sagaPromoNotificationClose } from '../notifications';
import { parseGift } from '../parsers';
import { getGiftsByIdsSelector } from '../selectors';
import { waitForGifts } from './gifts';

/** In ms. */
const NOTICE_DELAY = 1000;

const createWarning = (name: NotificationName) => sagaPromoNotification(name, { status: 'warning' });
const createErrorNotice = (name: NotificationName) => sagaPromoNotification(name, { status: 'error' });

/**
 * For events whose notice needs nothing from the event's data, so the action is created once and
 * put again each time. `as const` keeps the pairs as tuples, which gives `event` and `notice`
 * their own types in the loop.
 */
const notices = [
  [wsPromoUserPresentUnavailable, createWarning(names.promoPresentIsNotAvailable)],
  [wsPromoUserConfirmRequired, createWarning(names.giftEmailRequireConfirm)],
  [wsPromoCashbonusWithoutSportsSettingError, createErrorNotice(names.promoCashbonusWithoutSportsSettingError)],
  [wsPromoCashbonusConditionWageringSnrError, createErrorNotice(names.promoCashbonusConditionWageringSnrError)],
  [wsPromoInsufficientFundsSnrError, createErrorNotice(names.promoInsufficientFundsSnrError)],
] as const;

/**
 * The keys are values of the event's `condition`. The type hides that a lookup may give undefined,
 * so `wsPromoGiftConditionErrorTaker` has to check the result.
 */
const conditionNotices: Record<string, NotificationName> = {
  personality: names.promoGiftConditionPersonalityPersonality,
  phone: names.promoGiftConditionPersonalityPhone,
  personality_phone: names.promoGiftConditionPersonalityPhonePersonality,
  email: names.promoGiftConditionPersonalityEmailPersonality,
  email_and_phone: names.promoGiftConditionPersonalityEmailAndPhonePersonality,
  email_or_phone: names.promoGiftConditionPersonalityEmailOrPhonePersonality,
  personality_and_phone_and_email: names.promoGiftConditionPersonalityEmailAndPhoneAndPersonality,
};

export function* userPromoWs() {
  for (const [event, notice] of notices) {
    yield* takeEach(event, function* () {
      yield* put(notice);
    });
  }
  yield* takeEach(wsPromoUserGiftsUpdated, wsPromoUserGiftsUpdatedTaker);
  yield* takeEach(wsPromoNavigateToPromo, wsPromoNavigateToPromoTaker);
  yield* takeEach(wsPromoGiftConditionError, wsPromoGiftConditionErrorTaker);
  yield* takeEach(wsPromoUserAcceptFreespinError, wsPromoUserAcceptFreespinErrorTaker);
  yield* takeEach(wsPromoUserCshBonusPresentActivated, wsPromoUserCashBonusPresentActivatedTaker, {
    // The modal contains amounts, so this would also close it.
    until: [currencyChanged],
  });
  yield* takeEach(wsPromoUserFreespinPresentActivated, wsPromoUserFreespinPresentActivatedTaker);
  yield* takeEach(wsPromoCashbonusConditionSportsError, wsPromoCashbonusConditionSportsErrorTaker);
  yield* takeEach(wsPromoCashbonusConditionSportsAmountError, wsPromoCashbonusConditionSportsAmountErrorTaker);
  yield* takeEach(wsPromoBannedMessage, showBanNotice);
  yield* takeEach(wsPromoNotBannedMessage, closeBanNotice);
  yield* takeEach(wsGiftTournamentBoosterPresentActivatedAction, wsTournamentBoosterActivated);
  yield* takeEach(wsActiveBonusWagerPercent, updateBonusWagerPercent);
  yield* takeEach(wsActiveBonusCanceledMinBonus, updatedBonuses);
}

/**
 * Only requests both lists and doesn't wait for them. A handler that needs the new gifts has to
 * wait itself, as `wsPromoUserGiftsUpdatedTaker` does.
 */
function* refreshAll() {
  yield* put(refreshGiftsAction());
  yield* put(getActiveBonusesAction());
}

function* wsPromoUserGiftsUpdatedTaker({ data }: ReturnType<typeof wsPromoUserGiftsUpdated>) {
  yield* put(refreshGiftsAction());
  // The event contains only ids, so the gifts have to be in the store before they can be shown.
  // Waiting also ends if the load fails or the session expires.
  yield* waitForGifts();
  yield* showNewGifts(data.present_ids);
  yield* put(getActiveBonusesAction());
}

function* showNewGifts(ids: Id[]) {
  const newIds = (yield* select(getGiftsByIdsSelector(ids))).map(({ id }) => id);
  // After a failed load, for example, the store may have none of these gifts, and the modal would
  // have nothing to show.
  if (!newIds.length) return;
  // Adds to the ids of a modal that is already open: if it shows 4 and 7, an event with 7 and 9
  // leads to 4, 7 and 9. The set drops the duplicate and keeps the order.
  yield* showOrUpdateModal(EPromoModalNames.giftAntiLooserPresent, ({ giftIds = [] }) => ({
    giftIds: [...new Set([...giftIds, ...newIds])],
  }));
}

/** If the modal is already open, it keeps its place in the queue. */
function* showOrUpdateModal<Settings extends object>(
  id: ModalName<Settings>,
  createSettings: (current: Partial<Settings>) => Settings,
) {
  const shownModal = (yield* select(getModals)).find((modal) => modal.id === id);
  // `createSettings` gets an empty object if the modal isn't open, so it needs defaults such as
  // `giftIds = []`.
  const modal = { id, settings: createSettings((shownModal?.settings ?? {}) as Partial<Settings>) };
  yield* put(shownModal ? changeModal(modal) : showModal(modal));
}

function openGifts() {
  // The player may be about to press something on the current page.
  ignoreAllPresses();
  go('/account/promo');
}

function* wsPromoNavigateToPromoTaker({ data }: ReturnType<typeof wsPromoNavigateToPromo>) {
  if (data.redirect_promo) openGifts();
  yield* put(getUserInfo());
  yield* put(refreshGiftsAction());
}

/**
 * Takes the player to the page where the missing details can be entered, and explains them in a
 * notice shortly afterwards.
 */
function* wsPromoGiftConditionErrorTaker({ data: { condition } }: ReturnType<typeof wsPromoGiftConditionError>) {
  const user = yield* select(getLoggedUser);
  // The address can be changed until it is confirmed.
  const { can_change_email: isEmailUnconfirmed, email } = user || {};
  // The offer of a free bonus would cover the page and the modal for the e-mailed code. The next game shows it again.
  yield* put(sagaPromoModalClose(EPromoModalNames.giftsDepositFulfilled));
  // The page for documents helps only if nothing else is missing. With an unconfirmed phone as
  // well, the player has to start at the profile.
  const lacksOnlyDocuments =
    condition === 'personality_and_phone_and_email' &&
    user &&
    !user.personality_confirmed &&
    user.has_confirmed_phone &&
    !isEmailUnconfirmed;
  go(lacksOnlyDocuments ? '/account/profile/verification/documents' : '/account/profile');

  const name = conditionNotices[condition];
  // An unknown condition still leads to the profile, but ends here without a notice or a new
  // e-mail.
  if (!name) return;
  yield* delay(NOTICE_DELAY);
  yield* put(createWarning(name));
  // Matches each condition that mentions the e-mail, such as `email_or_phone`. A player whose
  // address is confirmed or missing gets only the notice.
  if (isEmailUnconfirmed && email && condition.includes('email')) {
    // `true` also opens the modal for the code in the e-mail.
    yield* put(getUserEmailResend(email, true));
  }
}

/**
 * The amount comes in whole units, but `formatAmount` takes hundredths, so 20 is passed on as
 * 2000. If the event has no currency, the player's own is used.
 */
function* wsPromoUserAcceptFreespinErrorTaker({
  data: { amount, currency },
}: ReturnType<typeof wsPromoUserAcceptFreespinError>) {
  // 1 means the minimum deposit.
  if (amount === 1) {
    yield* put(createWarning(names.promoMakeMinDeposit));
    return;
  }
  // Other amounts are in whole units.
  const settings = { amount: yield* formatAmount(amount * 100, currency) };
  yield* put(sagaPromoNotification(names.promoMakeDepositAmount, { status: 'warning', settings }));
}

function* wsPromoUserCashBonusPresentActivatedTaker({ data }: ReturnType<typeof wsPromoUserCshBonusPresentActivated>) {
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  // The event carries the gift in the server's format, so it is parsed like a loaded one. The
  // modal then has its details without depending on the list of gifts.
  const gift = parseGift(data.gift, mediaUrl, layoutVersion, sportUrl);
  // The gift may have been activated on another device.
  yield* refreshAll();
  // Comes last because it may wait for a long time, until other modals are closed. The refresh
  // shouldn't be held up by that.
  yield* showActivatedBonus({ giftId: gift.id, activationEvent: { gift, bonus: data.bonus } });
}

/** Replaces the gift's own details if they are open. Otherwise waits until the player has closed all modals. */
function* showActivatedBonus(settings: GiftDetailsModalSettings) {
  // The loop below looks for this very object with `includes`, so it has to be created once,
  // outside the loop. It ends only when the state of the modals contains the same reference, not a
  // copy.
  const modal = { id: EPromoModalNames.giftDetails, settings };
  const isDetailsOfGift = ({ id, settings: shown }: ModalRecord) =>
    id === modal.id && isSameId((shown as GiftDetailsModalSettings).giftId, settings.giftId);
  if ((yield* select(getModals)).some(isDetailsOfGift)) yield* put(changeModal(modal));
  // Several bonuses wait for the same moment, but only the first is added then.
  while (!(yield* select(getModals)).includes(modal)) {
    // While other modals are open, waits for one to be closed and then looks again. Once none is
    // left, adds this one and checks whether it got in. If another bonus was faster, the wait
    // starts over.
    if ((yield* select(getModals)).length) yield* take([hideModal, removeAllModal]);
    else yield* put(setPushSystemModal(modal));
  }
}

/**
 * Opening the promotions page would take the player out of a running game, so in that case only
 * the data is refreshed.
 */
function* wsPromoUserFreespinPresentActivatedTaker({ data }: ReturnType<typeof wsPromoUserFreespinPresentActivated>) {
  // "Play" has activated the gift, and may have started its game before this event.
  const isInGame = history.location.pathname.includes('/game-iframe/');
  // The promotions page fetches the gifts when it opens.
  if (data.redirect_promo && !isInGame) openGifts();
  else yield* refreshAll();
}

function* wsPromoCashbonusConditionSportsErrorTaker({ data }: ReturnType<typeof wsPromoCashbonusConditionSportsError>) {
  const destination = (yield* select(getUserGameCurrencySelector)) ?? '';
  const source = (yield* select(getInitDataBaseCurrencySelector)) ?? '';
  const rates = yield* select(getExchangeRates);
  const { max_bet: limits } = data;
  // A limit given in the player's game currency is used as it is, even if it is 0, since `??`
  // passes over only null and undefined. Otherwise the limit in the base currency is converted,
  // and if that is missing too, the result is based on 0.
  const settings = {
    maxbetRaw: limits[destination] ?? toUserCurrency({ ...rates, amount: limits[source] ?? 0, source, destination }),
    maxCoeff: formatLimit(data.max_coeff),
    minCoeff: data.min_coeff,
  };
  yield* put(sagaPromoNotification(names.promoCashbonusConditionSportsError, { status: 'error', settings }));
}

function* wsPromoCashbonusConditionSportsAmountErrorTaker({
  data,
}: ReturnType<typeof wsPromoCashbonusConditionSportsAmountError>) {
  // This amount is passed on without multiplying, unlike the one in
  // `wsPromoUserAcceptFreespinErrorTaker`. No currency is given, so the player's own is used.
  const settings = { betAmount: yield* formatAmount(data.bet_amount) };
  yield* put(sagaPromoNotification(names.promoCashbonusConditionSportsAmountError, { status: 'error', settings }));
}

function* showBanNotice() {
  // Has to stay as long as the delay in `closeBanNotice`. If a ban comes at 0 s and is lifted at
  // 0.4 s, the notice opens at 1 s and closes at 1.4 s. With a longer delay here, it could open
  // after the attempt to close it.
  yield* delay(NOTICE_DELAY);
  yield* refreshAll();
  // With an infinite delay the notice doesn't time out, so `closeBanNotice` has to remove it when
  // the ban ends.
  const untilClosed = { status: 'error', delay: Number.POSITIVE_INFINITY, showOnAllPages: true } as const;
  yield* put(sagaPromoNotification(names.userBlockedPromoActive, untilClosed));
}

function* closeBanNotice() {
  // The same delay, so that it closes even a notice that is about to open.
  yield* delay(NOTICE_DELAY);
  yield* refreshAll();
  yield* put(sagaPromoNotificationClose(names.userBlockedPromoActive));
}

function* wsTournamentBoosterActivated({
  data: { multiplier, hours },
}: ReturnType<typeof wsGiftTournamentBoosterPresentActivatedAction>) {
  const settings = { multiplier, hours };
  yield* put(sagaPromoNotification(names.giftTournamentBoosterActivated, { status: 'success', settings }));
}

/**
 * The event already contains the new bonus amount, so progress needs no request. With a target of
 * 5000, a wagered amount of 4999 only updates the user, while 5000 also loads the active bonuses
 * again.
 */
function* updateBonusWagerPercent({ data: { cb, wb, wt } }: ReturnType<typeof wsActiveBonusWagerPercent>) {
  yield* put(setUserUpdateData({ current_bonus_amount: cb }));
  // The wagered amount (`wb`) has reached its target (`wt`), so the bonus ends.
  if (wb >= wt) yield* put(getActiveBonusesAction());
}

function* updatedBonuses() {
  yield* put(getActiveBonusesAction());
}

/** `value` is in hundredths. */
function* formatAmount(value: number, currency?: string) {
  // The currency decides only how the value is written; nothing is converted here. The caller has
  // to pass a value that is already in that currency.
  return AmountManager.getIntNumberFormat({
    value,
    currency: currency || (yield* select(getLoggedUserCurrency)),
    lang: yield* select(getInitDataLanguageSelector),
    currencySettings: yield* select(getCurrencySettingsSelector),
  });
}
