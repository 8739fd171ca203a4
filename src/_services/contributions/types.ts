/*
 * Shapes the contributions state: casino and live-dealer ids and counts by category, with search
 * results kept apart and one shared status.
 */
import type { ERequestStatus } from '@/core/redux/requestStatus';

type IdsByCategory = Record<string, string[]>;

export interface ContributionsState {
  casino: IdsByCategory;
  livedealers: IdsByCategory;
  casinoCount: Record<string, number>;
  livedealersCount: Record<string, number>;
  casinoSearch: IdsByCategory;
  livedealersSearch: IdsByCategory;
  contributionStatus: ERequestStatus;
  searchWord: string;
}
