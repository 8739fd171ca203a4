import { ERequestStatus } from '@/core/redux/requestStatus';

interface SeoImage {
  image_url: string;
  alt: string;
}

export interface GameSeoRecord {
  /** Both contents are HTML. */
  content_top: string;
  content_bottom: string;
  content_top_only?: boolean;
  information?: { label: string; value?: string }[];
  /** Percent by name; `summary` is the overall rating. */
  overall_impression?: Record<string, number>;
  game_pros?: string[];
  game_cons?: string[];
  top_image?: SeoImage;
  banner_image?: SeoImage;
  images?: SeoImage[];
}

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
