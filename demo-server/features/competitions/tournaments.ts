/*
 * Runs the tournaments: it turns bets into points, ranks players among simulated rivals, lets the
 * prize funds grow and pays the winners. `play` is the way in for bets; it updates the standings
 * and the added fund of the active round, then sends the new leaderboards and progress. Both maps
 * are keyed by round slug, and ranks and prizes are calculated from them on demand instead of
 * being stored. One timer pays rounds that have ended, another broadcasts growing funds. The
 * returned object gives the app its records and leaderboards, and the console its simulated
 * events.
 */
import type { ServerTournament, TournamentBooster, TournamentLeaderboardEntry } from '@/_services/tournaments/records';
import type { Call, Demo, Player, Session } from '../../feature';
import { languageOf } from '../../languages';
import { seededRandom } from '../../seededRandom';
import { HOUR, SECOND } from '../../time';
import { gamesBySlug } from '../games/gamesBySlug';
import type { Round as PlayedRound } from '../play/rounds';
import { currencies, exchange, inWallet } from '../site/currencies';
import { paginate, rivalName } from './leaderboard';
import { dropRoundingError, formatPrize, inGameCurrency, inPlayerCurrency, roundedEuros } from './money';
import { type Board, type Tournament, tournamentPlans } from './plans';
import { payPrize } from './prizes';
import { currentRound, findRound, listedPastRounds, pastRounds, type Round, roundTimes, watchRounds } from './rounds';

/** Maximum number of simulated players. */
const RIVALS = 74;

/** Returns the number of simulated players in a tournament. */
const rivalCount = ({ id }: Tournament) => RIVALS - Math.round(20 * seededRandom(id)());
/** In euros. */
const MIN_BET = 0.5;
/** The prize fund grows by `GROWTH` euros every `PERIOD` seconds. */
const PERIOD = 2;
/**
 * Comes to €10.50 a minute. PERIOD and GROWTH are also sent to the app as `bank_period` and
 * `bank_delta`, so server and app count with the same step.
 */
const GROWTH = 0.35;

/**
 * For the 'best_win' leaderboard, whose values are amounts: 3.5 becomes "3.50" in English.
 */
const twoDigits = { minimumFractionDigits: 2, maximumFractionDigits: 2 };

/** The player and language that a leaderboard is formatted for. */
type Reader = Pick<Session, 'player' | 'lang'>;

/** Points by formula and level, such as 8 points for 3 wins in a row. */
const scoreMap = {
  'win streak': { 1: 2, 2: 4, 3: 8, 4: 15, 5: 30 },
  'win multiplier': { 1: 1, 2: 5, 5: 12, 10: 30, 20: 80 },
};

/** A player's value on each leaderboard. */
type Standing = Record<Board, number>;

/** The only leaderboard with prizes. */
const PRIZE_BOARD: Board = 'score';

/**
 * `streak` falls back to 0 after a loss, while `best_win_streak` keeps the maximum. `play`
 * replaces the whole object with each bet that counts.
 */
interface PlayersStanding extends Standing {
  /** Current number of wins in a row. */
  streak: number;
  /** Levels reached with the last bet, by formula. */
  levels: Record<string, number>;
}

/**
 * Shared by all players as the starting point, so it must not be changed in place. `play` only
 * reads it and stores a new object.
 */
const initialStanding: PlayersStanding = {
  score: 0,
  best_score: 0,
  best_win: 0,
  best_win_streak: 0,
  best_multiplier: 0,
  streak: 0,
  levels: {},
};

