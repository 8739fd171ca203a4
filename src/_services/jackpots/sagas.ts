import { all, call, put, select } from 'typed-redux-saga';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { context } from '@/core/saga/context';
import { takeInTurn } from '@/core/saga/watchers';
import { getJackpots, setJackpots, setJackpotsStatus, wsJackpotChanges } from './actions';

export function* jackpotsSaga() {
  yield* takeInTurn([getJackpots, wsJackpotChanges], getJackpotsSaga, {
    status: setJackpotsStatus,
    acrossPlayers: true,
  });
}

function* getJackpotsSaga() {
  const { Jackpots } = yield* context('API');
  const gameCurrency = yield* select(getUserGameCurrencySelector);
  const { jackpots, widgets } = yield* all({
    jackpots: call(() => Jackpots.getJackpots({ gameCurrency })),
    widgets: call(() => Jackpots.getJackpotWidgets({ gameCurrency })),
  });
  yield* put(setJackpots(jackpots, widgets));
}
