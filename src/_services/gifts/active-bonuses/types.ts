import type { DepositTier, Gift, SportsWageringSettings } from '@/_services/gifts/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

/** A bonus that the player has received and is wagering. Amounts are in hundredths of the currency's unit. */
export interface ActiveBonus
  extends Pick<DepositTier, 'max_bet_type' | 'max_bet_amount' | 'penalty_type' | 'penalty_amount' | 'cap'>,
    Pick<Gift, 'deps' | 'amount_type'> {
  bonustransaction: string;
  /** UTC. */
  date: string;
  /** It is the one being wagered now. */
  active: boolean;
  bonus_amount: number;
  /** What has been bet from it, as a negative number. */
  bets: number;
  wins: number;
  /** When the bonus expires, in milliseconds. */
  timestamp_till_end?: number;
  /** The countdown stands still; `ttl` shows instead. */
  freezed?: boolean;
  /** Hours. */
  ttl: number;
  wager: number;
  /** "bonus", or bonus and deposit. */
  wager_type?: string;
  wager_target: number;
  /** What has been wagered so far, as a negative number. */
  wager_bets: number;
  description?: string;
  wagering_setting?: string;
  wagering_setting_sports?: SportsWageringSettings;
  wager_schema?: string;
}

export interface PromoActiveBonusesState {
  data: ActiveBonus[];
  requestStatus: ERequestStatus;
}

export const promoActiveBonusesState: PromoActiveBonusesState = {
  data: [],
  requestStatus: ERequestStatus.INIT,
};
