/*
 * Turns each `playGame` action into a navigation. The target depends on the game's operator first,
 * then on the device and on whether the user is logged in, and the demo flag travels along in the
 * route's state.
 */
import { select } from 'typed-redux-saga';
import { getUserIsLogged } from '@/_services/user/selectors';
import {
  getInitDataFinanceServiceSelector,
  getInitDataSportServiceSelector,
  getIsMobileSelector,
} from '@/core/init-data/selectors';
import { go } from '@/core/saga/go';
import { takeEach } from '@/core/saga/watchers';
import { playGame } from './actions';
import type { PlayableGame } from './types';

export function* gameSaga() {
  yield* takeEach(playGame, openGame);
}

function* openGame({ game }: ReturnType<typeof playGame>) {
  yield* go(yield* findGamePage(game), { state: { isDemo: game.demo } });
}

/** The sportsbook and the trading terminal stand among the games, but have sections of their own. */
function* findGamePage({ gid, operator }: PlayableGame) {
  // These operators return early, whatever the device or login. Without a URL for their section,
  // the home page opens.
  switch (operator) {
    case 'sbt':
    case 'spt':
      return (yield* select(getInitDataSportServiceSelector))?.url ?? '/';
    case 'kx':
      return (yield* select(getInitDataFinanceServiceSelector))?.url ?? '/';
  }
  // Logged-in players on mobile skip the info page, so `neon` opens `/game-iframe/neon`. Everyone
  // else gets `/game/neon`.
  const playsAtOnce = (yield* select(getIsMobileSelector)) && (yield* select(getUserIsLogged));
  return playsAtOnce ? `/game-iframe/${gid}` : `/game/${gid}`;
}
