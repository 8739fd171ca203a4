import { all, delay, put, select } from 'typed-redux-saga';
import { getActiveBonusesAction } from '@/_services/gifts/active-bonuses/actions';
import { wsGiftTournamentBoosterPresentActivatedAction } from '@/_services/tournaments/actions';
import { getUserInfo, getUserInfoPartialAction, setUserUpdateData } from '@/_services/user/actions';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { getLoggedUser, getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getCurrencySettingsSelector, getInitDataLanguageSelector } from '@/core/init-data/selectors';
import { AmountManager } from '@/core/locale/AmountManager';
import { getParserValues } from '@/core/media/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { takeEach } from '@/core/saga/watchers';
import { changeModal, showModal } from '@/system/modals/actions';
import { getModals } from '@/system/modals/selectors';
import type { ModalName } from '@/system/modals/types';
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
import { EPromoModalNames } from '../modals';
import { orNoLimit } from '../noLimit';
import { EPromoNotificationNames as names, sagaPromoNotification, sagaPromoNotificationClose } from '../notifications';
import { parseGift } from '../parsers';
import { getGiftsByIdsSelector } from '../selectors';
import { untilGiftsAre } from './gifts';

/** The page that an event opens, or the lists that it changes, come before its notice. */
const NOTICE_DELAY = 1000;

const warning = (name: NotificationName) => sagaPromoNotification(name, { status: 'warning' });
const failure = (name: NotificationName) => sagaPromoNotification(name, { status: 'error' });

/** Events that only tell the player something. */
const notices = [
  [wsPromoUserPresentUnavailable, warning(names.promoPresentIsNotAvailable)],
  [wsPromoUserConfirmRequired, warning(names.giftEmailRequireConfirm)],
  [wsPromoCashbonusWithoutSportsSettingError, failure(names.promoCashbonusWithoutSportsSettingError)],
  [wsPromoCashbonusConditionWageringSnrError, failure(names.promoCashbonusConditionWageringSnrError)],
  [wsPromoInsufficientFundsSnrError, failure(names.promoInsufficientFundsSnrError)],
] as const;

/** What the player has to confirm for a gift. */
const conditions: Record<string, NotificationName> = {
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
  yield* takeEach(wsPromoUserCshBonusPresentActivated, wsPromoUserCashBonusPresentActivatedTaker);
  yield* takeEach(wsPromoUserFreespinPresentActivated, wsPromoUserFreespinPresentActivatedTaker);
  yield* takeEach(wsPromoCashbonusConditionSportsError, wsPromoCashbonusConditionSportsErrorTaker);
  yield* takeEach(wsPromoCashbonusConditionSportsAmountError, wsPromoCashbonusConditionSportsAmountErrorTaker);
  yield* takeEach(wsPromoBannedMessage, tellBan);
  yield* takeEach(wsPromoNotBannedMessage, liftBan);
  yield* takeEach(wsGiftTournamentBoosterPresentActivatedAction, wsTournamentBoosterActivated);
  yield* takeEach(wsActiveBonusWagerPercent, updateBonusWagerPercent);
  yield* takeEach(wsActiveBonusCanceledMinBonus, updatedBonuses);
}

function* refreshAll() {
  yield* put(refreshGiftsAction());
  yield* put(getActiveBonusesAction());
}

function* wsPromoUserGiftsUpdatedTaker({ data }: ReturnType<typeof wsPromoUserGiftsUpdated>) {
  const { FULFILLED, REJECTED, INIT } = ERequestStatus;
  yield* all([untilGiftsAre(FULFILLED, REJECTED, INIT), put(refreshGiftsAction())]);
  yield* present(data.present_ids);
  yield* put(getActiveBonusesAction());
}

/** Gifts that come while the window is open follow those in it. */
function* present(ids: string[]) {
  const newIds = (yield* select(getGiftsByIdsSelector(ids))).map(({ id }) => id);
  if (!newIds.length) return;
  yield* showInItsPlace(EPromoModalNames.giftAntiLooserPresent, ({ giftIds = [] }) => ({
    giftIds: [...new Set([...giftIds, ...newIds])],
  }));
}

/** Another window that waits behind an open one of this name still comes after it. */
function* showInItsPlace<Settings extends object>(
  id: ModalName<Settings>,
  make: (shown: Partial<Settings>) => Settings,
) {
  const open = (yield* select(getModals)).find((modal) => modal.id === id);
  const modal = { id, settings: make((open?.settings ?? {}) as Partial<Settings>) };
  yield* put(open ? changeModal(modal) : showModal(modal));
}

