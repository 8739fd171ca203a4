import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ELanguage } from '@/core/init-data/codes';
import { EFeatureFlags } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { useLocation } from '@/core/routing/Router';
import { Link, Typography } from '@/ui/typography';
import type { CashierMode } from '../../types';

/** Notice about deposit fees. Not translated, since it applies to a single market. */
export function DepositCommissionNotice({ mode }: { mode: CashierMode }) {
  const lang = useLang();
  const hasCommission = useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.T3030_DEPOSIT_COMMISION));
  const { pathname } = useLocation();
  const [isInGame] = useState(/\/game(-iframe)?\//.test(pathname));
  if (!hasCommission || lang !== ELanguage.RU || mode === 'one_click' || isInGame) return null;
  return (
    <Typography size="m" kind="primary-1-400">
      Внимание, при совершении депозитов через некоторые платежные системы с игрока взимается комиссия, а так же может
      потребоваться верификация, <Link to="/termsandconditions#anchor-deposit-commision">подробнее</Link>
    </Typography>
  );
}
