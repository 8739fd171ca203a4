interface Wagering {
  /** As a negative number. */
  wager_bets: number;
  wager_target: number;
  wager: number;
}

/** What has been wagered, in hundredths, and its whole percentage of the target. Without a target all of it is done. */
export function wageredOf({ wager_bets, wager_target, wager }: Wagering) {
  const wagered = 0 - wager_bets;
  if (wager_target) return { wagered, percent: Math.round(wagered / (wager_target / 100)) };
  return { wagered, percent: wagered || wager !== 0 ? 100 : 0 };
}
