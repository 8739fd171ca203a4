import { memoize } from '../../memoize';
import { seededRandom } from '../../seededRandom';
import type { Player } from '../../sessions';
import { catalogue } from './catalogue';

/** A player's best round of a game: the win as a multiple of the bet, and in hundredths of a euro. */
export interface Win {
  slug: string;
  multiplier: number;
  amount: number;
}

/** A player's games, the most recent first, and best wins. */
interface History {
  played: string[];
  wins: Win[];
}

export const historyOf = memoize(initialHistory);

export function recordPlay(player: Player, slug: string) {
  const history = historyOf(player);
  history.played = [slug, ...history.played.filter((one) => one !== slug)].slice(0, 40);
}

function initialHistory({ login, hasPast }: Player): History {
  if (!hasPast) return { played: [], wins: [] };
  const random = seededRandom(login);
  const slots = catalogue.filter(({ categories }) => categories.includes('slots'));
  const played = [...new Set(Array.from({ length: 14 }, () => slots[Math.floor(random() * slots.length)]?.slug ?? ''))];
  const wins = played.slice(2).map((slug) => {
    const multiplier = 40 + Math.round(random() ** 3 * 4_000) + random();
    return { slug, multiplier, amount: Math.round(multiplier * (20 + random() * 300)) };
  });
  return { played, wins };
}
