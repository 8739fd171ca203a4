/*
 * Keeps each player's bets per contest round in memory, decides from them who has qualified, and
 * pays the prizes. Games reach it through play, which adds the bet to the matching contests and
 * emits either a progress event or a qualification event. A timer checks every second for ended
 * rounds and pays out after the last round of a contest. Lists, records and leaderboards are
 * computed from the same bets on request, mixed with simulated rivals.
 */
import type { ServerContest } from '@/_services/contests/records';
import type { Call, Demo, Player, Session } from '../../feature';
import { seededRandom } from '../../seededRandom';
import { DAY, SECOND } from '../../time';
import { gamesBySlug } from '../games/gamesBySlug';
import type { Round as PlayedRound } from '../play/rounds';
import { inWallet } from '../site/currencies';
import { paginate, rivalName } from './leaderboard';
import { dropRoundingError, inGameCurrency, inPlayerCurrency, roundedEuros } from './money';
import { type Contest, contestPlans } from './plans';
import { payPrize, recordPastPrize } from './prizes';
import { currentRound, pastRounds, roundTimes, watchRounds } from './rounds';

/** Number of simulated players who have qualified. */
const RIVALS = 104;

/** Contests: players win by betting a minimum amount in each round. */
export function openContests(demo: Demo) {
  const { emit, every, players, sessions, catalogue } = demo;
  const findGames = gamesBySlug(catalogue);
  const plans = contestPlans();
  /** Bets in euros, by the slug of the round. */
  const bets = new Map<string, Map<Player, number>>();

  /** Finished contests show a past round. */
  const shownRound = (contest: Contest) => (contest.isOver && pastRounds(contest, 3)[2]) || currentRound(contest);

  // In a finished contest, players with a history get exactly the rounded target, the same amount
  // that isQualified compares with, so they count as winners without stored bets. Otherwise it is
  // the stored sum, or 0 before the first bet.
  function betOf(contest: Contest, player: Player) {
    if (contest.isOver && player.hasPast) return roundedEuros(player, contest.target);
    return bets.get(shownRound(contest).slug)?.get(player) ?? 0;
  }
  const isQualified = (contest: Contest, player: Player) =>
    betOf(contest, player) >= roundedEuros(player, contest.target);

  // Runs once when the contests open, and dates each prize to the end of the past round that the
  // contest shows.
  for (const contest of plans.filter(({ isOver }) => isOver)) {
    for (const player of players.filter((one) => isQualified(contest, one))) {
      recordPastPrize(demo, player, contest.prize, contest.name, shownRound(contest).end);
    }
  }

  // Leaves out finished contests, whose prizes are already recorded above.
  const takeEndedRounds = watchRounds(plans.filter(({ isOver }) => !isOver));
  every(SECOND, () => {
    for (const { plan, round } of takeEndedRounds()) {
      // Round indexes run on across repeats of a contest. With 10 rounds, index 9 gives 10 % 10 =
      // 0 and is the last, while index 10 starts the next series.
      const isLastRound = (round.index + 1) % plan.rounds === 0;
      if (!isLastRound) continue;
      // Players may join late, so only the last round counts.
      for (const [player, bet] of bets.get(round.slug) ?? []) {
        // Compares the stored bet of the round that has ended. isQualified would look at the shown
        // round, which may already be the next one.
        if (bet >= roundedEuros(player, plan.target)) payPrize(demo, player, plan.prize, plan.name);
      }
    }
  });

  function statusOf(contest: Contest, player: Player) {
    const { game_currency: currency } = player.record;
    // Also caps the current sum below, because the bet that reaches the target can overshoot it:
    // with a target of 10 and bets of 8 and 5, the player sees 10 and not 13.
    const target_bets_sum = inGameCurrency(player, contest.target);
    return {
      current_bets_sum: Math.min(inWallet(betOf(contest, player) * 100, currency), target_bets_sum),
      target_bets_sum,
      currency,
      qualified: isQualified(contest, player),
      is_winner: Boolean(contest.isOver) && isQualified(contest, player),
    };
  }

  const qualified = (contest: Contest) => {
    // Only players with a stored bet in the shown round are considered. They follow the 104
    // rivals, so the first real player has rank 105 on the leaderboard.
    const players = [...(bets.get(shownRound(contest).slug)?.keys() ?? [])].filter((one) => isQualified(contest, one));
    return [
      ...Array.from({ length: RIVALS }, (_, index) => ({ player: undefined, nick: rivalName(index) })),
      ...players.map((player) => ({ player, nick: String(player.record.t_nick) })),
    ];
  };

  function recordOf(contest: Contest, call: Call) {
    const { player } = call;
    const round = shownRound(contest);
    // Before the round begins, total_participants and qualified_players are reported as 0.
    const hasBegun = round.state !== 'upcoming';
    // Turns the running index into a position from 1 to contest.rounds: with 10 rounds, index 12
    // gives round 3.
    const current = (round.index % contest.rounds) + 1;
    return {
      promo_type: 'contest',
      slug: contest.id,
      name: contest.name,
      rules: contest.rules,
      prize: Object.fromEntries(
        Object.keys(contest.name).map((lang) => [lang, inPlayerCurrency(player, contest.prize)]),
      ),
      ...roundTimes(round),
      current_round: contest.isOver ? contest.rounds : current,
      background: contest.background,
      image_id: contest.picture,
      image_icon_id: contest.picture,
      completion: contest.finalists
        ? { type: 'finalists', current_value: qualified(contest).length, max_value: contest.finalists }
        : { type: 'rounds', current_value: contest.isOver ? contest.rounds : current, max_value: contest.rounds },
      late_qualification: !contest.isOver,
      total_participants: hasBegun ? Math.round(RIVALS * (2 + seededRandom(contest.id)())) : 0,
      qualified_players: hasBegun ? qualified(contest).length : 0,
      start_round_duration: contest.length / DAY,
      round_duration: contest.length / DAY,
      total_finalists: contest.isOver ? RIVALS : 0,
      games: findGames(call, contest.games) as ServerContest['games'],
      user_status: player && statusOf(contest, player),
    } satisfies ServerContest & { promo_type: string };
  }

  /** Adds a bet in euros. */
  function addBet(contest: Contest, player: Player, bet: number) {
    const { slug } = shownRound(contest);
    const known = bets.get(slug) ?? new Map<Player, number>();
    // Rounds after each addition, since 0.7 + 0.1 gives 0.7999999999999999 and would miss a target
    // of 0.8. Map.set returns the map, so a newly created one is stored here too.
    bets.set(slug, known.set(player, dropRoundingError(betOf(contest, player) + bet)));
  }

  const progressEvent = (contest: Contest, player: Player) => ({
    slug: contest.id,
    user_status: statusOf(contest, player),
  });

  const qualifiedEvent = (contest: Contest, player: Player, { lang = 'en' }: Session) => ({
    ...progressEvent(contest, player),
    name: contest.name[lang as keyof Contest['name']],
  });

  function play({ player, slug, euros: { bet } }: Pick<PlayedRound, 'player' | 'slug' | 'euros'>) {
    for (const contest of plans) {
      const round = shownRound(contest);
      // Bets stop counting once a player has qualified, so play emits the qualification once per
      // round. With a target of 10 and three bets of 4, the first two emit progress and the third,
      // at 12, emits the qualification.
      if (round.state !== 'active' || !contest.games.includes(slug) || isQualified(contest, player)) continue;
      addBet(contest, player, bet / 100);

      if (!isQualified(contest, player)) emit('change_contest_progress', progressEvent(contest, player), { player });
      else {
        // The event contains the contest's name in one language, so each of the player's sessions
        // gets its own version.
        for (const session of sessions.all().filter((one) => one.player === player)) {
          emit('user_contest_qualified', qualifiedEvent(contest, player, session), { session });
        }
      }
    }
  }

  // Returns a list, so an unknown id leads to no records and an empty leaderboard instead of an
  // exception.
  const find = (id: string) => plans.filter((contest) => contest.id === id);

  return {
    play,
    list: (call: Call) => plans.map((contest) => recordOf(contest, call)),
    record: (id: string, call: Call) => find(id).map((contest) => recordOf(contest, call)),
    board(id: string, page: number, { player: reader }: Call) {
      const [contest] = find(id);
      const rows = contest && shownRound(contest).state !== 'upcoming' ? qualified(contest) : [];
      // Rivals have no player, and neither does an anonymous reader. Without the check for
      // undefined, such a reader would be marked as every rival.
      const entries = rows.map(({ player, nick }, index) => ({
        rank: index + 1,
        nick,
        is_you: player !== undefined && player === reader,
        qualified: true,
      }));
      return paginate(entries, page, 20);
    },
    ofGame: (game: string, call: Call) =>
      plans
        .filter((contest) => contest.games.includes(game) && shownRound(contest).state === 'active')
        .map((contest) => ({ contest: recordOf(contest, call) })),
    /** For the console: add a bet to the first contest, or qualify in it. Both return the event's data. */
    bet(player: Player, euros: number) {
      const [contest] = plans;
      if (!contest) return undefined;
      // Skips the checks in play for an active round and a matching game, and emits nothing
      // itself.
      addBet(contest, player, euros);
      return progressEvent(contest, player);
    },
    qualify(player: Player, session: Session) {
      const [contest] = plans;
      if (!contest) return undefined;
      addBet(contest, player, contest.target);
      return qualifiedEvent(contest, player, session);
    },
  };
}
