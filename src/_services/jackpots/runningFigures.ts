/** What the server has said of a growing amount, and when it arrived. */
export interface Growth {
  amount: number;
  since: number;
  currency?: string;
  /** What comes in every `period` milliseconds. */
  difference: number;
  period: number;
}

const funds = new Map<string, Growth>();

/** It shows the amount itself for one period more. */
export const jackpotAt = (time: number, growth: Growth) => growAfter(ticksUntil(time, growth) - 1, growth);

/**
 * A prize fund never falls: a smaller amount lets it go on from where it stands. All cards of a fund follow the newest
 * news of it, whichever of them heard it.
 */
export function prizeFundAt(time: number, fund: string, news: Growth) {
  const known = funds.get(fund);
  if (!known || known.since < news.since) {
    const reached = known?.currency === news.currency && known ? prizeFundOf(known, news.since) : 0;
    funds.set(fund, { ...news, amount: Math.max(news.amount, reached) });
  }
  return prizeFundOf(funds.get(fund) ?? news, time);
}

const prizeFundOf = (growth: Growth, time: number) => growAfter(ticksUntil(time, growth), growth);

const ticksUntil = (time: number, { since, period }: Growth) => Math.floor((time - since) / period);
const growAfter = (ticks: number, { amount, difference }: Growth) => amount + difference * Math.max(0, ticks);
