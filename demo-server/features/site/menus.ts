/*
 * Builds the tab bar and the side menu for a call. Both are assembled from shared groups of links,
 * so an entry added to `explore`, for example, appears in the side menu and in the tab bar's menu.
 * What a visitor sees differs from what a signed-in player sees, and the session's layout decides
 * whether the tab bar's menu is grouped or flat.
 */
import type { Call } from '../../feature';

/**
 * Gives a reference to a CSS variable, not a colour value: 'brand-color-1-500' becomes
 * 'var(--token-brand-brand-color-1-500)'.
 */
const color = (token: string) => `var(--token-brand-${token})`;
const orange = color('brand-color-1-500');
const green = color('brand-color-2-500');
const blue = color('brand-color-3-500');

const search = { title: 'Search', icon: 'search', href: '/search/casino' };
/**
 * These have `iconId` with a file name, whereas the other groups have `icon` with a plain name.
 */
const games = [
  { title: 'All', iconId: 'squares-four.svg', href: '/casino/all' },
  { title: 'Slots', iconId: 'cherries.svg', href: '/casino/slots' },
  { title: 'Roulette', iconId: 'roulette-wheel.svg', href: '/live-casino/roulette' },
  { title: 'Blackjack', iconId: 'spade.svg', href: '/live-casino/blackjack' },
  { title: 'Baccarat', iconId: 'club.svg', href: '/live-casino/baccarat' },
];
const explore = [
  { title: 'Promo', icon: 'promo', href: '/casino-promo/all-promo' },
  { title: 'Tournaments', icon: 'tournament', href: '/casino-promo/tournaments', bgColor: orange },
  { title: 'Lotteries', icon: 'lottery', href: '/casino-promo/lotteries', bgColor: green },
  { title: 'Shop', icon: 'promotions-shop', href: '/account/promo/shop', bgColor: blue },
  { title: 'Sport', icon: 'sport', href: '/sports' },
  { title: 'Trading', icon: 'trading', href: '/finance' },
];
/**
 * Entries with `spec` and no `href` name an action instead of a page.
 */
const help = [
  { title: 'Support', icon: 'support', spec: 'support' },
  { title: 'Language', icon: 'language', spec: 'langFull' },
];
const account = [
  { title: 'Profile', icon: 'user', href: '/account/profile/info' },
  { title: 'Transactions', icon: 'history', href: '/account/cashier/transactionshistory' },
  { title: 'Limits', icon: 'limits', href: '/account/profile/limits' },
];
/**
 * Kept apart from `account`, because the side menu shows that group without signing out.
 */
const signOut = { title: 'Log out', icon: 'sign-out', spec: 'logout' };

/** The content of the tab bar's menu: titled groups in the layout "b2b_2", tiles in the others. */
function more({ player, session }: Call) {
  // A session without a layout gets the tiles, in line with the default 'b2b_1' in the start
  // record.
  if (session.layout === 'b2b_2') {
    return [
      { spec: 'search' },
      { title: 'Games', content: games },
      { title: 'Explore', content: explore },
      ...(player ? [{ title: 'My account', content: account }] : []),
      { title: 'Help', content: [...help, ...(player ? [signOut] : [])] },
    ];
  }
  // A player gets 18 tiles, a visitor 14: without the three for the account and without 'Log out'.
  return [search, ...games, ...explore, ...(player ? [...account, ...help, signOut] : help)];
}

/** The tab bar, which differs by path. */
export function tabBar(call: Call) {
  // The round button in the middle of both bars: paying in for players, signing up for visitors.
  const main = call.player
    ? { title: 'Deposit', icon: 'deposit', href: '/account/cashier/deposit', spec: 'cashier' }
    : { title: 'Sign up', icon: 'user', href: '/registration', spec: 'registration' };
  const second = call.player
    ? { title: 'Gifts', icon: 'gift', href: '/account/promo/promotions', spec: 'gift' }
    : { title: 'Log in', icon: 'sign-in', href: '/login' };
  // The default colour is spread first, so an item's own colour wins.
  const items = [
    { title: 'Casino', icon: 'slots', href: '/casino' },
    { title: 'Live', icon: 'livedealers', href: '/live-casino' },
    { ...main, type: 'round', color: orange },
    second,
    { title: 'Menu', icon: 'menu', content: more(call) },
  ].map((item) => ({ color: orange, ...item }));

  // Differs from the general bar in two places: 'Sport' replaces 'Live', and the bet slip takes
  // the place of the gifts or the login.
  const sport = [
    { title: 'Casino', icon: 'slots', href: '/casino' },
    { title: 'Sport', icon: 'sport', href: '/sports' },
    { ...main, type: 'round', color: orange },
    { title: 'Bet slip', icon: 'bet', spec: 'sport' },
    { title: 'Menu', icon: 'menu', content: more(call) },
  ].map((item) => ({ color: orange, ...item }));

  return [
    { url: ['/'], config: items },
    { url: ['/sports'], config: sport },
  ];
}

/** The side menu. */
export function sideMenu({ player }: Call) {
  // Has neither games nor search, and the account links only for players.
  return [{ url: ['/'], config: [...explore, ...(player ? account : []), ...help] }];
}
