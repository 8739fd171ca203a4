import type { Data, Feature, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { inWallet } from '../site/currencies';

const levels = [
  { name: 'Bronze', color: 'primary-1-400', percent: 3, emblem: 'clover' },
  { name: 'Silver', color: 'secondary-13', percent: 5, emblem: 'ringing-bell' },
  { name: 'Gold', color: 'brand-color-1-500', percent: 8, emblem: 'crown' },
  { name: 'Platinum', color: 'brand-color-2-500', percent: 12, emblem: 'cut-diamond' },
];

/** What a player has bet in the last months, the present one at the end. In hundredths of a euro. */
const bets = [125_000, 200_000, 65_000, 155_000, 110_000];

/** The VIP programme: its levels, and how far a player has come. */
export const vip: Feature = ({ get, stateOf, rounds, translationsOf }) => {
  const statuses = (): Data[] =>
    levels.map(({ name, color, percent, emblem }) => ({
      slug: name.toLowerCase(),
      name: byLanguage((language) => translationsOf(language)[name] ?? name),
      color,
      gifts: [{ percent: 35 }, { percent: 70 }],
      active_icon_id: `medal/${emblem}.svg`,
      benefits: { rebate: { percent, period: 7 }, cashback: { percent: percent + 2, wager: 3, period: 7 } },
    }));

  get('/jsapi/vip_program/statuses', ({ player }) => {
    const list = statuses();
    const level = Math.min(Math.floor((player?.record.casino_status.level ?? 0) / 4), list.length - 1);
    const amountOf = (euros: number) => inWallet(euros, player?.record.currency);
    return {
      statuses: list,
      current: player && {
        status: list[level],
        amount: amountOf(player.record.casino_points * 100),
        target_amount: amountOf(500_000),
      },
    };
  });

  const betsOf = stateOf(({ hasPast }: Player) => bets.map((bet) => (hasPast ? bet : 0)));
  rounds.follow(({ player, euros: { bet } }) => {
    const own = betsOf(player);
    own.push((own.pop() ?? 0) + bet);
  });

  get('/jsapi/vip_program/users_info', ({ player, t }) => {
    const currency = player?.record.currency ?? 'EUR';
    const values = (player ? betsOf(player) : bets).map((value) => inWallet(value, currency));
    const monthOf = (index: number) => {
      const day = new Date();
      day.setDate(1);
      day.setMonth(day.getMonth() - (values.length - 1 - index));
      return day;
    };
    const [best = 0, second = 0] = values.slice(0, -1).sort((one, other) => other - one);
    return {
      months_counters: values.map((value, index) => ({
        month: monthOf(index).toLocaleString(player?.record.lang ?? 'en', { month: 'short' }),
        value,
      })),
      best_months: best + second,
      current_month: values.at(-1),
      currency,
      history: player?.hasPast && [
        { date: monthOf(2).toISOString().slice(0, 10), level_name: t('Silver'), type: 'upgrade' },
        { date: monthOf(0).toISOString().slice(0, 10), level_name: t('Bronze'), type: 'upgrade' },
      ],
    };
  });
};
