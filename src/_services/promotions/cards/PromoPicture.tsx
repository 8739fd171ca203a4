import { useSelector } from 'react-redux';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { ImageLazyLoader } from '@/ui/image';

/** Picture of a promotion card. In the compact layout it is square, so it is contained instead of cropped. */
export function PromoPicture({ uri }: { uri?: string }) {
  const isSquare = useSelector(getLayoutVersionSelector) === ELayoutVersion.B2B2;
  return <ImageLazyLoader src={{ uri }} fullSize fit={isSquare ? 'contain' : 'cover'} />;
}
