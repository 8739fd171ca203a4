/*
 * Searches the source text in `src` for loads that screens dispatch by themselves, and compares
 * them with the list `askedOnce`. The names of loads come from the watchers in all files, the
 * dispatched ones only from files without `saga` or `api` in their path.
 */
import { readdirSync, readFileSync } from 'node:fs';

/** Actions that fetch, but must not be repeated by the app, with what they load. */
const askedOnce = {
  getActiveBonusesRemoveCallAction: 'what a player would lose with a bonus',
  getCaptcha: 'a new picture',
  getCashierIframeAction: 'a payment page',
  getContributionSearch: 'what was typed',
  getContributionsAction: 'the next games of a list',
  getGameDataByGameSlug: 'a game',
  getGameSEODataAction: 'where a visitor is led',
  getGamesBySearch: 'what was typed',
  getKestrixData: 'a trading terminal',
  getQrCode: 'a new key',
  getSportDataAction: 'a sportsbook',
  getUserNetDepositAction: 'the period that the player has pressed',
};

/**
 * Finds `getCaptcha` in `takeNewest(getCaptcha` and also in `takeNewest([getCaptcha`. Loads
 * watched with `takeEach` don't count.
 */
const load = /take(?:Newest|InTurn)\(\s*(?:\[\s*)?(get\w+)/g;
const names = (texts: string[], pattern: RegExp) =>
  new Set(texts.flatMap((text) => Array.from(text.matchAll(pattern), ([, name = '']) => name)));

it('has screens fetch with `useFetchOnce` or `useFetch`, so that the data is refetched', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((path) => /\.tsx?$/.test(path) && !/\.test\.|\/samples\.ts$|^testing/.test(path))
    .map((path) => ({ path, text: readFileSync(`src/${path}`, 'utf8') }));
  const loads = names(
    files.map(({ text }) => text),
    load,
  );
  const screens = files.filter(({ path }) => !/saga|api/.test(path)).map(({ text }) => text);
  const sent = names(screens, /\b(?:dispatch|dispatchAndWait)\(\s*(\w+)\(/g);
  // Calls of a `get` function outside a dispatch. A load that is found here as well isn't
  // reported.
  const named = names(screens, /(?<!\b(?:dispatch|dispatchAndWait)\(\s*)\b(get\w+)\(/g);
  // The comparison is exact, so an entry that is no longer needed fails, too. The keys must stand
  // in the order of `sort`, with capitals first: `getGameSEODataAction` before `getGamesBySearch`.
  expect([...sent].filter((name) => loads.has(name) && !named.has(name)).sort()).toEqual(Object.keys(askedOnce));
});
