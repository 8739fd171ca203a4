import i18n from 'i18next';
import { getMenu } from '../screens/pages';
import type { VerificationItem } from '../verification/records';
import { findActiveItem, getMobileSubMenu } from './menu';

beforeAll(() => i18n.init({ lng: 'en' }));

const verification = [
  { type: 'PHONE', status: 'EMPTY' },
  { type: 'SELFIE', status: 'WAIT' },
  {
    type: 'DOCUMENT',
    status: 'WAIT',
    submenu: [
      { category: 'PASSPORT_DOC', status: 'WAIT' },
      { category: 'RESIDENCE', status: 'LOST' },
      { category: 'PASSPORT_DOC', status: 'ACCEPT' },
    ],
  },
] as VerificationItem[];

const profile = '/account/profile';

it('shows the status of each verification, and omits unknown types', () => {
  const [, , { subMenu = [] } = {}] = getMenu(verification);
  expect(subMenu.map(({ name, to }) => [name, to])).toEqual([
    ['checkmark-verify', `${profile}/verification/phone`],
    ['pending', `${profile}/verification/documents`],
  ]);
  expect(subMenu[1]?.subMenu?.map(({ name, title, to }) => [name, title(), to])).toEqual([
    ['checkmark-success', 'Passport', `${profile}/verification/documents/passport`],
    [undefined, 'RESIDENCE', `${profile}/verification/documents/RESIDENCE`],
  ]);
});

it.each([
  ['/verification', ['phone', 'documents'], false, undefined],
  ['/verification/documents', ['passport', 'RESIDENCE'], true, '/verification'],
  ['/verification/documents/passport', [], true, '/verification/documents'],
  ['/history', ['transactions', 'games', 'notifications'], false, undefined],
  ['/history/games', [], true, '/history'],
  ['/history/', [], false, undefined],
  ['/limits/deposit-limits', [], true, '/limits'],
  ['/security', [], false, undefined],
  ['/source-of-wealth', [], false, undefined],
])('%s has the submenu %j, hides the main menu: %s, and returns to %s', (page, children, hidesMenu, parent) => {
  const path = profile + page;
  const menu = getMenu(verification, { responsible_gaming: {} });
  const [subMenu = [], isHidden] = getMobileSubMenu(menu, path);
  expect(subMenu.map(({ to }) => to.split('/').at(-1))).toEqual(children);
  expect(isHidden).toBe(hidesMenu);
  expect(findActiveItem(menu, path)?.prevUrl).toBe(parent && profile + parent);
});
