import type { Action } from '@reduxjs/toolkit';
import { call, delay, put, select, take } from 'typed-redux-saga';
import { getUserInfo, verifySessionAction } from '@/_services/user/actions';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import type { Id } from '@/core/http/readers';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';
import { getMediaSettings } from '@/core/media/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getRawLocationSectionUrl } from '@/core/routing/lastLocation';
import { context } from '@/core/saga/context';
import { ignoreWhileRunning } from '@/core/saga/ignoreWhileRunning';
import { sleep } from '@/core/saga/sleep';
import { takeEach, takeInTurn, takeNewest } from '@/core/saga/watchers';
import { SCREEN_SPREAD, spread } from '@/core/spread';
import { errorNotice } from '@/system/notifications/system';
import type { NotificationName } from '@/system/notifications/types';
import { createErrorHandler } from '@/system/requests/createErrorHandler';
import { requestAndVerify } from '@/system/requests/requestAndVerify';
import {
  clearGifts,
  confirmGiftCartBonusAction,
  getGiftAcceptAction,
  getGiftCartDepositGiftAction,
  getGiftCollectExtraCashback,
  getGiftsAction,
  refreshGiftsAction,
  removeGiftAction,
  setGiftCartBonusAction,
  setGiftCartDepositGiftStatusAction,
  setGiftsAction,
  setGiftsRequestStatusAction,
  showDialogAboutForgottenGiftsAction,
  undoGiftCartBonusAction,
} from '../actions';
import { getActiveBonusesAction } from '../active-bonuses/actions';
import {
  GiftAuthRequiredException,
  GiftEmailRequireConfirmException,
  GiftPresentAreActiveException,
} from '../exceptions';
import { EPromoModalNames, sagaPromoModal } from '../modals';
import { getNextStep } from '../nextStep';
import { EPromoNotificationNames as names, sagaPromoNotification } from '../notifications';
import { parseGifts } from '../parsers';
import { getGiftsByIdSelector, getGiftsDepositFulfilledSelector, getGiftsRequestStatusSelector } from '../selectors';
import { getCartSlot } from '../slots';
import type { Gift, GiftCartSlot } from '../types';

export function* promoGiftsSaga() {
  yield* takeInTurn(refreshGiftsAction, getUserGifts, {
    storeStatus: setGiftsRequestStatusAction,
    until: [clearGifts],
  });
  yield* takeNewest(setGiftsAction, removeExpired, { until: [clearGifts] });
  yield* takeEach(getGiftsAction, refreshUnlessLoading);
  const getGiftId = ({ giftId }: { giftId: Id }) => giftId;
  yield* takeEach(getGiftCollectExtraCashback, ignoreWhileRunning(getGiftId, getGiftCollectExtraCashbackSaga), {
    onError: handleError,
  });
  yield* takeEach(getGiftAcceptAction, ignoreWhileRunning(getGiftId, getGiftAcceptSaga), {
    onError: handleAcceptError,
  });
  yield* takeEach(getGiftCartDepositGiftAction, getGiftCartDepositGiftSaga, {
    storeStatus: setGiftCartDepositGiftStatusAction,
    onError: handleError,
  });
  yield* takeEach(showDialogAboutForgottenGiftsAction, checkToShowDialogAboutForgottenGiftsSaga);
}

/** Runs until the gifts are loaded, so that `dispatchAndWait(getGiftsAction())` waits for them. */
function* refreshUnlessLoading() {
  if (!(yield* isLoading())) yield* put(refreshGiftsAction());
  yield* waitForGifts();
}

function* isLoading() {
  return (yield* select(getGiftsRequestStatusSelector)) === ERequestStatus.PENDING;
}

/** Returns false if the player isn't signed in. */
function* getUserGifts() {
  const { PromoGifts } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const lastSection = yield* getLastSection();
  try {
    const { gifts, allow_presents = gifts.length > 0 } = yield* call(() =>
      PromoGifts.loadGifts({ chosenCurrency, lastSection }),
    );
    const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
    yield* put(setGiftsAction(parseGifts(gifts, mediaUrl, layoutVersion, sportUrl), allow_presents));
    return true;
  } catch (error) {
    if (!(error instanceof GiftAuthRequiredException)) throw error;
    yield* put(verifySessionAction());
    yield* put(clearGifts());
    return false;
  }
}

function* removeExpired({ gifts }: ReturnType<typeof setGiftsAction>) {
  let upcoming = gifts.filter(({ time }) => time > Date.now());
  while (upcoming.length) {
    const end = Math.min(...upcoming.map(({ time }) => time));
    yield* sleep(end - Date.now());
    const hasEnded = ({ time }: Gift) => time <= end;
    for (const gift of upcoming.filter(hasEnded)) {
      // A gift to play, such as free spins, may last longer than `time`.
      if (getNextStep(gift) !== 'play') yield* put(removeGiftAction(gift.id));
    }
    upcoming = upcoming.filter((gift) => !hasEnded(gift));
    // The server's clock may be slightly behind, and the gifts of many players may expire at the same moment.
    yield* delay(1000 + spread(SCREEN_SPREAD));
    yield* put(refreshGiftsAction());
  }
}

/** The server lists the gifts of the player's previous section first. */
function* getLastSection() {
  const { instance: history } = yield* context('history');
  if (!history.location.pathname.includes('promo/promotions')) return undefined;

  const lastSectionUrl = (yield* call(getRawLocationSectionUrl)) ?? '';
  const { sport, casino, livedealers, finance } = (yield* select(getInitDataServicesSelector)) ?? {};
  const isFrom = (service?: { url?: string } | null) => Boolean(service?.url && lastSectionUrl.includes(service.url));
  if (isFrom(sport)) return 'sport';
  if (isFrom(casino) || isFrom(livedealers)) return 'casino';
  return isFrom(finance) ? 'finance' : undefined;
}

