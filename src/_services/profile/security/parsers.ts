/*
 * Converts the server's history page to the client's field names, with an empty list and 0 pages
 * for missing values.
 */
import type { AuthHistoryItem, AuthHistoryPage } from './types';

export interface ServerAuthHistory {
  auth_history?: AuthHistoryItem[];
  page_count?: number;
}

export const parseAuthHistory = ({ auth_history, page_count }: ServerAuthHistory): AuthHistoryPage => ({
  authHistory: auth_history ?? [],
  pageCount: page_count ?? 0,
});
