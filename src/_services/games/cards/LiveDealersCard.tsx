import { useSelector } from 'react-redux';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { LiveDealersCardB2B1 } from './LiveDealersCardB2B1';
import { LiveDealersCardB2B2 } from './LiveDealersCardB2B2';
import type { LiveDealersCardProps } from './types';

/** Card of a live table. A press opens the table. */
export function LiveDealersCard(props: LiveDealersCardProps) {
  const version = useSelector(getLayoutVersionSelector);
  return version === ELayoutVersion.B2B1 ? <LiveDealersCardB2B1 {...props} /> : <LiveDealersCardB2B2 {...props} />;
}
