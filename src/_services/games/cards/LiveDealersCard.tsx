import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { LiveDealersCardB2B1 } from './LiveDealersCardB2B1';
import { LiveDealersCardB2B2 } from './LiveDealersCardB2B2';
import type { LiveDealersCardProps } from './types';
import { useTableLimits } from './useTableLimits';

/** Card of a live table. A press opens the table. */
export function LiveDealersCard(props: LiveDealersCardProps) {
  const version = useSelector(getLayoutVersionSelector);
  const { t } = useTranslation();
  const limits = useTableLimits(props.game.betLimits);
  const LiveCard = version === ELayoutVersion.B2B1 ? LiveDealersCardB2B1 : LiveDealersCardB2B2;
  return <LiveCard {...props} description={limits && `${t('Limits')}: ${limits}`} />;
}
