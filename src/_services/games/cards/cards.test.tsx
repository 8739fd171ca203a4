import { combineReducers, configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions, Text } from 'react-native';
import { Provider } from 'react-redux';
import { setJackpots } from '@/_services/jackpots/actions';
import type { JackpotEntry } from '@/_services/jackpots/records';
import { jackpotsReducer } from '@/_services/jackpots/reducer';
import { userReducer } from '@/_services/user/reducer';
import { setInitDataAction } from '@/core/init-data/actions';
import { initDataReducer } from '@/core/init-data/reducer';
import { setSystemLayoutVersionAction } from '@/core/system-layout/actions';
import { systemLayoutReducer } from '@/core/system-layout/reducer';
import { ELayoutVersion } from '@/core/system-layout/types';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { playGame } from '../play';
import type { CasinoGame, LiveDealersGame } from '../types';
import { CasinoCard } from './CasinoCard';
import { GameOfMonthCard } from './GameOfMonthCard';
import { LiveDealersCard } from './LiveDealersCard';
import { useCasinoCardWidth } from './useCasinoCardWidth';

const { B2B1, B2B2, B2C1 } = ELayoutVersion;

const record = {
  gid: 'fox',
  name: 'Fox',
  real_url: '/game/fox',
  tags: [{ label: 'Hot' }],
  thumbs_vertical_url: { original: '/fox.webp' },
};
const game = { ...record, section: 'casino', jackpotID: 'grand' } as CasinoGame;
const table = { ...record, gid: 'wheel', section: 'livedealers', betLimits: {} } as LiveDealersGame;

function start(version = B2B1) {
  const actions: UnknownAction[] = [];
  const listen: Middleware = () => (next) => (action) => {
    actions.push(action as UnknownAction);
    return next(action);
  };
  const store = configureStore({
    reducer: combineReducers({
      initData: initDataReducer,
      jackpots: jackpotsReducer,
      systemLayout: systemLayoutReducer,
      user: userReducer,
    }),
    middleware: (defaults) => defaults({ serializableCheck: false }).concat(listen),
  });
  store.dispatch(
    setInitDataAction(
      { LANG: 'en', CURRENCY: 'EUR', currency_settings: { EUR: { minor_units: 2, symbol: '€' } } },
      true,
    ),
  );
  store.dispatch(setSystemLayoutVersionAction(version));
  actions.length = 0;
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { ...store, actions, wrapper, show: (card: ReactNode) => renderWithProviders(wrapper({ children: card })) };
}

describe.each([
  ['casino', (props: object) => <CasinoCard game={game} {...props} />, game],
  ['live', (props: object) => <LiveDealersCard game={table} {...props} />, table],
])('a press on a %s card', (_, card, played) => {
  it.each([
    ['opens the game and calls onClickCallback', {}, [playGame(played)], 1, 0],
    ['calls onclickToReplace instead', { isReplaced: true }, [], 0, 1],
    ['does nothing on a disabled card', { isReplaced: true, disabled: true }, [], 0, 0],
  ])('%s', (__, { isReplaced, ...props }: { isReplaced?: boolean }, expected, calls, replaced) => {
    const { show, actions } = start();
    const [onClickCallback, onclickToReplace] = [jest.fn(), jest.fn()];
    show(card({ ...props, onClickCallback, ...(isReplaced && { onclickToReplace }) }));
    fireEvent.press(screen.getByLabelText('Fox Hot'));
    expect(actions).toEqual(expected);
    expect(onClickCallback).toHaveBeenCalledTimes(calls);
    expect(onclickToReplace).toHaveBeenCalledTimes(replaced);
  });
});

it.each([
  [26403, true],
  [0, false],
  [-1, false],
])('shows a jackpot of %s: %s', (jackpotCValue, isShown) => {
  const { show, dispatch } = start();
  show(<CasinoCard game={game} />);
  expect(screen.queryByLabelText(/€/)).toBeNull();
  const entry: JackpotEntry = { jackpotCValue, currency: 'EUR', value_dif: 1, updatePeriod: 100 };
  act(() => void dispatch(setJackpots({ jackpots: { grand: entry } }, [])));
  expect(Boolean(screen.queryByLabelText('€264.03'))).toBe(isShown);
});

