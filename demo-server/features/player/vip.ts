import type { Data, Feature } from '../../feature';
import { languages } from '../../languages';

const levels = [
  { name: 'Bronze', color: 'primary-1-400', percent: 3 },
  { name: 'Silver', color: 'secondary-13', percent: 5 },
  { name: 'Gold', color: 'brand-color-1-500', percent: 8 },
  { name: 'Platinum', color: 'brand-color-2-500', percent: 12 },
];

const months = ['April', 'May', 'June', 'July', 'August', 'September'];

/** The VIP programme: its levels, and how far a player has come. */
export const vip: Feature = ({ get, translationsOf }) => {
  const statuses = (): Data[] =>
    levels.map(({ name, color, percent }) => ({
      slug: name.toLowerCase(),
      name: Object.fromEntries(languages.map(({ slug }) => [slug, translationsOf(slug)[name] ?? name])),
      color,
      gifts: [{ percent: 35 }, { percent: 70 }],
      active_icon_id: 'banner-wheel.webp',
      benefits: { rebate: { percent, period: 7 }, cashback: { percent: percent + 2, wager: 3, period: 7 } },
    }));

  get('/jsapi/vip_program/statuses', ({ player }) => {
    const list = statuses();
    const level = Math.min(Math.floor((player?.record.casino_status.level ?? 0) / 4), list.length - 1);
    return {
      statuses: list,
      current: player && { status: list[level], amount: player.record.casino_points * 100, target_amount: 500_000 },
    };
  });

  get('/jsapi/vip_program/users_info', ({ player }) => ({
    months_counters: months.map((month, index) => ({ month, value: ((index * 7) % 5) * 45_000 + 20_000 })),
    best_months: 355_000,
    current_month: 110_000,
    currency: player?.record.currency ?? 'EUR',
    history: [
      { date: '2025-06-01', level_name: 'Silver', type: 'upgrade' },
      { date: '2025-03-01', level_name: 'Bronze', type: 'upgrade' },
    ],
  }));
};
