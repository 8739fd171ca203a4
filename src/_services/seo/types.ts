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

export interface SeoState {
  SEOGameData: {
    /** By game id; null for a game without such content. */
    data: Record<string, GameSeoRecord | null>;
    requestStatus: ERequestStatus;
  };
}

export const seoState: SeoState = {
  SEOGameData: { data: {}, requestStatus: ERequestStatus.INIT },
};
