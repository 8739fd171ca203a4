/*
 * Loads contests, their list and leaderboards on request, and handles realtime events about the
 * player. The loaders call the API, parse contests with the current media settings, and put the
 * result into the store. For an event, the saga adds the player's currency and the exchange rates
 * to the status and leaves the conversion to the reducer. It raises a notification if the event
 * has a name.
 */
import { call, put, select } from 'typed-redux-saga';
import { storeWhetherFailed } from '@/_services/promotions/failures';
import { showNotFound } from '@/_services/promotions/replacePage';
import { verifySessionAction } from '@/_services/user/actions';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getExchangeRates } from '@/core/exchange-rates/selectors';
import { getInitDataDefaultLangSelector, getInitDataLanguageSelector } from '@/core/init-data/selectors';
import { LocaleManager } from '@/core/language/LocaleManager';
import { getMediaSettings } from '@/core/media/selectors';
import type { ByLang } from '@/core/media/types';
import { refetchActive } from '@/core/queries/activeQueries';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import {
  getContestDetails,
  getContestsList,
  getLeadBoardByContestSlug,
  setContest,
  setContestsList,
  setLeadBoardByContestSlug,
  updateContestUserStatus,
  updateWSContestProgress,
  updateWSContestQualified,
} from './actions';
import { EContestsNotificationNames, sagaContestsNotification } from './notifications';
import { parseContest, parseContests } from './parsers';

function* getContestsSaga() {
  // Requests are told apart by slug, so loading one contest doesn't displace the loading of
  // another.
  yield* takeNewest(getContestDetails, loadContest, {
    key: ({ slug }) => slug,
    onError: errorNotice,
    storeStatus: storeWhetherFailed,
  });
  yield* takeNewest(getLeadBoardByContestSlug, loadLeaderboard, {
    // The page isn't part of the key. If pages 1 and 2 of one contest are requested in turn, the
    // newer request counts, which fits a store with one page per contest.
    key: ({ slug }) => slug,
    onError: errorNotice,
    storeStatus: storeWhetherFailed,
  });
  yield* takeNewest(getContestsList, loadContests, { onError: errorNotice, storeStatus: storeWhetherFailed });
}

/**
 * A qualified event reaches both watchers: the first stores the status and notifies the player,
 * and the second refreshes data that the event doesn't contain.
 */
function* wsContestsSaga() {
  yield* takeEach([updateWSContestProgress, updateWSContestQualified], updatePlayerStatus);
  // Refetches the data of an open contest page, which lists the qualified players.
  yield* takeEach(updateWSContestQualified, function* () {
    yield* refetchActive(getContestDetails, getLeadBoardByContestSlug);
    // The prizes are in the player's currency, which may have changed on another device.
    yield* put(verifySessionAction());
  });
}

export const contestsSaga = [getContestsSaga, wsContestsSaga];

function* loadContest({ slug }: ReturnType<typeof getContestDetails>) {
  const { Contests } = yield* context('API');
  const response = yield* call(() => Contests.getContest(slug));
  // Returns before parsing, because `parseContest` reads the fields of an existing record.
  if (!response) return yield* showNotFound({ area: 'contests', slug });
  // Selected after the response has arrived, so that parsing uses the settings of that moment and
  // not those from before the request.
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  yield* put(setContest(parseContest(response, mediaUrl, layoutVersion, sportUrl)));
}

function* loadContests() {
  const { Contests } = yield* context('API');
  const response = yield* call(() => Contests.getContestsList());
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  // Besides storing the contests, this ends the pending status that `getContestsList` has set.
  yield* put(setContestsList(parseContests(response, mediaUrl, layoutVersion, sportUrl)));
}

function* loadLeaderboard({ slug, page }: ReturnType<typeof getLeadBoardByContestSlug>) {
  const { Contests } = yield* context('API');
  // The slug is passed along because the result holds just the rows and the pagination, and the
  // reducer needs a key.
  yield* put(setLeadBoardByContestSlug(slug, yield* call(() => Contests.getLeadBoardByContestSlug(slug, page))));
}

function* updatePlayerStatus({
  data: { slug, user_status, name },
}: ReturnType<typeof updateWSContestProgress | typeof updateWSContestQualified>) {
  // An event can come without a status. Its name is still handled below.
  if (user_status) {
    // Currency and rates are read anew for each event, so a change of either counts from the next
    // event on.
    const gameCurrency = yield* select(getUserGameCurrencySelector);
    const exchangeRates = yield* select(getExchangeRates);
    yield* put(updateContestUserStatus({ contestSlug: slug, userStatus: user_status, gameCurrency, exchangeRates }));
  }
  // The name is only sent when the player has just qualified.
  if (name) yield* notifyQualified(slug, name);
}

/**
 * A plain name such as `'Cup'` is used as it is. One that is keyed by language is reduced to a
 * single text with the current and the default language, because the alert expects a string.
 */
function* notifyQualified(slug: string, name: string | ByLang<string>) {
  const defaultLang = yield* select(getInitDataDefaultLangSelector);
  const lang = yield* select(getInitDataLanguageSelector);
  const settings = {
    name: typeof name === 'string' ? name : LocaleManager.getFieldDataByLang(defaultLang, name, lang),
    slug,
  };
  yield* put(
    sagaContestsNotification(EContestsNotificationNames.userContestQualifiedAlert, { settings, status: 'info' }),
  );
}
