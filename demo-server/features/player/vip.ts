import type { Data, Feature, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { payPrize } from '../competitions/prizes';
import { achievementEvent, eventStreamOf } from '../content/eventStream';
import { inWallet } from '../site/currencies';
import { cashback } from './cashback';
import { type Level, levels, presents } from './levels';

/** What a regular has bet in the last months, the present one at the end. In hundredths of a euro. */
const bets = [125_000, 200_000, 65_000, 155_000, 10_000];

/** The VIP programme: its statuses, and how far the bets have brought a player. */
export const vip: Feature = (demo) => {
  const { get, emit, stateOf, rounds, players, situations, translationsOf } = demo;
  const nameOf = ({ name }: Level) => byLanguage((language) => translationsOf(language)[name] ?? name);

  const recordOf = (level: Level): Data => ({
    slug: level.name.toLowerCase(),
    name: nameOf(level),
    color: level.color,
    gifts: presents.at.map((percent) => ({ percent })),
    active_icon_id: `medal/${level.emblem}.svg`,
    benefits: {
      // The game decides how much of a bet comes back, and the player when.
      rebate: { percent: '1–5', period: '24/7' },
      cashback: { percent: level.cashback, wager: 0, period: 7 },
    },
  });

  const monthOf = (back: number) => {
    const day = new Date();
    day.setDate(1);
    day.setMonth(day.getMonth() - back);
    return day;
  };

  const standingOf = stateOf(({ hasPast }: Player) => ({
    months: bets.map((bet) => (hasPast ? bet : 0)),
    risen: hasPast ? [{ date: monthOf(4), level: levels[1] as Level }] : [],
  }));

  /** The two best months stand first, and the present one at the end. */
  function monthsOf(player: Player) {
    const months = standingOf(player).months.map((value, index, { length }) => ({ value, back: length - 1 - index }));
    return [...months.slice(0, -1).sort((one, other) => other.value - one.value), ...months.slice(-1)];
  }

  /** Amounts in hundredths of a euro. */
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

  /** In hundredths of a euro. */
  function add(player: Player, bet: number) {
    const { months, risen } = standingOf(player);
    const before = progressOf(player);
    months.push((months.pop() ?? 0) + bet);
    const { level, amount } = progressOf(player);
    for (const percent of presents.at) {
      const at = (before.target * percent) / 100;
      if (before.amount < at && amount >= at) payPrize(demo, player, presents.euros, nameOf(before.level));
    }
    if (level !== before.level) {
      risen.unshift({ date: new Date(), level });
      const reached = { category: 'status' as const, name: nameOf(level), emblem: level.emblem };
      eventStreamOf(demo).publish(achievementEvent(player.record.t_nick, reached));
    }
    return { current: currentOf(player) };
  }

  rounds.subscribe(({ player, euros: { bet } }) => {
    emit('vip_program_status_progress', add(player, bet), { player });
  });
  situations('Player', [
    {
      title: 'Bets of 500 euros for the next status',
      event: 'vip_program_status_progress',
      data: ({ player = players[0] }) => player && add(player, 50_000),
    },
  ]);

  cashback(demo, (player) => progressOf(player).level.cashback);

  get('/jsapi/vip_program/users_info', ({ player, t }) => {
    if (!player) return {};
    const { currency, lang } = player.record;
    const months = monthsOf(player).map(({ value, back }) => ({
      month: monthOf(back).toLocaleString(lang, { month: 'short' }),
      value: inWallet(value, currency),
    }));
    return {
      months_counters: months,
      best_months: (months[0]?.value ?? 0) + (months[1]?.value ?? 0),
      current_month: months.at(-1)?.value,
      currency,
      history: standingOf(player).risen.map(({ date, level }) => ({
        date: date.toISOString().slice(0, 10),
        level_name: t(level.name),
        type: 'upgrade',
      })),
    };
  });
};
