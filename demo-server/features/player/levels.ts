/** The statuses of the VIP programme: from how much of bets on, in euros, and which percentage of losses comes back. */
export const levels = [
  { name: 'Bronze', from: 0, cashback: 3, color: 'primary-1-400', emblem: 'clover' },
  { name: 'Silver', from: 1_000, cashback: 5, color: 'secondary-13', emblem: 'ringing-bell' },
  { name: 'Gold', from: 5_000, cashback: 8, color: 'brand-color-1-500', emblem: 'crown' },
  { name: 'Platinum', from: 20_000, cashback: 12, color: 'brand-color-2-500', emblem: 'cut-diamond' },
] as const;

export type Level = (typeof levels)[number];

/** What waits on the way to the next status: at so many percent of it, in euros. */
export const presents = { at: [40, 75], euros: 5 };
