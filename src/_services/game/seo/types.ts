import { ERequestStatus } from '@/core/redux/requestStatus';
import type { GameSeoRecord } from './records';

export interface PageSeoRequest {
  /** The page's path, without the language. */
  url: string;
  lang: string;
}

/** As the server sends it: the app reads nothing of it. */
export type PageSeoRecord = Record<string, unknown>;

export interface SeoState {
  /** Of the page that was asked for last. */
  SEOData: PageSeoRecord | null;
  SEOGameData: {
    /** By game id; null for a game without such content. */
    data: Record<string, GameSeoRecord | null>;
    requestStatus: ERequestStatus;
  };
}

export const seoState: SeoState = {
  SEOData: null,
  SEOGameData: { data: {}, requestStatus: ERequestStatus.INIT },
};
