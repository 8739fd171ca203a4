import { all, call, put, select } from 'typed-redux-saga';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { logFailure } from '@/core/log';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { getJackpots, setJackpots, setJackpotsStatus, wsJackpotChanges } from './actions';

export function* jackpotsSaga() {
  yield* takeNewest(getJackpots, loadJackpots, { acrossPlayers: true });
  yield* takeEach(wsJackpotChanges, () => put(getJackpots()));
}

function* loadJackpots() {
  const { Jackpots } = yield* context('API');

  try {
    yield* put(setJackpotsStatus(ERequestStatus.PENDING));
    const gameCurrency = yield* select(getUserGameCurrencySelector);
    const { jackpots, widgets } = yield* all({
      jackpots: call(() => Jackpots.getJackpots({ gameCurrency })),
      widgets: call(() => Jackpots.getJackpotWidgets({ gameCurrency })),
    });
    yield* put(setJackpots(jackpots, widgets));
  } catch (error) {
    logFailure(error);
    yield* put(setJackpotsStatus(ERequestStatus.REJECTED));
  }
}
