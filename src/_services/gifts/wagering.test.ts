/*
 * Runs the whole app against a test server and follows bonuses from acceptance through wagering or
 * removal to the history. The tests dispatch the same actions as the app and wait for the store to
 * change, because each action finishes later. Both share one app and one server, so the second
 * test first signs out the player of the first.
 */
import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { getGiftAcceptAction, getGiftsAction } from './actions';
import { getActiveBonusesAction, getActiveBonusesRemoveAction } from './active-bonuses/actions';
import { getActiveBonusCurrentSelector, getActiveBonusesSelector } from './active-bonuses/selectors';
import { getBonusHistoryAction } from './bonus-history/actions';
import { getBonusHistoryData } from './bonus-history/selectors';
import { NoBonusesException } from './exceptions';
import { getGiftsByIdSelector } from './selectors';

let app: OpenedApp;

/**
 * A function, because `app` is only assigned in `beforeAll` and each check needs the newest state.
 */
const state = () => app.store.getState();
const dispatch: OpenedApp['store']['dispatch'] = (action) => app.store.dispatch(action);
const current = () => getActiveBonusCurrentSelector(state());
/**
 * The defaults are computed on each call, so the range reaches up to the present and includes a
 * bonus that has just ended.
 */
const history = (from = dayjs().subtract(1, 'month'), to = dayjs()) => {
  dispatch(getBonusHistoryAction({ dateFrom: from, dateTo: to }));
};

/** Places a bet like the game's page does. */
async function play(bet: number) {
  // The launch data holds the game session, which identifies the player in the bet below. The
  // header carries the session of the signed-in user.
  const { data } = await (
    await fetch(`${app.server.address}/jsapi/mobile_iframe_url/neon-ronin`, {
      headers: { 'X-Sid': app.API.User.service.sid },
    })
  ).json();
  const address = `${app.server.outsideAddress}/play/${data.game_session}`;
  const headers = { 'Content-Type': 'application/json' };
  await fetch(address, { method: 'POST', headers, body: JSON.stringify({ bet }) });
}

beforeAll(async () => {
  // Silences the app's own logging. `warn` still prints.
  for (const method of ['info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
});
afterAll(() => app.server.close());

it('turns an accepted gift into a bonus, which is wagered by playing and then listed in the history', async () => {
  await app.signIn('rosa');
  dispatch(getGiftsAction());
  await waitFor(() => expect(getGiftsByIdSelector('gift-treat')(state())).toBeDefined());

  dispatch(getGiftAcceptAction('gift-treat', 'raw_cashbonus'));
  await waitFor(() => expect(current()).toMatchObject({ bonus_amount: 500, wager_target: 500 }));
  // Once accepted, the gift has to leave the list, or it could be shown as both a gift and a
  // bonus.
  await waitFor(() => expect(getGiftsByIdSelector('gift-treat')(state())).toBeUndefined());

  await play(200);
  // The bet went to the server without passing through the store, so the bonuses have to be
  // fetched again.
  dispatch(getActiveBonusesAction());
  await waitFor(() => expect(current()?.wager_bets).toBe(-200));
  // Completes the target: 200 + 300 = 500. The bonus then stops being the current one.
  await play(300);
  dispatch(getActiveBonusesAction());
  await waitFor(() => expect(current()).toBeUndefined());

  history();
  await waitFor(() => expect(getBonusHistoryData(state())).toMatchObject([{ amount: 500, status: 'Wagered' }]));
});

it('removes a bonus, and shows notices about invalid and empty ranges of the history', async () => {
  await app.signOut();
  await app.signIn('emma');
  dispatch(getActiveBonusesAction());
  await waitFor(() => expect(getActiveBonusesSelector(state())).toHaveLength(3));
  // The record that the first test loaded for the other player must be gone.
  expect(getBonusHistoryData(state())).toEqual([]);

  dispatch(getActiveBonusesRemoveAction('bonus-welcome'));
  // The next bonus in line takes the place of the removed one.
  await waitFor(() => expect(current()?.bonustransaction).toBe('bonus-spins'));
  history();
  await waitFor(() => expect(getBonusHistoryData(state())).toHaveLength(10));

  const notices = () => getNotifications(state()).map(({ id }) => id);
  // The start lies one day after the end.
  history(dayjs(), dayjs().subtract(1, 'day'));
  await waitFor(() => expect(notices()).toContain('bonusHistoryRangeError'));
  const emptyRange = [dayjs().subtract(9, 'year'), dayjs().subtract(8, 'year')] as const;
  // Some servers send an error for an empty range, others an empty page.
  jest.spyOn(app.API.PromoBonusHistory, 'getBonusHistory').mockRejectedValueOnce(new NoBonusesException());
  // Only this request meets the mocked error. The list of 10 records survives it, with a notice.
  history(...emptyRange);
  await waitFor(() => expect(notices()).toContain('bonusHistoryNoBonuses'));
  expect(getBonusHistoryData(state())).toHaveLength(10);
  // The mock is used up, so this request reaches the test server, whose empty page does replace
  // the list.
  history(...emptyRange);
  await waitFor(() => expect(getBonusHistoryData(state())).toEqual([]));
});
