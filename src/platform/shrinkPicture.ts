import { Image } from 'expo-image';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { files } from './files';
import { deleteCopies } from './pickedCopies';

/** First size to try, in pixels. Text on a document stays readable even at half this size. */
const MAX_SIDE = 4096;

/** Writes a JPEG copy of at most `maxSize` bytes. Only browsers return undefined, for a picture they can't show. */
export async function shrinkPicture(uri: string, maxSize: number): Promise<{ uri: string; size?: number } | undefined> {
  for (let side = MAX_SIDE; ; side *= 0.75) {
    const copy = await writeCopy(uri, side);
    const size = files?.size(copy);
    if ((size ?? 0) <= maxSize) return { uri: copy, size }; // An unknown size must end the loop, too.
    deleteCopies([copy]);
  }
}

async function writeCopy(uri: string, side: number) {
  // Scaled while loading: a photo of 50 megapixels would take 200 MB of memory.
  const picture = await Image.loadAsync(uri, { maxWidth: side, maxHeight: side });
  const manipulation = ImageManipulator.manipulate(picture);
  const image = await manipulation.renderAsync();
  const copy = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.7 });
  for (const object of [picture, manipulation, image]) object.release();
  return copy.uri;
}
