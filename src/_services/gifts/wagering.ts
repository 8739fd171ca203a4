interface Wagering {
  /** Wagered amount, as a negative number. */
  wager_bets: number;
  wager_target: number;
  wager: number;
}

/** Returns the wagered amount in hundredths, and its percentage of the target. */
export function getWagered({ wager_bets, wager_target, wager }: Wagering) {
  const wagered = 0 - wager_bets;
  if (wager_target) return { wagered, percent: Math.round(wagered / (wager_target / 100)) };
  return { wagered, percent: wagered || wager !== 0 ? 100 : 0 };
}
