/** The VIP statuses. `from` is the required amount of bets in euros, `cashback` the returned percentage of losses. */
export const levels = [
  { name: 'Bronze', from: 0, cashback: 3, color: 'primary-1-400', emblem: 'clover' },
  { name: 'Silver', from: 1_000, cashback: 5, color: 'secondary-13', emblem: 'ringing-bell' },
  { name: 'Gold', from: 5_000, cashback: 8, color: 'brand-color-1-500', emblem: 'crown' },
  { name: 'Platinum', from: 20_000, cashback: 12, color: 'brand-color-2-500', emblem: 'cut-diamond' },
] as const;

export type Level = (typeof levels)[number];

/** Rewards on the way to the next status, at these percentages of the progress. */
export const rewards = { at: [40, 75], euros: 5 };
