/*
 * Gives players lottery tickets for their bets, draws the winners and pays them. play turns each
 * payment into tickets for the active rounds and keeps the remainder for the next payment. Methods
 * get a player's tickets through entryOf, which creates the entry on first use, with sample
 * tickets for players with a history. Other rounds are drawn on the first call of winning after
 * they finish, whether it comes from the timer or from a request, and the result stays in the
 * entry.
 */
import { createHash } from 'node:crypto';
import type { ServerLottery } from '@/_services/lotteries/records';
import type { Call, Demo, Player } from '../../feature';
import { DAY, SECOND } from '../../time';
import type { Round as PlayedRound } from '../play/rounds';
import { paginate, rivalName } from './leaderboard';
import { dropRoundingError, inGameCurrency, inPlayerCurrency, roundedEuros } from './money';
import { type Lottery, lotteryPlans } from './plans';
import { payPrize, recordPastPrize } from './prizes';
import { currentRound, findRound, listedPastRounds, pastRounds, type Round, roundTimes, watchRounds } from './rounds';

/** A player's tickets in one round. */
interface Entry {
  /**
   * The length also serves as the index of the next ticket number, so removing tickets would lead
   * to duplicates.
   */
  tickets: string[];
  /** The winning tickets, after the draw. */
  won?: string[];
  /** Bets in euros since the last ticket. */
  rest: number;
  /** Number of tickets received on the current day. */
  today: { day: number; count: number };
}

