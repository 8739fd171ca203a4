/*
 * Tests the gifts reducer together with the gift, realtime and modal sagas in a small store
 * without any UI. A test dispatches actions, takes the requests they caused with `takeCalls`, and
 * answers or fails each by hand, which fixes the order in which responses arrive. It then checks
 * the state, the open modals, the notices and the requests that follow. `takeCalls` hands out a
 * request only once, so an empty result means that nothing was sent since the last look.
 */
import type { CasinoGame } from '@/_services/games/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { hideModal, removeAllModal } from '@/system/modals/actions';
import { systemModalReducers } from '@/system/modals/reducer';
import { modalSaga } from '@/system/modals/sagas';
import { type GiftParts, makeGift } from '@/testing/gift';
import { startSlices } from '@/testing/startSlices';
import {
  getGiftAcceptAction,
  getGiftCartDepositGiftAction,
  getGiftCollectExtraCashback,
  getGiftsAction,
  refreshGiftsAction,
  setGiftsAction,
  showDialogAboutForgottenGiftsAction,
  wsGiftExtraCashbackPresentAction,
  wsPromoUserCshBonusPresentActivated,
  wsPromoUserGiftsUpdated,
} from './actions';
import { activatedGift } from './active-bonuses/records';
import {
  GiftAuthRequiredException,
  GiftEmailRequireConfirmException,
  GiftPresentAreActiveException,
} from './exceptions';
import { EPromoModalNames, sagaPromoModal } from './modals';
import { extraCashback } from './records';
import { giftsReducers } from './reducer';
import { promoGiftsSaga } from './sagas/gifts';
import { userPromoWs } from './sagas/realtime';

/**
 * The realtime saga is needed for the `ws…` actions and the modal saga for the queue of modals.
 * There is no slice for notifications, so notices are read through `takeNotices`.
 */
const start = () =>
  startSlices({ promoGifts: giftsReducers, systemModal: systemModalReducers }, [
    promoGiftsSaga,
    userPromoWs,
    modalSaga,
  ]);
let app: ReturnType<typeof start>;

const gift = (id: string, own: GiftParts = {}) => makeGift({ id, ...own });
const ids = () => app.state().promoGifts.data.map(({ id }) => id);
const modals = () => app.state().systemModal.map(({ id }) => id);
const status = () => app.state().promoGifts.requestStatus;
/**
 * Waits in real time until sagas that go on after a response have done so. Under fake timers it
 * wouldn't resolve by itself, so those tests advance the clock instead.
 */
const tick = () => new Promise((resolve) => setTimeout(resolve, 5));

