import { select } from 'typed-redux-saga';
import { getUserIsLogged } from '@/_services/user/selectors';
import {
  getInitDataFinanceServiceSelector,
  getInitDataLanguageSelector,
  getInitDataRootLanguageSelector,
  getInitDataSportServiceSelector,
  getIsMobileSelector,
} from '@/core/init-data/selectors';
import { LocationManager } from '@/core/routing/LocationManager';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { playGame } from './actions';
import type { PlayableGame } from './types';

export function* gameSaga() {
  yield* takeEach(playGame, openGame);
}

function* openGame({ game }: ReturnType<typeof playGame>) {
  const history = yield* context('history');
  const to = yield* findGamePage(game);
  const lang = yield* select(getInitDataLanguageSelector);
  const rootLang = yield* select(getInitDataRootLanguageSelector);
  history.instance.push(LocationManager.makeUrl({ to, lang, rootLang }), { isDemo: game.demo });
}

/** The sportsbook and the trading terminal stand among the games, but have sections of their own. */
function* findGamePage({ gid, operator }: PlayableGame) {
  switch (operator) {
    case 'sbt':
    case 'spt':
      return (yield* select(getInitDataSportServiceSelector))?.url ?? '/';
    case 'kx':
      return (yield* select(getInitDataFinanceServiceSelector))?.url ?? '/';
  }
  const playsAtOnce = (yield* select(getIsMobileSelector)) && (yield* select(getUserIsLogged));
  return playsAtOnce ? `/game-iframe/${gid}` : `/game/${gid}`;
}
