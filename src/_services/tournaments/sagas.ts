/*
 * Loads tournaments and leaderboards on request and keeps them current through the socket.
 * Requests go through the API from the saga context, and their results reach the reducer as `set…`
 * actions. Socket events arrive as `updateWS…` actions: the reducer stores a trigger directly,
 * while prize funds and leaderboards are converted here and dispatched again. Events name a round
 * by id, so the sagas look it up among the loaded rounds first.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { GAME_KEYS } from '@/_services/games/play';
import { storeWhetherFailed } from '@/_services/promotions/failures';
import { replacePage, showNotFound } from '@/_services/promotions/replacePage';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import { getExchangeRates } from '@/core/exchange-rates/selectors';
import { isSameId } from '@/core/http/readers';
import { getDefaultCurrencySelector } from '@/core/init-data/selectors';
import { toUserCurrency } from '@/core/media/mediaParseHelpers';
import { getMediaSettings } from '@/core/media/selectors';
import { WebsocketEventSend } from '@/core/realtime/commands';
import { createConnectionChannel } from '@/core/realtime/newConnections';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import {
  getLeadBoardByTournamentSlug,
  getTournamentBySlug,
  getTournamentsByGamesSlugs,
  getTournamentsList,
  setLeadBoardByTournamentSlug,
  setTournaments,
  setTournamentsList,
  updateTournamentPrize,
  updateWSTournamentLeaderboard,
  updateWSTournamentPrizeFund,
  updateWSTournamentTrigger,
  wsGiftTournamentBoosterPresentActivatedAction,
  wsTournamentSubscription,
  wsTournamentUnsubscription,
} from './actions';
import { parseLeadBoardByTournamentSlug, parseTournament, parseTournaments } from './parsers';
import { getLeadBoard, getTournaments } from './selectors';
import type { TournamentSubscription } from './types';

function* getTournamentsSaga() {
  yield* takeNewest(getTournamentBySlug, getTournamentDetails, {
    // The date is part of the key, so requests for two rounds of one tournament don't count as the
    // same request.
    key: ({ slug, date }) => `${slug}/${date}`,
    storeStatus: storeWhetherFailed,
  });
  yield* takeNewest(getLeadBoardByTournamentSlug, loadLeaderboard, {
    // The page is left out of the key, because the store has one place for each slug and type:
    // page 2 competes with page 1 for it.
    key: ({ slug, leaderboard_type }) => `${slug} ${leaderboard_type}`,
    storeStatus: storeWhetherFailed,
    // Opening a game cancels the request: a late response would replace the newer leaderboard that the game loads.
    until: [getTournamentsByGamesSlugs],
  });
  yield* takeNewest(getTournamentsList, loadTournaments, { storeStatus: storeWhetherFailed });
}

function* wsTournamentsSaga() {
  yield* manageSubscriptions();
  yield* takeEach(updateWSTournamentPrizeFund, wsTournamentChangePrize);
  yield* takeEach(updateWSTournamentLeaderboard, wsUpdateTournamentLeaderboard);
  yield* takeEach(updateWSTournamentTrigger, wsUpdateTournamentTrigger);
  yield* takeEach(wsGiftTournamentBoosterPresentActivatedAction, refetchTournamentsOfOpenGames);
}

export const tournamentsSaga = [getTournamentsSaga, wsTournamentsSaga];

function* getTournamentDetails({ slug, date }: ReturnType<typeof getTournamentBySlug>) {
  const { Tournaments } = yield* context('API');
  const route = { area: 'tournaments', slug, date } as const;
  const response = yield* call(() => Tournaments.getTournament(slug, date));
  // Without a response nothing is stored, and the saga ends here.
  if (!response) return yield* showNotFound(route);
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  const tournament = parseTournament(response, mediaUrl, layoutVersion, sportUrl);
  // The round is stored before the redirect, so the page already finds it under the new URL.
  yield* put(setTournaments([tournament]));
  // The slug in the response includes the round's date, so the new URL stays valid for this round.
  if (!date) yield* replacePage(route, `/tournaments/${tournament.slug}`);
}

function* loadLeaderboard({ slug, page, leaderboard_type }: ReturnType<typeof getLeadBoardByTournamentSlug>) {
  const { Tournaments } = yield* context('API');
  const board = yield* call(() => Tournaments.getLeadBoardByTournamentSlug(slug, page, leaderboard_type));
  yield* put(setLeadBoardByTournamentSlug(slug, board, leaderboard_type));
}

function* loadTournaments() {
  const { Tournaments } = yield* context('API');
  const rounds = yield* call(() => Tournaments.getTournamentsIds());
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  yield* put(setTournamentsList(parseTournaments(rounds, mediaUrl, layoutVersion, sportUrl)));
}

/** Sends subscriptions to the server, and repeats all active ones after a reconnect. */
function* manageSubscriptions() {
  // Shared by the three watchers below and kept only in this running saga, not in the store. The
  // order is that of subscribing, which is also the order of repetition.
  const activeSubscriptions: TournamentSubscription[] = [];

  yield* takeEach(wsTournamentSubscription, function* wsTournamentSubscriptionSaga({ data }) {
    // Recorded before it is sent, so a subscription made without a connection is known to the
    // watcher of new connections. Duplicates are kept: the same rounds subscribed twice take two
    // unsubscriptions to remove.
    activeSubscriptions.push(data);
    yield* sendCommand(WebsocketEventSend.TOURNAMENT_SUBSCRIBE, data);
  });
  yield* takeEach(wsTournamentUnsubscription, function* wsTournamentUnsubscriptionSaga({ data }) {
    // Compares the joined ids, so an unsubscription must list the same ids in the same order:
    // ['a', 'b'] ends the subscription to 'a,b', but ['b', 'a'] or ['a'] doesn't match it.
    const index = activeSubscriptions.findIndex(({ round_ids }) => round_ids.join() === data.join());
    // Without the check, an index of -1 would make `splice` remove the last subscription.
    if (index >= 0) activeSubscriptions.splice(index, 1);
    yield* sendCommand(WebsocketEventSend.TOURNAMENT_UNSUBSCRIBE, { round_ids: data });
  });
  yield* takeEvery(createConnectionChannel(), function* () {
    for (const data of activeSubscriptions) yield* sendCommand(WebsocketEventSend.TOURNAMENT_SUBSCRIBE, data);
  });
}