/** Tournaments: bets earn points, and the best players share a prize fund. */
export function openTournaments(demo: Demo) {
  const { emit, sessions, every, catalogue } = demo;
  const findGames = gamesBySlug(catalogue);
  // Called once, because the plans' start times depend on the clock and watchRounds uses the plan
  // objects themselves as keys.
  const plans = tournamentPlans();
  /** By the slug of the round. */
  const standings = new Map<string, Map<Player, PlayersStanding>>();
  /** Amount in euros that bets have added to the prize fund, by the slug of the round. */
  const added = new Map<string, number>();
  /** Temporary multipliers of a player's points. */
  const boosters = new Map<Player, TournamentBooster>();
  // `counter` is the end of the booster as a timestamp in ms. Expired boosters stay in the map and
  // are ignored here, so read them through this function. Without a player the result is null too.
  const boosterOf = (player?: Player) => {
    const booster = player && boosters.get(player);
    return booster && booster.counter > Date.now() ? booster : null;
  };

  // Built from the index, not the date, and used for events and rooms. The maps and URLs use the
  // slug instead, so the two are not interchangeable.
  const idOf = ({ id }: Tournament, { index }: Round) => `${id}-${index}`;
  // Stores the empty map before returning it, so that callers can write into the result directly.
  // A round from before the server started simply has no players.
  const standingsOf = ({ slug }: Round) => {
    const known = standings.get(slug) ?? new Map<Player, PlayersStanding>();
    standings.set(slug, known);
    return known;
  };

  /** Returns the current prize fund in euros. */
  function fundOf({ prize, isFixed }: Tournament, { slug, start, end }: Round) {
    // Limited to the round's duration: 0 before the start, and frozen at the end. So a prize paid
    // or shown later is based on the final fund.
    const seconds = Math.max(Math.min(Date.now(), end) - start, 0) / 1_000;
    // Only whole periods count: after 7.9 seconds, floor(3.95) = 3 steps add €1.05.
    return prize + (isFixed ? 0 : Math.floor(seconds / PERIOD) * GROWTH + (added.get(slug) ?? 0));
  }
  /** Relative share of a rank. Lower ranks receive less. */
  const shareOf = (rank: number) => rank ** -1.1;
  // Divides the fund in proportion to the shares and rounds down to whole euros, so the prizes
  // together can't exceed the fund. With €250 and 30 winners the shares add up to about 3.48: rank
  // 1 gets 250 / 3.48, or €71, rank 2 gets €33 and rank 30 gets €1.
  function prizeOf(tournament: Tournament, round: Round, rank: number) {
    const { winners } = tournament;
    // Rank 0 comes from rankOf and means that the player hasn't taken part.
    if (rank < 1 || rank > winners) return 0;
    const shares = Array.from({ length: winners }, (_, index) => shareOf(index + 1));
    return Math.floor((fundOf(tournament, round) * shareOf(rank)) / shares.reduce((sum, share) => sum + share, 0));
  }

  /** HTML table of the first ten prizes, in two pairs of columns. */
  function prizeTable(tournament: Tournament, round: Round, player: Player | undefined, lang: string) {
    const heads = `<th>#</th><th>${(demo.translationsOf(lang).Prize ?? 'Prize').toUpperCase()}</th>`;
    const cells = (place: number) =>
      `<td>${place}</td><td>${formatPrize({ player, lang }, prizeOf(tournament, round, place))}</td>`;
    // Place 1 stands beside place 6, and place 5 beside place 10.
    const rows = [1, 2, 3, 4, 5].map((place) => `<tr>${cells(place)}${cells(place + 5)}</tr>`);
    return `<table><tr>${heads}${heads}</tr>${rows.join('')}</table>`;
  }

  /** Fixed values of a simulated player. */
  const rivalStanding = ({ pace = 1 }: Tournament, index: number): Standing => {
    // The cube makes the top steep: index 0 has strength 1, index 37 only 0.125. At normal pace
    // that gives scores of 3 × 74 + 2,400 = 2,622 and 111 + 300 = 411.
    const strength = ((RIVALS - index) / RIVALS) ** 3;
    // `pace` slows down the score alone. With 0.1, as in the five-minute rounds, the best rival
    // has 262 points, which a player can beat in the short time.
    return {
      score: Math.round(pace * (3 * (RIVALS - index) + 2_400 * strength)),
      best_score: 1 + Math.round(109 * strength),
      best_win: 1 + Math.round(900 * strength),
      best_win_streak: 1 + Math.round(8 * strength),
      best_multiplier: 1 + Math.round(140 * strength),
    };
  };

  function boardOf(tournament: Tournament, round: Round, key: Board, reader: Reader) {
    if (round.state === 'upcoming') return [];
    // Rivals come first and the sort is stable, so a player needs more than a rival's value to
    // pass them. Between players with equal values, the one who joined the round earlier is ahead,
    // since a Map keeps its order of insertion.
    const rows = [
      ...Array.from({ length: rivalCount(tournament) }, (_, index) => ({
        player: undefined,
        index,
        value: rivalStanding(tournament, index)[key],
      })),
      ...[...standingsOf(round)].map(([player, standing], index) => ({ player, index, value: standing[key] })),
    ];
    return rows
      .sort((one, other) => other.value - one.value)
      .map(({ player, index, value }, place): TournamentLeaderboardEntry => {
        const prize = key === PRIZE_BOARD ? prizeOf(tournament, round, place + 1) : 0;
        // Rivals have no player, and neither does a visitor who isn't logged in. Without the check
        // for undefined, `is_you` would be true for all rivals on such a visitor's leaderboard.
        return {
          id: player?.record._id ?? `rival-${index}`,
          nick: player?.record.t_nick ?? rivalName(index),
          rank: place + 1,
          score: key === 'best_win' ? value.toLocaleString(reader.lang, twoDigits) : value,
          prize: prize ? formatPrize(reader, prize) : '',
          is_you: player !== undefined && player === reader.player,
        };
      });
  }

  /** For the play screen: the first ten ranks and the player. */
  const shortBoard = (tournament: Tournament, round: Round, reader: Reader) =>
    boardOf(tournament, round, PRIZE_BOARD, reader).filter(({ rank, is_you }) => rank <= 10 || is_you);

  /** 0 if the player hasn't taken part. */
  const rankOf = (tournament: Tournament, round: Round, player: Player) =>
    standingsOf(round).has(player)
      ? (boardOf(tournament, round, PRIZE_BOARD, { player }).find(({ is_you }) => is_you)?.rank ?? 0)
      : 0;

  function recordOf(tournament: Tournament, round: Round, call: Call) {
    const { player } = call;
    const { isFixed, formulas } = tournament;
    const standing = player && standingsOf(round).get(player);
    const rank = player && rankOf(tournament, round, player);
    // Amounts are in the player's currency. `user_status` is left out for visitors and for players
    // without a bet in this round, and `is_winner` is false for rounds without a standing of the
    // player.
    return {
      promo_type: 'tournament',
      _id: idOf(tournament, round),
      slug: round.slug,
      name: tournament.name,
      description: Object.fromEntries(
        Object.entries(tournament.rules).map(([lang, rules]) => [
          lang,
          isFixed ? rules + prizeTable(tournament, round, player, lang) : rules,
        ]),
      ),
      background: tournament.background,
      image_id: tournament.picture,
      image_icon_id: tournament.picture,
      ...roundTimes(round),
      games: findGames(call, tournament.games) as ServerTournament['games'],
      min_bet: inGameCurrency(player, MIN_BET),
      prize_fund_amount: inPlayerCurrency(player, fundOf(tournament, round)),
      prize_fund_type: isFixed ? 'fixed' : 'progressive',
      bank_period: isFixed || round.state !== 'active' ? 0 : PERIOD,
      bank_animation: isFixed ? 0 : 1,
      bank_delta: exchange(GROWTH, 'EUR', player?.record.currency ?? 'EUR'),
      boosters: 'enabled',
      formula: formulas[0],
      formulas,
      score_map: Object.fromEntries(formulas.map((formula) => [formula, scoreMap[formula]])),
      top_prizes: [1, 2, 3, 4, 5].map((place) => inPlayerCurrency(player, prizeOf(tournament, round, place))),
      total_winners: tournament.winners,
      total_participants: round.state === 'upcoming' ? 0 : rivalCount(tournament) + standingsOf(round).size,
      previous_rounds: listedPastRounds(tournament).map((past) => ({
        slug: past.slug,
        date: past.date,
        is_winner: Boolean(player && prizeOf(tournament, past, rankOf(tournament, past, player))),
      })),
      user_status:
        standing && rank
          ? {
              score: standing.score,
              rank,
              prize: inPlayerCurrency(player, prizeOf(tournament, round, rank)),
              trigger: [standing.levels],
            }
          : undefined,
      leaderboard_types: tournament.boards,
    } satisfies ServerTournament & { promo_type: string };
  }

  // Subscribers and the emit functions must build the name the same way, which is why this
  // function is also returned.
  const room = (id: string, type: string) => `round ${id} ${type}`;

  // Goes to the whole room, whose members may use different currencies, so the data contains the
  // fund in each currency by code.
  function emitPrizeFund(tournament: Tournament, round: Round) {
    const euros = fundOf(tournament, round);
    const inEach = (change: (code: string) => number) =>
      Object.fromEntries(currencies.map(({ code }) => [code, change(code)]));
    const id = idOf(tournament, round);
    const data = {
      tournament_id: id,
      prize_fund_by_currency: inEach((code) => inWallet(euros * 100, code)),
      bank_period: PERIOD,
      bank_animation: 1,
      bank_delta_by_currency: inEach((code) => exchange(GROWTH, 'EUR', code)),
    };
    emit('change_prize_fund', data, { room: room(id, 'prize_fund') });
    return data;
  }

  /** Each session gets its own leaderboard, with the player's row marked. */
  function emitLeaderboard(tournament: Tournament, round: Round, session: Session) {
    const id = idOf(tournament, round);
    // There is no request here, so the language comes from the session alone.
    const reader = { player: session.player, lang: languageOf(undefined, session) };
    const data = { tournament_round_id: id, leaderboard: shortBoard(tournament, round, reader) };
    emit('tournament_update_leaderboard', data, { room: room(id, 'leaderboard'), session });
    return data;
  }

  function emitProgress(tournament: Tournament, round: Round, player: Player) {
    const id = idOf(tournament, round);
    // Sends the levels of the last bet, such as 3 for 'win streak', or an empty object before the
    // first one.
    const data = { tournament_id: id, trigger: [standingsOf(round).get(player)?.levels ?? {}] };
    emit('tournament_update_progress_bar', data, { room: room(id, 'user_progress'), player });
    return data;
  }

  /** Returns the highest level of a formula that the value reaches. */
  const levelOf = (formula: keyof typeof scoreMap, value: number) =>
    Math.max(
      0,
      ...Object.keys(scoreMap[formula])
        .map(Number)
        .filter((level) => level <= value),
    );

  // `bet` and `win` are in euro cents. The loop doesn't stop at the first match, because a game
  // can belong to several tournaments.
  function play({ player, slug, euros: { bet, win } }: Pick<PlayedRound, 'player' | 'slug' | 'euros'>) {
    for (const tournament of plans) {
      const round = currentRound(tournament);
      if (round.state !== 'active' || !tournament.games.includes(slug)) continue;
      // A bet that is too small is skipped entirely: it earns nothing, adds nothing to the fund
      // and neither extends nor ends a streak. Rounding errors are dropped first, so that a
      // converted minimum bet doesn't fall just short.
      if (dropRoundingError(bet / 100) < roundedEuros(player, MIN_BET)) continue;

      const before = standingsOf(round).get(player) ?? initialStanding;
      // Not rounded, so that levels are reached only in full: 4.9 is still level 2. For
      // `best_multiplier` it is rounded, to 5.
      const multiplier = win / bet;
      // Any payout counts as a win, even one below the stake.
      const streak = win > 0 ? before.streak + 1 : 0;
      const levels = Object.fromEntries(
        tournament.formulas.map((formula) => [
          formula,
          levelOf(formula, formula === 'win streak' ? streak : multiplier),
        ]),
      );
      // Level 0 has no entry in `scoreMap` and is worth 0. The third win in a row at double the
      // bet gives 8 + 5, and 14 points with the one for the bet itself.
      const worth = tournament.formulas.map(
        (formula) => (scoreMap[formula] as Record<number, number>)[levels[formula] ?? 0] ?? 0,
      );
      // Every bet earns one point.
      const points = (1 + worth.reduce((sum, one) => sum + one, 0)) * (boosterOf(player)?.multiplier ?? 1);
      // `score` adds up all points, while `best_score` is the most that a single bet has earned.
      standingsOf(round).set(player, {
        score: before.score + points,
        best_score: Math.max(before.best_score, points),
        best_win: Math.max(before.best_win, win / 100),
        best_win_streak: Math.max(before.best_win_streak, streak),
        best_multiplier: Math.max(before.best_multiplier, Math.round(multiplier)),
        streak,
        levels,
      });
      // 1% of the bet, converted from cents to euros: a bet of €2 adds 200 / 10,000 = €0.02. This
      // has to come before the leaderboards are sent, since their prizes depend on the fund.
      added.set(round.slug, (added.get(round.slug) ?? 0) + bet / 10_000);
      // All sessions, because one bet can change the ranks and prizes of others too.
      for (const session of sessions.all()) emitLeaderboard(tournament, round, session);
      emitProgress(tournament, round, player);
    }
  }

  // Must be created once and kept: it remembers the last index of each plan and reports an ended
  // round a single time, which keeps prizes from being paid twice.
  const takeEndedRounds = watchRounds(plans);
  every(SECOND, () => {
    for (const { plan, round } of takeEndedRounds()) {
      // Only real players are paid. Rivals still occupy ranks, so their prizes go to nobody.
      // payPrize ignores the 0 of players without a prize.
      for (const player of standingsOf(round).keys()) {
        payPrize(demo, player, prizeOf(plan, round, rankOf(plan, round, player)), plan.name);
      }
    }
  });

  // Two growth steps, or €0.70, lie between events, plus what bets have added meanwhile.
  every(4_000, () => {
    for (const tournament of plans) {
      const round = currentRound(tournament);
      if (!tournament.isFixed && round.state === 'active') emitPrizeFund(tournament, round);
    }
  });

  const find = (id: string) => plans.find((tournament) => tournament.id === id);

  return {
    play,
    // An array of one record, or an empty one for an unknown id.
    record(id: string, call: Call) {
      const tournament = find(id);
      return tournament ? [recordOf(tournament, currentRound(tournament), call)] : [];
    },
    list: (call: Call) =>
      plans.flatMap((tournament) => [
        recordOf(tournament, currentRound(tournament), call),
        ...(tournament.showsLast ? pastRounds(tournament, 1).map((round) => recordOf(tournament, round, call)) : []),
      ]),
    details(slug: string, call: Call) {
      const tournament = find(slug.split('/')[0] ?? '');
      // Also accepts a slug that ends in "/undefined", which stands for the current round.
      const round = tournament && findRound(tournament, slug);
      return round && recordOf(tournament, round, call);
    },
    /** Without `page`, returns the page that contains the player. */
    board(slug: string, type: string, page: number | undefined, call: Call) {
      const tournament = find(slug.split('/')[0] ?? '');
      const round = tournament && findRound(tournament, slug);
      if (!round) return;
      // `type` comes from the request, so it is looked up in the tournament's own list, with the
      // prize leaderboard as the fallback.
      const rows = boardOf(tournament, round, tournament.boards.find((one) => one === type) ?? PRIZE_BOARD, call);
      const ownRank = rows.find(({ is_you }) => is_you)?.rank;
      // Ten rows make a page: rank 10 is on page 1, rank 11 on page 2. It is undefined without an
      // own row, and then page 1 is the default.
      const user_page = ownRank && Math.ceil(ownRank / 10);
      const { leaderboard, pagination } = paginate(rows, page ?? user_page ?? 1, 10);
      return { leaderboard, pagination: { ...pagination, user_page } };
    },
    ofGame: (game: string, call: Call) =>
      plans
        .map((tournament) => ({ tournament, round: currentRound(tournament) }))
        .filter(({ tournament, round }) => round.state === 'active' && tournament.games.includes(game))
        .map(({ tournament, round }) => ({
          tournament: recordOf(tournament, round, call),
          leaderboard: shortBoard(tournament, round, call),
          booster: boosterOf(call.player),
        })),
    /** Returns the end of the booster. It follows one that is still active. */
    boost(player: Player, multiplier: number, hours: number) {
      // With one hour left, a booster of two hours ends in three hours. Without an active one, the
      // time runs from now.
      const counter = (boosterOf(player)?.counter ?? Date.now()) + hours * HOUR;
      boosters.set(player, { multiplier, counter });
      return counter;
    },
    room,
    /** For the console: events of the first tournament. Each function returns the event's data. */
    simulate: {
      prizeFund: () => plans[0] && emitPrizeFund(plans[0], currentRound(plans[0])),
      leaderboard: (session: Session) => plans[0] && emitLeaderboard(plans[0], currentRound(plans[0]), session),
      winStreak(player: Player) {
        const slug = plans[0]?.games[0] ?? '';
        // Three bets of €1 that pay double. They only touch the standings and the fund, not the
        // player's balance. A fresh player gets 8 + 10 + 14 = 32 points in the first tournament
        // without a booster, and other active tournaments with this game count the bets too.
        for (const _ of [1, 2, 3]) play({ player, slug, euros: { bet: 100, paid: 100, win: 200 } });
        // `play` has already sent the progress. It is sent once more here to get the data to
        // return.
        return plans[0] && emitProgress(plans[0], currentRound(plans[0]), player);
      },
    },
  };
}
