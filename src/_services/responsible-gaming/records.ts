import { casinoLimits } from '@/_services/user/records';
import { flag, number, optional, type Read, record, required, text } from '@/core/http/readers';

export const limitsChange = record({
  casino_limits: optional(casinoLimits),
  /** The change takes effect after a cool-off period. */
  is_pending_limit: optional(flag()),
});

/** Play time and results since the last check. Amounts are in whole units of the player's currency. */
export const realityCheckFigures = record({
  /** In minutes. */
  play_time: optional(number()),
  wins_sum: optional(number()),
  bets_sum: optional(number()),
});
export type RealityCheckData = Read<typeof realityCheckFigures> & {
  currency?: string;
};

// Realtime events

/** `new_value` is the interval between two checks, in minutes. */
export const realityCheckChange = record({ new_value: optional(number()) });

/** `name` begins with the limit's period: "daily…", "weekly…" or "monthly…". */
export const reachedLimit = record({ name: required(text()), limit: number(0) });
