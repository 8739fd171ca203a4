import { call, put, select } from 'typed-redux-saga';
import { storeWhetherFailed } from '@/_services/promotions/failures';
import { replacePage, showNotFound } from '@/_services/promotions/replacePage';
import { getMediaSettings } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import {
  getLeadBoardByLotterySlug,
  getLotteriesList,
  getLotteryDetails,
  getLotteryTicketsList,
  setLeadBoardByLotterySlug,
  setLotteriesList,
  setLottery,
  setLotteryTicketsList,
  updateLotteryTickets,
  updateWSLotteryTickets,
} from './actions';
import { parseLotteries, parseLottery } from './parsers';

function* getLotteriesSaga() {
  yield* takeNewest(getLotteryDetails, getLotterySaga, {
    key: ({ slug, date }) => `${slug}/${date}`,
    onError: errorNotice,
    storeStatus: storeWhetherFailed,
  });
  yield* takeNewest(getLotteriesList, loadLotteries, { onError: errorNotice, storeStatus: storeWhetherFailed });
  yield* takeNewest(getLotteryTicketsList, getLotteryTicketsSaga, {
    key: ({ slug }) => slug,
    onError: errorNotice,
  });
  yield* takeNewest(getLeadBoardByLotterySlug, getLeadBoardByLotterySlugSaga, {
    key: ({ slug }) => slug,
    onError: errorNotice,
  });
}

function* wsLotteriesSaga() {
  yield* takeEach(updateWSLotteryTickets, wsUpdateLotteryTickets);
}

export const lotteriesSaga = [getLotteriesSaga, wsLotteriesSaga];

function* getLotterySaga({ slug, date }: ReturnType<typeof getLotteryDetails>) {
  const { Lotteries } = yield* context('API');
  const route = { area: 'lotteries', slug, date } as const;
  const response = yield* call(() => Lotteries.getLottery(slug, date));
  if (!response) return yield* showNotFound(route);
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  const lottery = parseLottery(response, mediaUrl, layoutVersion);
  yield* put(setLottery(lottery));
  // Adds the round's date to the URL: the slug in the response includes it.
  if (!date) yield* replacePage(route, `/lotteries/${lottery.slug}`);
}

function* loadLotteries() {
  const { Lotteries } = yield* context('API');
  const response = yield* call(() => Lotteries.getLotteriesList());
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(setLotteriesList(parseLotteries(response, mediaUrl, layoutVersion)));
}

function* getLotteryTicketsSaga({ slug }: ReturnType<typeof getLotteryTicketsList>) {
  const { Lotteries } = yield* context('API');
  yield* put(setLotteryTicketsList(slug, yield* call(() => Lotteries.getLotteryTicketsList(slug))));
}

function* getLeadBoardByLotterySlugSaga({ slug, page }: ReturnType<typeof getLeadBoardByLotterySlug>) {
  const { Lotteries } = yield* context('API');
  yield* put(setLeadBoardByLotterySlug(slug, yield* call(() => Lotteries.getLeadBoardByLotterySlug(slug, page))));
}

function* wsUpdateLotteryTickets({ data }: ReturnType<typeof updateWSLotteryTickets>) {
  const { _id, slug, user_tickets, user_tickets_today, tickets } = data;
  yield* put(updateLotteryTickets(_id, slug, user_tickets, user_tickets_today, tickets));
}
