/*
 * Loads the free-money promotions and spreads them over four slices. The response is parsed once,
 * then filtered by type for contests, tournaments and lotteries, and finally the whole list goes
 * to `freeMoneyReducer`.
 */
import { call, put, select } from 'typed-redux-saga';
import { setContests } from '@/_services/contests/actions';
import { setLotteries } from '@/_services/lotteries/actions';
import { EAllPromoType } from '@/_services/promotions/enums';
import { storeWhetherFailed } from '@/_services/promotions/failures';
import { setTournaments } from '@/_services/tournaments/actions';
import { getMediaSettings } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getFreeMoneyWidgets, setFreeMoneyWidgets } from './actions';
import { parseFreeMoneyWidgets } from './parsers';

export function* freeMoneySaga() {
  yield* takeNewest(getFreeMoneyWidgets, getFreeMoneySaga, { storeStatus: storeWhetherFailed });
}

/** Stores competitions in their own slices, where realtime events update them. `freeMoneyReducer` keeps only slugs. */
function* getFreeMoneySaga() {
  const { FreeMoney } = yield* context('API');
  const list = yield* call(() => FreeMoney.getFreeMoney());
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  const widgets = parseFreeMoneyWidgets(list, mediaUrl, layoutVersion, sportUrl);
  // Competitions are stored before the references in `setFreeMoneyWidgets`. In the opposite order,
  // the selector would briefly find references to competitions that are not stored yet and leave
  // them out.
  yield* put(setContests(widgets.filter((widget) => widget.promo_type === EAllPromoType.CONTEST)));
  yield* put(setTournaments(widgets.filter((widget) => widget.promo_type === EAllPromoType.TOURNAMENT)));
  yield* put(setLotteries(widgets.filter((widget) => widget.promo_type === EAllPromoType.LOTTERY)));
  // Gets all types, not just widgets, because the reducer needs the complete order.
  yield* put(setFreeMoneyWidgets(widgets));
}
