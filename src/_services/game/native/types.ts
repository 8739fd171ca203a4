export interface GameNativeProvider {
  name: string;
  /** The provider has language packs. */
  hasLocalisation: boolean;
  /** The provider has files that list its packages. */
  hasMeta: boolean;
}

/** One package in a provider's list. */
export interface GameNativeEntry {
  version?: string | number;
  /** The name of the game's folder. */
  bundleName?: string;
}

/** A provider's list of packages, as a file. */
export interface GamesMetaFile {
  games: Record<string, GameNativeEntry>;
}

/** By provider, then by game. */
export type GameNativeTags = Record<string, Record<string, GameNativeEntry>>;

export interface GameNativeState {
  /** What this version of the app offers. */
  odrTags: GameNativeTags;
  /** What is installed on this phone. */
  userTags: GameNativeTags;
  currentVersionsPath: Record<string, string>;
  allAvailableInAppGames: string[];
  isLoad: boolean;
  loadProgress: number;
  /** The running local server. */
  server?: { isRunning(): boolean };
  providers: GameNativeProvider[];
}

export const gameNativeState: GameNativeState = {
  odrTags: {},
  userTags: {},
  currentVersionsPath: {},
  allAvailableInAppGames: [],
  isLoad: false,
  loadProgress: 1,
  server: undefined,
  providers: [
    { name: 'eg_nt', hasLocalisation: false, hasMeta: true },
    { name: 'pgp', hasLocalisation: true, hasMeta: true },
    { name: 'pn', hasLocalisation: false, hasMeta: true },
    { name: 'eg_rt', hasLocalisation: true, hasMeta: true },
    { name: 'eg', hasLocalisation: false, hasMeta: false },
  ],
};