// Each test gets a new store, so gifts, modals and requests of one test can't reach the next.
beforeEach(() => {
  for (const method of ['info', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  app = start();
});

it('ignores further fetches while loading, and fetches once more if the gifts have changed meanwhile', async () => {
  app.dispatch(getGiftsAction());
  app.dispatch(getGiftsAction());
  // Two fetches in a row give one request: the second finds the list already loading.
  const [first, ...others] = app.takeCalls();
  expect(others).toEqual([]);

  // Two changes during one load call for one more fetch, not two, since a single later list
  // contains both.
  app.dispatch(refreshGiftsAction());
  app.dispatch(refreshGiftsAction());
  await first?.answer({ gifts: [gift('old')] });
  const calls = app.takeCalls();
  expect(calls).toHaveLength(1);
  await calls[0]?.answer({ gifts: [gift('new'), gift('newer')], allow_presents: false });
  expect(ids()).toEqual(['new', 'newer']);
  expect(app.state().promoGifts).toMatchObject({ giftsCount: 2, allowPresents: false });
  // The follow-up has used up the mark left by the refreshes, so its own answer doesn't start a
  // third request.
  expect(app.takeCalls()).toEqual([]);
});

it('takes a missing `allow_presents` from the list: without gifts it means false', async () => {
  // An explicit false wins although there is a gift; without the field, one gift means true and an
  // empty list false.
  const responses = [{ gifts: [gift('a')], allow_presents: false }, { gifts: [gift('a')] }, { gifts: [] }];
  const allowed: boolean[] = [];
  // The answers have to come one by one, as a fetch during a running load would be ignored.
  for (const response of responses) {
    app.dispatch(getGiftsAction());
    await app.takeCalls()[0]?.answer(response);
    allowed.push(app.state().promoGifts.allowPresents);
  }
  expect(allowed).toEqual([false, true, false]);
});

it('keeps the gifts if a load fails, and clears them if the session has ended', async () => {
  app.dispatch(setGiftsAction([gift('loaded')], true));
  app.dispatch(getGiftsAction());
  await app.takeCalls()[0]?.fail();
  // An ordinary failure leaves the loaded list usable and is visible only in the status.
  expect([status(), ids()]).toEqual([ERequestStatus.REJECTED, ['loaded']]);

  app.dispatch(getGiftsAction());
  await app.takeCalls()[0]?.fail(new GiftAuthRequiredException());
  // The end of the session isn't treated as a failure: the status returns to its initial value,
  // and the gifts of the player are dropped.
  expect([status(), ids()]).toEqual([ERequestStatus.INIT, []]);
});

it('sends the last section only on the promotions page', async () => {
  history.push('/account/promo/promotions');
  app.dispatch(getGiftsAction());
  await tick();
  expect(app.takeCalls()[0]?.request).toEqual({ chosenCurrency: 'EUR', lastSection: undefined });
  // The history is shared by the whole module, so the path is put back for the tests that follow.
  history.push('/');
});

// A row without an error stands for a successful answer. The same exception gives a different
// notice for each of the two types, and an error without a notice of its own falls back to
// `serverMessage500`.
it.each([
  ['cash_bonus', [], undefined],
  ['extra_cashback', ['giftAreActive'], new GiftPresentAreActiveException()],
  ['sport_quest', ['giftSportQuestAreActive'], new GiftPresentAreActiveException()],
  ['user_offer', ['giftEmailRequireConfirm'], new GiftEmailRequireConfirmException()],
  ['user_offer', ['serverMessage500'], new Error('no network')],
] as const)('accepting a %s shows %j, and calls the callback once', async (type, notices, error) => {
  const done = jest.fn();
  app.dispatch(getGiftAcceptAction('gift', type, done));
  const [call] = app.takeCalls();
  await (error ? call?.fail(error) : call?.answer({}));
  expect(app.takeNotices()).toEqual(notices);
  // Comparing the whole list of calls checks two things: the callback ran exactly once, and its
  // only argument was the final status.
  expect(done.mock.calls).toEqual([[error ? ERequestStatus.REJECTED : ERequestStatus.FULFILLED]]);
  // The gifts are fetched after a failure as well as after a success.
  expect(app.takeCalls().map(({ operation }) => operation)).toEqual(['loadGifts']);
});

it('selects a gift before the response, reverts that after an error, and fetches the gifts again', async () => {
  const chosen = () =>
    app
      .state()
      .promoGifts.data.filter(({ is_choosen }) => is_choosen)
      .map(({ id }) => id);
  // `a` and `b` compete for the selection, while `spins` is a `user_offer` and is selected
  // independently of them.
  app.dispatch(
    setGiftsAction(
      [gift('a', { is_choosen: true }), gift('b'), gift('spins', { type: 'user_offer', is_choosen: true })],
      true,
    ),
  );
  const done = jest.fn();
  app.dispatch(getGiftCartDepositGiftAction('b', 'raw_cashbonus', 'set', done));
  // No response has come yet: `b` has replaced `a` at once, and `spins` is untouched.
  expect(chosen()).toEqual(['b', 'spins']);
  await app.takeCalls()[0]?.fail();
  expect(chosen()).toEqual(['a', 'spins']);
  // Unlike the callback for accepting a gift, this one isn't called after an error.
  expect(done).not.toHaveBeenCalled();
  expect(app.takeNotices()).toEqual(['serverMessage500']);
  expect(app.state().promoGifts.cartDepositGiftStatus).toBe(ERequestStatus.REJECTED);
  await app.takeCalls()[0]?.answer({ gifts: [gift('a', { is_choosen: true })] });
  expect(chosen()).toEqual(['a']);

  // A list that was requested before the change.
  app.dispatch(refreshGiftsAction());
  // This list still has `a` selected, and its answer arrives while the change is under way. The
  // final state therefore has to come from the list fetched after the change.
  const [list] = app.takeCalls();
  app.dispatch(getGiftCartDepositGiftAction('a', 'cash_bonus', 'unset'));
  const [change] = app.takeCalls();
  await list?.answer({ gifts: [gift('a', { is_choosen: true })] });
  await change?.answer({});
  await app.takeCalls()[0]?.answer({ gifts: [gift('a')] });
  expect(chosen()).toEqual([]);
});

it('sends changes of the deposit cart one after another, so that the last one wins', async () => {
  app.dispatch(setGiftsAction([gift('a')], true));
  app.dispatch(getGiftCartDepositGiftAction('a', 'cash_bonus', 'set'));
  app.dispatch(getGiftCartDepositGiftAction('a', 'cash_bonus', 'unset'));
  // Only the first change is sent; the second waits for its answer. Sent together, they could be
  // handled in reverse order and leave the bonus set.
  const [set, ...others] = app.takeCalls();
  expect(others).toEqual([]);
  // A deposit would still bring the bonus.
  expect(app.state().promoGifts.data[0]?.is_choosen).toBe(true);
  await set?.answer({});
  const [unset] = app.takeCalls();
  expect(unset?.operation).toBe('cashDepositGift');
  await unset?.answer({});
  expect(app.state().promoGifts.data[0]?.is_choosen).toBe(false);
});

it('collects a cashback only once, then fetches the gifts', async () => {
  // A second collection during the first is dropped, not queued like a change of the cart.
  app.dispatch(getGiftCollectExtraCashback('back'));
  app.dispatch(getGiftCollectExtraCashback('back'));
  const [collection, ...others] = app.takeCalls();
  expect([collection?.operation, others]).toEqual(['collectExtraCashback', []]);
  await collection?.answer({});
  expect(app.takeCalls().map(({ operation }) => operation)).toEqual(['loadGifts']);
});

it('waits for the newest list before it opens the modal about gifts whose deposit was made', async () => {
  app.dispatch(getGiftsAction());
  const [before] = app.takeCalls();
  app.dispatch(refreshGiftsAction());
  app.dispatch(showDialogAboutForgottenGiftsAction(true));
  // This answer is already out of date because of the refresh, so its empty list must not decide
  // whether there is a modal.
  await before?.answer({ gifts: [] });
  await tick();
  expect(modals()).toEqual([]);
  await app.takeCalls()[0]?.answer({ gifts: [gift('paid', { deposit_fulfilled: true })] });
  await tick();
  expect(modals()).toEqual(['giftsDepositFulfilled']);
});

it('shows new gifts in one modal, once the list was fetched, successfully or not', async () => {
  app.dispatch(setGiftsAction([gift('new')], true));
  app.dispatch(wsPromoUserGiftsUpdated({ present_ids: ['new', 'unknown'] }));
  expect(modals()).toEqual([]);
  // The event's fetch fails, yet the modal opens, because `new` was already in the store. The id
  // `unknown` has no gift and is left out, as the settings at the end of the test show.
  await app.takeCalls()[0]?.fail();
  await tick();
  expect(modals()).toEqual(['giftAntiLooserPresent']);

  // The modal is still open, so the new id is added to its settings: `['new']` becomes `['new',
  // 'newer']`, without a second modal.
  app.dispatch(wsPromoUserGiftsUpdated({ present_ids: ['newer'] }));
  await app.takeCalls()[0]?.answer({ gifts: [gift('newer'), gift('new')] });
  await tick();
  expect(app.state().systemModal).toEqual([{ id: 'giftAntiLooserPresent', settings: { giftIds: ['new', 'newer'] } }]);
});

it('removes all gifts that have expired, then fetches the list once', async () => {
  // The fake clock has to be in place before the gifts are set, since that is when the wait for
  // their expiry starts.
  jest.useFakeTimers();
  const time = Date.now() + 5000;
  // An activated gift with games counts as being played and stays in the list past its time. The
  // empty object only makes the list of games non-empty.
  const played = { is_activated: true, games: [{} as CasinoGame] };
  const ending = [gift('short', { time }), gift('as short', { time }), gift('played', { time, ...played })];
  app.dispatch(setGiftsAction([...ending, gift('endless')], true));
  await jest.advanceTimersByTimeAsync(4999);
  expect(ids()).toEqual(['short', 'as short', 'played', 'endless']);
  // At exactly 5000 ms both unplayed gifts go in one step.
  await jest.advanceTimersByTimeAsync(1);
  expect(ids()).toEqual(['played', 'endless']);
  // Three gifts ended at the same moment, but only one request follows, also in the ten seconds
  // after.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(app.takeCalls().map(({ operation }) => operation)).toEqual(['loadGifts']);
  jest.useRealTimers();
});

it('fetches the list when free spins that are being played may be over', async () => {
  jest.useFakeTimers();
  const played = gift('played', { time: Date.now() + 5000, is_activated: true, games: [{} as CasinoGame] });
  app.dispatch(setGiftsAction([played], true));
  // The gift isn't removed on the client, so only a new list can tell whether it is over.
  await jest.advanceTimersByTimeAsync(6000);
  expect(app.takeCalls().map(({ operation }) => operation)).toEqual(['loadGifts']);
  jest.useRealTimers();
});

it('merges the cashback event into the gift', () => {
  const image_description = { title: '10%', subtitle: 'cashback' };
  app.dispatch(setGiftsAction([gift('back', { cashback_amount: 5, image_description })], true));
  // The event finds the gift by its `_id`, and its `'1'` becomes true. The stored amount of 5
  // gives way to the event, while `image_description`, which the event doesn't bring, is kept.
  app.dispatch(wsGiftExtraCashbackPresentAction(extraCashback({ _id: 'back', cashback_available: '1' })));
  expect(app.state().promoGifts.data).toEqual([gift('back', { cashback_available: true, image_description })]);
});

describe('an activated bonus', () => {
  const { giftDetails, giftsDepositFulfilled } = EPromoModalNames;
  // Sends the event and returns the modal entry that it should lead to, for comparison with the
  // state.
  const activate = (id: string) => {
    const activationEvent = activatedGift({ gift: { id }, bonus: { bonustransaction: 'bonus' } });
    app.dispatch(wsPromoUserCshBonusPresentActivated(activationEvent));
    return { id: giftDetails, settings: { giftId: id, activationEvent } };
  };

  it('is shown in the gift’s open modal, before other queued modals', () => {
    app.dispatch(sagaPromoModal(giftDetails, { giftId: 'reload' }));
    app.dispatch(sagaPromoModal(giftsDepositFulfilled));
    const congratulations = activate('reload');
    // The open modal gets the event in its settings and keeps its place at the front; no second
    // entry for the gift is added.
    expect(app.state().systemModal).toMatchObject([congratulations, { id: giftsDepositFulfilled }]);
  });

  it('waits until the player has closed the details of another gift, and an earlier bonus', () => {
    app.dispatch(sagaPromoModal(giftDetails, { giftId: 'other' }));
    const first = activate('first');
    const second = activate('second');
    // Neither bonus is in the modal state yet: both wait outside it, so that the open details
    // aren't replaced.
    expect(app.state().systemModal).toEqual([{ id: giftDetails, settings: { giftId: 'other' } }]);
    app.dispatch(hideModal(giftDetails));
    expect(app.state().systemModal).toMatchObject([first]);
    // Removing all modals clears what is open, but not a bonus that still waits its turn.
    app.dispatch(removeAllModal());
    expect(app.state().systemModal).toMatchObject([second]);
    app.dispatch(hideModal(giftDetails));
    expect(app.state().systemModal).toEqual([]);
  });
});
