import { Platform } from 'react-native';
import { eventChannel } from 'redux-saga';
import { all, call, put, select, takeEvery } from 'typed-redux-saga';
import { getLoggedLang } from '@/_services/user/selectors';
import { G } from '@/core/global/G';
import { getInitDataRootLanguageSelector } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { LocationManager } from '@/core/routing/LocationManager';
import { getRawLocationHistoryUrl, returnToLastLocation } from '@/core/routing/lastLocation';
import { takeEach } from '@/core/saga/watchers';
import { startGameServer } from '@/platform/gameServer';
import { onDemand } from '@/platform/onDemand';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';
import { setGameDataByGameSlug } from '../actions';
import { EPlayGamesNotificationNames, sagaPlayGamesNotification } from '../notifications';
import { getGameData } from '../selectors';
import {
  getGameMetaTags,
  getStaticServer,
  setCurrentVersionsPath,
  setGameLoadProgress,
  setGameOdrMetaTags,
  setGameUserMetaTags,
  setIsLoad,
  setStaticServer,
  updateGameUserMetaTag,
} from './actions';
import { folderName, gamesFolder, phoneFiles, providerFolder } from './folders';
import { installGame } from './install';
import { readGames, readInstalled, readyProvider, writeInstalled } from './metaFiles';
import {
  getAllAvailableInAppGames,
  getCurrentVersionsPath,
  getGameNativeOdrTagByGid,
  getGameNativeUserTagByGid,
  getGameNativeUserTags,
  getProviders,
  getProvidersLangExist,
  getStaticServerRunning,
} from './selectors';
import type { GameNativeTags } from './types';

/** On an iPhone games are played from packages, which the phone keeps and serves to itself. */
export function* gameNativeSaga() {
  if (Platform.OS !== 'ios') return;
  yield* takeEach(setGameDataByGameSlug, prepareGame);
  yield* takeEach(getStaticServer, startServer, { acrossPlayers: true });
  yield* takeEach(getGameMetaTags, readLists, { acrossPlayers: true });
  yield* takeEach(updateGameUserMetaTag, writeList, { acrossPlayers: true });
  if (onDemand) yield* takeEvery(eventChannel<number>(onDemand.onProgress), showProgress);
}

function* showProgress(progress: number) {
  yield* put(setGameLoadProgress(progress));
}

function* startServer() {
  if (!startGameServer || (yield* select(getStaticServerRunning))) return;
  const start = startGameServer;
  phoneFiles().makeFolder(gamesFolder());
  yield* put(setStaticServer(yield* call(() => start({ port: G.staticServerPort, folder: gamesFolder() }))));
}

/** What the app offers, and what of it is on the phone. */
function* readLists() {
  const providers = yield* select(getProviders);
  yield* all(providers.map(({ name }) => call(readyOne, name)));

  const paths = yield* select(getCurrentVersionsPath);
  const offered: GameNativeTags = {};
  const installed: GameNativeTags = {};
  for (const { name } of providers.filter(({ hasMeta }) => hasMeta)) {
    const path = paths[name];
    if (!path) continue;
    try {
      offered[name] = yield* call(readGames, path);
      installed[name] = yield* call(readInstalled, name, offered[name]);
    } catch (error) {
      logFailure(error);
      yield* put(
        sagaSystemNotification(ESystemNotificationNames.serverMessage500, {
          status: 'error',
          settings: { message: `Error reading ODR file: ${name}` },
        }),
      );
    }
  }
  yield* put(setGameUserMetaTags(installed));
  yield* put(setGameOdrMetaTags(offered));
}

/** One provider that fails leaves the others alone. */
function* readyOne(name: string) {
  try {
    const path = yield* call(readyProvider, name);
    if (path) yield* put(setCurrentVersionsPath(name, path));
  } catch (error) {
    logFailure(error);
  }
}

function* writeList({ provider }: ReturnType<typeof updateGameUserMetaTag>) {
  writeInstalled(provider, (yield* select(getGameNativeUserTags))[provider] ?? {});
}

/** Several games can be on their way at once. */
let preparing = 0;

/** Sees to it that the package is there before the game shows, and leaves a game that can't be had. */
function* prepareGame({ slug, data }: ReturnType<typeof setGameDataByGameSlug>) {
  preparing += 1;
  yield* put(setIsLoad(true));
  try {
    const isOffered = (yield* select(getAllAvailableInAppGames)).includes(data.gid);
    if (isOffered) yield* readyPackage(data.operator_ggi || data.operator, data.gid);
    else yield* leave(slug);
  } catch (error) {
    logFailure(error);
    yield* put(sagaPlayGamesNotification(EPlayGamesNotificationNames.gameNotPlayable, { status: 'warning' }));
    yield* leave(slug);
  } finally {
    preparing -= 1;
    if (!preparing) yield* put(setIsLoad(false));
    yield* put(setGameLoadProgress(0));
  }
}

function* readyPackage(provider: string, gid: string) {
  // Comes with the app.
  if (provider === 'eg') return;
  const entry = yield* select(getGameNativeOdrTagByGid(provider, gid));
  const installed = yield* select(getGameNativeUserTagByGid(provider, gid));
  const isThere = phoneFiles().exists(`${providerFolder(provider)}/${folderName(provider, gid, entry)}`);
  const isOutdated = (yield* select(getProvidersLangExist(provider))) && entry?.version !== installed?.version;
  if (isThere && !isOutdated) return;

  const lang = (yield* select(getLoggedLang)) || 'en';
  yield* call(installGame, { provider, gid, lang, entry });
  if (entry?.version !== undefined && entry.version !== installed?.version) {
    yield* put(updateGameUserMetaTag(provider, gid, 'version', entry.version));
  }
}

/** Whoever has left the game meanwhile stays where they are. */
function* leave(slug: string) {
  if (!(yield* select(getGameData))[slug]) return;
  const rootLang = yield* select(getInitDataRootLanguageSelector);
  returnToLastLocation(LocationManager.makeUrl({ to: yield* call(getRawLocationHistoryUrl), rootLang }));
}
