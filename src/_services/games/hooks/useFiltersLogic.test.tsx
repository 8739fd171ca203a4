import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { history } from '@/core/routing/history';
import { RouteParamsProvider } from '@/core/routing/params';
import { AppRouter } from '@/core/routing/Router';
import { startSlices } from '@/testing/startSlices';
import { useFiltersMenu, useFiltersMenuItems } from '../filters/hooks';
import { filtersReducers } from '../filters/reducer';
import { filtersSaga } from '../filters/sagas';
import { serverGame } from '../records';
import { gamesReducers } from '../reducer';
import { gamesSaga } from '../sagas';
import { EGameSections } from '../types';
import { useFiltersLogic } from './useFiltersLogic';

const { CASINO } = EGameSections;
const category = 'slots';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => jest.useRealTimers());

/** Renders the hook for a category's page with the given filters in the URL. */
function openPage(tail?: string) {
  const app = startSlices({ games: gamesReducers, filters: filtersReducers }, [gamesSaga, filtersSaga]);
  let params: Record<string, string | undefined> = { filter: category, '*': tail };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>
      <AppRouter>
        <RouteParamsProvider params={params}>{children}</RouteParamsProvider>
      </AppRouter>
    </Provider>
  );
  const page = renderHook(() => useFiltersLogic(CASINO), { wrapper });
  const wait = async (milliseconds = 500) => {
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    return app.takeCalls();
  };
  return {
    ...app,
    page: page.result,
    wrapper,
    wait,
    leave: page.unmount,
    goTo: (filter: string, newTail?: string) => {
      params = { filter, '*': newTail };
      page.rerender({});
    },
  };
}

const found = (...gids: string[]) => ({ count: 90, games: gids.map((gid) => serverGame({ gid, section: CASINO })) });

it('shows the games that match the filters in the URL, or all games of the category without filters', async () => {
  const { page, wait, takeCalls, goTo } = openPage('theme-is-3/');
  expect(takeCalls()).toMatchObject([{ operation: 'getCasinoGamesBySections', request: { category: [category] } }]);

  const [search] = await wait();
  expect(search).toMatchObject({ request: { category, filters: { theme: ['3'] }, limit: 60, offset: 0 } });
  await act(async () => search?.answer(found('a')));
  expect(page.current.gamesFromSearch).toMatchObject([{ gid: 'a' }]);

  act(() => goTo(category));
  expect(page.current).toMatchObject({ gamesFromSearch: [], countFromSearch: undefined });
});

it('removes the filters for a search word, and searches both sections', async () => {
  const { page, wait } = openPage('theme-is-3/');
  await wait();
  act(() => page.current.changeHandler({ value: 'dr', limit: 40 }));
  await wait(300);
  act(() => page.current.changeHandler({ value: 'dra', limit: 40 }));
  const calls = await wait();
  expect(calls.map(({ request }) => [request.section, request.value])).toEqual([
    ['casino', 'dra'],
    ['livedealers', 'dra'],
  ]);
  expect(history.location.pathname).toBe('/casino/slots');
});

it('shows neither previous results nor the category while a new search runs', async () => {
  const { page, wait, takeCalls } = openPage();
  takeCalls();
  const type = async (value: string) => {
    act(() => page.current.changeHandler({ value, limit: 40 }));
    return (await wait())[0];
  };
  expect(page.current.isSearch).toBe(false);
  const first = await type('dra');
  expect(page.current).toMatchObject({ isSearch: true, hasSearchFailed: false, gamesFromSearch: [] });
  await act(async () => first?.answer(found('a')));
  expect(page.current.gamesFromSearch).toMatchObject([{ gid: 'a' }]);

  const second = await type('moon');
  expect(page.current).toMatchObject({ gamesFromSearch: [], countFromSearch: undefined });
  await act(async () => second?.fail());
  expect(page.current).toMatchObject({ isSearch: true, hasSearchFailed: true, gamesFromSearch: [] });
});

it('ignores found games of the other section', async () => {
  const { page, wait, takeCalls } = openPage('theme-is-3/');
  takeCalls();
  const [search] = await wait();
  const table = serverGame({ gid: 'table', section: EGameSections.LIVEDEALERS });
  await act(async () => search?.answer({ count: 3, games: [table, ...found('a').games] }));
  expect(page.current).toMatchObject({ gamesFromSearch: [{ gid: 'a' }], countFromSearch: 2, error: false });

  act(() => page.current.fetchMoreGamesForSearch());
  const [nextPage] = takeCalls();
  expect(nextPage).toMatchObject({ request: { offset: 2 } });
  await act(async () => nextPage?.answer({ count: 3, games: [{ ...table, gid: 'table 2' }] }));
  expect(page.current).toMatchObject({ gamesFromSearch: [{ gid: 'a' }], countFromSearch: 1 });

  act(() => page.current.search({ value: 'roulette' }));
  await act(async () => takeCalls()[0]?.answer({ count: 1, games: [table] }));
  expect(page.current.error).toBe(true);
});

