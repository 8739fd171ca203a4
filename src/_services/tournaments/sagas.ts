import { put, select } from 'typed-redux-saga';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import { getExchangeRates } from '@/core/exchange-rates/selectors';
import { getDefaultCurrencySelector } from '@/core/init-data/selectors';
import { toUserCurrency } from '@/core/media/mediaParseHelpers';
import { WebsocketEventSend } from '@/core/realtime/commands';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import {
  updateTournamentPrize,
  updateWSTournamentPrizeFund,
  wsTournamentSubscription,
  wsTournamentUnsubscription,
} from './actions';

function* getTournamentsSaga() {}

function* wsTournamentsSaga() {
  yield* takeEach(wsTournamentSubscription, ({ data }) => sendCommand(WebsocketEventSend.TOURNAMENT_SUBSCRIBE, data));
  yield* takeEach(wsTournamentUnsubscription, ({ data }) =>
    sendCommand(WebsocketEventSend.TOURNAMENT_UNSUBSCRIBE, { round_ids: data }),
  );
  yield* takeEach(updateWSTournamentPrizeFund, changePrizeFund);
}

export const tournamentsSaga = [getTournamentsSaga, wsTournamentsSaga];

function* sendCommand(cmd: WebsocketEventSend, data: object) {
  const getSocket = yield* context('ws');
  getSocket().send({ cmd, data });
}

/** The server may not know the fund in the player's currency: then the rate of the moment helps. */
function* changePrizeFund({ data }: ReturnType<typeof updateWSTournamentPrizeFund>) {
  const { prize_fund_by_currency: funds = {}, bank_delta_by_currency: deltas = {} } = data;
  const destination = (yield* select(getLoggedUserCurrency)) ?? '';
  const source = (yield* select(getDefaultCurrencySelector)) ?? '';
  const rates = yield* select(getExchangeRates);
  const prizeFundAmount =
    funds[destination] || toUserCurrency({ ...rates, amount: funds[source] ?? Number.NaN, source, destination });
  if (!Number.isFinite(prizeFundAmount)) return;

  yield* put(
    updateTournamentPrize(data.tournament_id, {
      prizeFundAmount,
      prizeFundSince: Date.now(),
      bankPeriod: data.bank_period,
      bankAnimation: data.bank_animation,
      bankDelta: deltas[destination],
    }),
  );
}