/** Sends a request that changes a gift, and refetches the gifts if the response is lost. */
function* changeGift(request: () => Promise<unknown>, giftId: Id, isDone: (gift?: Gift) => boolean, undo?: Action) {
  /** Returns an empty response if the change was made, false if it wasn't, and undefined if that is unknown. */
  function* verify() {
    if (undo) yield* put(undo);
    if (!(yield* call(getUserGifts))) return undefined;
    return isDone(yield* select(getGiftsByIdSelector(giftId))) ? {} : false;
  }
  yield* requestAndVerify(request, verify, { showsLateSuccess: true });
}

function* getGiftCollectExtraCashbackSaga({ giftId }: ReturnType<typeof getGiftCollectExtraCashback>) {
  const { PromoGifts } = yield* context('API');
  const isCollected = (gift?: Gift) => !gift?.cashback_available;
  yield* changeGift(() => PromoGifts.collectExtraCashback(giftId), giftId, isCollected);
  yield* put(refreshGiftsAction());
}

function* getGiftAcceptSaga(action: ReturnType<typeof getGiftAcceptAction>) {
  const { PromoGifts } = yield* context('API');
  const isAccepted = (gift?: Gift) => !gift || gift.is_activated || gift.is_accepted;
  yield* changeGift(() => PromoGifts.acceptGift(action.giftId, action.giftType), action.giftId, isAccepted);
  yield* put(getUserInfo());
  yield* put(getActiveBonusesAction());
  yield* finishAccepting(action, ERequestStatus.FULFILLED);
  // In the new list, another gift may take this one's place. Until then, the button stays busy.
  yield* waitForGifts();
}

function* handleAcceptError(error: unknown, action: ReturnType<typeof getGiftAcceptAction>) {
  const activeGiftNotice = action.giftType === 'sport_quest' ? names.giftSportQuestAreActive : names.giftAreActive;
  const createWarning = (name: NotificationName) => sagaPromoNotification(name, { status: 'warning' });
  const notice = yield* createErrorHandler([
    [GiftPresentAreActiveException, createWarning(activeGiftNotice)],
    [GiftEmailRequireConfirmException, createWarning(names.giftEmailRequireConfirm)],
  ])(error);
  yield* finishAccepting(action, ERequestStatus.REJECTED);
  return notice;
}

function* finishAccepting({ cb }: ReturnType<typeof getGiftAcceptAction>, outcome: ERequestStatus) {
  yield* put(refreshGiftsAction());
  cb?.(outcome);
}

const getCart = ({ promoGifts }: RootState) => promoGifts.cart;

const changingSlots = new Set<GiftCartSlot>();

/** Selects a gift for the deposit, or deselects it. */
function* getGiftCartDepositGiftSaga({
  giftId,
  giftType,
  status,
  cb,
}: ReturnType<typeof getGiftCartDepositGiftAction>) {
  const slot = getCartSlot({ type: giftType });
  const selectedId = status === 'set' ? giftId : undefined;
  const undo = undoGiftCartBonusAction(slot);
  const { PromoGifts } = yield* context('API');
  // Changes of the same slot are sent one after another, to keep their order.
  while (changingSlots.has(slot)) yield* take(setGiftCartDepositGiftStatusAction);
  changingSlots.add(slot);
  const cart = yield* select(getCart);
  try {
    // A selection is shown once it is sent, since deposits can't use it earlier.
    yield* put(setGiftCartBonusAction(selectedId, slot));
    const isDone = (gift?: Gift) => (gift?.is_choosen ?? false) === (status === 'set');
    yield* changeGift(() => PromoGifts.cashDepositGift(giftId, giftType, status), giftId, isDone, undo);
  } catch (error) {
    yield* put(undo);
    throw error;
  } finally {
    changingSlots.delete(slot);
  }
  // Each load of the gifts replaces the `cart` object.
  const isReloaded = cart !== (yield* select(getCart));
  yield* put(confirmGiftCartBonusAction(selectedId, slot));
  // The confirmed selection may be older than the reloaded one.
  if (isReloaded) yield* put(refreshGiftsAction());
  cb?.();
}

function* handleError(error: unknown) {
  // The cart may have changed, or the gift may be gone.
  yield* put(refreshGiftsAction());
  return errorNotice(error);
}

function* checkToShowDialogAboutForgottenGiftsSaga({
  afterSetGifts,
}: ReturnType<typeof showDialogAboutForgottenGiftsAction>) {
  if (afterSetGifts) yield* waitForGifts([ERequestStatus.FULFILLED]);
  else yield* untilGiftsLoaded();
  const forgotten = yield* select(getGiftsDepositFulfilledSelector);
  if (forgotten.length) yield* put(sagaPromoModal(EPromoModalNames.giftsDepositFulfilled));
}

/** Continues at once if the gifts are loaded. */
export function* untilGiftsLoaded() {
  const status = yield* select(getGiftsRequestStatusSelector);
  if (status !== ERequestStatus.FULFILLED) yield* waitForGifts([ERequestStatus.FULFILLED]);
}

/** The status of the gifts becomes `INIT` when the session expires. */
export function* waitForGifts(statuses = [ERequestStatus.FULFILLED, ERequestStatus.REJECTED, ERequestStatus.INIT]) {
  do {
    yield* take([setGiftsAction, setGiftsRequestStatusAction]);
    // A queued load starts right after the last one.
    yield* delay(0);
  } while (!statuses.includes(yield* select(getGiftsRequestStatusSelector)));
}
