export interface GameNativeProvider {
  /** The server's code for the provider, such as "pn". Also the name of its folder. */
  name: string;
  /** The provider has language packs. */
  hasLocalisation: boolean;
  /** The provider has files that list its packages. */
  hasMeta: boolean;
}

/** A package in a provider's list. */
export interface GameNativeEntry {
  version?: string | number;
  /** The name of the game's folder. Only for the provider "pgp". */
  bundleName?: string;
}

/** JSON file with a provider's list of packages. */
export interface GamesMetaFile {
  games: Record<string, GameNativeEntry>;
}

/** Packages by provider and game id. */
export type GameNativeTags = Record<string, Record<string, GameNativeEntry>>;

export interface GameNativeState {
  /** Packages that are available to this version of the app ("on-demand resources"). */
  odrTags: GameNativeTags;
  /**
   * The phone's own list of packages. `version` is the installed one. Games that aren't installed have the version that
   * was available when they were added to the list.
   */
  userTags: GameNativeTags;
  /** Path of the file that lists the available packages, by provider. */
  currentVersionsPath: Record<string, string>;
  /** Ids of all games in `odrTags`. */
  allAvailableInAppGames: string[];
  /** Whether a game's package is being checked or installed. */
  isLoad: boolean;
  /** Progress of the current download, from 0 to 1. It starts at 1 and is reset to 0. */
  loadProgress: number;
  /** The local server from which installed games are loaded, once it is running. */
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
