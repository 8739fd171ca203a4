/*
 * Holds the fixed lists behind the start record: services, feature flags, durations for breaks and
 * self-exclusions, and occupations. All are constants except the occupations, which are translated
 * for each call.
 */
import type { Call } from '../../feature';

/** The enabled services. An empty entry is enough. */
export const services = {
  sport: { url: '/sports' },
  finance: { url: '/finance' },
  cashier: {},
  gifts: {},
  profile: {},
  auth: {},
  responsible_gaming: {},
  promotions: {},
  tournaments: {},
  contests: {},
  lotteries: {},
  contribution: {},
  shop: {},
  bonus_code: {},
  achievements: {},
  vip_statuses: {},
  rebate: {},
  refer_a_friend: {},
  free_money: {},
  jackpots: {},
  event_stream: {},
  cms: {},
  seo: {},
  chat_widget: {},
  push_chat: {},
};

export const featureFlags = {
  T4543_payout_hints: true,
  T5067_enable_two_factor_verification: true,
  T4189_purse_confirmation: true,
  T2408_hold_balance: true,
  T2382_check_profile_in_payout: true,
  T2049_payout_request: true,
  ACT_10688_threshold_check: true,
  T6647_my_top_wins: true,
  T8665_onboarding_cashier: true,
  UK_T355_freegames_check: true,
  UK_T431_gamstop: true,
};

/**
 * Converts days to minutes: 1 day is 1440 and 1 week is 10080.
 */
const period = (label: string, days: number) => ({ label, value: days * 24 * 60 });

const breaks = [period('1 day', 1), period('1 week', 7), period('2 weeks', 14), period('1 month', 30)];
/**
 * Months and years are fixed numbers of days, not calendar periods: 6 months are 182 days, or
 * 262080 minutes.
 */
const exclusions = [period('6 months', 182), period('1 year', 365), period('5 years', 1826)];

/** Durations of breaks and self-exclusions in minutes, by regulation. */
export const takeABreakChoices = { curacao: breaks, mga: breaks, ontario: breaks };
/**
 * The three regulations share one array, so changing it in place for one would change it for all.
 * Give a regulation its own array if it needs other periods.
 */
export const selfExclusionChoices = { curacao: exclusions, mga: exclusions, ontario: exclusions };

/**
 * Both the fields and the jobs are translation keys. The translated field becomes a key of the
 * result, so two fields with the same translation would collapse into one, keeping the later jobs.
 */
const occupations = {
  'Business and finance': ['Accountant', 'Banker', 'Manager', 'Sales representative'],
  'Health and care': ['Doctor', 'Nurse', 'Pharmacist'],
  Technology: ['Designer', 'Engineer', 'Software developer'],
  Other: ['Homemaker', 'Retired', 'Self-employed', 'Student'],
};

/** Translated occupations by field. */
export const occupationsIn = ({ t }: Pick<Call, 't'>) =>
  Object.fromEntries(Object.entries(occupations).map(([field, jobs]) => [t(field), jobs.map((job) => t(job))]));
