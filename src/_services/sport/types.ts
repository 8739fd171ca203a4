import type { ByLang } from '@/core/media/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface SportBanner {
  id: string;
  background: string;
  /** A path in the app, or a link into the sportsbook. */
  link: string;
  link_title: ByLang<string>;
  text: ByLang<string>;
}

/** A banner as the server sends it. */
export type ServerSportBanner = Omit<SportBanner, 'link' | 'link_title' | 'text'> & {
  link?: string;
  link_title?: ByLang<string>;
  text?: ByLang<string>;
};

/** What the sportsbook's page and its renderer start with. */
export interface SportData {
  lang: string;
  game_url: string;
  brand_id: string;
  theme_name: string;
  /** Empty for a visitor. */
  game_session: string;
}

export interface SportState {
  betsTotal: number;
  betslipOpen: boolean;
  sportBanners?: SportBanner[];
  sportData?: SportData;
  sportDataStatus: ERequestStatus;
}

export const sportState: SportState = {
  betsTotal: 0,
  betslipOpen: false,
  sportBanners: undefined,
  sportData: undefined,
  sportDataStatus: ERequestStatus.INIT,
};
