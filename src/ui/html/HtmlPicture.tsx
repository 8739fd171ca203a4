import type { DimensionValue } from 'react-native';
import { getApiUrl } from '@/core/global/apiUrl';
import { ButtonBox } from '@/ui/button';
import { ImageLazyLoader, usePictureSize } from '@/ui/image';

interface HtmlPictureProps {
  attributes: Record<string, string>;
  onPress?: () => void;
}

/** For a picture that can't tell its size: a vector drawing on a phone, or one that can't be loaded. */
const unknownSize = { width: 72, height: 72 };

/** A picture in its own proportions, never wider than the text. */
export function HtmlPicture({ attributes: { src = '', alt, width, height }, onPress }: HtmlPictureProps) {
  const uri = readSource(src);
  const named = Number(width) && Number(height) ? { width: Number(width), height: Number(height) } : undefined;
  const measured = usePictureSize(named ? undefined : uri, unknownSize);
  const size = named ?? measured;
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

/** Pictures come from the server, from an outside page, or in the text itself. */
function readSource(src: string) {
  try {
    const { protocol, href } = new URL(src, getApiUrl() || undefined);
    if (/^https?:$/.test(protocol) || href.startsWith('data:image/')) return href;
  } catch {
    // Not an address.
  }
}
