import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { BetLimits, ServerGame } from './records';

export enum EGameSections {
  CASINO = 'casino',
  LIVEDEALERS = 'livedealers',
}

/** Each group is a slot of search results of its own. */
export enum ESearchGroupNames {
  GAMES_SEARCH = 'gamesSearch',
  GAMES_SEARCH_CASINO = 'gamesSearchCasino',
  GAMES_SEARCH_LIVEDEALERS = 'gamesSearchLivedealers',
}

export interface GameTag {
  label: string;
  /** A colour token of the theme. */
  background?: string;
  /** The chip's kind and spelling, where a screen wants others than a card's usual ones. */
  kind?: 'default' | 'primary' | 'fancy' | 'success';
  uppercase?: boolean;
}

/** What the player's bets on a game count for. */
type GameContribution = Pick<
  ServerGame,
  'bet_cashback' | 'allowed_with_bonus' | 'wager' | 'wager_list' | 'use_bet_coverage'
>;

interface GameRecord extends GameContribution {
  /** The record's id: the game's slug where it has one. */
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
  /** Kept beside a `gid` that is a slug: live updates may only carry the server's own id. */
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
  /** Left out for the first page. */
  offset?: number;
}

export interface GamesSearchRequest {
  /** Absent when only filters are asked for. */
  value?: string;
  section: EGameSections;
  category?: string;
  /** The chosen values of each filter group. */
  filters?: Record<string, string[]>;
  limit?: number;
  offset?: number;
}

/** An item of a live update: the server's id and what has changed. */
export type LiveDealersUpdate = Partial<LiveDealersGame> & { gid: string };

type IdsByCategory = Record<string, string[]>;

export interface GamesCategory {
  /** All games that the server knows of; absent until the first answer. */
  count?: number;
  /** Those loaded so far. */
  games: string[];
  /** Of the page that was asked for last. */
  status: ERequestStatus;
}

export interface GamesSearchGroup {
  gamesFromSearch: string[];
  /** All matches that the server knows of. */
  count?: number;
  /** Nothing was found. */
  error?: string;
  searchWord?: string;
  /** What was asked for last, and how far that is. */
  request?: GamesSearchRequest;
  status?: ERequestStatus;
}

/** Each record is kept once, in its section's map; the lists hold ids. */
export interface GamesState {
  /** The language of the records' texts. */
  lang?: string;
  casino: Record<string, CasinoGame>;
  livedealers: Record<string, LiveDealersGame>;
  casinoTopGames: string[];
  liveDealersTopGames: string[];
  casinoTopGamesStatus: ERequestStatus;
  liveDealersTopGamesStatus: ERequestStatus;
  gamesBySections: Record<EGameSections, Record<string, GamesCategory>>;
  /** The rows of the lobbies. */
  gamesForMain: {
    casino: IdsByCategory;
    casinoStatus: ERequestStatus;
    livedealers: IdsByCategory;
    livedealersStatus: ERequestStatus;
  };
  gamesSearch: Record<string, GamesSearchGroup>;
  liveDealersBySections: IdsByCategory;
  liveDealersPromo: { games: LiveDealersGame[]; promo: LiveDealersPromoGame[]; status: ERequestStatus };
}
