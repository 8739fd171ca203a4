import type { DimensionValue } from 'react-native';
import { getApiUrl } from '@/core/global/apiUrl';
import { ButtonBox } from '@/ui/button';
import { ImageLazyLoader, usePictureSize } from '@/ui/image';

interface HtmlPictureProps {
  attributes: Record<string, string>;
  onPress?: () => void;
}

/** Size of pictures that can't be measured: SVGs on a phone, or pictures that fail to load. */
const unknownSize = { width: 72, height: 72 };

/** An image of the HTML in its own proportions, at most as wide as the text. */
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

/** Reads the `width` attribute, which may be a percentage. */
function readWidth(width = ''): DimensionValue | undefined {
  return /^\d+%$/.test(width) ? (width as `${number}%`) : Number.parseFloat(width) || undefined;
}

/** Returns a picture's absolute URL if it is a web or `data:` URL. */
function resolveSource(src: string) {
  try {
    const { protocol, href } = new URL(src, getApiUrl() || undefined);
    if (/^https?:$/.test(protocol) || href.startsWith('data:image/')) return href;
  } catch {
    // Not a URL.
  }
}
