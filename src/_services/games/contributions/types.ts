import { ERequestStatus } from '@/core/redux/requestStatus';
import type { CasinoGame, EGameSections, LiveDealersGame } from '../types';

type IdsByCategory = Record<string, string[]>;

export interface ContributionsState {
  /** The games loaded so far, by category; this feature only asks for "all". */
  casino: IdsByCategory;
  livedealers: IdsByCategory;
  /** How many games the server has. */
  casinoCount: Record<string, number>;
  livedealersCount: Record<string, number>;
  casinoSearch: IdsByCategory;
  livedealersSearch: IdsByCategory;
  /** How many games the word finds. */
  searchCount: Partial<Record<EGameSections, number>>;
  searchStatus: ERequestStatus;
  contributionStatus: ERequestStatus;
  /** How the last request for more games of a section goes. */
  nextPageStatus: Partial<Record<EGameSections, ERequestStatus>>;
  /** The word whose results are kept. */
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

export interface ContributionsPage {
  section: EGameSections;
  category: string;
  offset: number;
}
