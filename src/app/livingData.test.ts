/*
 * Runs the app against a local server and checks how changes and late answers meet in its state.
 * `mockLoads` gathers the actions that the sagas watch, and `loadAll` dispatches the loads among
 * them and holds the answers back, so that a test can slip in something newer than the questions.
 * The state is then compared path by path, or searched for a marked amount. All tests share one
 * signed-in app, so each begins with what the ones before it have left.
 */
import type { Feature } from '@demo/feature';
import type { Invoice } from '@demo/features/cashier/payments';
import type { Round } from '@demo/features/play/rounds';
import type { Action } from '@reduxjs/toolkit';
import { getPayoutsListAction, setCancelingCashierPayoutById } from '@/_services/cashier/actions';
import { setContest, updateContestUserStatus } from '@/_services/contests/actions';
import type { Contest } from '@/_services/contests/types';
import { insertNotificationStrip } from '@/_services/event-stream/actions';
import { updateAchievementsValue, updateWSAchievementsUnlocked } from '@/_services/game/achievements/actions';
import type { AchievementItem } from '@/_services/game/achievements/types';
import { updateLiveDealers } from '@/_services/games/actions';
import type { LiveDealersGame } from '@/_services/games/types';
import {
  keepGiftCartBonusAction,
  removeGiftAction,
  setGiftCartBonusAction,
  undoGiftCartBonusAction,
  wsActiveBonusWagerPercent,
  wsGiftExtraCashbackPresentAction,
} from '@/_services/gifts/actions';
import type { ActiveBonus } from '@/_services/gifts/active-bonuses/types';
import { slotOf } from '@/_services/gifts/slots';
import type { Gift } from '@/_services/gifts/types';
import { setLottery, updateLotteryTickets } from '@/_services/lotteries/actions';
import type { Lottery } from '@/_services/lotteries/types';
import { setSubscriptionSettings } from '@/_services/profile/privacy/actions';
import { setVerificationPhones } from '@/_services/profile/verification/actions';
import { wsSportQuestsUpdateProgressBar } from '@/_services/promotions/actions';
import { setRebateAvailableStatusAction } from '@/_services/rebate/actions';
import {
  setLeadBoardByTournamentSlug,
  setTournaments,
  updateTournamentPrize,
  updateWSTournamentTrigger,
} from '@/_services/tournaments/actions';
import type { Tournament } from '@/_services/tournaments/types';
import {
  getUserInfo,
  putNotificationItem,
  removeNotificationItem,
  setNotificationsViewed,
  setUserLogged,
  setUserUpdateData,
  updateUserStatusAction,
  wsUserBalance,
} from '@/_services/user/actions';
import { updateUserLimitsAction, updateUserLimitsFieldsAction } from '@/_services/user/limits';
import type { UserNotification, UserRecord, UserStatus } from '@/_services/user/types';
import { setExchangeRatesAction } from '@/core/exchange-rates/actions';
import { type ActionCreator, changes } from '@/core/redux/defineAction';
import { anyArguments } from '@/testing/anyArguments';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { atOtherCurrency } from './lasting';

// This goes through all loads, of later features too, and through all that `defineChange` defines. A change that it
// names lacks a sample, or has one that does nothing to the records of the local server. These are only there if the
// type of their load has "GET_" in it.

type Creator = ActionCreator<string, unknown[], object>;
type Watch = (creators: Creator | Creator[], ...rest: unknown[]) => unknown;

/**
 * Filled when the sagas start watching, with one entry for each action type. The prefix `mock` is
 * needed: Jest moves `jest.mock` above the imports and lets its factory name only outer variables
 * that begin so.
 */
const mockLoads = new Map<string, Creator>();
jest.mock('@/core/saga/watchers', () => {
  // The real watchers still do the work. `takeEach` stays unwrapped, so an action that is watched
  // only by it isn't counted as a load.
  const watchers = jest.requireActual<Record<'takeEach' | 'takeNewest' | 'takeInTurn', Watch>>('@/core/saga/watchers');
  const noting =
    (watch: Watch): Watch =>
    (creators, ...rest) => {
      // Watchers take one creator or an array of them, and `flat` makes a plain list of either.
      for (const creator of [creators].flat()) mockLoads.set(creator.type, creator);
      return watch(creators, ...rest);
    };
  return { ...watchers, takeNewest: noting(watchers.takeNewest), takeInTurn: noting(watchers.takeInTurn) };
});

