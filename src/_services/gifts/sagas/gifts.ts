import type { Action } from '@reduxjs/toolkit';
import { call, delay, put, select, take } from 'typed-redux-saga';
import { getActiveBonusesAction } from '@/_services/gifts/active-bonuses/actions';
import { doubtSessionAction, getUserInfo } from '@/_services/user/actions';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';
import { getParserValues } from '@/core/media/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getRawLocationSectionUrl } from '@/core/routing/lastLocation';
import { context } from '@/core/saga/context';
import { once } from '@/core/saga/once';
import { sleep } from '@/core/saga/sleep';
import { takeEach, takeInTurn, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import type { NotificationName } from '@/system/notifications/types';
import { errorNotices } from '@/system/requests/errorNotices';
import { requestAndVerify } from '@/system/requests/requestAndVerify';
import {
  clearGifts,
  getGiftAcceptAction,
  getGiftCartDepositGiftAction,
  getGiftCollectExtraCashback,
  getGiftsAction,
  keepGiftCartBonusAction,
  refreshGiftsAction,
  removeGiftAction,
  setGiftCartBonusAction,
  setGiftCartDepositGiftStatusAction,
  setGiftsAction,
  setGiftsRequestStatusAction,
  showDialogAboutForgottenGiftsAction,
  undoGiftCartBonusAction,
} from '../actions';
import {
  GiftAuthRequiredException,
  GiftEmailRequireConfirmException,
  GiftPresentAreActiveException,
} from '../exceptions';
import { EPromoModalNames, sagaPromoModal } from '../modals';
import { endOf } from '../nextStep';
import { EPromoNotificationNames as names, sagaPromoNotification } from '../notifications';
import { parseGifts } from '../parsers';
import { getGiftsByIdSelector, getGiftsDepositFulfilledSelector, getGiftsRequestStatusSelector } from '../selectors';
import { slotOf } from '../slots';
import type { Gift } from '../types';

export function* promoGiftsSaga() {
  yield* takeInTurn(refreshGiftsAction, getUserGifts, {
    status: setGiftsRequestStatusAction,
    until: [clearGifts],
  });
  yield* takeNewest(setGiftsAction, removeEnded, { until: [clearGifts] });
  yield* takeEach(getGiftsAction, askUnlessAsked);
  const idOf = ({ giftId }: { giftId: string }) => giftId;
  yield* takeEach(getGiftCollectExtraCashback, once(idOf, getGiftCollectExtraCashbackSaga), { onError: tellAndReload });
  yield* takeEach(getGiftAcceptAction, once(idOf, getGiftAcceptSaga), { onError: tellNotAccepted });
  yield* takeEach(getGiftCartDepositGiftAction, getGiftCartDepositGiftSaga, {
    status: setGiftCartDepositGiftStatusAction,
    onError: tellAndReload,
  });
  yield* takeEach(showDialogAboutForgottenGiftsAction, checkToShowDialogAboutForgottenGiftsSaga);
}

/** Ends with the load, for who waits for it. */
function* askUnlessAsked() {
  if (!(yield* areLoading())) yield* put(refreshGiftsAction());
  yield* untilGiftsAre(ERequestStatus.FULFILLED, ERequestStatus.REJECTED, ERequestStatus.INIT);
}

function* areLoading() {
  return (yield* select(getGiftsRequestStatusSelector)) === ERequestStatus.PENDING;
}

/** Says whether the list has come. */
function* getUserGifts() {
  const { PromoGifts } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const lastSection = yield* chooseSection();
  try {
    const { gifts, allow_presents } = yield* call(() => PromoGifts.loadGifts({ chosenCurrency, lastSection }));
    const parserValues = yield* select(getParserValues);
    yield* put(setGiftsAction(parseGifts(gifts, ...parserValues), allow_presents));
    return true;
  } catch (error) {
    if (!(error instanceof GiftAuthRequiredException)) throw error;
    yield* put(doubtSessionAction());
    yield* put(clearGifts());
    return false;
  }
}

/** A gift goes when its time is up. The server has the last word: a phone's clock may be ahead. */
function* removeEnded({ gifts }: ReturnType<typeof setGiftsAction>) {
  const ends = gifts.map((gift) => ({ giftId: gift.id, end: endOf(gift) ?? 0 }));
  const ahead = ends.filter(({ end }) => end > Date.now()).sort((one, other) => one.end - other.end);
  for (const { giftId, end } of ahead) {
    yield* sleep(end - Date.now());
    yield* put(removeGiftAction(giftId));
    yield* delay(1000);
    yield* put(refreshGiftsAction());
  }
}

/** On the player's own page of promotions, gifts of the section that they come from stand first. */
function* chooseSection() {
  const { instance: history } = yield* context('history');
  if (!history.location.pathname.includes('promo/promotions')) return undefined;

  const last = (yield* call(getRawLocationSectionUrl)) ?? '';
  const { sport, casino, livedealers, finance } = (yield* select(getInitDataServicesSelector)) ?? {};
  const isFrom = (service?: { url?: string } | null) => Boolean(service?.url && last.includes(service.url));
  if (isFrom(sport)) return 'sport';
  if (isFrom(casino) || isFrom(livedealers)) return 'casino';
  return isFrom(finance) ? 'finance' : undefined;
}

/** Where the answer gets lost, the list says what has become of the gift. `undo` holds until it does. */
function* change(request: () => Promise<unknown>, giftId: string, isDone: (gift?: Gift) => boolean, undo?: Action) {
  function* learn() {
    if (undo) yield* put(undo);
    if (!(yield* call(getUserGifts))) return undefined;
    return isDone(yield* select(getGiftsByIdSelector(giftId))) ? {} : (false as const);
  }
  yield* requestAndVerify(request, learn, { announcesSuccess: true });
}

function* getGiftCollectExtraCashbackSaga({ giftId }: ReturnType<typeof getGiftCollectExtraCashback>) {
  const { PromoGifts } = yield* context('API');
  const isCollected = (gift?: Gift) => !gift?.cashback_available;
  yield* change(() => PromoGifts.collectExtraCashback(giftId), giftId, isCollected);
  yield* put(refreshGiftsAction());
}

function* getGiftAcceptSaga(action: ReturnType<typeof getGiftAcceptAction>) {
  const { PromoGifts } = yield* context('API');
  const isAccepted = (gift?: Gift) => !gift || gift.is_activated || gift.is_accepted;
  yield* change(() => PromoGifts.acceptGift(action.giftId, action.giftType), action.giftId, isAccepted);
  yield* put(getUserInfo());
  yield* put(getActiveBonusesAction());
  yield* endAcceptance(action, ERequestStatus.FULFILLED);
}

function* tellNotAccepted(error: unknown, action: ReturnType<typeof getGiftAcceptAction>) {
  const areActive = action.giftType === 'sport_quest' ? names.giftSportQuestAreActive : names.giftAreActive;
  const warning = (name: NotificationName) => sagaPromoNotification(name, { status: 'warning' });
  const notice = yield* errorNotices([
    [GiftPresentAreActiveException, warning(areActive)],
    [GiftEmailRequireConfirmException, warning(names.giftEmailRequireConfirm)],
  ])(error);
  yield* endAcceptance(action, ERequestStatus.REJECTED);
  return notice;
}

function* endAcceptance({ cb }: ReturnType<typeof getGiftAcceptAction>, outcome: ERequestStatus) {
  yield* put(refreshGiftsAction());
  cb?.(outcome);
}

/** The gift is marked at once, so that the cashier can say what it brings. */
function* getGiftCartDepositGiftSaga({
  giftId,
  giftType,
  status,
  cb,
}: ReturnType<typeof getGiftCartDepositGiftAction>) {
  const slot = slotOf({ type: giftType });
  const chosen = status === 'set' ? giftId : undefined;
  const undo = undoGiftCartBonusAction(slot);
  yield* put(setGiftCartBonusAction(chosen, slot));
  const { PromoGifts } = yield* context('API');
  try {
    const isDone = (gift?: Gift) => (gift?.is_choosen ?? false) === (status === 'set');
    yield* change(() => PromoGifts.cashDepositGift(giftId, giftType, status), giftId, isDone, undo);
  } catch (error) {
    yield* put(undo);
    throw error;
  }
  yield* put(keepGiftCartBonusAction(chosen, slot));
  cb?.();
}

/** Only the server knows now what lies in the cart, or whether the gift is still there. */
function* tellAndReload(error: unknown) {
  yield* put(refreshGiftsAction());
  return errorNotice(error);
}

function* checkToShowDialogAboutForgottenGiftsSaga({
  afterSetGifts,
}: ReturnType<typeof showDialogAboutForgottenGiftsAction>) {
  if (afterSetGifts) yield* untilGiftsAre(ERequestStatus.FULFILLED);
  const forgotten = yield* select(getGiftsDepositFulfilledSelector);
  if (forgotten.length) yield* put(sagaPromoModal(EPromoModalNames.giftsDepositFulfilled));
}

/** Waits for the next end of a load after which no other one follows. */
export function* untilGiftsAre(...ends: ERequestStatus[]) {
  do {
    yield* take([setGiftsAction, setGiftsRequestStatusAction]);
    // A load that waits for its turn begins right after the last one.
    yield* delay(0);
  } while (!ends.includes(yield* select(getGiftsRequestStatusSelector)));
}
