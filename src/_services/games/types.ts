import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { BetLimits, ServerGame } from './records';

export enum EGameSections {
  CASINO = 'casino',
  LIVEDEALERS = 'livedealers',
}

/** Each group has its own search word and results. */
export enum ESearchGroupNames {
  GAMES_SEARCH = 'gamesSearch',
  GAMES_SEARCH_CASINO = 'gamesSearchCasino',
  GAMES_SEARCH_LIVEDEALERS = 'gamesSearchLivedealers',
}

export interface GameTag {
  label: string;
  /** Colour token of the theme. */
  background?: string;
  kind?: 'default' | 'primary' | 'fancy' | 'success';
  uppercase?: boolean;
}

type GameContribution = Pick<
  ServerGame,
  'bet_cashback' | 'allowed_with_bonus' | 'wager' | 'wager_list' | 'use_bet_coverage'
>;

interface GameRecord extends GameContribution {
  /** Id of the record: the game's slug, if it has one. */
  gid: string;
  category?: string;
  ext_id?: string;
  name: string;
  names?: ByLang<string>;
  new?: boolean;
  operator?: string;
  operatorIcon?: string;
  real_url: string;
  section?: string;
  tags: GameTag[];
  thumbs_vertical_url: ThumbImage;
  is_iframe_allowed?: boolean;
}

export interface CasinoGame extends GameRecord {
  jackpotID?: string;
  demo?: boolean;
  /** The player's best win as a multiple of the bet. */
  multiplier?: number;
  /** The player's best win in hundredths of the game currency. */
  'win-amount'?: number;
}

type LiveFields = Pick<ServerGame, 'results' | 'dealer' | 'freeSeats' | 'players' | 'online' | 'table_lang'>;

interface LiveTable extends LiveFields {
  /** In hundredths. */
  betLimits: BetLimits;
  /** The server's id, if `gid` is a slug. */
  server_gid?: string;
}

export interface LiveDealersGame extends GameRecord, LiveTable {
  wager_range?: number[];
}

export interface LiveDealersPromoGame
  extends LiveTable,
    Omit<GameRecord, 'category' | 'ext_id' | 'section' | keyof GameContribution> {
  video: { webm: string; mp4: string };
  order?: number;
  icon?: string;
}

type Lists<Game> = Record<string, Game[]>;
type Counts = Record<string, number>;

export type GamesForMain = { casino: Lists<CasinoGame> } | { casino?: undefined; livedealers: Lists<LiveDealersGame> };

export interface GamesBySection {
  count?: Counts;
  casino?: Lists<CasinoGame>;
  livedealers?: Lists<LiveDealersGame>;
}

export interface GamesBySectionRequest {
  section: EGameSections;
  category: string[];
  limit: number;
  offset?: number;
}

export interface GamesSearchRequest {
  /** Undefined for a search by filters. */
  value?: string;
  section: EGameSections;
  category?: string;
  /** Selected values by filter group. */
  filters?: Record<string, string[]>;
  limit?: number;
  offset?: number;
}

export type LiveDealersUpdate = Partial<LiveDealersGame> & { gid: string };

type IdsByCategory = Record<string, string[]>;

export interface GamesCategory {
  /** Total number of games on the server. */
  count?: number;
  games: string[];
  status: ERequestStatus;
}

export interface GamesSearchGroup {
  gamesFromSearch: string[];
  /** Total number of results on the server. */
  count?: number;
  /** Set if nothing was found. */
  error?: string;
  /** Word of the last search. Empty for a search by filters. */
  searchWord?: string;
  /** The running or failed request. */
  request?: GamesSearchRequest;
  status?: ERequestStatus;
}

/** Records are stored by id in `casino` and `livedealers`. All lists contain ids, except for `liveDealersPromo`. */
export interface GamesState {
  /** Language of the texts in the records. */
  lang?: string;
  casino: Record<string, CasinoGame>;
  livedealers: Record<string, LiveDealersGame>;
  casinoTopGames: string[];
  liveDealersTopGames: string[];
  casinoTopGamesStatus: ERequestStatus;
  liveDealersTopGamesStatus: ERequestStatus;
  gamesBySections: Record<EGameSections, Record<string, GamesCategory>>;
  /** Rows of the lobbies. */
  gamesForMain: {
    casino: IdsByCategory;
    casinoStatus: ERequestStatus;
    livedealers: IdsByCategory;
    livedealersStatus: ERequestStatus;
  };
  gamesSearch: Record<string, GamesSearchGroup>;
  /** No screen uses it yet. */
  liveDealersBySections: IdsByCategory;
  liveDealersPromo: { games: LiveDealersGame[]; promo: LiveDealersPromoGame[]; status: ERequestStatus };
}