/** She takes part in a tournament, and waits for a payout. */
const letEmmaPlay: Feature = ({ players, rounds, payments }) => {
  const player = players.find(({ login }) => login.startsWith('emma'));
  if (!player) return;
  const [at, currency, bet] = [Date.now(), 'EUR', 100];
  const [session, euros] = [{ address: '' }, { bet, paid: bet, win: 0 }];
  rounds.tell({ player, session, slug: 'neon-ronin', bet, win: 0, currency, euros, at } as Round);
  // The samples and the test of newer questions name this payout by its id. It is put only into
  // the server's records, so the app learns of it by loading the list.
  const payout = {
    _id: 'payout',
    kind: 'withdrawal',
    at,
    amount: 100,
    currency,
    purse: '',
    method: 'cardiva',
    state: 0,
  };
  payments.of(player).push(payout as Invoice);
};

/** No amount has this value by itself. */
const TRACE = 7_777_777;
let isTraced = false;

/** Puts a trace into all that is told in the first currency. */
const traceEuros: Feature = ({ http }) => {
  // Replaces every number from 10 up, not just amounts: 100 becomes 7777777, while a state of 0 or
  // a count of 3 stays. Small numbers are left alone so that flags and counters keep their
  // meaning.
  const trace = (_: string, value: unknown) => (typeof value === 'number' && value >= 10 ? TRACE : value);
  // The trip through JSON makes a copy, so the server's own records keep their real amounts.
  // `isTraced` is read for each answer, which lets a test switch the trace on and off while the
  // server runs.
  http.addHook('preSerialization', async (_request, _reply, answer) =>
    isTraced ? JSON.parse(JSON.stringify(answer), trace) : answer,
  );
};

let app: OpenedApp;
/** No answer reaches the app before this is over. */
let meanwhile: Promise<void> | undefined;
beforeAll(async () => {
  app = await openApp({ extra: [letEmmaPlay, traceEuros], isStill: true });
  await app.signIn('emma');

  const { fetch } = globalThis;
  // The request goes out at once and only its answer is held. `meanwhile` is read after the answer
  // has come, and once that promise is resolved it holds nothing up. This is set after the
  // sign-in, which therefore runs without it.
  globalThis.fetch = async (...request) => {
    const answer = await fetch(...request);
    await meanwhile;
    return answer;
  };
});
afterAll(() => app.server.close());

const state = () => app.store.getState();

const game = ['neon-ronin'];
/**
 * The slug and today's day in UTC. Joined with a slash they are the key under which `samples`
 * finds the tournament in the state.
 */
const race = ['midnight-race', new Date().toISOString().slice(0, 10)];

/** What some loads need to find a record. */
const found: Record<string, unknown[]> = {
  '@games/GET_GAMES_FOR_MAIN': ['livedealers'],
  '@tournament_details/GET_TOURNAMENT_BY_SLUG': race,
  '@tournament_details/GET_LEADBOARD_BY_TOURNAMENT_SLUG': [race.join('/'), 1, 'score'],
  '@game/GET_TOURNAMENTS_BY_GAMES_SLUGS': [game],
  '@game/GET_CONTESTS_BY_GAME_SLUGS': [game],
  '@achievements/GET_ACHIEVEMENTS_BY_GAME_SLUGS': [game],
  '@contest_details/GET_CONTEST': ['ten-in-a-row'],
  '@lottery_details/GET_TICKETS_BY_LOTTERY_SLUG': ['grand-tour'],
  '@user/GET_USER_INFO_PARTIAL': [['balance', 'casino_limits']],
};

