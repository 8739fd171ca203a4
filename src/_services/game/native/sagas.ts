/*
 * Keeps game packages ready to play on iOS. At the start, it reads the lists of packages into the
 * store and starts a local server on the games folder. When a game's data arrives, it checks those
 * lists, installs or updates the package if needed, and leaves the game if that fails. A new
 * version goes into the store first, and a watcher then writes the provider's list.
 */
import { Platform } from 'react-native';
import { eventChannel } from 'redux-saga';
import { all, call, put, select, takeEvery } from 'typed-redux-saga';
import { setGameDataByGameSlug } from '@/_services/games/play';
import { getLoggedLang } from '@/_services/user/selectors';
import { G } from '@/core/global/G';
import { logFailure } from '@/core/log';
import { returnFromGame } from '@/core/routing/gameExit';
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
import { getFileSystem, getFolderName, getGamesFolder, getInstalledMetaFile, getProviderFolder } from './folders';
import { installGame } from './install';
import { addNewGames, checkAndCopyMetaFile, readGames, writeMetaFile } from './metaFiles';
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

/** Installs games as packages and serves them from a local server. */
export function* gameNativeSaga() {
  if (Platform.OS !== 'ios') return;
  yield* takeEach(setGameDataByGameSlug, getNativeGameSaga);
  yield* takeEach(getStaticServer, startServer, { survivesPlayerChange: true });
  yield* takeEach(getGameMetaTags, getNativeGameTagsSaga, { survivesPlayerChange: true });
  yield* takeEach(updateGameUserMetaTag, persistGamesMeta, { survivesPlayerChange: true });
  if (onDemand) yield* takeEvery(eventChannel<number>(onDemand.onProgress), storeProgress);
  // Comes after the watchers, which would miss an action dispatched before they listen.
  yield* put(getGameMetaTags());
  yield* put(getStaticServer());
}

function* storeProgress(progress: number) {
  yield* put(setGameLoadProgress(progress));
}

function* startServer() {
  // Does nothing if there is no server to start or one is running, so a repeated request starts no
  // second one.
  if (!startGameServer || (yield* select(getStaticServerRunning))) return;
  getFileSystem().makeFolder(getGamesFolder());
  yield* put(setStaticServer(yield* call(startGameServer, { port: G.staticServerPort, folder: getGamesFolder() })));
}

function* getNativeGameTagsSaga() {
  const providers = yield* select(getProviders);
  // Waits for all providers, since the loop below reads the paths that they store.
  yield* all(providers.map(({ name }) => call(prepareProvider, name)));

  const available: GameNativeTags = {};
  const stored: GameNativeTags = {};
  for (const { name } of yield* select(getProvidersWithMeta())) {
    const path = yield* select(getGameNativeCurrentVersionsPathProvider(name));
    // ODR: on-demand resources, the files that the App Store hosts for the app.
    const games = path && (yield* readList(path, 'Error reading ODR file:'));
    // A provider without a path or a readable list is left out, and its games then count as
    // unavailable.
    if (!games) continue;
    available[name] = games;
    const listed = yield* readList(getInstalledMetaFile(name), 'Error reading meta file:');
    stored[name] = addNewGames(name, listed ?? {}, games);
  }
  // The phone's list goes in first, so that no game becomes available before the installed
  // versions are in the store.
  yield* put(setGameUserMetaTags(stored));
  yield* put(setGameOdrMetaTags(available));
}

/**
 * Returns undefined after a failure, which is also put out as a notification, so the caller can
 * carry on with the next provider.
 */
function* readList(path: string, errorPrefix: string) {
  try {
    return yield* call(readGames, path);
  } catch (error) {
    logFailure(error);
    const settings = { message: errorPrefix + (error instanceof Error ? error.message : '') };
    yield* put(sagaSystemNotification(ESystemNotificationNames.serverMessage500, { status: 'error', settings }));
    return undefined;
  }
}

/** Errors are only logged, so that the other providers still load. */
function* prepareProvider(name: string) {
  try {
    const path = yield* call(checkAndCopyMetaFile, name);
    if (path) yield* put(setCurrentVersionsPath(name, path));
  } catch (error) {
    logFailure(error);
  }
}

/**
 * The reducer has already handled the action when this runs, so the store holds the new tag. The
 * provider's whole list is written, not just the changed entry.
 */
function* persistGamesMeta({ provider }: ReturnType<typeof updateGameUserMetaTag>) {
  writeMetaFile(provider, (yield* select(getGameNativeUserTagsByProvider(provider))) ?? {});
}

/**
 * Counts the games being prepared, since runs may overlap. With two, the first to finish leaves 1
 * and `isLoad` stays true; the second leaves 0 and clears it.
 */
let installingCount = 0;

/** Installs or updates a game's package before the game is shown. */
function* getNativeGameSaga({ slug, data }: ReturnType<typeof setGameDataByGameSlug>) {
  installingCount += 1;
  yield* put(setIsLoad(true));
  try {
    // On iOS, only games with a package can be played.
    const gid = String(data.gid);
    const isAvailable = (yield* select(getAllAvailableInAppGames)).includes(gid);
    if (isAvailable) yield* preparePackage(data.operator_ggi || data.operator, gid);
    else yield* returnIfStillOpen(slug);
  } catch (error) {
    logFailure(error);
    yield* put(sagaPlayGamesNotification(EPlayGamesNotificationNames.gameNotPlayable, { status: 'warning' }));
    yield* returnIfStillOpen(slug);
  } finally {
    installingCount -= 1;
    if (!installingCount) yield* put(setIsLoad(false));
    yield* put(setGameLoadProgress(0));
  }
}

function* preparePackage(provider: string, gid: string) {
  // The games of this provider are bundled with the app (`checkAndCopyMetaFile`).
  if (provider === 'eg') return;
  const entry = yield* select(getGameNativeOdrTagByGid(provider, gid));
  const version = yield* select(getGameNativeOdrTagFieldByGid(provider, gid, 'version'));
  const installedVersion = yield* select(getGameNativeUserTagFieldByGid(provider, gid, 'version'));
  const isInstalled = getFileSystem().exists(`${getProviderFolder(provider)}/${getFolderName(provider, gid, entry)}`);
  // Versions matter only for providers with `hasLocalisation`: for "pgp", an available 3 against
  // an installed 2 reinstalls the game, while for "pn" an existing folder is enough.
  const isOutdated = (yield* select(getProvidersLangExist(provider))) && version !== installedVersion;
  if (isInstalled && !isOutdated) return;

  const lang = (yield* select(getLoggedLang)) || 'en';
  yield* call(installGame, { provider, gid, lang, entry });
  // Recorded only after the installation, so that a failed one keeps the old version.
  if (version !== undefined && version !== installedVersion) {
    yield* put(updateGameUserMetaTag(provider, gid, 'version', version));
  }
}

/**
 * The player may have left during a long installation. Without the check, they would be taken away
 * from whatever they opened since.
 */
function* returnIfStillOpen(slug: string) {
  if (!(yield* select(getGameData))[slug]) return;
  returnFromGame();
}
