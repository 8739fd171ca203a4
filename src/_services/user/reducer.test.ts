/*
 * Runs the user reducer and `parseUser` directly, without a store. The states build on each other:
 * `signedOut` is the starting state, `signedIn` adds a parsed player, and the notification tests
 * add a list on top. Each step returns a new state and leaves the old one unchanged, so the tests
 * can share these constants in any order. Checks with `toBe` compare references, which proves that
 * an action without effect returns the very same state.
 */
import type { RootState } from '@/app/state';
import { setUserLogout } from '@/core/session/actions';
import {
  putNotificationItem,
  removeNotificationItem,
  setNotificationsList,
  setNotificationsViewed,
  setUserLogged,
  setUserUpdateData,
  wsUserBalance,
} from './actions';
import { updateUserLimitsFieldsAction } from './limits';
import { parseUser } from './parsers';
import { EPhoneConfirmation, type UserBalance, type UserRecord } from './records';
import { userReducer } from './reducer';
import { getNotificationsByTime } from './selectors';

/**
 * The undefined state makes the reducer start from its initial state, in which `user` is false.
 */
const signedOut = userReducer(undefined, setUserLogout());

/**
 * The main balance equals the EUR entry, because EUR is the player's currency. USD differs, so a
 * test can tell which wallet an event has changed.
 */
const record: UserRecord = {
  _id: 'u1',
  currency: 'EUR',
  balance: 1000,
  currencies: { EUR: { balance: 1000 }, USD: { balance: 50 } },
  casino_status: { level: 5, abs: 10 },
};
const signedIn = userReducer(signedOut, setUserLogged(record));

/**
 * `cpoints` ends up in two places, `casino_points` and `casino_status.abs`, while `level`, `left`
 * and `size` go into `casino_status` only.
 */
const event: UserBalance = { currency: 'EUR', balance: 700, bonusbalance: 20, cpoints: 12, level: 6, left: 3, size: 9 };

describe('parseUser', () => {
  test.each<[string, Partial<UserRecord>, object]>([
    [
      'adds defaults for missing fields',
      {},
      { t_nick: '', balance: 0, bonuses: [], casino_limits: {}, phone_country_only: '' },
    ],
    [
      'counts the stars within each rank',
      { casino_status: { level: 5 } },
      { casino_status: { level: 5, starsCount: 1 } },
    ],
    [
      'uses the first phone that isn’t unconfirmed',
      { phones: [{ phone: '1', confirmed: EPhoneConfirmation.UNCONFIRMED }, { phone: '2' }] },
      { confirmedPhones: { phone: '2' } },
    ],
  ])('%s', (_, fields, expected) => {
    // Compares just the listed properties, since the parsed player also has defaults for other
    // fields.
    expect(parseUser({ _id: 'u1', ...fields })).toMatchObject(expected);
  });

  it('calculates the end of active bonuses', () => {
    const bonus = { bonustransaction: 'b1', date: '2024-03-05 13:05:00', ttl: 24, bonus_amount: 0, bets: 0, wins: 0 };
    const wagering = { wager: 1, wager_target: 1, wager_bets: 0 };
    const { bonuses } = parseUser({
      _id: 'u1',
      bonuses: [
        { ...bonus, ...wagering, active: true },
        { ...bonus, ...wagering, active: false },
      ],
    });
    // `Date.UTC` counts months from 0, so 2 is March: 5 March 13:05 plus 24 hours is 6 March
    // 13:05. The inactive bonus gets no end.
    expect(bonuses.map((entry) => entry.timestamp_till_end)).toEqual([Date.UTC(2024, 2, 6, 13, 5), undefined]);
  });
});

