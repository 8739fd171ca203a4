import { createHash } from 'node:crypto';
import type { ServerLottery } from '@/_services/lotteries/records';
import type { Call, Demo, Player } from '../../feature';
import { DAY, SECOND } from '../../time';
import type { Round as PlayedRound } from '../play/rounds';
import { askedOf, gameMoney, money, withoutCrumbs } from './money';
import { type Lottery, lotteryPlans } from './plans';
import { payPrize, rememberPrize } from './prizes';
import { pageOf, rival } from './rivals';
import { earlierDays, endedRounds, findRound, pastRounds, presentRound, type Round, timesOf } from './rounds';

interface Hand {
  tickets: string[];
  /** Those that have won, once they are drawn. */
  won?: string[];
  /** Bets in euros that are still short of the next ticket. */
  rest: number;
  /** How many came on which day. */
  today: { day: number; count: number };
}

/** Lotteries whose tickets come with the bets. */
export function openLotteries(demo: Demo) {
  const { emit, every, players } = demo;
  const plans = lotteryPlans();
  const since = Date.now();
  const hands = new Map<string, Map<Player, Hand>>();
  const present = () => Math.floor(Date.now() / DAY);

  /** Looks drawn, and is always the same. */
  const ticket = ({ slug }: Round, { record }: Player, index: number) => {
    const digest = createHash('sha256').update(`${slug} ${record._id} ${index}`).digest('hex').toUpperCase();
    return `${digest.slice(0, 3)}-${String(Number.parseInt(digest.slice(3, 10), 16) % 100_000).padStart(5, '0')}`;
  };

  /** A regular has collected tickets before this server began, and has won with one of them in the last round. */
  function handAtStart({ usual = 0, maxDaily = 0 }: Lottery, round: Round, player: Player): Hand {
    const days = Math.max(Math.floor((Math.min(since, round.end) - round.start) / DAY), 0);
    const length = player.hasPast ? Math.min(usual, days * maxDaily) : 0;
    const tickets = Array.from({ length }, (_, index) => ticket(round, player, index));
    const isLast = round.end <= since && round.end + (round.end - round.start) > since;
    return {
      tickets,
      won: round.end <= since ? tickets.slice(0, isLast ? 1 : 0) : undefined,
      rest: 0,
      today: { day: present(), count: 0 },
    };
  }

  function handOf(lottery: Lottery, round: Round, player: Player) {
    const known = hands.get(round.slug) ?? new Map<Player, Hand>();
    hands.set(round.slug, known);
    const hand = known.get(player) ?? handAtStart(lottery, round, player);
    known.set(player, hand);
    if (hand.today.day !== present()) hand.today = { day: present(), count: 0 };
    return hand;
  }

  /** A ticket wins as likely as there are prizes for all that are in play. */
  function winning({ winners, others }: Lottery, { state, slug }: Round, hand: Hand) {
    if (state !== 'finished') return [];
    const inPlay = [...(hands.get(slug)?.values() ?? [])].reduce((sum, { tickets }) => sum + tickets.length, others);
    hand.won ??= hand.tickets.filter(() => Math.random() < winners / inPlay).slice(0, winners);
    return hand.won;
  }

  /** In euros, for each ticket that wins. */
  const prizeOf = ({ prize, each = 0, winners }: Lottery) => (typeof prize === 'number' ? prize / winners : each);
  const wonIn = (lottery: Lottery, round: Round, player: Player) =>
    winning(lottery, round, handOf(lottery, round, player)).length * prizeOf(lottery);

  for (const lottery of plans) {
    for (const past of earlierDays(lottery)) {
      for (const player of players) rememberPrize(demo, player, wonIn(lottery, past, player), lottery.name, past.end);
    }
  }

  const ended = endedRounds(plans);
  every(SECOND, () => {
    for (const { plan, round } of ended()) {
      for (const player of players) payPrize(demo, player, wonIn(plan, round, player), plan.name);
    }
  });

  function recordOf(lottery: Lottery, round: Round, { player }: Call) {
    const hand = player && handOf(lottery, round, player);
    const wins = hand ? winning(lottery, round, hand).length : 0;
    const { prize, winners } = lottery;
    const each = money(player, prizeOf(lottery));
    const isSum = typeof prize === 'number';
    return {
      promo_type: 'lottery',
      _id: `${lottery.id}-${round.index}`,
      slug: round.slug,
      name: lottery.name,
      description: lottery.rules,
      ...timesOf(round),
      background: lottery.background,
      image_id: lottery.picture,
      image_icon_id: lottery.picture,
      max_daily_tickets: lottery.maxDaily ?? 0,
      max_winners: winners,
      total_winners: round.state === 'finished' ? winners : 0,
      prize: each,
      prize_fund: isSum ? undefined : prize,
      prize_fund_amount: isSum ? each * winners : 0,
      ticket_price: gameMoney(player, lottery.ticketPrice),
      total_participants: round.state === 'upcoming' ? 0 : Math.round(lottery.others / 8),
      previous_rounds: earlierDays(lottery).map((past) => ({
        slug: past.slug,
        date: past.date,
        is_winner: Boolean(player && winning(lottery, past, handOf(lottery, past, player)).length),
      })),
      is_random_org: Boolean(lottery.isRandomOrg),
      random_org_url: round.state === 'finished' ? 'https://www.random.org/draws/' : undefined,
      user_tickets: hand?.tickets.length ?? 0,
      user_tickets_today: hand?.today.count ?? 0,
      user_tickets_win: wins,
      user_total_win: player && money(player, wonIn(lottery, round, player)),
    } satisfies ServerLottery & { promo_type: string };
  }

  const newsOf = (lottery: Lottery, round: Round, player: Player, tickets: string[]) => {
    const hand = handOf(lottery, round, player);
    return {
      _id: `${lottery.id}-${round.index}`,
      slug: round.slug,
      user_tickets: hand.tickets.length,
      user_tickets_today: hand.today.count,
      tickets,
    };
  };

  /** Adds so many tickets, as far as the day allows, and tells the player. */
  function give(lottery: Lottery, player: Player, count: number) {
    const round = presentRound(lottery);
    const hand = handOf(lottery, round, player);
    const left = (lottery.maxDaily ?? Number.POSITIVE_INFINITY) - hand.today.count;
    const fresh = Array.from({ length: Math.min(count, left) }, (_, index) =>
      ticket(round, player, hand.tickets.length + index),
    );
    hand.tickets.push(...fresh);
    hand.today.count += fresh.length;
    return newsOf(lottery, round, player, fresh);
  }

  function play({ player, euros: { bet } }: Pick<PlayedRound, 'player' | 'euros'>) {
    for (const lottery of plans) {
      const round = presentRound(lottery);
      if (round.state !== 'active') continue;
      const hand = handOf(lottery, round, player);
      const price = askedOf(player, lottery.ticketPrice);
      const paid = withoutCrumbs(hand.rest + bet / 100);
      const count = Math.floor(withoutCrumbs(paid / price));
      hand.rest = paid - count * price;
      if (!count) continue;
      const news = give(lottery, player, count);
      if (news.tickets.length) emit('lottery_tickets_updated', news, { player });
    }
  }

  const find = (slug: string) => plans.find(({ id }) => id === slug.split('/')[0]);

  return {
    play,
    record: (id: string, call: Call) =>
      plans.filter((lottery) => lottery.id === id).map((lottery) => recordOf(lottery, presentRound(lottery), call)),
    list: (call: Call) =>
      plans.flatMap((lottery) => [
        recordOf(lottery, presentRound(lottery), call),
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
      const hand = handOf(lottery, round, player);
      return { tickets: hand.tickets, winning_tickets: winning(lottery, round, hand) };
    },
    board: (page: number) =>
      pageOf(
        Array.from({ length: 60 }, (_, index) => ({
          rank: index + 1,
          nick: rival(index),
          score: 70 - index,
          prize: '',
          is_you: false,
        })),
        page,
        20,
      ),
    /** For the console: one more ticket of the first lottery. */
    news: (player: Player) => plans[0] && give(plans[0], player, 1),
  };
}
