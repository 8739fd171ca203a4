import type { JackpotEntry, JackpotTotal } from './types';

/** The server's record of all running jackpots. */
export interface ServerJackpots {
  jackpots: { JackpotTotal?: JackpotTotal; jackpots?: Record<string, JackpotEntry> };
}

export const parseJackpots = ({ jackpots: { JackpotTotal, jackpots } }: ServerJackpots) => ({
  jackpotTotal: JackpotTotal ?? undefined,
  jackpots: jackpots ?? undefined,
});