describe('the player', () => {
  it('has the balance of the last event', () => {
    const { user } = userReducer(signedIn, wsUserBalance(event));
    expect(user).toMatchObject({
      balance: 700,
      bonusbalance: 20,
      currencies: { EUR: { balance: 700, bonusbalance: 20 }, USD: { balance: 50 } },
      casino_points: 12,
      casino_status: { abs: 12, level: 6, left: 3, size: 9, starsCount: 2 },
    });
  });

  it('keeps fields that a balance event omits', () => {
    const before = userReducer(signedIn, wsUserBalance({ ...event, cashback_amount: 840 }));
    // Brings only a new balance. The bonus balance of 20 and the cashback of 840 from the event
    // before must survive, in the player as well as in the EUR entry.
    const { user } = userReducer(before, wsUserBalance({ currency: 'EUR', balance: 650 }));
    expect(user).toEqual({
      ...before.user,
      balance: 650,
      currencies: { EUR: { balance: 650, bonusbalance: 20, cashback_amount: 840 }, USD: { balance: 50 } },
    });
  });

  it('keeps the balance when the one of another currency changes', () => {
    // The player's currency stays EUR, so the 700 goes to the USD entry alone and the main balance
    // remains 1000.
    const { user } = userReducer(signedIn, wsUserBalance({ ...event, currency: 'USD' }));
    expect(user).toMatchObject({ balance: 1000, currencies: { EUR: { balance: 1000 }, USD: { balance: 700 } } });
  });

  it('gets a changed limit even if the server has omitted the limits before', () => {
    const without = userReducer(signedIn, setUserUpdateData({ casino_limits: undefined }));
    const { user } = userReducer(without, updateUserLimitsFieldsAction({ reality_check_period: 30 }));
    expect(user).toMatchObject({ casino_limits: { reality_check_period: 30 } });
  });

  it('isn’t restored by events after a sign-out', () => {
    expect(userReducer(signedOut, wsUserBalance(event))).toBe(signedOut);
    expect(userReducer(signedOut, setUserUpdateData({ balance: 1 }))).toBe(signedOut);
  });
});

describe('the notifications', () => {
  // Both entries share the name "race" but differ in id, which separates removal by name from the
  // actions that go by id.
  const items = ['n1', 'n2'].map((_id) => ({ _id, name: 'race', text: {}, button_text: {} }));
  const listed = userReducer(signedIn, setNotificationsList(items));

  it('are sorted by time, whether from the list or from an event', () => {
    // The id doubles as the hour, so "2" was created at 02:00.
    const sent = (_id: string) => ({ _id, name: '', text: {}, button_text: {}, created: `2026-03-05 0${_id}:00:00` });
    const actions = [setNotificationsList([sent('2'), sent('1')]), putNotificationItem(sent('3'))];
    const user = actions.reduce<ReturnType<typeof userReducer>>(userReducer, signedIn);
    // The reducer stores the entries as they arrive, here 2, 1, 3. The selector does the sorting.
    expect(getNotificationsByTime({ user } as RootState).map(({ _id }) => _id)).toEqual(['1', '2', '3']);
  });

  it('are added once for each id, and always if they have none', () => {
    const create = (_id: string, name: string) => ({ _id, name, text: {}, button_text: {} });
    // "n2" is already listed, so "again" is dropped. The two entries with an empty id can't be
    // told apart and are both added.
    const arrived = [create('n2', 'again'), create('', 'first'), create('', 'second')];
    const { notifications } = arrived
      .map(putNotificationItem)
      .reduce<ReturnType<typeof userReducer>>(userReducer, listed);
    expect(notifications.notifications.map(({ name }) => name)).toEqual(['race', 'race', 'first', 'second']);
  });

  it('are marked as viewed individually, and keep their reference if nothing changes', () => {
    const seen = userReducer(listed, setNotificationsViewed(['n2']));
    expect(seen.notifications.notifications.map(({ viewed }) => viewed)).toEqual([undefined, true]);

    // None of these changes anything: no ids, an id that is already viewed, and a name that no
    // entry has.
    for (const action of [
      setNotificationsViewed([]),
      setNotificationsViewed(['n2']),
      removeNotificationItem('other'),
    ]) {
      expect(userReducer(seen, action)).toBe(seen);
    }
  });

  it('are removed by name', () => {
    expect(userReducer(listed, removeNotificationItem('race')).notifications.notifications).toEqual([]);
  });
});
