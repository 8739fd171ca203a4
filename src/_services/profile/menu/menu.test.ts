import i18n from 'i18next';
import type { VerificationItem } from '@/_services/profile/verification/types';
import { findActiveItem, getMenu, getMobileSubMenu } from './menu';

beforeAll(() => i18n.init({ lng: 'en' }));

const verification = [
  { type: 'PHONE', status: 'EMPTY' },
  { type: 'SELFIE', status: 'WAIT' },
  {
    type: 'DOCUMENT',
    status: 'WAIT',
    submenu: [
      { category: 'PASSPORT_DOC', status: 'ACCEPT' },
      { category: 'RESIDENCE', status: 'LOST' },
    ],
  },
] as VerificationItem[];

const profile = '/account/profile';

it('shows the state of each verification, and leaves out types that it does not know', () => {
  const [, , { subMenu } = { subMenu: null }] = getMenu(verification, false);
  expect(Object.values(subMenu ?? {}).map(({ name, to }) => [name, to])).toEqual([
    ['checkmark-verify', `${profile}/verification/phone`],
    ['pending', `${profile}/verification/documents`],
  ]);
  expect(Object.values(subMenu?.DOCUMENT?.subMenu ?? {}).map(({ name, title, to }) => [name, title(), to])).toEqual([
    ['checkmark-success', 'Passport', `${profile}/verification/documents/passport`],
    [undefined, 'RESIDENCE', `${profile}/verification/documents/RESIDENCE`],
  ]);
  expect(getMenu([], false)[2]?.subMenu).toBeNull();
});

it.each([
  ['/verification', ['PHONE', 'DOCUMENT'], false, undefined],
  ['/verification/documents', ['PASSPORT_DOC', 'RESIDENCE'], true, '/verification'],
  ['/verification/documents/passport', [], true, '/verification/documents'],
  ['/history', ['transactions', 'games', 'notifications'], false, undefined],
  ['/history/games', [], true, '/history'],
  ['/history/', [], false, undefined],
  ['/limits/deposit-limits', [], true, '/limits'],
  ['/security', [], false, undefined],
  ['/source-of-wealth', [], false, undefined],
])('%s has below it %j, stands alone: %s, and leads back to %s', (page, below, standsAlone, above) => {
  const path = profile + page;
  const [subMenu, isHidden] = getMobileSubMenu(path, verification, true);
  expect(Object.keys(subMenu ?? {})).toEqual(below);
  expect(isHidden).toBe(standsAlone);
  expect(findActiveItem(getMenu(verification, true), path)?.prevUrl).toBe(above && profile + above);
});