function* wsPromoNavigateToPromoTaker({ data }: ReturnType<typeof wsPromoNavigateToPromo>) {
  if (data.redirect_promo) go('/account/promo');
  yield* put(getUserInfo());
  yield* put(refreshGiftsAction());
}

function* wsPromoGiftConditionErrorTaker({ data: { condition } }: ReturnType<typeof wsPromoGiftConditionError>) {
  const user = yield* select(getLoggedUser);
  const lacksOnlyDocuments =
    condition === 'personality_and_phone_and_email' &&
    user &&
    !user.personality_confirmed &&
    user.has_confirmed_phone &&
    !user.can_change_email;
  go(lacksOnlyDocuments ? '/account/profile/verification/documents' : '/account/profile');

  const name = conditions[condition];
  if (!name) return;
  yield* delay(NOTICE_DELAY);
  yield* put(warning(name));
  const { can_change_email, email } = user || {};
  if (can_change_email && email && condition.includes('email')) {
    yield* put(getUserEmailResend(email, true));
  }
}

function* wsPromoUserAcceptFreespinErrorTaker({
  data: { amount, currency },
}: ReturnType<typeof wsPromoUserAcceptFreespinError>) {
  if (amount === 1) {
    yield* put(warning(names.promoMakeMinDeposit));
    return;
  }
  const settings = { amount: yield* writeAmount(amount * 100, currency) };
  yield* put(sagaPromoNotification(names.promoMakeDepositAmount, { status: 'warning', settings }));
}

/** An open window of the gift gives way to that of the bonus it became. */
function* wsPromoUserCashBonusPresentActivatedTaker({ data }: ReturnType<typeof wsPromoUserCshBonusPresentActivated>) {
  const gift = parseGift(data.gift, ...(yield* select(getParserValues)));
  const activated = { gift, bonus: data.bonus };
  yield* showInItsPlace(EPromoModalNames.giftDetails, () => ({ giftId: gift.id, activated }));
  // It may have been activated on another of the player's devices.
  yield* refreshAll();
}

function* wsPromoUserFreespinPresentActivatedTaker({ data }: ReturnType<typeof wsPromoUserFreespinPresentActivated>) {
  if (data.redirect_promo) go('/account/promo');
  else yield* refreshAll();
}

function* wsPromoCashbonusConditionSportsErrorTaker({ data }: ReturnType<typeof wsPromoCashbonusConditionSportsError>) {
  const currency = yield* select(getUserGameCurrencySelector);
  const settings = {
    maxbetRaw: data.max_bet[currency ?? ''] ?? 0,
    maxCoeff: orNoLimit(data.max_coeff),
    minCoeff: data.min_coeff,
  };
  yield* put(sagaPromoNotification(names.promoCashbonusConditionSportsError, { status: 'error', settings }));
}

function* wsPromoCashbonusConditionSportsAmountErrorTaker({
  data,
}: ReturnType<typeof wsPromoCashbonusConditionSportsAmountError>) {
  const settings = { betAmount: yield* writeAmount(data.bet_amount) };
  yield* put(sagaPromoNotification(names.promoCashbonusConditionSportsAmountError, { status: 'error', settings }));
}

function* tellBan() {
  yield* delay(NOTICE_DELAY);
  yield* refreshAll();
  const untilClosed = { status: 'error', delay: Number.POSITIVE_INFINITY } as const;
  yield* put(sagaPromoNotification(names.userBlockedPromoActive, untilClosed));
}

function* liftBan() {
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

function* updateBonusWagerPercent({ data: { cb, wb, wt } }: ReturnType<typeof wsActiveBonusWagerPercent>) {
  yield* put(setUserUpdateData({ current_bonus_amount: cb }));
  if (wb < wt) return;
  yield* put(getActiveBonusesAction());
  yield* put(getUserInfoPartialAction(['current_bonus_amount', 'currency']));
}

function* updatedBonuses() {
  yield* put(getActiveBonusesAction());
}

/** In the player's language and, where none is given, currency. */
function* writeAmount(value: number, currency?: string) {
  return AmountManager.getIntNumberFormat({
    value,
    currency: currency || (yield* select(getLoggedUserCurrency)),
    lang: yield* select(getInitDataLanguageSelector),
    currencySettings: yield* select(getCurrencySettingsSelector),
  });
}
