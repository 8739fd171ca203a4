/*
 * Picks the header by layout version: B2B2 gets the lazily loaded `HeaderV2`, the others
 * `HeaderV1`. Until `HeaderV2` has loaded, an empty `Header` keeps the bar's height and background
 * in place.
 */
import { Suspense } from 'react';
import { useSelector } from 'react-redux';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { lazyBarB2B2 } from '@/shell/layout/loadBarsB2B2';
import { Header } from './Header';
import { HeaderV1 } from './HeaderV1';

const HeaderV2 = lazyBarB2B2('HeaderV2');

/** Header of the brand's layout version. */
export function LayoutHeader() {
  const version = useSelector(getLayoutVersionSelector);
  if (version !== ELayoutVersion.B2B2) return <HeaderV1 />;
  return (
    <Suspense fallback={<Header />}>
      <HeaderV2 />
    </Suspense>
  );
}
