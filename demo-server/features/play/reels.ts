/** The symbols, the rarest first: frequency on a reel, and payouts for 3, 4 and 5 in a row as multiples of the bet. */
const symbols = [
  { weight: 5, pays: [1, 3, 15] },
  { weight: 8, pays: [0.6, 2, 8] },
  { weight: 10, pays: [0.5, 1.6, 6] },
  { weight: 12, pays: [0.4, 1.2, 4.4] },
  { weight: 14, pays: [0.3, 1, 3.2] },
  { weight: 16, pays: [0.2, 0.8, 2.4] },
  { weight: 18, pays: [0.2, 0.8, 2] },
];
/** Indexes of the symbols, repeated by weight. */
const reel = symbols.flatMap(({ weight }, symbol) => Array.from({ length: weight }, () => symbol));
const draw = () => reel[Math.floor(Math.random() * reel.length)] ?? 0;

/**
 * Spins five reels with three symbols each. A symbol wins if it appears on at least three adjacent reels from the left.
 * The win is multiplied by the number of combinations.
 */
export function spin(bet: number) {
  const reels = Array.from({ length: 5 }, () => [draw(), draw(), draw()]);
  const wins = [...new Set(reels[0])].flatMap((symbol) => {
    const counts = reels.map((row) => row.filter((one) => one === symbol).length);
    const missing = counts.indexOf(0);
    const length = missing < 0 ? reels.length : missing;
    const pay = symbols[symbol]?.pays[length - 3];
    if (!pay) return [];
    const ways = counts.slice(0, length).reduce((product, count) => product * count, 1);
    return { symbol, length, amount: bet * pay * ways };
  });
  return { reels, wins, win: wins.reduce((sum, { amount }) => sum + amount, 0) };
}