/** Lotteries: players receive tickets for their bets. */
export function openLotteries(demo: Demo) {
  const { emit, every, players } = demo;
  const plans = lotteryPlans();
  const startedAt = Date.now();
  /** By the slug of the round. */
  const entries = new Map<string, Map<Player, Entry>>();
  // Counts days in UTC, so the daily limit starts again at midnight UTC and not at the player's
  // own midnight.
  const dayNumber = () => Math.floor(Date.now() / DAY);

  /** Returns a ticket number that looks random, but is always the same for the same player and index. */
  const ticket = ({ slug }: Round, { record }: Player, index: number) => {
    // The first three hex digits are kept, and the next seven are read as a number and cut to five
    // decimal digits. A digest that starts with A1F004940A gives 300042 and so the ticket
    // A1F-00042.
    const digest = createHash('sha256').update(`${slug} ${record._id} ${index}`).digest('hex').toUpperCase();
    return `${digest.slice(0, 3)}-${String(Number.parseInt(digest.slice(3, 10), 16) % 100_000).padStart(5, '0')}`;
  };

  /** Returns sample tickets for players with a history. One of the last round's has won. */
  function initialEntry({ usual = 0, maxDaily = 0 }: Lottery, round: Round, player: Player): Entry {
    // Whole days of the round that had passed when the lotteries opened, or 0 if it had not begun.
    const days = Math.max(Math.floor((Math.min(startedAt, round.end) - round.start) / DAY), 0);
    // Gives no more samples than the daily limit would have allowed: with usual 12, maxDaily 3 and
    // 2 days, there are 6.
    const length = player.hasPast ? Math.min(usual, days * maxDaily) : 0;
    const tickets = Array.from({ length }, (_, index) => ticket(round, player, index));
    // True for the latest round that had ended at the opening. With rounds of 7 days, one that
    // ended 3 days earlier qualifies, but one that ended 10 days earlier does not. Older rounds
    // get an empty won list, which counts as drawn, while unfinished ones leave it undefined for
    // the draw.
    const isLast = round.end <= startedAt && round.end + (round.end - round.start) > startedAt;
    return {
      tickets,
      won: round.end <= startedAt ? tickets.slice(0, isLast ? 1 : 0) : undefined,
      rest: 0,
      today: { day: dayNumber(), count: 0 },
    };
  }

  function entryOf(lottery: Lottery, round: Round, player: Player) {
    const known = entries.get(round.slug) ?? new Map<Player, Entry>();
    entries.set(round.slug, known);
    const entry = known.get(player) ?? initialEntry(lottery, round, player);
    known.set(player, entry);
    // The count is reset here and not by a timer, so it is only up to date after a call of
    // entryOf.
    if (entry.today.day !== dayNumber()) entry.today = { day: dayNumber(), count: 0 };
    return entry;
  }

  /** Returns the winning tickets of a finished round, and draws them on the first call. */
  function winning({ winners, others }: Lottery, { state, slug }: Round, entry: Entry) {
    if (state !== 'finished') return [];
    // Every ticket has the same chance. With 5 winners, 95 other tickets and 5 tickets held by
    // players, it is 5 / 100.
    const inPlay = [...(entries.get(slug)?.values() ?? [])].reduce((sum, { tickets }) => sum + tickets.length, others);
    // The draw is random, so it must be kept, or each call would give different winners. An empty
    // result is kept too, since ??= only replaces null and undefined.
    entry.won ??= entry.tickets.filter(() => Math.random() < winners / inPlay).slice(0, winners);
    return entry.won;
  }

  /** The prize of each winning ticket, in euros. */
  const prizeOf = ({ prize, each = 0, winners }: Lottery) => (typeof prize === 'number' ? prize / winners : each);
  // A sum of 1000 for 4 winners is 250 per ticket, so two winning tickets give 500. The result is
  // 0 until the round has finished.
  const wonIn = (lottery: Lottery, round: Round, player: Player) =>
    winning(lottery, round, entryOf(lottery, round, player)).length * prizeOf(lottery);

  // Must stay below prizeOf and wonIn: they are constants, and using them before their definition
  // would throw.
  for (const lottery of plans) {
    for (const past of listedPastRounds(lottery)) {
      for (const player of players) recordPastPrize(demo, player, wonIn(lottery, past, player), lottery.name, past.end);
    }
  }

  const takeEndedRounds = watchRounds(plans);
  every(SECOND, () => {
    for (const { plan, round } of takeEndedRounds()) {
      // Also draws the player's tickets if no request has done so yet. The amount is 0 for players
      // without a winning ticket.
      for (const player of players) payPrize(demo, player, wonIn(plan, round, player), plan.name);
    }
  });

  function recordOf(lottery: Lottery, round: Round, { player }: Call) {
    // Without a player, the user's ticket counts below are 0 and user_total_win is undefined.
    const entry = player && entryOf(lottery, round, player);
    const wins = entry ? winning(lottery, round, entry).length : 0;
    const { prize, winners } = lottery;
    const each = inPlayerCurrency(player, prizeOf(lottery));
    // A numeric prize is a sum that the winners share. Any other prize is passed on unchanged as
    // prize_fund, and the amount per ticket comes from the plan's each.
    const isSum = typeof prize === 'number';
    return {
      promo_type: 'lottery',
      _id: `${lottery.id}-${round.index}`,
      slug: round.slug,
      name: lottery.name,
      description: lottery.rules,
      ...roundTimes(round),
      background: lottery.background,
      image_id: lottery.picture,
      image_icon_id: lottery.picture,
      max_daily_tickets: lottery.maxDaily ?? 0,
      max_winners: winners,
      total_winners: round.state === 'finished' ? winners : 0,
      prize: each,
      prize_fund: isSum ? undefined : prize,
      prize_fund_amount: isSum ? each * winners : 0,
      ticket_price: inGameCurrency(player, lottery.ticketPrice),
      total_participants: round.state === 'upcoming' ? 0 : Math.round(lottery.others / 8),
      previous_rounds: listedPastRounds(lottery).map((past) => ({
        slug: past.slug,
        date: past.date,
        is_winner: Boolean(player && winning(lottery, past, entryOf(lottery, past, player)).length),
      })),
      is_random_org: Boolean(lottery.isRandomOrg),
      random_org_url: round.state === 'finished' ? 'https://www.random.org/draws/' : undefined,
      user_tickets: entry?.tickets.length ?? 0,
      user_tickets_today: entry?.today.count ?? 0,
      user_tickets_win: wins,
      user_total_win: player && inPlayerCurrency(player, wonIn(lottery, round, player)),
    } satisfies ServerLottery & { promo_type: string };
  }

  const ticketsEvent = (lottery: Lottery, round: Round, player: Player, tickets: string[]) => {
    // addTickets calls this after storing the new tickets, so the totals include them.
    const entry = entryOf(lottery, round, player);
    return {
      _id: `${lottery.id}-${round.index}`,
      slug: round.slug,
      user_tickets: entry.tickets.length,
      user_tickets_today: entry.today.count,
      tickets,
    };
  };

  /** Adds tickets, up to the daily limit, and returns the event's data. */
  function addTickets(lottery: Lottery, player: Player, count: number) {
    const round = currentRound(lottery);
    const entry = entryOf(lottery, round, player);
    // Without maxDaily there is no limit. With 5 a day, 3 already received and 4 more earned, only
    // 2 are added.
    const left = (lottery.maxDaily ?? Number.POSITIVE_INFINITY) - entry.today.count;
    const fresh = Array.from({ length: Math.min(count, left) }, (_, index) =>
      ticket(round, player, entry.tickets.length + index),
    );
    entry.tickets.push(...fresh);
    entry.today.count += fresh.length;
    return ticketsEvent(lottery, round, player, fresh);
  }

  function play({ player, euros: { paid } }: Pick<PlayedRound, 'player' | 'euros'>) {
    for (const lottery of plans) {
      const round = currentRound(lottery);
      if (round.state !== 'active') continue;
      const entry = entryOf(lottery, round, player);
      const price = roundedEuros(player, lottery.ticketPrice);
      // With a price of 2 euros, a rest of 1.5 and a payment of 5, the sum of 6.5 gives 3 tickets
      // and leaves 0.5.
      const bets = dropRoundingError(entry.rest + paid / 100);
      // Rounds before taking the floor, since 0.3 / 0.1 gives 2.9999999999999996 and would cost
      // the player a ticket.
      const count = Math.floor(dropRoundingError(bets / price));
      entry.rest = bets - count * price;
      // The rest is already saved at this point, so small payments add up until they reach the
      // price.
      if (!count) continue;
      const event = addTickets(lottery, player, count);
      // Sends nothing when the daily limit left no room for a ticket.
      if (event.tickets.length) emit('lottery_tickets_updated', event, { player });
    }
  }

  const find = (slug: string) => plans.find(({ id }) => id === slug.split('/')[0]);

  return {
    play,
    record: (id: string, call: Call) =>
      plans.filter((lottery) => lottery.id === id).map((lottery) => recordOf(lottery, currentRound(lottery), call)),
    list: (call: Call) =>
      plans.flatMap((lottery) => [
        recordOf(lottery, currentRound(lottery), call),
        ...(lottery.showsLast ? pastRounds(lottery, 1).map((round) => recordOf(lottery, round, call)) : []),
      ]),
    details(slug: string, call: Call) {
      const lottery = find(slug);
      const round = lottery && findRound(lottery, slug);
      return round && recordOf(lottery, round, call);
    },
    tickets(slug: string, { player }: Call) {
      const lottery = find(slug);
      const round = lottery && findRound(lottery, slug);
      if (!round || !player) return { tickets: [], winning_tickets: [] };
      const entry = entryOf(lottery, round, player);
      // Can trigger the draw, if this is the first look at the player's tickets since the round
      // finished.
      return { tickets: entry.tickets, winning_tickets: winning(lottery, round, entry) };
    },
    // The scores run from 70 down to 11, the same for every lottery and reader, and fill 3 pages.
    board: (page: number) =>
      paginate(
        Array.from({ length: 60 }, (_, index) => ({
          rank: index + 1,
          nick: rivalName(index),
          score: 70 - index,
          prize: '',
          is_you: false,
        })),
        page,
        20,
      ),
    /** For the console: adds a ticket to the first lottery. */
    addTicket: (player: Player) => plans[0] && addTickets(plans[0], player, 1),
  };
}
