import type { Demo, Feature, Player } from '../../feature';
import { memoize } from '../../memoize';
import { seededRandom } from '../../seededRandom';
import { DAY, utcText } from '../../time';
import { historyOf } from '../games/history';
import { tables } from '../games/tables';
import { inCurrency, toCoins } from '../site/currencies';
import { paginate } from './paginate';

interface PastRound {
  _id: string;
  at: number;
  slug: string;
  bet: number;
  win: number;
  currency: string;
}

/** Stands for the slug of a game in the record of a bet slip. */
export const SPORT = 'sport';

const roundsOf = memoize(({ stateOf }: Demo) => stateOf(sampleRounds));

/** Adds a round or a settled bet slip to the player's history. */
export function recordRound(demo: Demo, player: Player, round: Omit<PastRound, '_id'>) {
  const playerRounds = roundsOf(demo)(player);
  playerRounds.push({ _id: `round-${round.at}-${playerRounds.length}`, ...round });
}

/** The history of a player's rounds and sports bets, including sample data. */
export const history: Feature = (demo) => {
  const { post, rounds, catalogue } = demo;

  rounds.subscribe(({ player, at, slug, paid, win, currency }) =>
    recordRound(demo, player, { at, slug, bet: paid, win, currency }),
  );

  post('/jsapi/user/profile/rounds_history', ({ player, body, t }) => {
    const { rows, page_count } = paginate(player ? roundsOf(demo)(player) : [], body);
    const nameOf = (slug: string) =>
      slug === SPORT ? t('Sport') : (catalogue.find(slug) ?? tables.find((table) => table.slug === slug))?.name;
    return {
      rounds_history: rows.map(({ at, slug, ...round }) => ({
        ...round,
        ext_id: slug,
        date: utcText(at),
      })),
      game_names: Object.fromEntries(rows.map(({ slug }) => [slug, nameOf(slug)])),
      page_count,
    };
  });
};

/** Sample rounds of the last months: on most evenings, and always yesterday and today. */
function sampleRounds(player: Player): PastRound[] {
  if (!player.hasPast) return [];
  const { played } = historyOf(player);
  const random = seededRandom(player.login);
  const { currency } = player.record;
  const evening = new Date().setHours(20, 0, 0, 0);

  const midnight = new Date().setHours(0, 0, 0, 0);

  return Array.from({ length: 120 }, (_, daysAgo) => daysAgo).flatMap((daysAgo) => {
    const count = daysAgo < 2 ? 14 : Math.max(0, Math.floor(random() * 30) - 8);
    const slug = played[Math.floor(random() * played.length)] ?? '';
    return Array.from({ length: count }, (_, index) => {
      const bet = inCurrency(20 * 2 ** Math.floor(random() * 5), currency);
      const win = random() < 0.3 ? toCoins(bet * (0.5 + random() ** 4 * 20), currency) : 0;
      // Today's rounds are spread between midnight and now.
      const at = daysAgo
        ? evening - daysAgo * DAY + index * 41_000
        : midnight + ((Date.now() - midnight) * index) / count;
      return { _id: `round-${daysAgo}-${index}`, at, slug, bet, win, currency };
    });
  });
}
