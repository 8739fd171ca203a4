import type { Data, Feature, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { payPrize } from '../competitions/prizes';
import { achievementEvent, eventStreamOf } from '../content/eventStream';
import { inWallet } from '../site/currencies';
import { cashback } from './cashback';
import { type Level, levels, rewards } from './levels';

/** Sample bets of the last months, ending with the current one, in hundredths of a euro. */
const sampleBets = [125_000, 200_000, 65_000, 155_000, 10_000];

/** The VIP programme: players reach higher statuses by their bets. */
export const vip: Feature = (demo) => {
  const { get, emit, stateOf, rounds, players, situations, translationsOf } = demo;
  const nameOf = ({ name }: Level) => byLanguage((language) => translationsOf(language)[name] ?? name);

  const recordOf = (level: Level): Data => ({
    slug: level.name.toLowerCase(),
    name: nameOf(level),
    color: level.color,
    gifts: rewards.at.map((percent) => ({ percent })),
    active_icon_id: `medal/${level.emblem}.svg`,
    benefits: {
      // The rebate depends on the game, and can be collected at any time.
      rebate: { percent: '1–5', period: '24/7' },
      cashback: { percent: level.cashback, wager: 0, period: 7 },
    },
  });

  const firstOfMonth = (monthsAgo: number) => {
    const day = new Date();
    day.setDate(1);
    day.setMonth(day.getMonth() - monthsAgo);
    return day;
  };

  /** Number of the current month, counted across years. */
  const monthNumber = () => new Date().getFullYear() * 12 + new Date().getMonth();

  const savedStandingOf = stateOf(({ hasPast }: Player) => ({
    lastMonth: monthNumber(),
    /** Bets of each month, ending with `lastMonth`. */
    months: sampleBets.map((bet) => (hasPast ? bet : 0)),
    reachedLevels: hasPast ? [{ date: firstOfMonth(4), level: levels[1] as Level }] : [],
  }));

  /** Returns the player's bets and statuses, with the months up to the current one. */
  function standingOf(player: Player) {
    const standing = savedStandingOf(player);
    for (; standing.lastMonth < monthNumber(); standing.lastMonth += 1) {
      standing.months.shift();
      standing.months.push(0);
    }
    return standing;
  }

  /** Returns the past months sorted by bets, the highest first, followed by the current month. */
  function monthsOf(player: Player) {
    const months = standingOf(player).months.map((value, index, { length }) => ({
      value,
      monthsAgo: length - 1 - index,
    }));
    return [...months.slice(0, -1).sort((one, other) => other.value - one.value), ...months.slice(-1)];
  }

  /** The two best months and the current one count. Amounts are in hundredths of a euro. */
  function progressOf(player: Player) {
    const [best, second] = monthsOf(player);
    const amount = (best?.value ?? 0) + (second?.value ?? 0) + (standingOf(player).months.at(-1) ?? 0);
    const level = levels.findLast(({ from }) => amount >= from * 100) ?? levels[0];
    const next = levels[levels.indexOf(level) + 1] ?? level;
    return { level, amount, target: next.from * 100 };
  }

  function currentOf(player: Player) {
    const { level, amount, target } = progressOf(player);
    const { currency } = player.record;
    return { status: recordOf(level), amount: inWallet(amount, currency), target_amount: inWallet(target, currency) };
  }

  get('/jsapi/vip_program/statuses', ({ player }) => ({
    statuses: levels.map(recordOf),
    current: player && currentOf(player),
  }));

  /** Adds a bet in hundredths of a euro, and returns the event's data. */
  function addBet(player: Player, bet: number) {
    const { months, reachedLevels } = standingOf(player);
    const before = progressOf(player);
    months.push((months.pop() ?? 0) + bet);
    const { level, amount } = progressOf(player);
    for (const percent of rewards.at) {
      const threshold = (before.target * percent) / 100;
      if (before.amount < threshold && amount >= threshold) {
        payPrize(demo, player, rewards.euros, nameOf(before.level));
      }
    }
    if (level !== before.level) {
      reachedLevels.unshift({ date: new Date(), level });
      const reached = { category: 'status' as const, name: nameOf(level), emblem: level.emblem };
      eventStreamOf(demo).publish(achievementEvent(player.record.t_nick, reached));
    }
    return { current: currentOf(player) };
  }

  rounds.subscribe(({ player, euros: { paid } }) => {
    // Free rounds don't count.
    if (paid) emit('vip_program_status_progress', addBet(player, paid), { player });
  });
  situations('Player', [
    {
      title: 'Bets of 500 euros for the next status',
      event: 'vip_program_status_progress',
      data: ({ player = players[0] }) => player && addBet(player, 50_000),
    },
  ]);

  cashback(demo, (player) => progressOf(player).level.cashback);

  get('/jsapi/vip_program/users_info', ({ player, t }) => {
    if (!player) return {};
    const { currency, lang } = player.record;
    const months = monthsOf(player).map(({ value, monthsAgo }) => ({
      month: firstOfMonth(monthsAgo).toLocaleString(lang, { month: 'short' }),
      value: inWallet(value, currency),
    }));
    return {
      months_counters: months,
      best_months: (months[0]?.value ?? 0) + (months[1]?.value ?? 0),
      current_month: months.at(-1)?.value,
      currency,
      history: standingOf(player).reachedLevels.map(({ date, level }) => ({
        date: date.toISOString().slice(0, 10),
        level_name: t(level.name),
        type: 'upgrade',
      })),
    };
  });
};
