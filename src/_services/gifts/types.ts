import type { CasinoGame, LiveDealersGame, ServerGame } from '@/_services/games/types';
import type { ByLang } from '@/core/media/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

export type GiftType =
  'cash_bonus' | 'raw_cashbonus' | 'user_offer' | 'extra_cashback' | 'tournament_booster' | 'sport_quest';

/** The deposit cart holds one gift of each. */
export type GiftCartSlot = 'cash_bonus' | 'additional_bonus';

/** A text to translate, with what fills its placeholders. */
export interface GiftText {
  value: string | number;
  template_variables?: Record<string, string | number>;
}

export interface GiftProp extends GiftText {
  key: string;
}

/** Lines, or groups of lines. */
export type GiftProps = (GiftProp | GiftProp[])[];

/** The range of deposits that brings one bonus. Amounts are in whole units of the currency unless said. */
export interface DepositTier {
  /** The range, both ends included; -1 is no upper end. */
  f: number;
  t: number;
  /** Percent of the deposit, or a fixed amount: see the gift's `amount_type`. */
  bonus: number;
  maxbonus: number;
  wager: number;
  /** Hours. */
  ttl: number;
  max_bet_type?: 'fixed' | 'bonus' | 'bonus_dep' | 'fixed_percent';
  max_bet_amount?: number;
  penalty_type?: string;
  penalty_amount?: number;
  /** Highest withdrawal; 0 is no limit. In hundredths on an active bonus. */
  cap?: number;
  cap_percentage?: boolean;
  /** Only on an active bonus. */
  active?: boolean;
  bonus_amount?: number;
}

export interface SportsWageringSettings {
  min_coeff?: number;
  /** -1 is no limit, as in the rows of `settings`. */
  max_coeff?: number;
  /** Highest bet by currency code, in whole units. */
  max_bet?: Record<string, number>;
  settings?: { number: number; number_to: number; coeff_from: number; coeff_to: number; wager: number }[];
  branch_titles?: string[];
  league_titles?: string[];
  event_titles?: string[];
}

/** A bonus that the player is offered. Amounts are in hundredths of the currency's unit. */
export interface Gift {
  id: string;
  type: GiftType;
  /** What must be deposited to activate the gift; 0: nothing. */
  deposit?: number;
  /** The deposit is made, and the gift still waits to be activated. */
  deposit_fulfilled?: boolean;
  /** It lies in the deposit cart. */
  is_choosen?: boolean;
  is_activated?: boolean;
  /** The moment to which the countdown runs, in milliseconds. */
  time?: number;
  image_description?: { title?: string; subtitle?: string; icon?: string };
  short_description?: { title?: GiftText; props?: GiftProps };
  long_description?: {
    description?: { description?: string };
    props?: GiftProps;
    activation_conditions?: { key: string; value: string }[];
  };
  /** What the player has to confirm first, such as "phone". */
  activate_error_reason?: string;
  accumulate?: boolean;
  activate_condition?: Record<string, { start_value: number; end_value: number; current_value: number }>;

  amount_type?: 'percentage' | 'fixed';
  deps?: DepositTier[];
  wagering_setting?: {
    wagering_setting?: string;
    wager_schema?: string;
    wagering_setting_sports?: SportsWageringSettings;
  };

  /** Where the gift is played; on a booster an empty list means everywhere. */
  games?: (CasinoGame | LiveDealersGame)[];
  game_currency?: string;
  freebet?: { description: string; align?: 'left' | 'center' | 'right' };
  antiloser_present?: boolean;

  cashback_available?: boolean;
  cashback_amount?: number;
  is_accepted?: boolean;

  tournaments?: { slug: string; name: ByLang<string> }[];
}

/** A gift as the server sends it. */
export type ServerGift = Omit<Gift, 'games'> & { games?: ServerGame[] };

export interface PromoGiftsState {
  requestStatus: ERequestStatus;
  giftsCount: number;
  data: Gift[];
  cartDepositGiftStatus: ERequestStatus;
  /** What the server last said of the cart, while `is_choosen` shows the player's choice already. */
  cart: Partial<Record<GiftCartSlot, string>>;
  allowPresents: boolean;
}

export const promoGiftsState: PromoGiftsState = {
  requestStatus: ERequestStatus.INIT,
  giftsCount: 0,
  data: [],
  cartDepositGiftStatus: ERequestStatus.INIT,
  cart: {},
  allowPresents: true,
};
