import { ERequestStatus } from '@/core/redux/requestStatus';
import type { CasinoGame, EGameSections, LiveDealersGame } from '../types';

type IdsByCategory = Record<string, string[]>;

/** Games with their contribution: the share of a bet that counts towards wagering or rebate. */
export interface ContributionsState {
  /** Ids of the loaded games by category. */
  casino: IdsByCategory;
  livedealers: IdsByCategory;
  /** Total number of games by category. */
  casinoCount: Record<string, number>;
  livedealersCount: Record<string, number>;
  casinoSearch: IdsByCategory;
  livedealersSearch: IdsByCategory;
  searchCount: Partial<Record<EGameSections, number>>;
  searchStatus: ERequestStatus;
  contributionStatus: ERequestStatus;
  nextPageStatus: Partial<Record<EGameSections, ERequestStatus>>;
  searchWord: string;
}

export const contributionsState: ContributionsState = {
  casino: {},
  livedealers: {},
  casinoCount: {},
  livedealersCount: {},
  casinoSearch: {},
  livedealersSearch: {},
  searchCount: {},
  searchStatus: ERequestStatus.INIT,
  contributionStatus: ERequestStatus.INIT,
  nextPageStatus: {},
  searchWord: '',
};

export interface Contributions<Game = CasinoGame | LiveDealersGame> {
  games: Record<string, Game[]>;
  count?: Record<string, number>;
}

export interface FoundContributions<Game = CasinoGame | LiveDealersGame> {
  games: Game[];
  count: number;
}

export interface ContributionsRequest {
  section: EGameSections;
  category: string;
  offset: number;
}
