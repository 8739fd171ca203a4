/** A growing amount. */
export interface Growth {
  /** Amount at the time `receivedAt`. */
  amount: number;
  /** Time of the server's response, in ms. */
  receivedAt: number;
  currency?: string;
  /** Increase in each period. */
  difference: number;
  /** In ms. */
  period: number;
}

/** Last known growth of each prize fund, by id. */
const funds = new Map<string, Growth>();

/** Returns a jackpot's amount. It starts growing one period later than a prize fund. */
export const jackpotAt = (time: number, growth: Growth) => growBy(periodsUntil(time, growth) - 1, growth);

/**
 * Returns a prize fund's amount, which never decreases: after a smaller amount from the server it continues from the
 * current one. All cards of a fund share the latest growth.
 */
export function prizeFundAt(time: number, fund: string, latest: Growth) {
  const stored = funds.get(fund);
  if (!stored || stored.receivedAt < latest.receivedAt) {
    const reached = stored?.currency === latest.currency && stored ? amountAt(stored, latest.receivedAt) : 0;
    funds.set(fund, { ...latest, amount: Math.max(latest.amount, reached) });
  }
  return amountAt(funds.get(fund) ?? latest, time);
}

const amountAt = (growth: Growth, time: number) => growBy(periodsUntil(time, growth), growth);

const periodsUntil = (time: number, { receivedAt, period }: Growth) => Math.floor((time - receivedAt) / period);
const growBy = (periods: number, { amount, difference }: Growth) => amount + difference * Math.max(0, periods);