it('keeps the filters when the word is deleted before the search starts', async () => {
  const { page, wait, takeCalls } = openPage('theme-is-3/');
  takeCalls();
  const [search] = await wait();
  await act(async () => search?.answer(found('a')));
  act(() => page.current.changeHandler({ value: 'd' }));
  act(() => page.current.changeHandler({ value: '' }));
  expect(page.current.gamesFromSearch).toMatchObject([{ gid: 'a' }]);
  expect((await wait()).map(({ request }) => request.filters)).toEqual([{ theme: ['3'] }]);
});

it('loads an empty category and its empty filters menu again on the next visit', async () => {
  const { takeCalls, goTo, wrapper } = openPage();
  const openMenu = () => renderHook(() => useFiltersMenuItems(CASINO, category), { wrapper });
  const menu = openMenu();
  const [list, filters] = takeCalls();
  await act(async () => list?.answer({ count: {}, casino: { slots: [] } }));
  await act(async () => filters?.answer([]));
  menu.unmount();

  act(() => goTo('new'));
  takeCalls();
  act(() => goTo(category));
  openMenu();
  expect(takeCalls().map(({ operation }) => operation)).toEqual(['getCasinoGamesBySections', 'getFilters']);
});

it('loads each further page once', async () => {
  const { page, takeCalls } = openPage();
  const [list] = takeCalls();
  await act(async () => list?.answer({ count: { casino: { slots: 90 } }, casino: { slots: found('a', 'b').games } }));
  act(() => page.current.fetchMoreGames());
  act(() => page.current.fetchMoreGames());
  expect(takeCalls()).toMatchObject([{ request: { offset: 2 } }]);
});

it.each([
  ['its page', (app: ReturnType<typeof openPage>) => app.leave()],
  ['its category', (app: ReturnType<typeof openPage>) => app.goTo('new')],
  ['the word', (app: ReturnType<typeof openPage>) => app.page.current.changeHandler({ value: '' })],
])('does not search after the player has left %s', async (_, leave) => {
  const app = openPage();
  app.takeCalls();
  act(() => app.page.current.changeHandler({ value: 'dra' }));
  act(() => leave(app));
  const calls = await app.wait(5000);
  expect(calls.filter(({ operation }) => operation === 'getGamesBySearch')).toEqual([]);
  expect(jest.getTimerCount()).toBe(0);
});

describe('the filters menu', () => {
  const open = (tail?: string) => {
    const app = openPage(tail);
    const context = app.page.current;
    const menu = renderHook(
      () =>
        useFiltersMenu({
          FiltersUrlManagerContext: context,
          filter: category,
          filtersMenuItems: [
            { slug: 'volatility', filter_type: 'volatility', name: {}, description: {}, values: levels(1, 2, 3) },
            { slug: 'minimal_bet', filter_type: 'minmax', name: {}, description: {}, values: levels(100, 5000) },
          ],
        }),
      { wrapper: app.wrapper },
    ).result;
    return { ...app, menu };
  };
  const levels = (...ids: number[]) => ids.map((id) => ({ id: String(id), label: '', disabled: false }));

  it('counts games after a delay, and changes the page only on "Show results"', async () => {
    const { menu, wait, page, takeCalls } = open();
    takeCalls();
    act(() => menu.current.slidersChangeHandler([1, 2], 'volatility'));
    act(() => menu.current.slidersChangeHandler([200, 300], 'minimal_bet'));
    const [draft] = await wait();
    expect(draft?.request).toMatchObject({
      category,
      filters: { volatility: ['1', '2'], minimal_bet: ['200', '300'] },
      searchGroupName: 'gamesSearchCasino',
    });
    expect(menu.current.isDisableShowResult).toBe(true);
    await act(async () => draft?.answer(found()));
    expect(menu.current).toMatchObject({ isDisableShowResult: false, mobileCount: 90 });
    expect(page.current.filtersUrlManager.getUrl()).toBe('');

    act(() => menu.current.onShowResultsClick());
    expect(history.location.pathname).toBe('/casino/slots/minimal_bet-is-200-or-300/volatility-is-1-or-2');
  });

  it('removes the filter for a full range', () => {
    const { menu } = open('volatility-is-1/minimal_bet-is-200');
    act(() => menu.current.slidersChangeHandler([1, 2, 3], 'volatility'));
    act(() => menu.current.slidersChangeHandler([100, 5000], 'minimal_bet'));
    expect(menu.current.localUrlManager.getUrl()).toBe('');
  });

  it.each(['onCancelClick', 'clearQuery'] as const)('cancels the count after %s', async (leave) => {
    const { menu, wait, takeCalls } = open();
    takeCalls();
    act(() => menu.current.slidersChangeHandler([1], 'volatility'));
    act(() => menu.current[leave]());
    expect(await wait(5000)).toEqual([]);
  });
});
