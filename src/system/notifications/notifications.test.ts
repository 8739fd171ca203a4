import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { createAppHistory } from '@/core/routing/history';
import { isOfflineScreenShown, waitForNetworkState } from '@/platform/reachability';
import { endNotification, hideNotification, removeAllNotification, showNotification } from './actions';
import { systemNotificationsReducers } from './reducer';
import { notificationSaga } from './sagas';

jest.mock('@/platform/reachability', () => ({ isOfflineScreenShown: jest.fn(), waitForNetworkState: jest.fn() }));

function start() {
  const history = createAppHistory({ path: '/casino' });
  const sagaMiddleware = createSagaMiddleware({ context: { history: { instance: history } } });
  const store = configureStore({
    reducer: { systemNotifications: systemNotificationsReducers },
    middleware: () => new Tuple(sagaMiddleware),
  });
  sagaMiddleware.run(notificationSaga);
  return {
    show: (id: string, delay?: number, showOnAllPages?: boolean) =>
      store.dispatch(showNotification({ id, delay, showOnAllPages })),
    dispatch: store.dispatch,
    go: history.push,
    ids: () => store.getState().systemNotifications.map(({ id }) => id),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('each notification stays for its delay, which starts when it becomes the first', async () => {
  const { show, ids } = start();
  show('a', 3000);
  show('b', 0);
  show('c', 500);

  await jest.advanceTimersByTimeAsync(2999);
  expect(ids()).toEqual(['a', 'b', 'c']);
  await jest.advanceTimersByTimeAsync(1);
  expect(ids()).toEqual(['b', 'c']);
  await jest.advanceTimersByTimeAsync(9999);
  expect(ids()).toEqual(['b', 'c']);
  await jest.advanceTimersByTimeAsync(1);
  expect(ids()).toEqual(['c']);
  await jest.advanceTimersByTimeAsync(500);
  expect(ids()).toEqual([]);
});

test.each([
  ['is closed', hideNotification('a')],
  ['has nothing to show', endNotification()],
])('the next one gets its whole delay after the first %s', async (_, end) => {
  const { show, dispatch, ids } = start();
  show('a', 3000);
  show('b', 3000);
  await jest.advanceTimersByTimeAsync(2000);
  dispatch(end);
  await jest.advanceTimersByTimeAsync(2999);
  expect(ids()).toEqual(['b']);
  await jest.advanceTimersByTimeAsync(1);
  expect(ids()).toEqual([]);
});

test('a notification gets its whole delay after the offline screen, which has covered it', async () => {
  const { show, ids } = start();
  jest.mocked(isOfflineScreenShown).mockReturnValueOnce(true);
  jest.mocked(waitForNetworkState).mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 20_000, true)));
  show('a', 3000);
  await jest.advanceTimersByTimeAsync(22_999);
  expect(ids()).toEqual(['a']);
  await jest.advanceTimersByTimeAsync(1);
  expect(ids()).toEqual([]);
});

test('hiding another id or clearing the list does not stop the timing', async () => {
  const { show, dispatch, ids } = start();
  show('a', 1000);
  dispatch(hideNotification('unlisted'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(ids()).toEqual([]);

  show('b', 5000);
  await jest.advanceTimersByTimeAsync(4000);
  dispatch(removeAllNotification());
  show('b', 5000);
  await jest.advanceTimersByTimeAsync(4999);
  expect(ids()).toEqual(['b']);
  await jest.advanceTimersByTimeAsync(1);
  expect(ids()).toEqual([]);
});

test('identical notifications are removed together, others with the same id stay', async () => {
  const { dispatch, ids } = start();
  const notify = (text: string) => dispatch(showNotification({ id: 'news', delay: 1000, settings: { text } }));
  notify('first');
  notify('first');
  notify('second');
  await jest.advanceTimersByTimeAsync(1000);
  expect(ids()).toEqual(['news']);
  await jest.advanceTimersByTimeAsync(1000);
  expect(ids()).toEqual([]);
});

test('showing the same notification again restarts its delay', async () => {
  const { show, ids } = start();
  show('a', 3000);
  await jest.advanceTimersByTimeAsync(2900);
  show('a', 3000);
  await jest.advanceTimersByTimeAsync(2900);
  expect(ids()).toContain('a');
  await jest.advanceTimersByTimeAsync(100);
  expect(ids()).toEqual([]);
});

test('one without a time limit stays until it is hidden, together with its copy', async () => {
  const { show, dispatch, ids } = start();
  show('a', Number.POSITIVE_INFINITY);
  show('a');
  show('b', 1000);
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(ids()).toEqual(['a', 'a', 'b']);
  dispatch(hideNotification('a'));
  expect(ids()).toEqual(['b']);
  await jest.advanceTimersByTimeAsync(1000);
  expect(ids()).toEqual([]);
});

test('one without a time limit is removed some time after the player leaves the page', async () => {
  const { show, go, ids } = start();
  show('a', Number.POSITIVE_INFINITY);
  show('b');
  go('/casino?filter=new');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(ids()).toEqual(['a', 'b']);
  go('/promo');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ids()).toEqual(['b']);
});

test('one that stays across pages no longer delays the others after the first page', async () => {
  const { show, dispatch, go, ids } = start();
  const endless = Number.POSITIVE_INFINITY;
  show('a', endless, true);
  show('b', endless, true);
  show('c', 1000);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(ids()).toEqual(['a', 'b', 'c']);

  go('/promo');
  await jest.advanceTimersByTimeAsync(0);
  expect(ids()[0]).toBe('b');
  go('/casino');
  await jest.advanceTimersByTimeAsync(0);
  expect(ids()[0]).toBe('c');
  await jest.advanceTimersByTimeAsync(1000);
  expect(ids()).toEqual(['a', 'b']);

  show('d', 1000);
  expect(ids()[0]).toBe('d');
  dispatch(hideNotification('a'));
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(ids()).toEqual(['b']);

  show('e', endless, true);
  expect(ids()).toEqual(['e', 'b']);
  go('/live-casino');
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(ids()).toEqual(['e', 'b']);
  show('e', endless, true);
  expect(ids()[0]).toBe('e');
});

test('an action of `useDispatchAndWait` ends the current notification, so that its result is visible', async () => {
  const { show, dispatch, ids } = start();
  const dispatchAndWait = { type: 'buy', meta: { onEnd: () => {} } };
  show('rejected');
  dispatch(dispatchAndWait);
  expect(ids()).toEqual([]);

  show('companion', Number.POSITIVE_INFINITY, true);
  dispatch(dispatchAndWait);
  expect(ids()).toEqual(['companion']);
  show('bought');
  expect(ids()).toEqual(['bought', 'companion']);
});
