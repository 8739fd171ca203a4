import { Suspense } from 'react';
import { useSelector } from 'react-redux';
import { lazyPart } from '@/core/lazyPart';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { Header } from './Header';
import { HeaderV1 } from './HeaderV1';

const HeaderV2 = lazyPart(async () => (await import('./HeaderV2')).HeaderV2);

/** The header of the brand's design. */
export function LayoutHeader() {
  const version = useSelector(getLayoutVersionSelector);
  if (version !== ELayoutVersion.B2B2) return <HeaderV1 />;
  return (
    <Suspense fallback={<Header />}>
      <HeaderV2 />
    </Suspense>
  );
}
