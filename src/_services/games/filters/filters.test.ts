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
const group = 'gamesSearchCasino';

const start = () => {
  const app = startSlices({ games: gamesReducers, filters: filtersReducers }, [filtersSaga]);
  return {
    ...app,
    draft: () => getMobileDraftFiltersSelector()(app.state()),
    menu: () => getGamesFiltersBySection({ section, category: 'slots' })(app.state())?.map(({ slug }) => slug),
  };
};
const choose = (value: string) =>
  getMobileDraftAction({ section, category: 'slots', filters: { theme: [value] }, searchGroupName: group });
const menuOf = (slug: string) => [{ slug, filter_type: 'boolean', name: { en: 'A &amp; B' }, values: [] }];

let log: jest.SpyInstance;
beforeEach(() => {
  log = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => log.mockRestore());

it('leaves values open unless the server closes them, however it writes that', () => {
  const values = [{ label: 'All' }, { id: 7, label: 'Fruits', disabled: '0' }, { id: '8', label: 'Gems', disabled: 1 }];
  expect(filterMenus({ casino: { 0: { slug: 'theme', values } } }).casino[0]?.values).toEqual([
    { id: '0', label: 'All', disabled: false },
    { id: '7', label: 'Fruits', disabled: false },
    { id: '8', label: 'Gems', disabled: true },
  ]);
});

it('counts the newest choice only, with the menu that suits it', async () => {
  const { dispatch, state, takeCalls, draft, menu } = start();
  dispatch(choose('1'));
  dispatch(choose('2'));
  const [older, newer] = takeCalls();
  await newer?.answer({ count: 0, games: [], filters: menuOf('new') });
  await older?.answer({ count: 7, games: [], filters: menuOf('old') });
  expect(draft()).toEqual({ count: 0, status: FULFILLED });
  expect(menu()).toEqual(['new']);
  // Opening the menu asks for no other.
  expect(getFiltersMenuStatus({ section, category: 'slots' })(state())).toBe(FULFILLED);
});

it('shows the games of the draft when it is applied', async () => {
  const { dispatch, state, takeCalls, draft } = start();
  dispatch(choose('1'));
  await takeCalls()[0]?.answer({ count: 1, games: [serverGame({ gid: 'a', section })] });
  dispatch(applyMobileDraftAction());
  expect(searchSelector(group, section)(state())).toMatchObject({ count: 1, games: [{ gid: 'a' }] });
  expect(draft()).toBeUndefined();
});

it('counts nothing after the choice was given up, and tells of a failure', async () => {
  const { dispatch, takeCalls, takeNotices, draft } = start();
  dispatch(choose('1'));
  expect(draft()).toEqual({ status: PENDING });
  dispatch(clearMobileDraftAction());
  await takeCalls()[0]?.answer({ count: 7, games: [] });
  expect(draft()).toBeUndefined();

  dispatch(choose('1'));
  await takeCalls()[0]?.fail();
  expect(draft()).toBeUndefined();
  expect(takeNotices()).toEqual(['serverMessage500']);
});

it('forgets the menus when the player leaves, and never hears of one that was on its way', async () => {
  const { dispatch, takeCalls, menu } = start();
  const ask = getFiltersMenuItems({ section, category: 'slots' });
  dispatch(ask);
  await takeCalls()[0]?.answer(menuOf('theme'));
  expect(menu()).toEqual(['theme']);
  dispatch(ask);
  dispatch(setUserLogout());
  await takeCalls()[0]?.answer(menuOf('theme'));
  expect(menu()).toBeUndefined();
});
