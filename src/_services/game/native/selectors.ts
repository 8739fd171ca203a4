import type { RootState } from '@/app/reducers';

export const getGameNativeOdrTags = (state: RootState) => state.gameNative.odrTags;
export const getGameNativeUserTags = (state: RootState) => state.gameNative.userTags;
export const getGameNativeIsLoad = (state: RootState) => state.gameNative.isLoad;
export const getCurrentVersionsPath = (state: RootState) => state.gameNative.currentVersionsPath;
export const getStaticServerRunning = (state: RootState) => state.gameNative.server?.isRunning();
export const getProviders = (state: RootState) => state.gameNative.providers;
export const getAllAvailableInAppGames = (state: RootState) => state.gameNative.allAvailableInAppGames;
export const getProvidersLangExist = (name: string) => (state: RootState) =>
  getProviders(state).find((provider) => provider.name === name)?.hasLocalisation;
export const getGameNativeOdrTagByGid = (provider: string, gid: string) => (state: RootState) =>
  getGameNativeOdrTags(state)[provider]?.[gid];
export const getGameNativeUserTagByGid = (provider: string, gid: string) => (state: RootState) =>
  getGameNativeUserTags(state)[provider]?.[gid];