const everything = {
  results: [[{ value: '17' }]],
  betLimits: { EUR: { min: 100, max: 50_000 } },
  dealer: 'Ana',
  freeSeats: 0,
  players: 12,
};

describe.each([
  [B2B1, { all: ['17', 'Ana', '€1 - €500', 'Seats:', 'Players:', '0', '12'], none: [], online: true }],
  [B2B2, { all: ['€1 - €500', '12'], none: ['17', 'Ana'], online: false }],
])('a live card of %s', (version, { all, none, online }) => {
  const show = (changes: Partial<LiveDealersGame>, cardMediaInfo?: ReactNode) =>
    start(version).show(<LiveDealersCard game={{ ...table, ...changes }} cardMediaInfo={cardMediaInfo} />);

  it('shows the details of its layout version', () => {
    show(everything);
    for (const text of all) screen.getByText(text);
    for (const text of none) expect(screen.queryByText(text)).toBeNull();
  });

  it('omits missing details, and shows cardMediaInfo instead of them', () => {
    show({ ...everything, betLimits: { USD: { min: 100, max: 200 } } });
    expect(screen.queryByText(/Limits/)).toBeNull();
    screen.getByText('12');
    screen.unmount();

    show(everything, <Text>info</Text>);
    screen.getByText('info');
    expect(screen.queryByText('12')).toBeNull();
  });

  it('shows "ONLINE" unless the table is closed', () => {
    show({ online: true });
    expect(screen.queryAllByText('ONLINE')).toHaveLength(online ? 1 : 0);
    screen.unmount();
    show({ online: false });
    expect(screen.queryByText('ONLINE')).toBeNull();
  });
});

it('shows empty seats only with a list of results', () => {
  const empty = { freeSeats: 0, players: 0 };
  const { show } = start();
  show(<LiveDealersCard game={{ ...table, ...empty, results: null }} />);
  expect(screen.queryByText('Seats:')).toBeNull();
  screen.unmount();
  show(<LiveDealersCard game={{ ...table, ...empty, results: [] }} />);
  screen.getByText('Seats:');
});

it.each([
  [B2B1, 3, 'GAME OF MONTH'],
  [B2B2, 1, 'GAME OF MONTH'],
  [B2C1, 3, 'GAMES OF MONTH'],
])('shows the games of the month with the heading for %s', (version, count, heading) => {
  start(version).show(<GameOfMonthCard games={[game, table, { ...game, gid: 'owl' }].slice(0, count)} />);
  screen.getByText(heading);
  expect(screen.getAllByLabelText('Fox Hot')).toHaveLength(count);
});

it.each([
  [360, B2B1, {}, 168],
  [360, B2B2, {}, 168],
  [360, B2B1, { isLd: true }, 344],
  [412, B2B1, {}, 194],
  [480, B2B2, {}, 149.33],
  [360, B2B1, { margin: 0 }, 176],
  [120, B2B1, {}, 104],
])('fills a window of %i in %s with cards', (width, version, options, expected) => {
  const window = { width, height: 800, scale: 1, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  const { result } = renderHook(() => useCasinoCardWidth(options), { wrapper: start(version).wrapper });
  expect(result.current).toBeCloseTo(expected, 2);
});

// Pixels and density of some screens. Phones add up widths as 32-bit numbers.
it.each([
  [1200, 2.125],
  [1200, 2.25],
  [1752, 2.75],
])('fits in a row on a phone of %i pixels with density %f', (pixels, scale) => {
  const window = { width: pixels / scale, height: 800, scale, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  const { result } = renderHook(() => useCasinoCardWidth(), { wrapper: start(B2B1).wrapper });
  const columns = Math.round((window.width - 8) / (result.current + 8));
  let row = -8;
  for (let card = 0; card < columns; card++) row = Math.fround(row + Math.fround(result.current) + 8);
  expect(row).toBeLessThanOrEqual(Math.fround(window.width - 16));
});
