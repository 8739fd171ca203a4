/*
 * Builds a URL from the path and the two languages in the store, and hands it to the history from
 * the saga context.
 */
import { select } from 'typed-redux-saga';
import { getInitDataLanguageSelector, getInitDataRootLanguageSelector } from '@/core/init-data/selectors';
import type { GoOptions } from '@/core/routing/history';
import { LocationManager } from '@/core/routing/LocationManager';
import { context } from './context';

/** A workflow's `useGo`: `yield* go('/account/cashier');` moves to a path in the player's language. */
export function* go(to: string, { replace, state }: GoOptions = {}) {
  const { instance: history } = yield* context('history');
  const lang = yield* select(getInitDataLanguageSelector);
  const rootLang = yield* select(getInitDataRootLanguageSelector);
  // Without `replace` the move is a push. Called as a member of `history`, so `this` is kept.
  history[replace ? 'replace' : 'push'](LocationManager.makeUrl({ to, lang, rootLang }), state);
}
