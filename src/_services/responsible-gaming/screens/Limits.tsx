/*
 * Connects the paths of the limit pages with their components and titles. `Limits` hands the table
 * to `Area` and reloads the limits and the currency on navigation, so the pages needn't do so on
 * opening. Titles are functions because the translation has to be looked up when a title is
 * needed, not once when the module loads.
 */
import i18n from 'i18next';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { useSilentFetch } from '@/core/queries/useFetch';
import { Area } from '@/core/routing/Area';
import { useLocation } from '@/core/routing/Router';
import { LimitNetDeposit } from './LimitNetDeposit';
import { LimitsCheckReality } from './LimitsCheckReality';
import { LimitsDepositsLimit } from './LimitsDepositsLimit';
import { LimitsPauseMyPlay } from './LimitsPauseMyPlay';
import { LimitsSelfExclusion } from './LimitsSelfExclusion';
import { LimitsSpendingLimit } from './LimitsSpendingLimit';

/** Pages about limits. The account menu links to them. */
export const limitsPages = [
  { path: '/pause-my-play', page: LimitsPauseMyPlay, title: () => i18n.t('Pause My Play') },
  { path: '/deposit-limits', page: LimitsDepositsLimit, title: () => i18n.t('Deposit Limits') },
  { path: '/spending-limits', page: LimitsSpendingLimit, title: () => i18n.t('Spending Limits') },
  { path: '/reality-check', page: LimitsCheckReality, title: () => i18n.t('Reality Check') },
  { path: '/self-exclusion', page: LimitsSelfExclusion, title: () => i18n.t('Self-Exclusion') },
  { path: '/deposit-net', page: LimitNetDeposit, title: () => i18n.t('Net Deposits') },
];

/** Refetches the limits when the player opens another page, as they may have changed on another device. */
export function Limits() {
  // The path serves as the key of the fetch: going from `/deposit-limits` to `/spending-limits`
  // changes it and so loads the data again.
  useSilentFetch(getUserInfoPartialAction(['casino_limits', 'currency']), useLocation().pathname);
  return <Area pages={limitsPages} />;
}
