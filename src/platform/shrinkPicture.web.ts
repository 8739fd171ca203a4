/** First size to try, in pixels. Canvases can't be larger on iPhones. */
const MAX_SIDE = 4096;

/** Draws a JPEG copy of at most `maxSize` bytes. Returns undefined if the browser can't show the picture. */
export async function shrinkPicture(uri: string, maxSize: number) {
  const picture = await loadPicture(uri);
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d');
  if (!picture || !context || !isReadable(context)) return undefined;

  const { naturalWidth: width, naturalHeight: height } = picture;
  for (let side = MAX_SIDE; ; side *= 0.75) {
    const scale = Math.min(1, side / Math.max(width, height));
    canvas.width = width * scale;
    canvas.height = height * scale;
    // Transparent parts would become black in a JPEG.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.drawImage(picture, 0, 0, canvas.width, canvas.height);
    const copy = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.7));
    if (!copy) return undefined;
    if (copy.size <= maxSize) return { uri: URL.createObjectURL(copy), size: copy.size };
  }
}

/** Some browsers return a random pattern instead of the picture, so that no site can recognise the device. */
function isReadable(context: CanvasRenderingContext2D) {
  context.fillStyle = 'white';
  context.fillRect(0, 0, 8, 8);
  // Others only change each pixel a little.
  return context.getImageData(0, 0, 8, 8).data.every((value) => value > 240);
}

/** Not `Image.decode`: it would decode the picture in full size, and once more for the canvas. */
const loadPicture = (uri: string) =>
  new Promise<HTMLImageElement | undefined>((resolve) => {
    const picture = new Image();
    picture.onload = () => resolve(picture);
    picture.onerror = () => resolve(undefined);
    picture.src = uri;
  });
