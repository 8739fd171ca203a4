import { ERequestStatus } from '@/core/redux/requestStatus';
import type { GameSeoRecord } from './records';

export interface PageSeoRequest {
  /** The page's path, without the language. */
  url: string;
  lang: string;
}

/** A page's metadata for search engines. */
export type PageSeoRecord = Record<string, unknown>;

export interface SeoState {
  /** The metadata that was loaded last, possibly for an earlier page. */
  SEOData: PageSeoRecord | null;
  SEOGameData: {
    /** Content by game id. Null for a game without an info page. */
    data: Record<string, GameSeoRecord | null>;
    requestStatus: ERequestStatus;
  };
}

export const seoState: SeoState = {
  SEOData: null,
  SEOGameData: { data: {}, requestStatus: ERequestStatus.INIT },
};
