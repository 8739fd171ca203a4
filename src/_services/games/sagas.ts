/*
 * Loads games from the server and hands them to the reducer. `gamesSaga` connects each request
 * action to a loader, and the options of its watchers decide which requests replace each other,
 * what cancels them and where status and errors go. A loader requests its data through
 * `fetchGames`, reads the media settings, parses the response and puts the action that stores the
 * result. Lobbies, sections, searches, top games and live tables all take this path.
 */
import { call, put, select } from 'typed-redux-saga';
import { wsUserLastGamesTriggerAction } from '@/_services/user/actions';
import { getUserGameCurrencySelector, getUserId } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { getErrorText } from '@/core/http/exceptions';
import { getInitDataCurrentJsApi } from '@/core/init-data/selectors';
import { getMediaSettings } from '@/core/media/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context, type SagaContext } from '@/core/saga/context';
import { takeEach, takeInTurn, takeNewest } from '@/core/saga/watchers';
import { ESystemNotificationNames, errorNotice, sagaSystemNotification } from '@/system/notifications/system';
import {
  cancelSearchCall,
  clearGamesForMain,
  gameLeft,
  getCasinoTopGames,
  getGamesBySearch,
  getGamesBySection,
  getGamesForMain,
  getLiveDealers,
  getLiveDealersBySection,
  getLiveDealersPromo,
  getLiveDealersTopGames,
  getUpdateLiveDealers,
  removeGamesBySearch,
  removeGamesBySection,
  setCasinoTopGames,
  setGamesBySearch,
  setGamesBySearchFailed,
  setGamesBySection,
  setGamesBySectionStatus,
  setGamesForMain,
  setGamesForMainStatus,
  setLiveDealers,
  setLiveDealersBySection,
  setLiveDealersPromo,
  setLiveDealersPromoStatus,
  setLiveDealersTopGames,
  setTopGamesStatus,
  updateGamesBySearch,
  updateLiveDealers,
  wsLiveDealersUpdate,
} from './actions';
import { setFiltersMenuItems } from './filters/actions';
import { parseFilters } from './filters/parsers';
import {
  parseCasinoForSection,
  parseGamesBySection,
  parseGamesForMainSliders,
  parseGamesSearch,
  parseLiveDealersAll,
  parseLiveDealersForSection,
  parseLiveDealersPromoAll,
  parseLiveDealersUpdate,
} from './parsers';
import { getCasinoGamesForMainStatusSelector, getGamesIdsForMain } from './selectors';
import { EGameSections } from './types';

export function* gamesSaga() {
  // The key lets the two lobbies load side by side, while a newer request for the same lobby
  // replaces the running one. Clearing the rows also cancels the load, so old rows cannot come
  // back afterwards.
  yield* takeNewest(getGamesForMain, getGamesForMainSliders, {
    key: ({ section }) => section,
    storeStatus: (status, { section }) => setGamesForMainStatus(section, status),
    onError: handleGamesForMainError,
    until: [clearGamesForMain],
  });
  yield* takeNewest(getGamesBySection, loadGamesBySection, {
    // Requests for different pages or categories do not cancel each other. A missing offset counts
    // as 0, so both forms of a first page share a key, such as `casino/slots/0`.
    key: ({ dataForSections: { section, category, offset = 0 } }) => `${section}/${category}/${offset}`,
    storeStatus: (status, { dataForSections }) => setGamesBySectionStatus(dataForSections, status),
    onError: errorNotice,
    until: [removeGamesBySection],
  });

  // Both events can change the player's last played games.
  yield* takeEach([gameLeft, wsUserLastGamesTriggerAction], refreshLastPlayed);

  // The responses below contain no personal data, so they may arrive after a change of player.
  yield* takeNewest([getGamesBySearch, removeGamesBySearch], getSearchGames, {
    // Each search group has its own running search. The removal of a group is watched under the
    // same key, so it cancels the search of that group and no other.
    key: ({ searchGroupName }) => searchGroupName,
    until: [cancelSearchCall],
    onError: handleSearchError,
    survivesPlayerChange: true,
  });
  // For requests whose results are the same for every player. Loaders of personal lists must not
  // use these options.
  const sharedOptions = { onError: errorNotice, survivesPlayerChange: true };
  yield* takeNewest(getCasinoTopGames, loadCasinoTopGames, {
    ...sharedOptions,
    storeStatus: (status) => setTopGamesStatus(EGameSections.CASINO, status),
  });
  yield* takeNewest(getLiveDealersTopGames, loadLiveDealersTopGames, {
    ...sharedOptions,
    storeStatus: (status) => setTopGamesStatus(EGameSections.LIVEDEALERS, status),
  });
  yield* takeNewest(getLiveDealers, loadLiveDealers, sharedOptions);
  yield* takeNewest(getLiveDealersBySection, loadLiveDealersBySection, {
    ...sharedOptions,
    // Pages and categories load independently, as for the sections above, but no status is stored
    // for them.
    key: ({ dataForSections: { category, offset = 0 } }) => `${category}/${offset}`,
  });
  yield* takeNewest(getLiveDealersPromo, loadLiveDealersPromo, {
    ...sharedOptions,
    storeStatus: setLiveDealersPromoStatus,
  });
  // The websocket action serves only as a signal: the saga ignores its content and requests the
  // changes, just as for `getUpdateLiveDealers`.
  yield* takeInTurn([getUpdateLiveDealers, wsLiveDealersUpdate], updateLiveDealersSagas, sharedOptions);
}

