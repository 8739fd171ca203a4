import type { DimensionValue } from 'react-native';
import { getApiUrl } from '@/core/global/apiUrl';
import { ButtonBox } from '@/ui/button';
import { ImageLazyLoader, usePictureSize } from '@/ui/image';
import { readDeclarations } from './readStyle';

interface HtmlPictureProps {
  attributes: Record<string, string>;
  onPress?: () => void;
}

/** Size of pictures that can't be measured, such as SVGs on a phone. */
const unknownSize = { width: 72, height: 72 };

export function HtmlPicture({ attributes, onPress }: HtmlPictureProps) {
  const { src = '', alt, width, height } = attributes;
  // Some editors write the size only into the style.
  const shownWidth = readWidth(readDeclarations(attributes).get('width')) ?? readWidth(width);
  const uri = resolveSource(src);
  const declaredSize = Number(width) && Number(height) ? { width: Number(width), height: Number(height) } : undefined;
  const measuredSize = usePictureSize(declaredSize ? undefined : uri, unknownSize);
  const size = declaredSize ?? measuredSize;
  if (!uri || !size) return null;
  const picture = (
    <ImageLazyLoader
      src={{ uri }}
      accessibilityLabel={alt}
      style={{ width: shownWidth ?? size.width, maxWidth: '100%', aspectRatio: size.width / size.height }}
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
  if (/^[\d.]+%$/.test(width)) return width as `${number}%`;
  return /^[\d.]+(px)?$/.test(width) ? Number.parseFloat(width) || undefined : undefined;
}

function resolveSource(src: string) {
  try {
    const { protocol, href } = new URL(src, getApiUrl() || undefined);
    if (/^https?:$/.test(protocol) || href.startsWith('data:image/')) return href;
  } catch {
    // Not a URL.
  }
}
