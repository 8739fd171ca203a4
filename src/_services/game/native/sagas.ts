import { Platform } from 'react-native';
import { eventChannel } from 'redux-saga';
import { all, call, put, select, takeEvery } from 'typed-redux-saga';
import { setGameDataByGameSlug } from '@/_services/games/play';
import { getLoggedLang } from '@/_services/user/selectors';
import { G } from '@/core/global/G';
import { logFailure } from '@/core/log';
import { leaveGame } from '@/core/routing/lastLocation';
import { takeEach } from '@/core/saga/watchers';
import { startGameServer } from '@/platform/gameServer';
import { onDemand } from '@/platform/onDemand';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';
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
import { folderName, gamesFolder, installedMetaFile, phoneFiles, providerFolder } from './folders';
import { installGame } from './install';
import { addOffered, checkAndCopyMetaFile, readGames, writeInstalled } from './metaFiles';
import {
  getAllAvailableInAppGames,
  getGameNativeCurrentVersionsPathProvider,
  getGameNativeOdrTagByGid,
  getGameNativeOdrTagFieldByGid,
  getGameNativeUserTagFieldByGid,
  getGameNativeUserTagsByProvider,
  getProviders,
  getProvidersLangExist,
  getProvidersWithMeta,
  getStaticServerRunning,
} from './selectors';
import type { GameNativeTags } from './types';

/** On an iPhone games are played from packages, which the phone keeps and serves to itself. */
export function* gameNativeSaga() {
  if (Platform.OS !== 'ios') return;
  yield* takeEach(setGameDataByGameSlug, getNativeGameSaga);
  yield* takeEach(getStaticServer, startServer, { survivesPlayerChange: true });
  yield* takeEach(getGameMetaTags, getNativeGameTagsSaga, { survivesPlayerChange: true });
  yield* takeEach(updateGameUserMetaTag, persistGamesMeta, { survivesPlayerChange: true });
  if (onDemand) yield* takeEvery(eventChannel<number>(onDemand.onProgress), showProgress);
  yield* put(getGameMetaTags());
  yield* put(getStaticServer());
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
function* getNativeGameTagsSaga() {
  const providers = yield* select(getProviders);
  yield* all(providers.map(({ name }) => call(readyProvider, name)));

  const offered: GameNativeTags = {};
  const installed: GameNativeTags = {};
  for (const { name } of yield* select(getProvidersWithMeta())) {
    const path = yield* select(getGameNativeCurrentVersionsPathProvider(name));
    const games = path && (yield* readList(path, 'Error reading ODR file:'));
    if (!games) continue;
    offered[name] = games;
    // A list that can't be read begins anew.
    const known = yield* readList(installedMetaFile(name), 'Error reading meta file:');
    installed[name] = addOffered(name, known ?? {}, games);
  }
  yield* put(setGameUserMetaTags(installed));
  yield* put(setGameOdrMetaTags(offered));
}

function* readList(path: string, failure: string) {
  try {
    return yield* call(readGames, path);
  } catch (error) {
    logFailure(error);
    const settings = { message: failure + (error instanceof Error ? error.message : '') };
    yield* put(sagaSystemNotification(ESystemNotificationNames.serverMessage500, { status: 'error', settings }));
    return undefined;
  }
}

/** One provider that fails leaves the others alone. */
function* readyProvider(name: string) {
  try {
    const path = yield* call(checkAndCopyMetaFile, name);
    if (path) yield* put(setCurrentVersionsPath(name, path));
  } catch (error) {
    logFailure(error);
  }
}

function* persistGamesMeta({ provider }: ReturnType<typeof updateGameUserMetaTag>) {
  writeInstalled(provider, (yield* select(getGameNativeUserTagsByProvider(provider))) ?? {});
}

/** Several games can be on their way at once. */
let preparing = 0;

/** Sees to it that the package is there before the game shows, and leaves a game that can't be had. */
function* getNativeGameSaga({ slug, data }: ReturnType<typeof setGameDataByGameSlug>) {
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
  const version = yield* select(getGameNativeOdrTagFieldByGid(provider, gid, 'version'));
  const installedVersion = yield* select(getGameNativeUserTagFieldByGid(provider, gid, 'version'));
  const isThere = phoneFiles().exists(`${providerFolder(provider)}/${folderName(provider, gid, entry)}`);
  const isOutdated = (yield* select(getProvidersLangExist(provider))) && version !== installedVersion;
  if (isThere && !isOutdated) return;

  const lang = (yield* select(getLoggedLang)) || 'en';
  yield* call(installGame, { provider, gid, lang, entry });
  if (version !== undefined && version !== installedVersion) {
    yield* put(updateGameUserMetaTag(provider, gid, 'version', version));
  }
}

/** Whoever has left the game meanwhile stays where they are. */
function* leave(slug: string) {
  if (!(yield* select(getGameData))[slug]) return;
  leaveGame();
}
