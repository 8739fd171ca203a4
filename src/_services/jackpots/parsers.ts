/*
 * Lifts the total and the keyed jackpots out of their nested response record.
 */
import type { Read } from '@/core/http/readers';
import type { runningJackpots } from './records';

export const parseJackpots = ({ jackpots: { JackpotTotal, jackpots } }: Read<typeof runningJackpots>) => ({
  jackpotTotal: JackpotTotal,
  jackpots,
});
