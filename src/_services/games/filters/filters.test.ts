/*
 * Runs the filters reducer and saga in a small test store, with server calls that each test
 * answers or fails by hand. This lets the tests choose the order of answers, and so cover late
 * answers after a newer selection, a closed menu or a sign-out. Results are read through the
 * selectors and not from the raw state.
 */
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setUserLogout } from '@/core/session/actions';
import { startSlices } from '@/testing/startSlices';
import { serverGame } from '../records';
import { gamesReducers } from '../reducer';
import { searchSelector } from '../selectors';
import { EGameSections } from '../types';
import { applyMobileDraftAction, clearMobileDraftAction, getFiltersMenuItems, getMobileDraftAction } from './actions';
import { filterMenus } from './records';
import { filtersReducers } from './reducer';
import { filtersSaga } from './sagas';
import { getFiltersMenuStatus, getGamesFiltersBySection, getMobileDraftFiltersSelector } from './selectors';

const { PENDING, FULFILLED } = ERequestStatus;
const section = EGameSections.CASINO;
/**
 * The search results are stored under this name, so the draft and `searchSelector` have to use the
 * same one.
 */
const group = 'gamesSearchCasino';

/**
 * Each test starts its own store, so no draft or menu carries over.
 */
const start = () => {
  const app = startSlices({ games: gamesReducers, filters: filtersReducers }, [filtersSaga]);
  return {
    ...app,
    draft: () => getMobileDraftFiltersSelector()(app.state()),
    menu: () => getGamesFiltersBySection({ section, category: 'slots' })(app.state())?.map(({ slug }) => slug),
  };
};
/**
 * Selects a single theme, which is enough to tell one request from the next.
 */
const selectFilter = (value: string) =>
  getMobileDraftAction({ section, category: 'slots', filters: { theme: [value] }, searchGroupName: group });
const createMenu = (slug: string) => [{ slug, filter_type: 'boolean', name: { en: 'A &amp; B' }, values: [] }];

/**
 * Silences `console.error` during each test; the spy is restored afterwards.
 */
let log: jest.SpyInstance;
beforeEach(() => {
  log = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => log.mockRestore());

// The list of groups arrives here as an object with the key 0 and is still read as a list. A
// missing id becomes "0", the number 7 becomes "7", and a missing `disabled` counts as false.
it('parses all formats of the field "disabled"', () => {
  const values = [{ label: 'All' }, { id: 7, label: 'Fruits', disabled: '0' }, { id: '8', label: 'Gems', disabled: 1 }];
  expect(filterMenus({ casino: { 0: { slug: 'theme', values } } }).casino[0]?.values).toEqual([
    { id: '0', label: 'All', disabled: false },
    { id: '7', label: 'Fruits', disabled: false },
    { id: '8', label: 'Gems', disabled: true },
  ]);
});

it('counts the games for the last selected filters, and updates the menu', async () => {
  const { dispatch, state, takeCalls, draft, menu } = start();
  dispatch(selectFilter('1'));
  dispatch(selectFilter('2'));
  const [older, newer] = takeCalls();
  // The answers arrive in reverse order. The late count of 7 and the menu "old" must not replace
  // the result for the last selection.
  await newer?.answer({ count: 0, games: [], filters: createMenu('new') });
  await older?.answer({ count: 7, games: [], filters: createMenu('old') });
  expect(draft()).toEqual({ count: 0, status: FULFILLED });
  expect(menu()).toEqual(['new']);
  // Opening the menu doesn't load it again.
  expect(getFiltersMenuStatus({ section, category: 'slots' })(state())).toBe(FULFILLED);

  // An empty menu would leave no way to change the selected filters.
  dispatch(selectFilter('3'));
  await takeCalls()[0]?.answer({ count: 0, games: [], filters: [] });
  expect(menu()).toEqual(['new']);
});

// The games arrive with the count but are shown only after the draft is applied. The reducer
// removes the draft when search results are set.
it('shows the games of the draft when it is applied', async () => {
  const { dispatch, state, takeCalls, draft } = start();
  dispatch(selectFilter('1'));
  await takeCalls()[0]?.answer({ count: 1, games: [serverGame({ gid: 'a', section })] });
  dispatch(applyMobileDraftAction());
  expect(searchSelector(group, section)(state())).toMatchObject({ count: 1, games: [{ gid: 'a' }] });
  expect(draft()).toBeUndefined();
});

it('cancels the count when the menu closes, and shows a notice for an error', async () => {
  const { dispatch, takeCalls, takeNotices, draft } = start();
  dispatch(selectFilter('1'));
  expect(draft()).toEqual({ status: PENDING });
  // The request is still running at this point, so its later answer of 7 must not bring the draft
  // back.
  dispatch(clearMobileDraftAction());
  await takeCalls()[0]?.answer({ count: 7, games: [] });
  expect(draft()).toBeUndefined();

  // A failed count has to remove the pending draft, because the menu disables its results button
  // while the status is `PENDING`.
  dispatch(selectFilter('1'));
  await takeCalls()[0]?.fail();
  expect(draft()).toBeUndefined();
  expect(takeNotices()).toEqual(['serverMessage500']);
});

it('removes the menus on sign-out, and cancels running loads', async () => {
  const { dispatch, takeCalls, menu } = start();
  const load = getFiltersMenuItems({ section, category: 'slots' });
  dispatch(load);
  await takeCalls()[0]?.answer(createMenu('theme'));
  expect(menu()).toEqual(['theme']);
  dispatch(load);
  // The second load is still running at sign-out, and its answer must not fill the emptied menu
  // again.
  dispatch(setUserLogout());
  await takeCalls()[0]?.answer(createMenu('theme'));
  expect(menu()).toBeUndefined();
});