/** Each does something to a record that is there. */
const samples = (): Action[] => {
  // The records are taken from the state as it is now, so everything must have loaded before. The
  // casts only quiet the compiler: with an empty list, reading a field such as `gift.id` would
  // throw.
  const { user, tournaments, contests, promotions, promoGifts, promoActiveBonuses, achievements, ...rest } = state();
  const tournament = tournaments.tournaments[race.join('/')] as Tournament;
  const { _id, slug } = tournament;
  const [gift] = promoGifts.data as [Gift];
  const [bonus] = promoActiveBonuses.data as [ActiveBonus];
  const [notification] = user.notifications.notifications as [UserNotification];
  // Two different achievements, so that the progress of one and the unlocking of the other are
  // seen separately.
  const [achievement, other] = Object.values(achievements.achievements) as [AchievementItem, AchievementItem];
  const [quest] = Object.keys(promotions.promotionsSportQuests);
  const [lottery] = Object.values(rest.lotteries.lotteries) as [Lottery];
  const [table] = Object.values(rest.games.livedealers) as [LiveDealersGame];
  // The order counts. The notification `newest` is put in before it is marked as viewed, and the
  // bonus in the gift cart is set before it is undone.
  return [
    setUserLogged({ ...(user.user as UserRecord), last_name: 'Newest' }),
    setUserUpdateData({ first_name: 'Newest', freezed: true }),
    wsUserBalance({ currency: 'EUR', balance: 7 }),
    updateUserLimitsAction({ reality_check_period: 7 }),
    updateUserLimitsFieldsAction({ pause_my_play: true }),
    updateUserStatusAction({ current: { amount: 7 } as UserStatus }),
    putNotificationItem({ ...notification, _id: 'newest', name: 'newest' }),
    setNotificationsViewed(['newest']),
    removeNotificationItem(notification.name),
    setVerificationPhones([]),
    setSubscriptionSettings({ ...rest.profilePrivacy, anonymity: 'newest' } as never),
    setRebateAvailableStatusAction(true),
    setGiftCartBonusAction(gift.id, slotOf(gift)),
    undoGiftCartBonusAction(slotOf(gift)),
    keepGiftCartBonusAction(gift.id, slotOf(gift)),
    removeGiftAction(promoGifts.data.at(-1)?.id ?? ''),
    wsGiftExtraCashbackPresentAction({ _id: gift.id, cashback_amount: 7 }),
    wsActiveBonusWagerPercent({ btr: bonus.bonustransaction, wb: 7 }),
    setTournaments([{ ...tournament, minBet: 7 }]),
    updateTournamentPrize(_id, { prizeFundAmount: 7, prizeFundSince: 7, bankPeriod: 0, bankAnimation: false }),
    updateWSTournamentTrigger({ tournament_id: _id, trigger: [{ newest: 7 }] as never }),
    setLeadBoardByTournamentSlug(slug, { leaderboard: [{ nick: 'Newest' }] } as never, 'score'),
    setContest({ ...(contests.contests['ten-in-a-row'] as Contest), participants: 7 }),
    updateContestUserStatus({
      contestSlug: 'ten-in-a-row',
      userStatus: { qualified: true },
      exchangeRates: {},
    } as never),
    setLottery({ ...lottery, participants: 7 }),
    updateLotteryTickets(lottery._id, lottery.slug, 7, 7, []),
    wsSportQuestsUpdateProgressBar({ id: quest, progress: { current: 7 } } as never),
    updateAchievementsValue([{ id: achievement.id, currentValue: 7 }]),
    updateWSAchievementsUnlocked({ _id: other.id, icon: 'newest' }),
    updateLiveDealers([{ gid: table.gid, name: 'Newest' } as never]),
    setCancelingCashierPayoutById('payout'),
    insertNotificationStrip({ ...rest.eventStream.items[0], customId: 'newest', nick: 'Newest' } as never),
    setExchangeRatesAction({ rates: { EUR: 7 } }),
  ];
};

/** The removal of a bonus begins with a question, too, and ends with a newer list. */
const isLoad = /GET_(?!.*REMOVE)|REFRESH/;

/**
 * Asks for everything, calls `happens` while the answers are held, and then lets them through.
 * What `happens` dispatches is thus newer than the questions, yet reaches the state before their
 * answers. Without an argument it is a plain reload.
 */
async function loadAll(happens = () => {}) {
  let goOn = () => {};
  // The function given to `Promise` runs immediately, so `goOn` is already the real one when the
  // loads are dispatched.
  meanwhile = new Promise((resolve) => {
    goOn = resolve;
  });
  for (const [type, create] of mockLoads) {
    if (isLoad.test(type)) app.store.dispatch(create(...(found[type] ?? anyArguments)));
  }
  await app.requests.settled();
  happens();
  goOn();
  await app.requests.settled();
}

