/*
 * Checks the pure functions of the menu: which menu belongs to a path, which items are active on
 * it, and which app icon stands for a server's name. The cases concentrate on trailing slashes,
 * parent paths and fallbacks.
 */
import { checkActiveHref, checkActiveSubmenuHref, findIcon, findMenuIndex } from './menu';

// "/promo/x" is shortened to "/promo" and then to "/", which has no entry either, so the result is
// 0. For "/casino/" the first step just removes the slash.
test.each`
  path               | urls                                   | position
  ${'/casino/slots'} | ${{ '/': 0, '/casino': 1 }}            | ${1}
  ${'/casino/'}      | ${{ '/': 0, '/casino': 1 }}            | ${1}
  ${'/promo'}        | ${{ '/': 2, '/casino': 1 }}            | ${2}
  ${'/'}             | ${{ '/': 2, '/casino': 1 }}            | ${2}
  ${'/promo/x'}      | ${{ '/casino': 1, '/live-casino': 2 }} | ${0}
  ${'/casino'}       | ${{}}                                  | ${0}
`('$path uses the menu at index $position of $urls', ({ path, urls, position }) => {
  expect(findMenuIndex(path, urls)).toBe(position);
});

test('an item is active on its own path and those below it, the home item only on its own', () => {
  // Returns all matching items, so the expectations also prove that no second item is active.
  const current = (path: string) =>
    ['/', '/casino/', '/casino-promo/all'].filter((href) => checkActiveHref(path, href));
  expect(current('/')).toEqual(['/']);
  expect(current('/casino')).toEqual(['/casino/']);
  expect(current('/casino/slots')).toEqual(['/casino/']);
  // "/casino/" doesn't match here, because the comparison includes the slash after "casino".
  expect(current('/casino-promo/all')).toEqual(['/casino-promo/all']);
});

test.each(['/account/promo', '/account/promo/', '/account/promo/gifts'])(
  'the submenu item /account/promo is active on %s',
  (path) => {
    expect(checkActiveSubmenuHref(path, '/account/promo')).toBe(true);
    // The first two segments are compared as a whole, so a parent entry doesn't match, although
    // `checkActiveHref` would accept it.
    expect(checkActiveSubmenuHref(path, '/account')).toBe(false);
  },
);

// The server's icon comes first, then its mapped name, then the same two for the item. "fa-wallet"
// is unknown, so "cashier" leads to "deposit"; "fa-star" without an item finds nothing.
test.each`
  icon              | item         | expected
  ${'gift'}         | ${'cashier'} | ${'gift'}
  ${'fa-wallet'}    | ${'cashier'} | ${'deposit'}
  ${'fa-lifebuoy'}  | ${'support'} | ${'support'}
  ${'registration'} | ${undefined} | ${'sign-up'}
  ${'fa-star'}      | ${undefined} | ${undefined}
`('the icon $icon of the item $item is rendered as $expected', ({ icon, item, expected }) => {
  expect(findIcon(icon, item)).toBe(expected);
});
