import { flag, list, number, optional, type Read, record, required, text } from '@/core/http/readers';
import { limitFields, serverGift, sportsWagering, tiersFields } from '../records';

/** A bonus that the player has received and is wagering. Amounts are in hundredths of the currency's unit. */
export const activeBonus = record({
  ...limitFields,
  ...tiersFields,
  bonustransaction: required(text()),
  /** UTC. */
  date: text(),
  /** It is the one being wagered now. */
  active: flag(),
  bonus_amount: number(),
  /** What has been bet from it, as a negative number. */
  bets: number(),
  wins: number(),
  /** When the bonus expires, in milliseconds. */
  timestamp_till_end: number(),
  /** The countdown stands still; `ttl` shows instead. */
  freezed: flag(),
  /** Hours. */
  ttl: number(),
  wager: number(),
  /** "bonus", or bonus and deposit. */
  wager_type: text(),
  wager_target: number(),
  /** What has been wagered so far, as a negative number. */
  wager_bets: number(),
  description: text(),
  wagering_setting: text(),
  wagering_setting_sports: optional(sportsWagering),
  wager_schema: text(),
});
export type ActiveBonus = Read<typeof activeBonus>;

export const activeBonuses = record({ bonuses: list(activeBonus) });

/** What the player should know before a bonus goes. */
export const removalNotice = record({ has_active_sport_bets: flag() });

/** The event of a gift that has become a bonus. */
export const activatedGift = record({ gift: serverGift, bonus: activeBonus });
export type ActivatedGift = Read<typeof activatedGift>;
