import { casinoLimits } from '@/_services/user/records';
import { flag, number, optional, type Read, record, required, text } from '@/core/http/readers';

/** The answer to a change of a limit. */
export const limitsChange = record({
  casino_limits: optional(casinoLimits),
  /** The change waits for its cool-off. */
  is_pending_limit: optional(flag()),
});

/** What the server has counted since the last check. Amounts are in whole units of the player's currency. */
export const realityCheckFigures = record({
  /** In minutes. */
  play_time: optional(number()),
  wins_sum: optional(number()),
  bets_sum: optional(number()),
});
export type RealityCheckData = Read<typeof realityCheckFigures> & {
  /** What the player counted in when the check came. */
  currency?: string;
};

// Events

/** In minutes. */
export const realityCheckChange = record({ new_value: optional(number()) });

/** `name` begins with the limit's period: "daily…", "weekly…" or "monthly…". */
export const reachedLimit = record({ name: required(text()), limit: number() });
