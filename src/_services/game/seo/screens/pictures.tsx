/*
 * Shows the pictures of a game's info page, either one across the full width or several in two
 * columns. Heights follow from the measured proportions of a picture.
 */
import { StyleSheet, View } from 'react-native';
import { ImageLazyLoader, usePictureSize } from '@/ui/image';
import type { GameSeoRecord } from '../records';

const SQUARE = { width: 1, height: 1 };

function useAspectRatio(uri: string) {
  // Square while the picture loads, and if it can't be measured.
  const { width, height } = usePictureSize(uri, SQUARE) ?? SQUARE;
  // A picture of 800 x 400 gives 2, so at a width of 300 it is 150 high.
  return width / height;
}

/** Picture as wide as the page. */
export function TopImage({ src, alt }: { src: string; alt?: string }) {
  const aspectRatio = useAspectRatio(src);
  return (
    <ImageLazyLoader src={{ uri: src }} fullSize accessibilityLabel={alt} style={[stylesBase.wide, { aspectRatio }]} />
  );
}

export function ImagesGrid({ images }: { images: NonNullable<GameSeoRecord['images']> }) {
  // The first picture sets the shape of all cells. Pictures with other proportions are fitted
  // inside with "contain", so they aren't cropped.
  const aspectRatio = useAspectRatio(images[0]?.image_url ?? '');
  return (
    <View style={stylesBase.grid}>
      {images.map(({ image_url, alt }) => (
        <View key={image_url} style={[stylesBase.half, { aspectRatio }]}>
          <ImageLazyLoader src={{ uri: image_url }} fullSize fit="contain" accessibilityLabel={alt} />
        </View>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  wide: { width: '100%', height: 'auto', borderRadius: 6, overflow: 'hidden' },
  grid: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  half: { width: '50%', padding: 2 },
});
