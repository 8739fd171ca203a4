export interface GameNativeProvider {
  /** The server's code for the provider, and the name of its folder. */
  name: string;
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

export interface GamesMetaFile {
  games: Record<string, GameNativeEntry>;
}

/** Packages by provider and game id. */
export type GameNativeTags = Record<string, Record<string, GameNativeEntry>>;

export interface GameNativeState {
  /** Packages that are available to this version of the app ("on-demand resources"). */
  odrTags: GameNativeTags;
  /** The phone's own list of packages. It also contains games that aren't installed. */
  userTags: GameNativeTags;
  /** Path of the file that lists the available packages, by provider. */
  currentVersionsPath: Record<string, string>;
  /** Ids of all games in `odrTags`. */
  allAvailableInAppGames: string[];
  /** Whether a game's package is being checked or installed. */
  isLoad: boolean;
  /** From 0 to 1. */
  loadProgress: number;
  /** Local server for installed games. */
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
