import { Area, type AreaPage } from '@/core/routing/Area';
import { LimitNetDeposit } from './LimitNetDeposit';
import { LimitsCheckReality } from './LimitsCheckReality';
import { LimitsDepositsLimit } from './LimitsDepositsLimit';
import { LimitsPauseMyPlay } from './LimitsPauseMyPlay';
import { LimitsSelfExclusion } from './LimitsSelfExclusion';
import { LimitsSpendingLimit } from './LimitsSpendingLimit';

/** The account's menu lists them on the area's own path. */
const pages: AreaPage[] = [
  { path: '/pause-my-play', page: LimitsPauseMyPlay },
  { path: '/deposit-limits', page: LimitsDepositsLimit },
  { path: '/spending-limits', page: LimitsSpendingLimit },
  { path: '/reality-check', page: LimitsCheckReality },
  { path: '/self-exclusion', page: LimitsSelfExclusion },
  { path: '/deposit-net', page: LimitNetDeposit },
];

export function Limits() {
  return <Area pages={pages} />;
}