function* sendCommand(cmd: WebsocketEventSend, data: object) {
  // Asks for the socket at each command instead of holding on to one, since connections can change
  // during the saga's life.
  const getSocket = yield* context('ws');
  getSocket().send({ cmd, data });
}

function* wsTournamentChangePrize({ data }: ReturnType<typeof updateWSTournamentPrizeFund>) {
  const { prize_fund_by_currency: funds, bank_delta_by_currency: deltas } = data;
  const destination = (yield* select(getLoggedUserCurrency)) ?? '';
  const source = (yield* select(getDefaultCurrencySelector)) ?? '';
  const rates = yield* select(getExchangeRates);
  // Prefers the amount in the player's currency. If that is missing or 0, the amount in the
  // default currency is converted. For a player with EUR, { EUR: 900 } gives 900 directly. If
  // neither amount exists, NaN goes into the conversion, and the check below drops the event.
  const prizeFundAmount =
    funds[destination] || toUserCurrency({ ...rates, amount: funds[source] ?? Number.NaN, source, destination });
  if (!Number.isFinite(prizeFundAmount)) return;

  // The growth isn't converted. If the event has none in the player's currency, `bankDelta` is
  // undefined, and the reducer keeps the old growth while updating the amount and its time.
  yield* put(
    updateTournamentPrize(data.tournament_id, {
      prizeFundAmount,
      prizeFundReceivedAt: Date.now(),
      bankPeriod: data.bank_period,
      bankAnimation: data.bank_animation,
      bankDelta: deltas[destination],
    }),
  );
}

function* wsUpdateTournamentLeaderboard({ data }: ReturnType<typeof updateWSTournamentLeaderboard>) {
  const rounds = Object.values(yield* select(getTournaments));
  // Leaderboards are stored by slug, but the event has only the round's id. A round that isn't
  // loaded has no slug, so the event is ignored.
  const slug = rounds.find(({ _id }) => isSameId(_id, data.tournament_round_id))?.slug;
  // A paginated leaderboard stays, since the event has no pages.
  if (!slug || (yield* select(getLeadBoard))[slug]?.score?.pagination) return;
  const leaderboard = parseLeadBoardByTournamentSlug(data.leaderboard);
  yield* put(setLeadBoardByTournamentSlug(slug, { leaderboard }, 'score'));
}

/** Loads the missing `userStatus` after the player's first bet in a round. */
function* wsUpdateTournamentTrigger({ tournamentId }: ReturnType<typeof updateWSTournamentTrigger>) {
  // The reducer has already handled this action, but it never creates a `userStatus`, so a missing
  // one can still be detected here.
  const round = Object.values(yield* select(getTournaments)).find(({ _id }) => isSameId(_id, tournamentId));
  if (round && !round.userStatus) yield* refetchTournamentsOfOpenGames();
}

/**
 * Takes the games from the URL, not from the store. On `/game-iframe/neon-ronin?gId0=neon-ronin`,
 * the result is ['neon-ronin']. Outside game pages, or without a game in the query, nothing is
 * requested.
 */
function* refetchTournamentsOfOpenGames() {
  const { instance: history } = yield* context('history');
  const { pathname, search } = history.location;
  if (!pathname.includes('game')) return;
  const query = new URLSearchParams(search);
  // Several games can be open at once, each in its own query parameter.
  const games = GAME_KEYS.flatMap((key) => query.get(key) || []);
  if (games.length) yield* put(getTournamentsByGamesSlugs(games));
}
