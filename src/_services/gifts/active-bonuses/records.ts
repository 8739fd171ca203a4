import { flag, id, list, number, optional, type Read, record, required, text } from '@/core/http/readers';
import { limitFields, serverGift, sportsWagering, tiersFields } from '../records';

/** An activated bonus. Amounts are in hundredths of the currency's unit. */
export const activeBonus = record({
  ...limitFields,
  ...tiersFields,
  bonustransaction: required(id()),
  /** When the player got the bonus, in UTC. */
  date: text(''),
  /** Whether this bonus is being wagered now. */
  active: flag(false),
  bonus_amount: number(0),
  /** Sum of the bets from this bonus, as a negative number. */
  bets: number(0),
  wins: number(0),
  /** Expiry date as a timestamp in ms. */
  timestamp_till_end: number(0),
  /** Whether the countdown is paused. It then shows `ttl`. */
  freezed: flag(false),
  /** In hours. */
  ttl: number(0),
  /** How many times the amount has to be wagered. */
  wager: number(0),
  /** "bonus" if only the bonus has to be wagered. Otherwise the deposit has to be wagered, too. */
  wager_type: text(''),
  wager_target: number(0),
  /** Wagered amount, as a negative number. */
  wager_bets: number(0),
  description: text(''),
  /** Name of the rules for how much the bets in each game count. */
  wagering_setting: text(''),
  wagering_setting_sports: optional(sportsWagering),
  wager_schema: text(''),
});
export type ActiveBonus = Read<typeof activeBonus>;

export const activeBonuses = record({ bonuses: list(activeBonus) });

export const removalNotice = record({ has_active_sport_bets: flag(false) });

/** Event: a gift was activated and has become a bonus. */
export const activatedGift = record({ gift: serverGift, bonus: optional(activeBonus) });
export type ActivatedGift = Read<typeof activatedGift>;
