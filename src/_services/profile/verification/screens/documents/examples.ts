/*
 * Picks the example pictures for a document type, each as a full picture with a small version.
 * Types listed in the mapping use pictures bundled with the app, and for other types the server's
 * file names are turned into picture sources under `mediaUrl`. Without either, the result is an
 * empty array.
 */
import { parseImage } from '@/core/media/mediaParseHelpers';
import type { ExamplePicture } from '../../types';

interface Example {
  full: ExamplePicture;
  small: ExamplePicture;
}

const imagesMapping: Partial<Record<string, Example[]>> = {
  PAYPAL: [{ full: require('../../pictures/paypal.jpg'), small: require('../../pictures/paypal_min.jpg') }],
  SKRILL: [{ full: require('../../pictures/skrill.jpg'), small: require('../../pictures/skrill_min.jpg') }],
  NETELLER: [{ full: require('../../pictures/neteller.jpg'), small: require('../../pictures/neteller_min.jpg') }],
  VISA_MASTERCARD: [
    {
      full: require('../../pictures/bank-card-front.jpg'),
      small: require('../../pictures/bank_card_front_min.jpg'),
    },
    { full: require('../../pictures/bank-card-back.png'), small: require('../../pictures/bank_card_back_min.png') },
  ],
};

/** Returns example pictures of a document: those in the app or, if there are none, those of the server. */
export function getExampleImages(type: string, images: string[] | undefined, mediaUrl: string) {
  // `hasOwn` keeps a type such as "constructor" from finding an inherited property of the object
  // instead of pictures.
  const bundledExamples = Object.hasOwn(imagesMapping, type) ? imagesMapping[type] : undefined;
  // Drops empty names, which would otherwise become examples without a picture.
  const fileNames = (images ?? []).filter((file) => file);
  return (
    bundledExamples ??
    fileNames.map(
      (file): Example => ({
        full: parseImage(file, '', mediaUrl).original,
        small: parseImage(file, '120x80', mediaUrl).original,
      }),
    )
  );
}
