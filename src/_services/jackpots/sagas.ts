import { all, call, put, select } from 'typed-redux-saga';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { isQueryActive, refetchMissed } from '@/core/queries/activeQueries';
import { eventsMissed } from '@/core/realtime/actions';
import { context } from '@/core/saga/context';
import { takeEach, takeInTurn } from '@/core/saga/watchers';
import { currencyChanged } from '@/core/session/actions';
import { getJackpots, setJackpots, setJackpotsStatus, wsJackpotChanges } from './actions';
import { getJackpotsReceivedAt } from './selectors';

export function* jackpotsSaga() {
  yield* takeInTurn([getJackpots, wsJackpotChanges], getJackpotsSaga, {
    storeStatus: setJackpotsStatus,
    survivesPlayerChange: true,
  });
  yield* takeEach([currencyChanged, eventsMissed], refetchForCards, { survivesPlayerChange: true });
}

/** Refetches the jackpots for game cards, because the cards only read the store. */
function* refetchForCards(action: ReturnType<typeof currencyChanged | typeof eventsMissed>) {
  const isLoaded = (yield* select(getJackpotsReceivedAt)) > 0;
  // A mounted screen with an active query refetches the jackpots itself.
  if (!isLoaded || isQueryActive(getJackpots())) return;
  // Many phones may miss the same events. `refetchMissed` then spreads their requests over time.
  yield* put(eventsMissed.match(action) ? refetchMissed(getJackpots(), action) : getJackpots());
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
