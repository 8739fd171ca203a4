import type { DimensionValue } from 'react-native';
import { getApiUrl } from '@/core/global/apiUrl';
import { ButtonBox } from '@/ui/button';
import { ImageLazyLoader, usePictureSize } from '@/ui/image';

interface HtmlPictureProps {
  attributes: Record<string, string>;
  onPress?: () => void;
}

/** Size of pictures that can't be measured, such as SVGs on a phone. */
const unknownSize = { width: 72, height: 72 };

export function HtmlPicture({ attributes: { src = '', alt, width, height }, onPress }: HtmlPictureProps) {
  const uri = resolveSource(src);
  const declaredSize = Number(width) && Number(height) ? { width: Number(width), height: Number(height) } : undefined;
  const measuredSize = usePictureSize(declaredSize ? undefined : uri, unknownSize);
  const size = declaredSize ?? measuredSize;
  if (!uri || !size) return null;
  const picture = (
    <ImageLazyLoader
      src={{ uri }}
      accessibilityLabel={alt}
      style={{ width: readWidth(width) ?? size.width, maxWidth: '100%', aspectRatio: size.width / size.height }}
      imgStyle={{ width: '100%', height: '100%' }}
    />
  );
  return onPress ? (
    <ButtonBox accessibilityRole="link" accessibilityLabel={alt} onPress={onPress} style={{ maxWidth: '100%' }}>
      {picture}
    </ButtonBox>
  ) : (
    picture
  );
}

function readWidth(width = ''): DimensionValue | undefined {
  return /^\d+%$/.test(width) ? (width as `${number}%`) : Number.parseFloat(width) || undefined;
}

function resolveSource(src: string) {
  try {
    const { protocol, href } = new URL(src, getApiUrl() || undefined);
    if (/^https?:$/.test(protocol) || href.startsWith('data:image/')) return href;
  } catch {
    // Not a URL.
  }
}
