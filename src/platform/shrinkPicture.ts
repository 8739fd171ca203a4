import { Image } from 'expo-image';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { files } from './files';
import { deleteCopies } from './pickedCopies';

/** In pixels. The writing of a document can still be read at half of it. */
const LONGEST_SIDE = 4096;

/** Writes a picture anew, as a JPEG of at most so many bytes, and gives its address. */
export async function shrinkPicture(uri: string, most: number) {
  for (let side = LONGEST_SIDE; ; side *= 0.75) {
    const copy = await writeCopy(uri, side);
    if ((files?.size(copy) ?? 0) <= most) return copy;
    deleteCopies([copy]);
  }
}

async function writeCopy(uri: string, side: number) {
  // Read at this size: the whole of 50 megapixels would take 200 MB of memory.
  const picture = await Image.loadAsync(uri, { maxWidth: side, maxHeight: side });
  const work = ImageManipulator.manipulate(picture);
  const image = await work.renderAsync();
  const copy = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.7 });
  for (const held of [picture, work, image]) held.release();
  return copy.uri;
}