/**
 * Runs a request with the API from the saga context and the player's game currency at that moment.
 * Requests that do not depend on the currency simply leave out the second parameter.
 */
function* fetchGames<Data>(request: (API: SagaContext['API'], game_currency?: string) => Promise<Data>) {
  const API = yield* context('API');
  return yield* call(request, API, yield* select(getUserGameCurrencySelector));
}

/**
 * Chooses between a notification and a rethrown error, depending on whether this lobby already has
 * rows to show.
 */
function* handleGamesForMainError(error: unknown, { section }: ReturnType<typeof getGamesForMain>) {
  const rows = yield* select(({ games }: RootState) => games.gamesForMain[section]);
  // After a failed refetch the lobby still shows its rows, so the error is only logged.
  if (Object.keys(rows).length > 0) throw error;
  // With no rows there is nothing else on the screen to show, so the player gets a message that
  // includes the error's text.
  const settings = { message: `Games for main error ${getErrorText(error)}` };
  return sagaSystemNotification(ESystemNotificationNames.serverMessage500, { status: 'error', settings });
}

function* getGamesForMainSliders({ section }: ReturnType<typeof getGamesForMain>) {
  // The init data may name a path of its own for the lobby's rows. Without one, the usual request
  // is used.
  const { games_main: path } = yield* select(getInitDataCurrentJsApi);
  const rows = yield* fetchGames(({ Games }) =>
    path ? Games.getGamesForMainSlidersRaw(path, section) : Games.getGamesForMainSliders(section),
  );
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  // The parser throws if the response contains no section. This happens inside the loader, so the
  // error goes to `handleGamesForMainError` like a failed request.
  yield* put(setGamesForMain(parseGamesForMainSliders(rows, mediaUrl, layoutVersion, sportUrl)));
}

/** Reloads the casino lobby's rows, which include the last played games. */
function* refreshLastPlayed() {
  // A lobby that was not loaded needs no refresh, because its first load will bring the current
  // list anyway.
  const isLoaded = (yield* select(getCasinoGamesForMainStatusSelector)) === ERequestStatus.FULFILLED;
  // Without a user id there are no last played games to refresh. The reload is an ordinary request
  // for the lobby, and the reducer then replaces the personal rows.
  if (isLoaded && (yield* select(getUserId))) yield* put(getGamesForMain(EGameSections.CASINO));
}

/**
 * Loads one page of one or more categories in a section. The requested categories and the offset
 * are passed on with the result, because the reducer needs them to finish categories without games
 * and to detect the last page.
 */
function* loadGamesBySection({ dataForSections }: ReturnType<typeof getGamesBySection>) {
  const { section, category, offset } = dataForSections;
  const filtersGames = yield* fetchGames(({ Games }, game_currency) =>
    section === EGameSections.CASINO
      ? Games.getCasinoGamesBySections({ ...dataForSections, game_currency })
      : Games.getLivedealerGamesBySections({ ...dataForSections, game_currency }),
  );
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  // A response without the section becomes an empty object, so the requested categories are stored
  // as fulfilled instead of staying pending.
  const games = parseGamesBySection({ filtersGames, section, mediaUrl, sportUrl, layoutVersion }) ?? {};
  yield* put(setGamesBySection({ category, games, section, offset }));
}