/** Every value of the state by its path, but for the numbers that the app gives to what it lists. */
function valuesOf(record: unknown, path = ''): [path: string, value: unknown][] {
  // `{ user: { balance: 7 } }` gives the path `/user/balance` with 7. Null counts as a value, but
  // an empty object or list gives no entry, so a list that was emptied shows only by the paths
  // that are gone.
  if (!record || typeof record !== 'object') return path.endsWith('customId') ? [] : [[path, record]];
  return Object.entries(record).flatMap(([key, value]) => valuesOf(value, `${path}/${key}`));
}
const read = () => new Map(valuesOf(state()));

it('holds every change against the answers to older questions', async () => {
  await loadAll();
  const news = samples();
  const touched = new Set<string>();
  // Begins with all defined changes. Each sample that alters at least one value takes its type
  // out, and what is left at the end makes the test fail.
  const idle = new Set(changes);
  for (const change of news) {
    const before = read();
    app.store.dispatch(change);
    const after = read();
    // Paths from both sides, because a change may add values or remove them.
    for (const path of new Set([...before.keys(), ...after.keys()])) {
      if (before.get(path) === after.get(path)) continue;
      touched.add(path);
      idle.delete(change.type);
    }
  }
  expect({ changesWithoutSample: [...idle] }).toEqual({ changesWithoutSample: [] });

  // The same changes are dispatched again, this time while older answers wait. Those answers bring
  // the former values, and still every touched path has to end as it is here. Other paths aren't
  // compared, since a reload may rightly alter them.
  const expected = read();
  await loadAll(() => {
    for (const change of news) app.store.dispatch(change);
  });
  const now = read();
  expect([...touched].filter((path) => now.get(path) !== expected.get(path))).toEqual([]);
});

it('holds no change against the answer to a newer question, though one to an older question comes between', async () => {
  const { dispatch } = app.store;
  // The answer about the user comes first and belongs to a question from before the change. The
  // list of payouts comes later and was asked for after the change. The early answer must not make
  // the app treat the later one as old.
  for (const [path, delay] of [
    ['/jsapi/user/info', 100],
    ['/jsapi/cash/pending_payouts', 400],
  ] as const) {
    app.server.faults.add({ path, delay, times: 1 });
  }
  dispatch(getUserInfo());
  dispatch(setCancelingCashierPayoutById('payout'));
  dispatch(getPayoutsListAction());
  await app.requests.settled();
  // The server was never told of the canceling, so its newer list still has the one payout, and
  // that list counts.
  expect(state().cashier.cashierPayout).toHaveLength(1);
});

describe('After a change of currency', () => {
  /** The slices with an amount that came before, but for what may keep it. */
  function findTraces(lasting: object) {
    // A slice that stays whole is skipped, one with named fields is searched in its other fields,
    // and one that isn't named is searched completely. With `atOtherCurrency`, a trace in the
    // `data` of `promoShop` is reported, but one in its `purchases` is not.
    return Object.entries(state()).flatMap(([name, slice]) => {
      const stays = (lasting as Record<string, true | string[] | undefined>)[name];
      if (stays === true) return [];
      const others = Object.entries(slice).filter(([field]) => !stays?.includes(field));
      return JSON.stringify(others).includes(String(TRACE)) ? name : [];
    });
  }

  it.each([
    ['comes late', undefined],
    ['fails', 500],
  ])('no slice keeps or gets an amount of the former one, even if all that is newer %s', async (_, status) => {
    isTraced = true;
    await loadAll();
    // Makes sure that the trace has really reached the state. Otherwise the last check would pass
    // without having tested anything.
    expect(findTraces({}).length).toBeGreaterThan(10);

    await loadAll(() => {
      // Switched off before the currency changes, so that what is asked for afterwards comes
      // without a trace. Any trace that is still found then belongs to the former currency.
      isTraced = false;
      if (status) app.server.faults.add({ path: '/', status });
      const { currency } = state().user.user as UserRecord;
      // Picks a currency other than the present one, whatever the run before has left: USDT
      // becomes BTC, and everything else becomes USDT.
      app.store.dispatch(setUserUpdateData({ currency: currency === 'USDT' ? 'BTC' : 'USDT' }));
    });
    expect(findTraces(atOtherCurrency)).toEqual([]);
  });
});
