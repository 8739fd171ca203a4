import type { RootState } from '@/app/state';
import type { GameNativeEntry } from './types';

type Field = keyof GameNativeEntry;

export const getGameNativeIsLoad = (state: RootState) => state.gameNative.isLoad;
export const getStaticServerRunning = (state: RootState) => state.gameNative.server?.isRunning();

export const getProviders = (state: RootState) => state.gameNative.providers;
export const getProvidersWithMeta = () => (state: RootState) => getProviders(state).filter(({ hasMeta }) => hasMeta);
export const getProviderByName = (name: string) => (state: RootState) =>
  getProviders(state).find((provider) => provider.name === name);
export const getProvidersLangExist = (name: string) => (state: RootState) =>
  getProviderByName(name)(state)?.hasLocalisation;

// A "tag" in these names is a game's package.

// Packages that are available to this version of the app ("on-demand resources", ODR)
/** Game ids without the providers. */
export const getAllAvailableInAppGames = (state: RootState) => state.gameNative.allAvailableInAppGames;
/** Path of the file that lists the available packages, by provider. */
export const getCurrentVersionsPath = (state: RootState) => state.gameNative.currentVersionsPath;
export const getGameNativeCurrentVersionsPathProvider = (provider: string) => (state: RootState) =>
  getCurrentVersionsPath(state)[provider];
export const getGameNativeOdrTags = (state: RootState) => state.gameNative.odrTags;
export const getGameNativeOdrTagByGid = (provider: string, gid: string) => (state: RootState) =>
  getGameNativeOdrTags(state)[provider]?.[gid];
export const getGameNativeOdrTagFieldByGid = (provider: string, gid: string, field: Field) => (state: RootState) =>
  getGameNativeOdrTagByGid(provider, gid)(state)?.[field];

// The phone's own list of packages, which contains the installed versions
export const getGameNativeUserTags = (state: RootState) => state.gameNative.userTags;
export const getGameNativeUserTagsByProvider = (provider: string) => (state: RootState) =>
  getGameNativeUserTags(state)[provider];
export const getGameNativeUserTagByGid = (provider: string, gid: string) => (state: RootState) =>
  getGameNativeUserTagsByProvider(provider)(state)?.[gid];
export const getGameNativeUserTagFieldByGid = (provider: string, gid: string, field: Field) => (state: RootState) =>
  getGameNativeUserTagByGid(provider, gid)(state)?.[field];