function* getSearchGames(action: ReturnType<typeof getGamesBySearch | typeof removeGamesBySearch>) {
  // `removeGamesBySearch` has already done its work by cancelling the running search.
  if (!getGamesBySearch.match(action)) return;
  const { dataForSearch, searchGroupName: group } = action;
  const { value, section, category, offset } = dataForSearch;
  // Only an empty string clears the group. An undefined value is a search by filters or category
  // without a word and goes on to the server.
  if (value === '') {
    // This action is watched by the same watcher under the same key, so it cancels this very run.
    // Nothing that matters may follow it.
    yield* put(removeGamesBySearch(group));
    return;
  }

  const { games, count, filters } = yield* fetchGames(({ GamesSearch }, game_currency) =>
    GamesSearch.getGamesBySearch({ ...dataForSearch, game_currency }),
  );
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  const found = parseGamesSearch(games, mediaUrl, layoutVersion, sportUrl);
  // An offset above 0 appends to the found games, while the first page replaces them. Only the
  // first page carries the search word, which the reducer compares with the current one to ignore
  // outdated responses.
  yield* put(
    offset ? updateGamesBySearch(found, count, group, section) : setGamesBySearch(found, count, group, section, value),
  );
  // The menu is updated only if the search names a category and the response contains filters.
  // Otherwise the present menu stays.
  if (category && filters?.length) {
    yield* put(setFiltersMenuItems({ category, menuItems: parseFilters(filters), section }));
  }
}

/**
 * Marks the group as rejected before returning the notice, so that the search does not stay
 * pending.
 */
function* handleSearchError(error: unknown, { searchGroupName }: { searchGroupName: string }) {
  yield* put(setGamesBySearchFailed(searchGroupName));
  return errorNotice(error);
}

function* loadCasinoTopGames() {
  const games = yield* fetchGames(({ Games }, gameCurrency) => Games.getCasinoTopGames({ gameCurrency }));
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  // The explicit function is needed because `map` would otherwise pass the index as the media
  // address.
  yield* put(setCasinoTopGames(games.map((game) => parseCasinoForSection(game, mediaUrl, layoutVersion, sportUrl))));
}

function* loadLiveDealersTopGames() {
  const games = yield* fetchGames(({ Games }, gameCurrency) => Games.getLiveDealersTopGames({ gameCurrency }));
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(setLiveDealersTopGames(parseLiveDealersAll(games, mediaUrl, layoutVersion)));
}

function* loadLiveDealers() {
  const games = yield* fetchGames(({ Games }) => Games.getLiveDealers());
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(setLiveDealers(parseLiveDealersAll(games, mediaUrl, layoutVersion)));
}

function* loadLiveDealersBySection({ dataForSections }: ReturnType<typeof getLiveDealersBySection>) {
  // A response without games counts as having no categories, so nothing is merged and the stored
  // lists stay.
  const { games = {} } = yield* fetchGames(({ Games }, game_currency) =>
    Games.getLiveDealersBySections({ ...dataForSections, game_currency }),
  );
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(setLiveDealersBySection(parseLiveDealersForSection(games, mediaUrl, layoutVersion)));
}

/**
 * Loads both promo lists with one request. The ordinary tables get pictures for the layout, while
 * the promo tables have one fixed size and need no layout version.
 */
function* loadLiveDealersPromo({ dataForPromo }: ReturnType<typeof getLiveDealersPromo>) {
  const { games, promo } = yield* fetchGames(({ Games }) => Games.getLiveDealersPromo(dataForPromo));
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(
    setLiveDealersPromo({
      games: parseLiveDealersAll(games, mediaUrl, layoutVersion),
      promo: parseLiveDealersPromoAll(promo, mediaUrl),
    }),
  );
}

function* updateLiveDealersSagas() {
  const tables = yield* fetchGames(({ Games }) => Games.updateLiveDealers());
  // Updates contain no pictures or links, so unlike the other loaders this one needs no media
  // settings. The parser takes a single argument and can be passed to `map` directly.
  yield* put(updateLiveDealers(tables.map(parseLiveDealersUpdate)));
}

/** Clears the rows of games in both lobbies. With `reload`, loads the casino's rows again. */
export function* checkGamesForMainSlider(reload = false) {
  const { casino, livedealers } = yield* select(getGamesIdsForMain);
  // The two objects are combined only to see whether either lobby has a row, so equal category
  // names do not matter. With no rows there is also no reload, even if `reload` is true.
  if (Object.keys({ ...casino, ...livedealers }).length === 0) return;

  // Must come before the reload, because this action cancels running loads of the lobbies. In the
  // opposite order it would cancel the request that was just started.
  yield* put(clearGamesForMain());
  if (reload) yield* put(getGamesForMain(EGameSections.CASINO));
}
