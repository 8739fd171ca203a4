/*
 * Loads a lobby's promotions on request and distributes them over the store. Each of the two
 * request actions has its own loader, and both loaders end in `storePromos`, which parses the
 * response and puts the rows and four lists of promotions.
 */
import { call, put, select } from 'typed-redux-saga';
import { setContests } from '@/_services/contests/actions';
import { setLotteries } from '@/_services/lotteries/actions';
import { setPromotionsWidgets } from '@/_services/promotions/actions';
import { setTournaments } from '@/_services/tournaments/actions';
import { getMediaSettings } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import {
  getCasinoAllPromo,
  getLiveDealersAllPromo,
  setAllPromoStatus,
  setCasinoAllPromo,
  setLiveDealersAllPromo,
} from './actions';
import { parseAllPromo } from './parsers';
import type { ServerAllPromo } from './records';
import type { AllPromoRows } from './types';

export function* getGamesAllPromoSaga() {
  yield* takeNewest(getCasinoAllPromo, loadCasinoPromo, {
    // Wraps the status in the lobby's key, so that the reducer keeps the status of the other
    // lobby.
    storeStatus: (status) => setAllPromoStatus({ casino: status }),
  });
  yield* takeNewest(getLiveDealersAllPromo, loadLiveDealersPromo, {
    storeStatus: (status) => setAllPromoStatus({ liveDealers: status }),
  });
}

function* loadCasinoPromo() {
  const { AllPromo } = yield* context('API');
  // The arrow function keeps `AllPromo` as `this`, which the method needs for `this.get`. If the
  // request throws, `storePromos` isn't reached and the stored rows stay.
  yield* storePromos(yield* call(() => AllPromo.getCasinoAllPromo()), setCasinoAllPromo);
}

function* loadLiveDealersPromo() {
  const { AllPromo } = yield* context('API');
  yield* storePromos(yield* call(() => AllPromo.getLiveDealersAllPromo()), setLiveDealersAllPromo);
}

/** Stores the promotions in their own slices, where realtime events update them. The rows only contain references. */
function* storePromos(
  response: ServerAllPromo,
  setRows: (rows: AllPromoRows) => ReturnType<typeof setCasinoAllPromo | typeof setLiveDealersAllPromo>,
) {
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  const { parsed, tournaments, contests, widgets, lotteries } = parseAllPromo(
    response,
    mediaUrl,
    layoutVersion,
    sportUrl,
  );
  // The rows come before the promotions they refer to. Until the following actions have run, the
  // selectors leave out references that they can't resolve yet.
  yield* put(setRows(parsed));
  yield* put(setTournaments(tournaments));
  yield* put(setContests(contests));
  yield* put(setPromotionsWidgets(widgets));
  yield* put(setLotteries(lotteries));
}
