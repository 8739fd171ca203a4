import { useSelector } from 'react-redux';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { ImageLazyLoader } from '@/ui/image';

/** The picture of a promotion's card. The compact layout has square ones, of which a wide card would show a fragment. */
export function PromoPicture({ uri }: { uri?: string }) {
  const isSquare = useSelector(getLayoutVersionSelector) === ELayoutVersion.B2B2;
  return <ImageLazyLoader src={{ uri }} fullSize fit={isSquare ? 'contain' : 'cover'} />;
}
