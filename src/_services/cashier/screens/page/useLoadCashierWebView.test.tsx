import { configureStore, type Middleware, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { THEME } from '@themes/94';
import { type ReactNode, useContext, useState } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { setUserActiveCurrencyRequestStatusAction, setUserLogged, setUserUpdateData } from '@/_services/user/actions';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { ScrollContext } from '@/ui/scroll/ScrollContext';
import { ThemeProvider } from '@/ui/theme';
import {
  setCashierIframeInitStatusAction,
  setCashierIframeStatusAction,
  ECashierActionTypes as types,
  updateCashierIframeAction,
} from '../../actions';
import { setCashierIframeAction } from '../../firstBundle';
import type { CashierMode } from '../../types';
import { getPageOrigins } from './pageOrigins';
import { useLoadCashierWebView } from './useLoadCashierWebView';

let setTheme: (name: string) => void;

function open(record: object = { cash_url: 'https://cash/?k=1', chosen_currency: 'EUR' }, owner = 'ace') {
  const actions: UnknownAction[] = [];
  const listen: Middleware = () => (next) => (action) => {
    actions.push(action as UnknownAction);
    return next(action);
  };
  const store = configureStore({ reducer: createRootReducer(reducers), middleware: () => new Tuple(listen) });
  store.dispatch(setUserLogged({ _id: 'ace', currency: 'EUR' }));
  store.dispatch(setCashierIframeAction(record, owner));
  const wrapper = ({ children }: { children: ReactNode }) => {
    const [name, change] = useState(THEME.name);
    setTheme = change;
    return (
      <Provider store={store}>
        <ThemeProvider value={{ ...THEME, name }}>
          <ScrollContext value={{ ...useContext(ScrollContext), scrollViewHeight: 560 }}>{children}</ScrollContext>
        </ThemeProvider>
      </Provider>
    );
  };
  const { result, rerender, unmount } = renderHook(({ mode }: { mode: CashierMode }) => useLoadCashierWebView(mode), {
    wrapper,
    initialProps: { mode: 'general' as CashierMode },
  });
  return {
    ...store,
    page: result,
    rerender,
    unmount,
    receive: (message: unknown) => act(() => result.current.onWebViewMessage(JSON.stringify(message))),
    wait: (time: number) => act(() => jest.advanceTimersByTime(time)),
    take: (type: string) => actions.splice(0).filter((action) => action.type === type),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('debounces messages by action, and dispatches them and clears the form on unmounting', () => {
  const { receive, wait, take, unmount, dispatch, getState } = open();
  act(() => void dispatch(updateCashierIframeAction({ amount: 45, select_menu: 'payout' })));
  take('');
  for (const amount of [1, 12, 120]) {
    receive({ action: 'amount_change', action_info: { amount } });
    wait(100);
  }
  receive({ action: 'no_one_click_found', action_info: {} });
  receive({ contentLoad: true });
  expect(take(types.CASHIER_POST_MESSAGE_EVENT)).toMatchObject([{ data: { contentLoad: true } }]);
  unmount();
  wait(500);
  expect(take(types.CASHIER_POST_MESSAGE_EVENT)).toMatchObject([
    { data: { action_info: { amount: 120 } } },
    { data: { action: 'no_one_click_found' } },
  ]);
  expect(getState().cashier.cashierIframeUpdateData).toMatchObject({ amount: null, select_menu: 'deposit' });
});

it.each([
  [{ action: 'change_height', height: '812.5' }, 812],
  [{ action: 'change_height', height: 5_000_000 }, 10_000],
  [{ action: 'change_height', height: 'tall' }, 0],
  [{ action: 'change_height', height: '1e999' }, 0],
  [{ action: 'any', action_info: { height: 640 } }, 640],
  [{ action: 'any', action_info: { height: 640 }, initiator: 'rn' }, 0],
  [{ action: 'any', action_info: { height: [640] } }, 0],
  ['change_height', 0],
  [null, 0],
])('after the message %j the height is %d', (message, height) => {
  const { receive, page } = open();
  receive(message);
  expect(page.current.viewHeight).toBe(height);
});

it('reloads the page for a new URL, but not for a new mode', () => {
  const { page, rerender, dispatch } = open();
  rerender({ mode: 'one_click' });
  expect(page.current.cashUrl).toBe('https://cash/?k=1&mode=general');
  act(() => void dispatch(setCashierIframeAction({ cash_url: 'https://cash/?k=2' })));
  expect(page.current.cashUrl).toBe('https://cash/?k=2&mode=one_click');
});

it.each([
  ['currency', setCashierIframeAction({ cash_url: 'https://cash/?k=3', chosen_currency: 'USD' })],
  ['language', setInitDataAction({ LANG: 'de' })],
])('keeps the form if the server names another URL for it, until the %s changes', (_, change) => {
  const { page, dispatch, receive, getState } = open();
  receive({ action: '@cashier_iframe_init_success', action_info: {} });
  act(() => void dispatch(updateCashierIframeAction({ amount: 45 })));
  act(() => void dispatch(setCashierIframeAction({ cash_url: 'https://cash/?k=2', chosen_currency: 'EUR' })));
  expect(page.current.cashUrl).toBe('https://cash/?k=1&mode=general');
  expect(getState().cashier.cashierIframeUpdateData.amount).toBe(45);
  act(() => void dispatch(change));
  expect(page.current.cashUrl).toMatch(/k=[23]/);
  expect(getState().cashier.cashierIframeUpdateData.amount).toBeNull();
});

it('hides the old form while a new currency loads, but keeps a bank’s page, and then the result of the payment', () => {
  const { page, dispatch, receive } = open();
  const changeCurrency = (currency: string) => act(() => void dispatch(setUserUpdateData({ currency })));
  act(() => void dispatch(setCashierIframeInitStatusAction(ERequestStatus.FULFILLED)));
  receive({ action: '@cashier_iframe_init_success', action_info: {} });
  changeCurrency('USD');
  expect(page.current.cashierLoaded).toBe(false);
  changeCurrency('EUR');
  expect(page.current.cashierLoaded).toBe(true);

  // A fast player pays as soon as the form has loaded.
  receive({ contentLoad: true });
  act(() => page.current.onPageChange());
  changeCurrency('USD');
  act(() => void dispatch(setCashierIframeAction({ cash_url: 'https://cash/?k=2', chosen_currency: 'USD' })));
  expect(page.current).toMatchObject({ cashierLoaded: true, cashUrl: 'https://cash/?k=1&mode=general' });
  receive({ action: 'result', action_info: {} });
  receive({ contentLoad: true });
  receive({ action: '@cashier_iframe_init_success', action_info: {} });
  receive({ action: 'no_one_click_found', action_info: {} });
  expect(page.current).toMatchObject({
    cashierLoaded: true,
    cashUrl: 'https://cash/?k=1&mode=general',
    // After a cancelled payment, this is the old form.
    outdatedCurrency: 'EUR',
  });
  receive({ action: 'menu_change', action_info: {} });
  expect(page.current).toMatchObject({
    cashierLoaded: false,
    cashUrl: 'https://cash/?k=2&mode=general',
    outdatedCurrency: undefined,
  });
});

it('replaces the page after a payment when the player chooses another wallet', () => {
  const { page, dispatch, receive } = open();
  act(() => void dispatch(setCashierIframeInitStatusAction(ERequestStatus.FULFILLED)));
  receive({ action: '@cashier_iframe_init_success', action_info: {} });
  act(() => page.current.onPageChange());
  receive({ contentLoad: true });
  receive({ action: '@cashier_iframe_init_success', action_info: {} });
  act(() => void dispatch(setUserActiveCurrencyRequestStatusAction(ERequestStatus.PENDING)));
  act(() => void dispatch(setUserUpdateData({ currency: 'USD' })));
  expect(page.current.cashierLoaded).toBe(false);
  act(() => void dispatch(setCashierIframeAction({ cash_url: 'https://cash/?k=2', chosen_currency: 'USD' })));
  expect(page.current.cashUrl).toBe('https://cash/?k=2&mode=general');
});

it('accepts only the height from a bank’s page', () => {
  const { page, take } = open();
  const receiveHeight = (message: object) => act(() => page.current.onHeightMessage(JSON.stringify(message)));
  receiveHeight({ action: 'change_height', height: 900, contentLoad: true });
  receiveHeight({ action: 'amount_change', action_info: { height: 640 } });
  expect(page.current.viewHeight).toBe(900);
  expect(take(types.CASHIER_POST_MESSAGE_EVENT)).toEqual([]);
});

it('gives a bank’s page at least the visible height', () => {
  const { page, receive, wait } = open();
  receive({ action: '@cashier_iframe_init_success', action_info: { height: 400 } });
  expect(page.current.viewHeight).toBe(400);
  wait(5000);
  act(() => page.current.onPageChange());
  act(() => page.current.onHeightMessage('{"action":"change_height","height":18}'));
  expect(page.current.viewHeight).toBe(560);
});

it('tells a bank’s page from one of the cashier in a browser, whether that sends `contentLoad` before or after loading', () => {
  jest.replaceProperty(Platform, 'OS', 'web');
  const { page, receive, wait } = open();
  const loadPage = () => act(() => page.current.onPageChange());
  receive({ contentLoad: true });
  receive({ action: '@cashier_iframe_init_success', action_info: {} });
  wait(20_000);
  loadPage();
  expect(page.current.isAtBank).toBe(true);
  receive({ contentLoad: true });
  // On a slow line.
  wait(20_000);
  loadPage();
  expect(page.current.isAtBank).toBe(false);
  jest.restoreAllMocks();
});

it.each([
  ['another currency', { cash_url: 'https://cash/?k=1', chosen_currency: 'USD' }, 'ace', 'USD'],
  ['another player', { cash_url: 'https://cash/?k=1' }, 'joker', undefined],
])('retries a few times if the URL is for %s, and again in another theme', (_, record, owner, outdatedCurrency) => {
  const { wait, take, dispatch, page } = open(record, owner);
  const answer = (status: ERequestStatus) => act(() => void dispatch(setCashierIframeStatusAction(status)));
  const countAttempts = () => {
    let count = 0;
    for (let minute = 0; minute < 10; minute++) {
      wait(60_000);
      if (!take(types.GET_CASHIER_IFRAME_URL).length) break;
      count += 1;
      answer(ERequestStatus.PENDING);
      answer(ERequestStatus.REJECTED);
    }
    return count;
  };
  expect(page.current.outdatedCurrency).toBeUndefined();
  expect(countAttempts()).toBe(4);
  expect(page.current.outdatedCurrency).toBe(outdatedCurrency);
  act(() => setTheme('light'));
  expect(countAttempts()).toBe(4);
});

it('loads no page of another player, and shows the player’s own after its first message', () => {
  const other = open(undefined, 'joker');
  expect(other.page.current.cashUrl).toBeUndefined();
  act(() => void other.dispatch(setCashierIframeAction({ chosen_currency: 'EUR' }, 'ace')));
  expect(other.page.current.cashUrl).toBeUndefined();

  const { dispatch, receive, page } = open();
  act(() => void dispatch(setCashierIframeInitStatusAction(ERequestStatus.FULFILLED)));
  expect(page.current.cashierLoaded).toBe(false);
  receive({ action: '@cashier_iframe_init_success', action_info: {} });
  expect(page.current.cashierLoaded).toBe(true);
});

it('fetches nothing if the URL is the player’s own', () => {
  const { wait, take } = open();
  wait(60_000);
  expect(take(types.GET_CASHIER_IFRAME_URL)).toEqual([]);
});

it.each([
  [
    { cash_url: 'https://cash.example/a?b', cash_host: 'pay.example:8443' },
    ['https://cash.example', 'https://pay.example:8443'],
  ],
  [{ cash_url: 'http://cash.example/', cash_host: '//pay.example/x' }, ['http://cash.example', 'https://pay.example']],
  [{ cash_url: '/cashier', cash_host: '' }, []],
])('%j has the origins %j', (record, origins) => {
  expect(getPageOrigins(record)).toEqual(origins);
});
